using System.Text.Json.Serialization;

namespace EmberWilds;

/// <summary>One row of a ranking.</summary>
public sealed class RankDataForOnePlayer
{
    public string displayName { get; set; } = "";
    public string userid { get; set; } = "";

    /// <summary>What the ranking goes by.</summary>
    public int rankValue { get; set; }

    /// <summary>Where there is one, the finer value: the chapter of a difficulty, or the power of a hunter.</summary>
    public int rankValue2 { get; set; }

    /// <summary>The place, from 1.</summary>
    public int rankNum { get; set; }

    /// <summary>Likes, or the number of the player's server in rankings over all servers.</summary>
    public string like { get; set; } = "";

    /// <summary>How the name is decorated: a skin flag and the numbers of shown titles.</summary>
    public string nameFlag { get; set; } = "";

    /// <summary>The step of his rank.</summary>
    public string playerStep { get; set; } = "";

    public string player_skin { get; set; } = "";
    public string equip_list { get; set; } = "";

    /// <summary>The pieces of gear that he wears, with their stones; <see cref="equip_list"/> says which slot has which.</summary>
    public string item_about_list_2 { get; set; } = "";

    [JsonIgnore]
    public string WornPieces
    {
        get => item_about_list_2;
        set => item_about_list_2 = value;
    }
}

/// <summary>A piece of news.</summary>
public sealed class NewsOne
{
    public string title { get; set; } = "";
    public string content { get; set; } = "";

    /// <summary>Least height of its background, in layout units.</summary>
    public string height { get; set; } = "";

    /// <summary>"android_" or "ios_" in front: only there.</summary>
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

    /// <summary>The step of his rank.</summary>
    public string playerStep { get; set; } = "";

    // What he wears
    public string player_skin { get; set; } = "";
    public string equip_list { get; set; } = "";

    /// <summary>The pieces of gear that he wears, with their stones; <see cref="equip_list"/> says which slot has which.</summary>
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

/// <summary>A server to choose.</summary>
public sealed class ServerInfo
{
    /// <summary>What a <see cref="status"/> can say. All but quiet and busy ones are closed: the server says "3" for full ones, and <see cref="Closed"/> is what our own rows write.</summary>
    public const string Quiet = "1",
        Busy = "2",
        Closed = "-1";

    public string id { get; set; } = "";
    public string name { get; set; } = "";
    public string status { get; set; } = "";
}

/// <summary>Somebody who has visited or invited this player.</summary>
public sealed class VisitorData
{
    public string userid { get; set; } = "";
    public string displayName { get; set; } = "";
}

/// <summary>A copy of the save on the server.</summary>
public sealed class BigDataObj
{
    public string level { get; set; } = "";
    public string displayName { get; set; } = "";

    /// <summary>When it was made, in seconds since 1970.</summary>
    public long updatedat { get; set; }

    /// <summary>1: the player has saved it by hand.</summary>
    public int byhand { get; set; }
}

/// <summary>A store's price of a product. For scripts; the game itself has no use for it.</summary>
public sealed class ChargePriceData
{
    public string price { get; set; } = "";
    public string currency { get; set; } = "";
    public string productId { get; set; } = "";
}

/// <summary>A purchase that is looked at again. For scripts; the game itself has no use for it.</summary>
public sealed class ChargeReCheckOrder
{
    public string orderno { get; set; } = "";
    public string rootkey { get; set; } = "";
    public int status { get; set; }
}

/// <summary>A guild boss that was beaten.</summary>
public sealed class GuildBossKillData
{
    /// <summary>Names this very boss; <see cref="boss_id"/> is his kind.</summary>
    public string cache_id { get; set; } = "";

    /// <summary>The boss's kind.</summary>
    public string boss_id { get; set; } = "";

    public string find_userid { get; set; } = "";

    /// <summary>Who found the boss.</summary>
    public string find_username { get; set; } = "";

    /// <summary>Who gave him the last blow.</summary>
    public string kill_userid { get; set; } = "";

    public string kill_username { get; set; } = "";
    public long kill_time { get; set; }
}
