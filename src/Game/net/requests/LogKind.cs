namespace EmberWilds;

/// <summary>What a line of the server's log is about.</summary>
/// <remarks>Many are the first letters of the Chinese words, as "tzkd" for 挑战矿洞.</remarks>
public static class LogKind
{
    public const string Gold = "gold",
        GoldAgain = "re_gold", // a gold line whose first try failed
        Coins = "silver",
        Notable = "epic_item", // rare items, and orders that are paid or gone wrong
        PaidRewards = "reward_by_charge",
        EventRewards = "reward_by_activty",
        Draws = "gacha",
        DismantledGear = "sell_equip",
        MergedPets = "sell_pet",
        SpecialQuests = "tsrw",
        BrokenUpMeeting = "tfgw",
        Headquarters = "tfzb",
        Mine = "tzkd",
        Forest = "tzld",
        Abyss = "wjsy",
        LimitChallenge = "jxtz",
        Archery = "ssss",
        Graveyard = "mudi",
        WorldBoss = "boss";
}
