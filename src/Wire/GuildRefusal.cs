namespace EmberWilds.Wire;

/// <summary>The codes with which the server refuses requests about guilds. The game shows a message for each.</summary>
public static class GuildRefusal
{
    /// <summary>The player's level is too low to found a guild.</summary>
    public const string LevelTooLow = "-10000";

    /// <summary>The name of the new guild is too short or too long.</summary>
    public const string NameLength = "-10001";

    /// <summary>Another guild of the zone has this name.</summary>
    public const string NameTaken = "-10002";

    /// <summary>The name of the new guild contains characters that no name may have.</summary>
    public const string NameSigns = "-10003";

    /// <summary>The guild, the member or the applicant no longer exists: the player's game shows an old list.</summary>
    public const string OutdatedGuildData = "-10005";

    /// <summary>The guild has no free seat.</summary>
    public const string Full = "-10006";

    /// <summary>The player may not do this, because he doesn't lead the guild or is in a guild already.</summary>
    public const string NoRight = "-10007";

    /// <summary>The player wants to join any guild, but none takes him.</summary>
    public const string NoneToJoin = "-10008";

    /// <summary>The player has applied to too many guilds that haven't answered yet.</summary>
    public const string TooManyApplications = "-10010";
    public const string LeaderMustHandOver = "-10011";
    public const string NotInGuild = "-10012";
    public const string CannotImpeach = "-10013";

    /// <summary>The player has already paid coins to sign in to his guild today.</summary>
    public const string SignedWithCoins = "-10014";

    /// <summary>The player has already paid gold to sign in to his guild today.</summary>
    public const string SignedWithGold = "-10015";

    /// <summary>The player has already given his guild this kind of goods today.</summary>
    public const string GivenAlready = "-10016";

    /// <summary>The player has done this as often as he may in a day.</summary>
    public const string UsedUp = "-10017";

    /// <summary>The player has already found a boss today.</summary>
    public const string SearchUsedUp = "-10018";
    public const string BossBeaten = "-10019";

    /// <summary>The player has no fights against guild bosses left today.</summary>
    public const string FightsUsedUp = "-10020";

    /// <summary>The player has already had his one fight against this boss.</summary>
    public const string BossFoughtAlready = "-10021";
    public const string NoSuchBoss = "-10022";
    public const string BossFled = "-10023";

    /// <summary>The guild that the player applies to has taken as many new members as it may in a day.</summary>
    public const string ThatGuildTookEnough = "-10025";

    /// <summary>The player's own guild has taken as many new members as it may in a day; the leader gets this code when he wants to take one more.</summary>
    public const string OwnGuildTookEnough = "-10026";

    /// <summary>The contest for ore isn't open now.</summary>
    public const string VeinClosed = "-11000";
    public const string DebuffOnOwnGuild = "-11004";
}
