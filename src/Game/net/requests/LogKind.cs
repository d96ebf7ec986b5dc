namespace EmberWilds;

/// <summary>The kinds of lines in the server's log.</summary>
/// <remarks>Many are the first letters of the Chinese words in Latin script, for example "tzkd" for 挑战矿洞 (tiao zhan kuang dong).</remarks>
public static class LogKind
{
    public const string Gold = "gold";

    /// <summary>A line about gold that is sent again, because the first try failed.</summary>
    public const string GoldAgain = "re_gold";

    public const string Coins = "silver";

    /// <summary>Rare items, and orders that are paid or have gone wrong.</summary>
    public const string Notable = "epic_item";

    public const string PaidRewards = "reward_by_charge",
        EventRewards = "reward_by_activty",
        Draws = "gacha",
        DismantledGear = "sell_equip",
        MergedPets = "sell_pet",
        SpecialQuests = "tsrw";

    /// <summary>The first secret realm, in which the hero breaks up a meeting.</summary>
    public const string BrokenUpMeeting = "tfgw";

    /// <summary>The second secret realm.</summary>
    public const string Headquarters = "tfzb";

    public const string Mine = "tzkd",
        Forest = "tzld",
        Abyss = "wjsy",
        LimitChallenge = "jxtz",
        Archery = "ssss",
        Graveyard = "mudi",
        WorldBoss = "boss";
}
