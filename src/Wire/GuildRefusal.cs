namespace EmberWilds.Wire;

/// <summary>The codes by which the server refuses requests about guilds. The game has words for each.</summary>
public static class GuildRefusal
{
    /// <summary>His level doesn't let him found a guild yet.</summary>
    public const string LevelTooLow = "-10000";

    /// <summary>The name of the new guild is too short or too long.</summary>
    public const string NameLength = "-10001";

    /// <summary>Another guild of the zone has this name.</summary>
    public const string NameTaken = "-10002";

    /// <summary>The name of the new guild holds signs that no name may have.</summary>
    public const string NameSigns = "-10003";

    /// <summary>The guild, the member or the applicant is gone: his game shows an old list.</summary>
    public const string OutdatedGuildData = "-10005";

    /// <summary>The guild has no free seat.</summary>
    public const string Full = "-10006";

    /// <summary>He may not do this: he doesn't lead the guild, or is in one already.</summary>
    public const string NoRight = "-10007";

    /// <summary>He takes any guild, but none takes him.</summary>
    public const string NoneToJoin = "-10008";

    /// <summary>He waits for the answers of too many guilds.</summary>
    public const string TooManyApplications = "-10010";
    public const string LeaderMustHandOver = "-10011";
    public const string NotInGuild = "-10012";
    public const string CannotImpeach = "-10013";

    /// <summary>He has signed with coins today already.</summary>
    public const string SignedWithCoins = "-10014";

    /// <summary>He has signed with gold today already.</summary>
    public const string SignedWithGold = "-10015";

    /// <summary>He has given this kind of goods today already.</summary>
    public const string GivenAlready = "-10016";

    /// <summary>He has done this as often as a day allows.</summary>
    public const string UsedUp = "-10017";

    /// <summary>He has found today's boss already.</summary>
    public const string SearchUsedUp = "-10018";
    public const string BossBeaten = "-10019";

    /// <summary>He has no fight against bosses left today.</summary>
    public const string FightsUsedUp = "-10020";

    /// <summary>He has had his one try at this boss.</summary>
    public const string BossFoughtAlready = "-10021";
    public const string NoSuchBoss = "-10022";
    public const string BossFled = "-10023";

    /// <summary>The guild has taken as many new members as it may in a day.</summary>
    public const string ThatGuildTookEnough = "-10025";

    /// <summary>The same, told to the leader who wants to take one more.</summary>
    public const string OwnGuildTookEnough = "-10026";

    /// <summary>There is no contest for ore now.</summary>
    public const string VeinClosed = "-11000";
    public const string DebuffOnOwnGuild = "-11004";
}
