/*
 * Shows the player's rank, a mark for an unclaimed reward, and the conditions of the next rank.
 * updatePlayerStep rebuilds the texts and then fits the band behind them. MarkRankReward compares
 * the reward state with the mark on screen and redraws when they differ.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const string StepRewardMark = " 可领奖";
    private const int LastStepThatShowsNext = 15;

    public Label player_step_txt;

    public Label player_next_step_txt;
    public SceneObject player_step_txt_alert_point;
    public Image player_step_band;
    public AttachedTween player_step_txt_tween_scale;

    public void updatePlayerStep()
    {
        var steps = Registry.Player.OwnRank;
        var step = steps.curPlayerStepRoot;
        // Taken rewards are counted against the rank's number, so a reward waits as long as the
        // count is behind.
        bool hasReward = steps.RewardsTaken < steps.Number;
        player_step_txt.Text = LangUtil.getStr("段位: ") + step.name + (hasReward ? StepRewardMark : "");
        player_step_txt.Tint = Util.getColor32ByRarity(step.rariry);
        player_step_txt_alert_point.Active = hasReward;
        // Rewound in both cases, but played again only while a reward waits.
        player_step_txt_tween_scale.Rewind();
        if (hasReward)
            player_step_txt_tween_scale.PlayForward();
        // Null hides the conditions: above step 15, in a world boss fight or hunting contest, or
        // when the list has no entry at this index.
        var next =
            step.step_id > LastStepThatShowsNext || Registry.IsInWorldBossFight || Registry.IsInHuntingContest
                ? null
                : steps.allPlayerStepList.ElementAtOrDefault(steps.Number);
        string first = next == null ? "" : Rule(next.desc, next.type, next.relu_value),
            second = next is { type2: not RankRule.None }
                ? Rule(next.desc2, next.type2, next.rule_value2)
                : "";
        player_next_step_txt.Text = next == null ? "" : $"{LangUtil.getStr("下阶条件: ")}{first}\n{second}";
        // Counts the conditions rather than the line breaks, since the text contains a break even
        // when the second condition is missing.
        int lines =
            next == null ? 0
            : next.type2 == RankRule.None ? 1
            : 2;
        // Must come after the texts and the alert point are set, because the band is measured from
        // them.
        FitStepBand(lines);

        // Puts a condition in a colour tag once check_one_rule accepts it.
        string Rule(string text, int rule, int value) =>
            steps.check_one_rule(rule, value) ? $"[8DF06A]{text}[-]" : text;
    }

    public void ShowRank() => updatePlayerStep();

    /// <summary>Fits the band behind the player's rank to its text.</summary>
    private void FitStepBand(int lines)
    {
        const float RankHeight = 25,
            LineHeight = 16.5f,
            Margins = 26,
            Mark = 15;
        float rank = player_step_txt.TextSize.X + (player_step_txt_alert_point.Active ? Mark : 0);
        // The wider text decides the width. A rank text of 120 with the mark takes 135; beside
        // conditions 150 wide the band becomes 150 + 26 = 176, and two conditions make it 25 + 2 *
        // 16.5 = 58 high.
        player_step_band.Place = player_step_band.Place! with
        {
            Width = Math.Max(rank, lines > 0 ? player_next_step_txt.TextSize.X : 0) + Margins,
            Height = RankHeight + lines * LineHeight,
        };
        player_step_band.Arrange();
    }

    private void MarkRankReward()
    {
        var steps = Registry.Player.OwnRank;
        // The comparison binds before the inequality: this asks whether "a reward waits" differs
        // from what the alert point shows.
        if (steps.RewardsTaken < steps.Number != player_step_txt_alert_point.Active)
            ShowRank();
    }
}
