namespace EmberWilds;

// What the server tells of the blessing draw and of rankings. Numbers come as texts

public class BlessingItem
{
    public string key { get; set; } = "";

    public string name { get; set; } = "";
    public string count { get; set; } = "";
}

public class BlessingScoreRewardData
{
    public string key { get; set; } = "";

    /// <summary>The key of the item that the reward gives.</summary>
    public string name { get; set; } = "";
    public string count { get; set; } = "";

    /// <summary>The score that the reward needs.</summary>
    public string integration { get; set; } = "";
}

/// <summary>A rare reward of the draws.</summary>
public class BlessingPoolRewardData
{
    public string key { get; set; } = "";

    /// <summary>The key of the item that a win gives.</summary>
    public string name { get; set; } = "";

    public string count { get; set; } = "";

    /// <summary>How many items a win gives.</summary>
    public string number { get; set; } = "";

    /// <summary>The reward is due each time the player has made this many single draws; 0 = never.</summary>
    public string single { get; set; } = "";

    /// <summary>The reward is due each time the player has made this many draws in packs of ten; 0 = never.</summary>
    public string multiple { get; set; } = "";

    /// <summary>The chance, in thousandths, to win the reward in a tenfold draw in which it isn't due.</summary>
    public string spare { get; set; } = "";
}

/// <summary>The rewards for a band of places in the ranking, for example the places from 4 to 10.</summary>
public class BlessingRankRewardData
{
    public string key { get; set; } = "";

    /// <summary>The number of the band of places, from 0 to 11.</summary>
    public string rank { get; set; } = "";
    public List<BlessingItem> rewards { get; set; } = [];
}

public class BlessingScoreLogData
{
    public string key { get; set; } = "";
    public string userName { get; set; } = "";
    public string userZoneId { get; set; } = "";
    public string userScore { get; set; } = "";
}
