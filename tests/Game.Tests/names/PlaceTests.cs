/*
 * Opens the boxes of each place many times and looks for each thing that the place promises. The
 * test reads the table, Open collects the records of what dropped, and Is compares a record with a
 * promised word. What drops may depend on the static Registry, so Open sets difficulty, chapter,
 * floor and day before it makes the drops.
 */
namespace EmberWilds.Tests;

/// <summary>Checks that the boxes of each place in places.csv hold the things that the table promises.</summary>
public sealed class PlaceTests : IDisposable
{
    private const int Floors = 12,
        TriesOnEach = 10;

    private readonly TestGame _game = new();

    public PlaceTests() => Registry.Account = new SysObj { skinService = new() };

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_boxes_of_a_place_hold_what_its_texts_promise()
    {
        var places = TextTable.Of("places");
        // The result lists each broken promise as "place: thing", so a failure shows them all at
        // once.
        var broken =
            from name in places.Keys
            let place = places[name][0]
            where place["boxes"] != ""
            let found = Open(place["boxes"])
            from thing in place["gives"].Split(' ')
            where !found.Exists(item => Is(item, thing))
            select $"{name}: {thing}";
        Assert.Empty(broken);
    }

    private static List<GDEItemRootData> Open(string boxes)
    {
        // Gathers 12 floors with 10 tries each, 120 openings per place, so that a thing tied to a
        // floor or a rare one has a chance to turn up.
        var found = new List<GDEItemRootData>();
        (Registry.MechBattleDifficulty, Registry.MechBattleChapter) = (Difficulty.Normal, 1);
        for (int floor = 1; floor <= Floors; floor++)
        {
            Registry.ArcheryFloor = Registry.LimitChallengeStreet = floor;
            // Keeps the day within 1 to 7: floor 6 gives 7, floor 7 gives 1 again, and floor 12
            // gives 6.
            Registry.ForestDayInFight = 1 + floor % 7;
            for (int i = 0; i < TriesOnEach; i++)
                found.AddRange(new DropSerObj(boxes).Things.Select(item => item.Record));
        }
        return found;
    }

    /// <summary>
    /// Two words stand for a whole kind of item and are matched by type. Other words need only be
    /// part of the item's name.
    /// </summary>
    private static bool Is(GDEItemRootData item, string thing) =>
        thing switch
        {
            "装置" => item.type == ItemKind.BodyTool,
            "晶石" => item.type == ItemKind.Gem,
            _ => item.name.Contains(thing, StringComparison.Ordinal),
        };
}
