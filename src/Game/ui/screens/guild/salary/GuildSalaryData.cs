namespace EmberWilds;

/// <summary>A day of the guild's salary.</summary>
public sealed class GuildSalaryData(int day, int needCount, string itemKey, int itemCount)
{
    /// <summary>The number of the day in the salary cycle, counted from 1.</summary>
    public int day = day;

    /// <summary>The points that the player must earn in this cycle.</summary>
    public int needCount = needCount;

    /// <summary>The item that the day pays; empty for the ninth day, whose reward <see cref="UI_GuildSalaryItem"/> names.</summary>
    public string itemKey = itemKey;
    public int itemCount = itemCount;
    public int canGet;

    public int hasGet;

    public ref int RewardTaken => ref hasGet;

    /// <summary>1 once the player has got the day's pay for an advert or a ticket.</summary>
    public int canViewAd;

    /// <inheritdoc cref="canViewAd"/>
    public ref int ClaimedForAdvert => ref canViewAd;

    /// <summary>Returns whether the player has earned the day's pay, and notes it in <see cref="canGet"/>.</summary>
    public bool CheckCanGet()
    {
        if (SalaryCycle.Today is not { } today)
            return false;
        canGet = today >= day && GuildData.ContributedThisCycle() >= needCount ? 1 : 0;
        return canGet == 1;
    }
}
