using System.Globalization;

namespace EmberWilds;

/// <summary>A saved list of things that have fallen and that nobody has picked up yet.</summary>
public sealed class LootList(Func<string> load, Action<string> save)
{
    private const char BetweenThings = '|',
        BeforeCount = '*';

    /// <summary>The drops of boxes, spirits, elites and bosses. The player gets them however he leaves: see <see cref="OwedLoot"/>.</summary>
    public static readonly LootList Owed = new(SaveUtil.LoadOwedLoot, SaveUtil.SaveOwedLoot);

    /// <summary>All other drops of a chapter. The player loses them when he walks on: see <see cref="FloorLoot"/>.</summary>
    public static readonly LootList OnFloor = new(SaveUtil.LoadFloorLoot, SaveUtil.SaveFloorLoot);

    public void Add(IEnumerable<CollectObj> things)
    {
        var list = Read();
        foreach (var thing in things)
            Add(list, thing, thing.count);
        Write(list);
    }

    public void StrikeOff(CollectObj thing)
    {
        var list = Read();
        if (thing.HasOwnValues)
            list.RemoveAll(text => SavedThing.IsOf(text, thing));
        else
            Add(list, thing, -thing.count);
        Write(list);
    }

    public List<CollectObj> TakeAll()
    {
        var things = Read().Select(SavedThing.Read).OfType<CollectObj>().ToList();
        Forget();
        return things;
    }

    public void Forget()
    {
        if (load().Length > 0)
            save("");
    }

    /// <summary>Adds a thing to a list.</summary>
    private static void Add(List<string> list, CollectObj thing, int count)
    {
        if (thing.HasOwnValues)
        {
            list.Add(SavedThing.Text(thing));
            return;
        }
        string stack = thing.Key + BeforeCount;
        int place = list.FindIndex(text => text.StartsWith(stack, StringComparison.Ordinal));
        int held = place < 0 ? 0 : list[place][stack.Length..].ToWhole();
        if (place >= 0)
            list.RemoveAt(place);
        if (held + count > 0)
            list.Add(stack + (held + count).ToString(CultureInfo.InvariantCulture));
    }

    private List<string> Read() => [.. load().Split(BetweenThings, StringSplitOptions.RemoveEmptyEntries)];

    private void Write(List<string> list) => save(string.Join(BetweenThings, list));
}
