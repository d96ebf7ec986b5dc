/*
 * Turns broken jewels into points, reward states and bag items. JewelEliminate only counts kinds;
 * JewelEliminateReward later pays for the counts and empties them. SaveAllJewelData closes a swap:
 * it acts once the board is full, reports the score if it is due, pays, saves, and then unlocks
 * the window. A claim takes two calls: initReward notes which reward was clicked, and
 * ReceiveReward marks that one.
 */
namespace EmberWilds;

// The points, the four rewards for them, and the items that the jewels bring
public partial class V_Game_Jewel_UI
{
    private const int Rewards = GameJewelObj.Rewards;

    private const int PointsOfLastReward = Rewards * JewelDataObj.PointsPerReward;

    private const int PointsBetweenReports = 300,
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

    /// <summary>How many jewels of each kind have broken since items were last paid for them.</summary>
    private readonly Dictionary<int, int> _brokenByType = [];
    private int _clickedReward;

    public void updateScore()
    {
        score_txt.Text = LangUtil.getStr("当前得分:{0}", $"{Registry.Account.JewelGame.curScore}");
        ShowSteps();
        for (int i = 0; i < Rewards; i++)
            ShowReward(i);
        // The fraction passes 1 when the score goes beyond the last reward.
        progressBar.Value = (float)Registry.Account.JewelGame.curScore / PointsOfLastReward;
        ShowDayOver();
    }

    private void ShowReward(int i)
    {
        bool isClaimed = Registry.Account.JewelGame.IsClaimed(i),
            isClaimable = Registry.Account.JewelGame.CanClaim(i);
        reward_status[i].Object.Parent!.Active = isClaimed;
        reward_status[i].Text = isClaimed ? LangUtil.getStr("已领取") : "";
        reward_rot[i].Active = isClaimable;
        reward_shine[i].Active = isClaimable;
        reward_items[i].Object.Get<Widget>().Alpha = isClaimed ? ClaimedAlpha : 1;
    }

    /// <summary>
    /// The index counts from zero here and from one in the milestone window, so reward 0 opens
    /// milestone 1.
    /// </summary>
    public void initReward(int rewardFromZero)
    {
        _clickedReward = rewardFromZero;
        Registry.Hud.OpenMilestones(MilestoneKind.JewelGamePoints, rewardFromZero + 1);
        canMove = false;
    }

    /// <summary>
    /// Relies on initReward having set the clicked index; without it, reward 0 would be marked.
    /// </summary>
    public void ReceiveReward()
    {
        Registry.Account.JewelGame.MarkClaimed(_clickedReward);
        updateScore();
        SaveUtil.saveGameJewelData();
    }

    public void AddScore(int score)
    {
        Registry.Account.JewelGame.curScore += score;
        updateScore();
    }

    public void JewelEliminate(int jewelKind) =>
        _brokenByType[jewelKind] = _brokenByType.GetValueOrDefault(jewelKind) + 1;

    /// <summary>
    /// Pays items for the broken jewels, for every three of a kind. Jewels that are left over are lost.
    /// </summary>
    private void JewelEliminateReward()
    {
        foreach (var (type, count) in _brokenByType)
        {
            // Whole division drops the remainder: 7 broken jewels of a kind worth 2 pay 2 * (7 /
            // 3) = 4 items, and the seventh jewel goes with the Clear below.
            int things = Registry.Account.JewelGame.getValueByJewelType(type) * (count / JewelsForAThing);
            if (things > 0)
                Registry.Player.Bag.Gain(
                    new CollectObj(Registry.Account.JewelGame.getKeyByJewelType(type), things),
                    sourceInServerLog: "3消奖励"
                );
        }
        _brokenByType.Clear();
    }

    public void SaveAllJewelData()
    {
        // While a place still waits for a jewel nothing is paid or saved, and the window stays
        // locked.
        var board = GribManager.Instance.Board;
        if (!board.IsFull)
            return;
        int best = Registry.Account.JewelGame.ReportedScore,
            score = Registry.Account.JewelGame.curScore;
        bool isLast = Registry.Account.JewelGame.MovesLeft == 0;
        // A gain is held back until it reaches 300: with 600 reported, 850 waits and 900 goes out.
        // After the last move, or beyond the last reward, any gain is reported.
        if (best < score && (isLast || score > PointsOfLastReward || score - PointsBetweenReports >= best))
            ReportBest();
        JewelEliminateReward();
        SaveUtil.saveGameJewelData();
        SaveUtil.saveGameJewelMapData(board.Text);
        canClose = true;
        // An open question keeps the board locked; QuestionHasGone frees it.
        canMove = !waitsForAnswer;
        // Has to follow canClose = true, because ShowDayOver shows nothing while the window is
        // locked.
        ShowDayOver();
    }

    /// <summary>Reports the last points of the game.</summary>
    private static void TellLastPoints()
    {
        // Closing the window comes through here, so that a gain too small for SaveAllJewelData to
        // report is still sent.
        if (
            Registry.Account.JewelGame.ReportedScore >= Registry.Account.JewelGame.curScore
            && Registry.Account.JewelGame.curScore <= PointsOfLastReward
        )
            return;
        ReportBest();
        SaveUtil.saveGameJewelData();
    }

    /// <summary>
    /// Changes the reported score in memory only; each caller saves the account afterwards.
    /// </summary>
    private static void ReportBest()
    {
        Registry.Account.JewelGame.ReportedScore = Registry.Account.JewelGame.curScore;
        MyHttpUtil.updateGameJewelScoreForRank(Registry.Account.JewelGame.curScore);
    }
}
