/*
 * Carries the values for a store's set-up, payment, player role and login, without checking them.
 * Text starts as "" and numbers as 0, except in the login's result, where null marks a value that
 * the store left out. UGSDKCallback fills that result and copies it into the platform's form of
 * the answer.
 */
namespace EmberWilds;

public sealed class UGInitParams
{
    public const string ORIENTATION_PORTRAIT = "portrait",
        ORIENTATION_LANDSCAPE = "landscape";

    public string appID { get; set; } = "";
    public string appKey { get; set; } = "";
    public string orientation { get; set; } = "";
}

public sealed class UGPayParams
{
    public string productID { get; set; } = "";
    public string productName { get; set; } = "";
    public string productDesc { get; set; } = "";
    /// <summary>
    /// A whole number, so a fraction of its unit can't be expressed.
    /// </summary>
    public int price { get; set; }
    public string currency { get; set; } = "";
    public string serverID { get; set; } = "";
    public string serverName { get; set; } = "";
    public string roleID { get; set; } = "";
    public string roleName { get; set; } = "";
    public string roleLevel { get; set; } = "";
    public string vip { get; set; } = "";
    public string payNotifyUrl { get; set; } = "";
    public string cpOrderID { get; set; } = "";
    public string extra { get; set; } = "";
}

public sealed class UGRoleData
{
    /// <summary>
    /// The type of a new record is 0, which is none of these, so it has to be set.
    /// </summary>
    public const int TYPE_CREATE_ROLE = 1,
        TYPE_ENTER_GAME = 2,
        TYPE_LEVEL_UP = 3,
        TYPE_EXIT_GAME = 4;

    public int type { get; set; }
    public string roleID { get; set; } = "";
    public string roleName { get; set; } = "";
    public string roleLevel { get; set; } = "";
    public string serverID { get; set; } = "";
    public string serverName { get; set; } = "";
    public string vip { get; set; } = "";
    public string createTime { get; set; } = "";
    public string lastLevelUpTime { get; set; } = "";
}

/// <summary>A store's answer to a login; a value is null when the store hasn't said it.</summary>
public sealed class UGLoginResult
{
    public string? userID { get; set; }
    public string? username { get; set; }
    public string? token { get; set; }
    /// <summary>
    /// Text whatever the store sends: a JSON true arrives as "True", the number 1 as "1".
    /// </summary>
    public string? newAccount { get; set; }

    /// <summary>"1" when the player hasn't proved his real name yet.</summary>
    public string? needRealName { get; set; }
    public string? age { get; set; }
}
