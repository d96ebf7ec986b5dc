namespace EmberWilds;

// What the server tells of the blessing draw and of rankings; every value is a text. "key" is the own key of an entry in the server's list

/// <summary>A reward: an item and its count.</summary>
public class BlessingItem
{
    public string key { get; set; } = "";

    /// <summary>The key of the item.</summary>
    public string name { get; set; } = "";
    public string count { get; set; } = "";
}

/// <summary>A reward for a score.</summary>
public class BlessingScoreRewardData
{
    public string key { get; set; } = "";

    /// <summary>The key of the item that it gives.</summary>
    public string name { get; set; } = "";
    public string count { get; set; } = "";

    /// <summary>The score it needs.</summary>
    public string integration { get; set; } = "";
}

/// <summary>A rare reward of the draws.</summary>
public class BlessingPoolRewardData
{
    public string key { get; set; } = "";

    /// <summary>The key of the item that a win gives.</summary>
    public string name { get; set; } = "";

    /// <summary>How often it can be won.</summary>
    public string count { get; set; } = "";

    /// <summary>Items that a win gives.</summary>
    public string number { get; set; } = "";

    /// <summary>It is won with every so many single draws.</summary>
    public string single { get; set; } = "";

    /// <summary>It is won with every so many draws in tens.</summary>
    public string multiple { get; set; } = "";

    /// <summary>Chance in 1000 of ten draws in which it isn't due.</summary>
    public string spare { get; set; } = "";
}

/// <summary>The rewards of a band of ranks.</summary>
public class BlessingRankRewardData
{
    public string key { get; set; } = "";

    /// <summary>Number of the band, 0 to 11.</summary>
    public string rank { get; set; } = "";
    public List<BlessingItem> rewards { get; set; } = [];
}

/// <summary>A player's score.</summary>
public class BlessingScoreLogData
{
    public string key { get; set; } = "";
    public string userName { get; set; } = "";
    public string userZoneId { get; set; } = "";
    public string userScore { get; set; } = "";
}
