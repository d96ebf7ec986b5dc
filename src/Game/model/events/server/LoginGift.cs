using System.Globalization;

namespace EmberWilds;

/// <summary>A gift for logging in, and whether it was taken.</summary>
public abstract class LoginGift
{
    /// <summary>What the server tells of it.</summary>
    public HolidayLoginGiftData data;

    /// <summary>1 once it was taken.</summary>
    public int hasGet;

    /// <summary>1 once its date has come.</summary>
    public int canGet;

    private static DateTime Today => Registry.LastServerTime.Date;

    /// <summary>Its date in this year; null when the year has none such.</summary>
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

    /// <summary>Days until its date; below 0 it has passed.</summary>
    public int DaysAhead => (Date - Today)?.Days ?? 0;

    /// <summary>A gift that was open stays open.</summary>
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
