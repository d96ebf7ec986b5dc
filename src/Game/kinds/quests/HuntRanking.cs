namespace EmberWilds;

/// <summary>The competitors in a ranking of the hunt: all hunters, the guilds, or the ten players of one group among each other.</summary>
public static class HuntRanking
{
    public const int Hunters = 1;
    public const int Guilds = 2;
    public const int WithinGroup = 3;

    /// <summary>Into how many ranges of places a ranking is divided.</summary>
    public static int Bands(int ranking) =>
        ranking switch
        {
            Hunters => 11,
            Guilds => 9,
            _ => 6,
        };
}
