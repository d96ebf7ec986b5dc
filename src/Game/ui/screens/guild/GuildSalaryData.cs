namespace EmberWilds;

/// <summary>A day of the guild's salary.</summary>
public partial class GuildSalaryData
{
    public int day;

    /// <summary>1 once it can be claimed, was claimed, and was claimed again for an advert.</summary>
    public int canGet,
        hasGet,
        canViewAd;
}
