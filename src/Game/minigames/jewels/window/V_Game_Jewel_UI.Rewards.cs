namespace EmberWilds;

// Points, the four rewards for them, and the things that the jewels bring
public partial class V_Game_Jewel_UI
{
    private const int Rewards = GameJewelObj.Rewards,
        PointsOfLastReward = Rewards * JewelDataObj.PointsPerReward,
        PointsBetweenReports = 300,
        JewelsForAThing = 3;

    private const float ClaimedAlpha = 0.55f;

    [Count(Rewards)]
    public Button[] reward_items;

    [Count(Rewards)]
    public Label[] reward_status;

    [Count(Rewards)]
    public SceneObject[] reward_rot,
        reward_shine;
    public Bar progressBar;

    /// <summary>Jewels broken since the last payment, by kind.</summary>
    private readonly Dictionary<int, int> _brokenByType = [];
    private int _clickedReward;

    public void updateScore()
    {
        score_txt.Text = LangUtil.getStr("当前得分:{0}", $"{Record.curScore}");
        ShowSteps();
        for (int i = 0; i < Rewards; i++)
        {
            bool isClaimed = Record.IsClaimed(i),
                isClaimable = Record.CanClaim(i);
            reward_status[i].Object.Parent!.Active = isClaimed;
            reward_status[i].Text = isClaimed ? LangUtil.getStr("已领取") : "";
            reward_rot[i].Active = isClaimable;
            reward_shine[i].Active = isClaimable;
            reward_items[i].Object.Get<Widget>().Alpha = isClaimed ? ClaimedAlpha : 1;
        }
        progressBar.Value = (float)Record.curScore / PointsOfLastReward;
        ShowDayOver();
    }

    /// <summary>Opens the window in which this reward is shown and claimed.</summary>
    public void initReward(int rewardFromZero)
    {
        _clickedReward = rewardFromZero;
        Hud.OpenMilestones(MilestoneKind.JewelGamePoints, rewardFromZero + 1);
        canMove = false;
    }

    /// <summary>The reward that was shown last is claimed.</summary>
    public void ReceiveReward()
    {
        Record.MarkClaimed(_clickedReward);
        updateScore();
        SaveUtil.saveGameJewelData();
    }

    public void AddScore(int score)
    {
        Record.curScore += score;
        updateScore();
    }

    /// <summary>Counts a jewel that has broken, for the things that <see cref="JewelEliminateReward"/> pays.</summary>
    public void JewelEliminate(int jewelKind) =>
        _brokenByType[jewelKind] = _brokenByType.GetValueOrDefault(jewelKind) + 1;

    /// <summary>Three jewels of a kind bring its thing; what is left over is lost.</summary>
    private void JewelEliminateReward()
    {
        foreach (var (type, count) in _brokenByType)
        {
            int things = Record.getValueByJewelType(type) * (count / JewelsForAThing);
            if (things > 0)
                Bag.Gain(new CollectObj(Record.getKeyByJewelType(type), things), sourceInServerLog: "3消奖励");
        }
        _brokenByType.Clear();
    }

    /// <summary>All jewels lie still: what they have brought is paid and saved in one piece, and the player goes on.</summary>
    public void SaveAllJewelData()
    {
        var board = GribManager.Instance.Board;
        if (!board.IsFull)
            return;
        int best = Record.ReportedScore,
            score = Record.curScore;
        bool isLast = Record.MovesLeft == 0; // many end the game here, without closing the window
        if (best < score && (isLast || score > PointsOfLastReward || score - PointsBetweenReports >= best))
            ReportBest();
        JewelEliminateReward();
        SaveUtil.saveGameJewelData();
        SaveUtil.saveGameJewelMapData(board.Text);
        canClose = true;
        canMove = !waitsForAnswer;
        ShowDayOver();
    }

    /// <summary>The ranking hears of small steps only now. Its first place brings a title, so no point may be missing.</summary>
    private static void TellLastPoints()
    {
        if (Record.ReportedScore >= Record.curScore && Record.curScore <= PointsOfLastReward)
            return;
        ReportBest();
        SaveUtil.saveGameJewelData();
    }

    private static void ReportBest()
    {
        Record.ReportedScore = Record.curScore;
        MyHttpUtil.updateGameJewelScoreForRank(Record.curScore);
    }
}
