namespace EmberWilds;

/// <summary>A season as the server tells it; times are whole seconds.</summary>
public partial class SeasonResultData
{
    public string seasonNo { get; set; } = "";

    /// <summary>Counted from 1; negative while the season hasn't opened.</summary>
    public int curWeek { get; set; }

    /// <summary>Its start.</summary>
    public long seasonST { get; set; }

    /// <summary>Its end.</summary>
    public long seasonET { get; set; }

    /// <summary>End of the season's quests.</summary>
    public long seasonET_T { get; set; }
}
