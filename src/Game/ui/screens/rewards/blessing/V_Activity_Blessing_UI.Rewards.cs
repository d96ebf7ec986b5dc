namespace EmberWilds;

public partial class V_Activity_Blessing_UI
{
    private const int Goals = 4,
        Prizes = 6;

    /// <summary>How full the bar is at the start, and at each of the four goals.</summary>
    private static readonly float[] BarValues = [0, 0.2f, 0.45f, 0.7f, 1];

    [Count(Goals)]
    public Image[] reward_raritys;

    [Count(Goals)]
    public Image[] reward_items;

    [Count(Goals)]
    public Label[] reward_counts,
        reward_need_score;

    [Count(Goals)]
    public SceneObject[] reward_rot;

    [Count(Goals)]
    public SceneObject[] reward_status;

    public Label my_cur_score_txt;
    public Bar slider_score;

    private static List<BlessingScoreRewardObj> ScoreRewards =>
        Registry.BlessingEvent!.listBlessingScoreReward;

    public void updateScoreRewardUI()
    {
        for (int i = 0; i < Goals; i++)
        {
            reward_raritys[i].Object.Active = i < ScoreRewards.Count;
            if (i < ScoreRewards.Count)
                ItemSlot.Show(
                    reward_raritys[i],
                    reward_items[i],
                    reward_counts[i],
                    ScoreRewards[i].Item.AsPromised()
                );
        }
    }

    private void ShowDrawPrices()
    {
        OnePrice.Show(one_draw_price_txt);
        TenPrice.Show(ten_draw_price_txt);
    }

    public void updateMainBlessingUI()
    {
        int free = Registry.BlessingEvent!.freeDrawCount;
        free_draw_txt.Text = LangUtil.getStr("免费次数:{0}", $"{free}");
        free_draw_txt.Object.Active = free > 0;
        one_draw_price_obj.Active = free < 1;
        DrawKeys.Suggest(free > 0 ? blessing_one_btn : blessing_ten_btn);
        ShowDrawPrices();
        my_cur_score_txt.Text = LangUtil.getStr("我的积分\n{0}", $"{Registry.BlessingEvent!.curDrawScore}");
        slider_score.Value = BarAt(
            Registry.BlessingEvent!.curDrawScore,
            [.. ScoreRewards.Select(reward => reward.ScoreNeeded)]
        );
        foreach (var (label, rare) in pool_numbers.Zip(Pool))
            label.Text = LangUtil.getStr("剩余: {0}", $"{rare.maxGetCount - rare.hasGetNumber}");
        foreach (var (i, reward) in ScoreRewards.Take(Goals).Index())
        {
            reward_rot[i].Active = StateOf(reward) == ClaimState.Ready;
            reward_status[i].Active = StateOf(reward) == ClaimState.Claimed;
            reward_need_score[i].Text = reward.Record.integration;
        }
        MarkKey();
    }

    /// <param name="goals">The scores at which the rewards are earned, from the lowest one on.</param>
    public static float BarAt(int score, IReadOnlyList<int> goals)
    {
        int next = 0;
        while (next < goals.Count && score > goals[next])
            next++;
        if (next >= Math.Min(goals.Count, Goals))
            return 1;
        int last = next == 0 ? 0 : goals[next - 1];
        float way = (float)(score - last) / Math.Max(1, goals[next] - last);
        return float.Lerp(BarValues[next], BarValues[next + 1], way);
    }
}
