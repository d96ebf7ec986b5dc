namespace EmberWilds;

/// <summary>The jewel game's moves, score and rewards, and the five items that its jewels bring today.</summary>
public partial class GameJewelObj
{
    public const int MovesADay = 50,
        Rewards = 4;
    private const int Kinds = 5;

    public int curStep,
        curScore;

    public ref int MovesLeft => ref curStep;

    /// <summary>Which of the day's rewards were claimed, stored as <see cref="ClaimDigits"/>.</summary>
    public int curStatus;

    public int curBuyCount,
        curHighestScore;

    public ref int ReportedScore => ref curHighestScore;

    /// <summary>What each kind of jewel brings today: indexes into <see cref="Consts.game_jewel_drop_key_list"/>, joined by "|".</summary>
    public string curDropItemAttr = "";

    /// <inheritdoc cref="curDropItemAttr"/>
    public ref string PrizePicks => ref curDropItemAttr;

    public Dictionary<int, int> dropItem = [];

    public GameJewelObj() { }

    public GameJewelObj(
        int movesLeft,
        int score,
        int claimDigits,
        int reportedScore,
        int buyCount,
        string prizePicks
    )
    {
        (MovesLeft, curScore, curStatus) = (movesLeft, score, claimDigits);
        (ReportedScore, curBuyCount, PrizePicks) = (reportedScore, buyCount, prizePicks);
        setGameDropItem();
    }

    public void MarkClaimed(int reward) => setStatus(reward);

    public void setStatus(int reward) => curStatus = ClaimDigits.Set(curStatus, reward);

    public bool IsClaimed(int reward) => getStatus(reward) != 0;

    public int getStatus(int reward) => ClaimDigits.Get(curStatus, reward);

    public bool CanClaim(int reward) =>
        !IsClaimed(reward) && curScore >= JewelDataObj.PointsPerReward * (reward + 1);

    public bool WaitsForPlayer => MovesLeft > 0 || Enumerable.Range(0, Rewards).Any(CanClaim);

    public void setGameDropItem()
    {
        int last = Consts.game_jewel_drop_key_list.Length - 1;
        var picks = ReadPicks(last) ?? ClacUtil.DrawDifferent(Kinds, least: 0, most: last);
        PrizePicks = string.Join('|', picks);
        dropItem = Enumerable.Range(0, Kinds).ToDictionary(kind => kind, kind => picks[kind]);
        for (int kind = 0; kind < Kinds; kind++)
            JewelDataObj.JEWELS[kind] = GdeRootUtil
                .getRootData<GDEItemRootData>(getKeyByJewelType(kind))!
                .imgId.ToString();
    }

    /// <summary>Reads the day's items; null unless the save names five items of the table.</summary>
    private List<int>? ReadPicks(int last)
    {
        string[] parts = PrizePicks.Split('|');
        var picks = new List<int>(Kinds);
        foreach (string part in parts)
        {
            if (int.TryParse(part, out int pick) && pick >= 0 && pick <= last)
                picks.Add(pick);
        }
        return parts.Length == Kinds && picks.Count == Kinds ? picks : null;
    }

    public string getKeyByJewelType(int jewelKind) => Consts.game_jewel_drop_key_list[dropItem[jewelKind]];

    /// <summary>How many items a jewel of that kind brings; -1 for an unknown kind.</summary>
    public int getValueByJewelType(int jewelKind)
    {
        int[] counts = Consts.game_jewel_drop_count_list;
        return dropItem.TryGetValue(jewelKind, out int pick) && pick >= 0 && pick < counts.Length
            ? counts[pick]
            : -1;
    }

    public void BeginDay()
    {
        MovesLeft = MovesADay;
        curScore = curStatus = curBuyCount = ReportedScore = 0;
        PrizePicks = Noted.None;
        setGameDropItem();
        SaveUtil.saveGameJewelData();
        SaveUtil.clearGameJewelMapData();
        Announce.To(() => Registry.JewelGameWindow?.BeginDay());
    }
}
