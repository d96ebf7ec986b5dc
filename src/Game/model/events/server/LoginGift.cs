using System.Globalization;

namespace EmberWilds;

/// <summary>A gift for logging in, and whether it was taken.</summary>
public abstract class LoginGift
{
    public HolidayLoginGiftData data;

    /// <summary>1 once it was taken; 1 once its date has come.</summary>
    public int hasGet,
        canGet;

    /// <summary>The date is one of this year. A gift that was open stays open.</summary>
    public void CheckCanReceive()
    {
        var today = MyGameGolbal.gb_server_time.Date;
        if (
            !DateTime.TryParseExact(
                $"{today.Year}.{data.date}",
                "yyyy.M.d",
                CultureInfo.InvariantCulture,
                DateTimeStyles.None,
                out var date
            )
        )
            Log.Warn($"login gift {data.key}: \"{data.date}\" is no date of {today.Year}");
        else if (date <= today)
            canGet = 1;
    }

    public bool CanReceive() => hasGet == 0 && canGet == 1;

    public bool HasReceive() => hasGet == 1;
}

public class HolidayLoginGiftObj : LoginGift;

public class AutoSellLoginGiftObj : LoginGift;
