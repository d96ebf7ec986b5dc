using System.Globalization;

namespace EmberWilds;

/// <summary>What the entries of a server's event have in common: a key and rewards. Numbers come as texts.</summary>
public abstract class ServerReward
{
    private List<CollectObj>? _reward;

    public string key { get; set; } = "";

    public List<HolidayItem> rewards { get; set; } = [];

    /// <summary>The rewards as items to be shown, made when they are first needed. Code that pays them makes new ones.</summary>
    public List<CollectObj> reward =>
        _reward ??= [.. rewards.Select(item => HolidayDataClass.GetCollect(item).AsPromised())];

    /// <inheritdoc cref="reward"/>
    public List<CollectObj> Items => reward;
}

public class HolidayLoginGiftData : ServerReward
{
    /// <summary>The month and the day, such as "10.1".</summary>
    public string date { get; set; } = "";
}

/// <summary>A gift for a purchase of a certain price, or for a total of purchases.</summary>
public class HolidayRechargeGiftData : ServerReward
{
    /// <summary>The price or the total, in whole yuan.</summary>
    public string charge { get; set; } = "";
    public string amount { get; set; } = "";

    public int maxCount => amount.ToWhole();
}

public class HolidayExchangeData : ServerReward
{
    /// <summary>The <see cref="resetType"/> of an offer whose limit is renewed every day.</summary>
    public const int Daily = 1;

    public string price { get; set; } = "";
    public string discount { get; set; } = "";
    public string amount { get; set; } = "";
    public string reset { get; set; } = "";

    /// <summary>
    /// The money in which the price is given: in a shop a <see cref="Currency"/>, in an exchange one of the event's own two
    /// currencies.
    /// </summary>
    public string price_type { get; set; } = "";
    public string level { get; set; } = "";

    public float originPrice => Price(price);

    /// <summary>The reduced price; 0 = there is no discount.</summary>
    public float discountPrice => Price(discount);

    public int maxCount => amount.ToWhole();

    /// <summary><see cref="Daily"/> if the limit is renewed every day; any other number if it holds for the whole event.</summary>
    public int resetType => reset.ToWhole();

    public int limitLevel => level.ToWhole();

    private static float Price(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : 0;
}

/// <summary>A slot of the vending machine.</summary>
public class AutoSellDrawData : ServerReward;

public class AutoSellFeedBackData : ServerReward
{
    public string amount { get; set; } = "";

    public int maxCount => amount.ToWhole();

    public int DrawsNeeded => maxCount;
}
