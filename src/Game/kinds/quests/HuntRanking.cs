namespace EmberWilds;

/// <summary>
/// The competitors in a ranking of the hunt: all hunters, the guilds, or the ten players of one group among each other. The
/// tables have the rewards under this number.
/// </summary>
public static class HuntRanking
{
    public const int Hunters = 1;
    public const int Guilds = 2;
    public const int WithinGroup = 3;

    /// <summary>How many bands of places are rewarded.</summary>
    public static int Bands(int ranking) =>
        ranking switch
        {
            Hunters => 11,
            Guilds => 9,
            _ => 6,
        };
}
