namespace EmberWilds;

/// <summary>A season as the server tells it. Times are in seconds since 1970.</summary>
public partial class SeasonResultData
{
    public string seasonNo { get; set; } = "";

    /// <summary>The week of the season, counted from 1; negative while the season hasn't opened.</summary>
    public int curWeek { get; set; }

    public long seasonST { get; set; }

    public long seasonET { get; set; }

    /// <summary>When the season's quests end.</summary>
    public long seasonET_T { get; set; }
}
