namespace EmberWilds;

/// <summary>The rankings that windows show with <see cref="UI_Power_Rank_Item"/> rows. All other rankings are in <see cref="RankType"/>.</summary>
public static class EventRankType
{
    /// <summary>Ranking by the power rating.</summary>
    public const int Power = 1;

    /// <summary>Ranking by the floor that was reached in the headquarters.</summary>
    public const int Headquarters = 2;

    /// <summary>Ranking by the points in the event of blessings.</summary>
    public const int Blessing = 3;
    public const int Holiday = 4;
    public const int Hunting = 5;

    /// <summary>Ranking of the day's contest. Its <see cref="FunContestKind"/> tells what is counted.</summary>
    public const int Fun = 6;
    public const int VendingMachine = 7;
}
