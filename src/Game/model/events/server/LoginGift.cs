using System.Globalization;

namespace EmberWilds;

public abstract class LoginGift
{
    public HolidayLoginGiftData data;

    public int hasGet;

    public int canGet;

    private static DateTime Today => Registry.LastServerTime.Date;

    /// <summary>Null if this year has no such date.</summary>
    private DateTime? Date =>
        DateTime.TryParseExact(
            $"{Today.Year}.{data.date}",
            "yyyy.M.d",
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out var date
        )
            ? date
            : null;

    /// <summary>Days until the date of the gift; negative once it has passed.</summary>
    public int DaysAhead => (Date - Today)?.Days ?? 0;

    /// <summary>Opens the gift once its date has come. It then stays open.</summary>
    public void CheckCanReceive()
    {
        if (Date is not { } date)
            Log.Warn($"login gift {data.key}: \"{data.date}\" is no date of {Today.Year}");
        else if (date <= Today)
            canGet = 1;
    }

    /// <inheritdoc cref="CheckCanReceive"/>
    public void NoteIfReached() => CheckCanReceive();

    public bool CanReceive() => hasGet == 0 && canGet == 1;

    public bool HasReceive() => hasGet == 1;
}

public class HolidayLoginGiftObj : LoginGift;

public class AutoSellLoginGiftObj : LoginGift;
