namespace EmberWilds;

/// <summary>The rankings that windows show with <see cref="UI_Power_Rank_Item"/> rows.</summary>
public static class EventRankType
{
    public const int Power = 1;

    public const int Headquarters = 2;

    public const int Blessing = 3;
    public const int Holiday = 4;
    public const int Hunting = 5;

    /// <summary>Ranking of the day's contest.</summary>
    public const int Fun = 6;
    public const int VendingMachine = 7;
}
