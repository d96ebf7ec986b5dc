namespace EmberWilds;

/// <summary>The hazards that help the monsters of the headquarters.</summary>
public static class RealmHazards
{
    private const int Kinds = 4,
        HighestLevel = 100;

    /// <param name="clearedFloor">The highest floor that the player has cleared, not the floor that he
    /// enters.</param>
    public static int PercentWithFirst(int clearedFloor) => clearedFloor is >= 6 and <= 14 ? 30 : 100;

    public static int PercentWithSecond(int clearedFloor) =>
        clearedFloor switch
        {
            >= 11 and <= 19 => 30,
            >= 21 and <= 29 => 60,
            >= 31 and <= 39 => 80,
            _ => 100,
        };

    public static int Level(int clearedFloor, int ahead) => Math.Min(clearedFloor + ahead, HighestLevel);

    /// <summary>Draws two hazards for a floor. An entry is null when chance brings none.</summary>
    public static GDEBodyToolRootData?[] Draw(int clearedFloor)
    {
        int level = Level(clearedFloor, ahead: Util.rndInt(5, 11));
        var kinds = ClacUtil.DrawDifferent(count: 2, least: 1, most: Kinds);
        return
        [
            Drawn(kinds[0], PercentWithFirst(clearedFloor)),
            Drawn(kinds[1], PercentWithSecond(clearedFloor)),
        ];

        GDEBodyToolRootData? Drawn(int kind, int percent) =>
            // a hazard's values stand in the record of the body tool that weakens it
            Util.rndInt(0, 100) < percent
                ? GdeRootUtil.Needed<GDEBodyToolRootData>($"bodyTool{kind}_{level}")
                : null;
    }
}
