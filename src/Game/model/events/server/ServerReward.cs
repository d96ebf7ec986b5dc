using System.Globalization;

namespace EmberWilds;

/// <summary>What the records of a server's event have in common: a key and rewards. All their values come as texts.</summary>
public abstract class ServerReward
{
    private List<CollectObj>? _reward;

    /// <summary>The entry's key in its list, by which the save knows it.</summary>
    public string key { get; set; } = "";

    /// <summary>The rewards as the server names them.</summary>
    public List<HolidayItem> rewards { get; set; } = [];

    /// <summary>The rewards as items to be shown, made when they are first asked for. Whoever pays them makes new ones.</summary>
    public List<CollectObj> reward =>
        _reward ??= [.. rewards.Select(item => HolidayDataClass.GetCollect(item).AsPromised())];

    /// <inheritdoc cref="reward"/>
    public List<CollectObj> Items => reward;
}

/// <summary>A gift for logging in from a date on.</summary>
public class HolidayLoginGiftData : ServerReward
{
    /// <summary>Month and day: "10.1".</summary>
    public string date { get; set; } = "";
}

/// <summary>A gift for a purchase of a price, or for a total.</summary>
public class HolidayRechargeGiftData : ServerReward
{
    /// <summary>Price or total in whole yuan.</summary>
    public string charge { get; set; } = "";
    public string amount { get; set; } = "";

    /// <summary>Purchases that count.</summary>
    public int maxCount => amount.ToWhole();
}

/// <summary>An offer of an event's shop or exchange.</summary>
public class HolidayExchangeData : ServerReward
{
    /// <summary>Counted anew every day.</summary>
    public const int Daily = 1;

    public string price { get; set; } = "";
    public string discount { get; set; } = "";
    public string amount { get; set; } = "";
    public string reset { get; set; } = "";

    /// <summary>In a shop a <see cref="Currency"/>; in an exchange one of the event's own two moneys.</summary>
    public string price_type { get; set; } = "";
    public string level { get; set; } = "";

    /// <summary>The price without a discount.</summary>
    public float originPrice => Price(price);

    /// <summary>The price to pay; 0 = there is no discount.</summary>
    public float discountPrice => Price(discount);

    /// <summary>How often it can be taken.</summary>
    public int maxCount => amount.ToWhole();

    /// <summary><see cref="Daily"/>, or anything else for once an event.</summary>
    public int resetType => reset.ToWhole();

    /// <summary>Player level that it takes.</summary>
    public int limitLevel => level.ToWhole();

    private static float Price(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : 0;
}

/// <summary>A slot of the vending machine.</summary>
public class AutoSellDrawData : ServerReward;

/// <summary>A reward for a number of draws.</summary>
public class AutoSellFeedBackData : ServerReward
{
    /// <summary>Draws that it takes, as the server writes them.</summary>
    public string amount { get; set; } = "";

    /// <summary>Draws that it takes.</summary>
    public int maxCount => amount.ToWhole();

    /// <inheritdoc cref="maxCount"/>
    public int DrawsNeeded => maxCount;
}
