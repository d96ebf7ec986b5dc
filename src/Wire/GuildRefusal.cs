namespace EmberWilds.Wire;

/// <summary>The codes by which the server refuses requests about guilds. The game has words for each.</summary>
public static class GuildRefusal
{
    public const string LevelTooLow = "-10000",
        NameLength = "-10001",
        NameTaken = "-10002",
        NameSigns = "-10003", // the guild's name holds some that no name may have
        OutdatedGuildData = "-10005",
        Full = "-10006",
        NoRight = "-10007",
        NoneToJoin = "-10008", // for him who takes any guild
        TooManyApplications = "-10010",
        LeaderMustHandOver = "-10011",
        NotInGuild = "-10012",
        CannotImpeach = "-10013",
        SignedWithCoins = "-10014", // today already
        SignedWithGold = "-10015", // the same
        GivenAlready = "-10016",
        UsedUp = "-10017", // it may be done only so often a day
        SearchUsedUp = "-10018",
        BossBeaten = "-10019",
        FightsUsedUp = "-10020",
        BossFoughtAlready = "-10021",
        NoSuchBoss = "-10022",
        BossFled = "-10023",
        ThatGuildTookEnough = "-10025", // new members, today
        OwnGuildTookEnough = "-10026", // the same
        VeinClosed = "-11000",
        DebuffOnOwnGuild = "-11004";
}
