namespace EmberWilds.Wire;

/// <summary>The codes with which the server refuses requests about guilds.</summary>
public static class GuildRefusal
{
    public const string LevelTooLow = "-10000";

    public const string NameLength = "-10001";

    public const string NameTaken = "-10002";

    public const string NameSigns = "-10003";

    /// <summary>The guild, the member or the applicant no longer exists.</summary>
    public const string OutdatedGuildData = "-10005";

    public const string Full = "-10006";

    /// <summary>The player may not do this, for example because he doesn't lead the guild or is in a guild already.</summary>
    public const string NoRight = "-10007";

    public const string NoneToJoin = "-10008";

    public const string TooManyApplications = "-10010";
    public const string LeaderMustHandOver = "-10011";
    public const string NotInGuild = "-10012";
    public const string CannotImpeach = "-10013";

    public const string SignedWithCoins = "-10014";

    public const string SignedWithGold = "-10015";

    public const string GivenAlready = "-10016";

    /// <summary>The player has done this as often as he may in a day.</summary>
    public const string UsedUp = "-10017";

    public const string SearchUsedUp = "-10018";
    public const string BossBeaten = "-10019";

    public const string FightsUsedUp = "-10020";

    /// <summary>The player has already had his one fight against this boss.</summary>
    public const string BossFoughtAlready = "-10021";
    public const string NoSuchBoss = "-10022";
    public const string BossFled = "-10023";

    /// <summary>Sent to the player who applies to a guild that takes no more new members today.</summary>
    public const string ThatGuildTookEnough = "-10025";

    /// <summary>Sent to the leader of the guild that takes no more new members today.</summary>
    public const string OwnGuildTookEnough = "-10026";

    public const string VeinClosed = "-11000";
    public const string DebuffOnOwnGuild = "-11004";
}
