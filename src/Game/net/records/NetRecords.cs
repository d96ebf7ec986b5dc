using System.Text.Json.Serialization;

namespace EmberWilds;

public sealed class RankDataForOnePlayer
{
    public string displayName { get; set; } = "";
    public string userid { get; set; } = "";

    public int rankValue { get; set; }

    /// <summary>A second, finer value in some rankings: the chapter of a difficulty, or the power of a hunter.</summary>
    public int rankValue2 { get; set; }

    /// <summary>The player's place, counted from 1.</summary>
    public int rankNum { get; set; }

    /// <summary>The number of likes; in rankings over all servers, the number of the player's server.</summary>
    public string like { get; set; } = "";

    /// <summary>How the name looks to others: a mark, then the numbers of the titles that are shown.</summary>
    public string nameFlag { get; set; } = "";

    /// <summary>The tier of the player's rank, counted from 1.</summary>
    public string playerStep { get; set; } = "";

    public string player_skin { get; set; } = "";
    public string equip_list { get; set; } = "";

    /// <summary>The pieces of gear that the player wears, with their accessories.</summary>
    public string item_about_list_2 { get; set; } = "";

    [JsonIgnore]
    public string WornPieces
    {
        get => item_about_list_2;
        set => item_about_list_2 = value;
    }
}

public sealed class NewsOne
{
    public string title { get; set; } = "";
    public string content { get; set; } = "";

    /// <summary>The least height of the background, in layout units.</summary>
    public string height { get; set; } = "";

    /// <summary>The title of the link. With "android_" or "ios_" in front, the link is only for that system.</summary>
    public string url_title { get; set; } = "";
    public string url { get; set; } = "";
}

/// <summary>A friend, or somebody who could become one.</summary>
public sealed class FriendPlayer
{
    public string displayName { get; set; } = "";
    public string userid { get; set; } = "";
    public string level { get; set; } = "";

    /// <inheritdoc cref="RankDataForOnePlayer.nameFlag"/>
    public string flag { get; set; } = "";

    public string lastLoginTime { get; set; } = "";

    /// <summary>The tier of the player's rank, counted from 1.</summary>
    public string playerStep { get; set; } = "";

    public string player_skin { get; set; } = "";
    public string equip_list { get; set; } = "";

    public string item_about_list_2 { get; set; } = "";

    [JsonIgnore]
    public string WornPieces
    {
        get => item_about_list_2;
        set => item_about_list_2 = value;
    }
}

/// <summary>A role of the account on one of the servers.</summary>
public sealed class PlayerServer
{
    public string id { get; set; } = "";
    public string zoneid { get; set; } = "";
    public string displayName { get; set; } = "";
    public string level { get; set; } = "";
    public string zoneName { get; set; } = "";
}

public sealed class ServerInfo
{
    /// <summary>
    /// Values of <see cref="status"/>. Servers are open when they are quiet or busy, and closed with any other value.
    /// </summary>
    public const string Quiet = "1",
        Busy = "2",
        Closed = "-1";

    public string id { get; set; } = "";
    public string name { get; set; } = "";
    public string status { get; set; } = "";
}

/// <summary>A player who has visited or invited this one.</summary>
public sealed class VisitorData
{
    public string userid { get; set; } = "";
    public string displayName { get; set; } = "";
}

/// <summary>The description of a copy of the save that lies on the server.</summary>
public sealed class BigDataObj
{
    public string level { get; set; } = "";
    public string displayName { get; set; } = "";

    /// <summary>When the copy was made, in seconds since 1970.</summary>
    public long updatedat { get; set; }

    /// <summary>1 when the player has saved the copy by hand.</summary>
    public int byhand { get; set; }

    /// <summary>
    /// True when another machine's copy has replaced this one as the newest, and the server has kept this one, too.
    /// </summary>
    [JsonIgnore]
    public bool isKept { get; set; }
}

public sealed class ChargePriceData
{
    public string price { get; set; } = "";
    public string currency { get; set; } = "";
    public string productId { get; set; } = "";
}

public sealed class ChargeReCheckOrder
{
    public string orderno { get; set; } = "";
    public string rootkey { get; set; } = "";
    public int status { get; set; }
}

public sealed class GuildBossKillData
{
    /// <summary>The id of this one boss; <see cref="boss_id"/> is his kind.</summary>
    public string cache_id { get; set; } = "";

    public string boss_id { get; set; } = "";

    public string find_userid { get; set; } = "";

    public string find_username { get; set; } = "";

    public string kill_userid { get; set; } = "";

    public string kill_username { get; set; } = "";
    public long kill_time { get; set; }
}
