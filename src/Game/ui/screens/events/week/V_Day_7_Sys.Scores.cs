/*
 * Shows the rewards for reaching certain scores and lets the player take them. openTabBg2 draws
 * each place, and score_reward_click claims one through Claim, redraws it and refreshes the dots.
 * Places count from 0 and index the reward list, the list of taken flags and the arrays of widgets
 * alike, so these must stay in the same order. ScoreState is worked out anew from the bag and the
 * flags each time.
 */
using System.Globalization;

namespace EmberWilds;

// Quests raise the score, and taking a reward doesn't lower it
public partial class V_Day_7_Sys
{
    private const int ScoreRewards = Day7QuestListObj.ScoreRewards;

    [Count(ScoreRewards)]
    public Button[] item_arr;

    [Count(ScoreRewards)]
    public SceneObject[] item_over_arr,
        item_alert_point_arr;

    [Count(ScoreRewards)]
    public Image[] item_rairty_arr,
        item_icon_arr;

    [Count(ScoreRewards)]
    public Label[] item_count_arr,
        item_name_arr,
        item_title_arr;
    public Label tab_2_bg_tip;

    /// <summary>
    /// The score is an item in the bag, a different one for each week, so the second week doesn't
    /// count on from the first.
    /// </summary>
    private int Score =>
        Registry.Player.Bag.getItemCount(IsFirstWeek ? ItemKey.FirstWeekScore : ItemKey.HalfMonthScore);

    public void openTabBg2()
    {
        tab_2_bg_tip.Text = $"达到指定积分领取相应奖励，当前积分: {Score}";
        for (int i = 0; i < ScoreRewards; i++)
        {
            var reward = ScoreReward(i);
            // in these rows sell_info is the score that the reward needs
            item_title_arr[i].Text =
                Registry.Player.NewServerEvent.allDay7ScoreRewardList[i].sell_info + "积分奖";
            ItemSlot.Show(item_rairty_arr[i], item_icon_arr[i], item_count_arr[i], reward);
            ItemSlot.Name(item_name_arr[i], reward);
            MarkScoreReward(i);
        }
    }

    /// <param name="place">Counted from 0.</param>
    public void score_reward_click(int place)
    {
        // Taken once before the claim, so the messages and MarkAndGrant judge the same state.
        var state = ScoreState(place);
        var reward = ScoreReward(place);
        // A claimed reward gives a toast and one out of reach opens its preview; a ready one
        // passes both branches silently and goes on to the claim.
        if (state == ClaimState.Claimed)
            Announce.Toast("已领取！", seconds: 1);
        else if (state != ClaimState.Ready)
            ItemSlot.Preview(reward, PreviewKind.RewardOnTop);
        // Runs in every state and relies on the answer: when it is false, the method ends without
        // a success message.
        if (
            !Claim.MarkAndGrant(
                state,
                () => NoteScoreReward(place),
                [reward],
                sourceInServerLog: "新服活动积分兑换"
            )
        )
            return;
        Announce.Toast("领取成功！", seconds: 1);
        // Reads the state again, which now finds the flag set by NoteScoreReward, so the dot gives
        // way to the sign of a taken reward.
        MarkScoreReward(place);
        RefreshDots();
    }

    /// <summary>
    /// Sets the flag before saving, so that the save contains it.
    /// </summary>
    private static void NoteScoreReward(int place)
    {
        Registry.Player.NewServerEvent.allDay7ScoreGetList[place] = 1;
        SaveUtil.saveDay7ScoreRewardAbout();
    }

    private void MarkScoreReward(int place)
    {
        var state = ScoreState(place);
        item_over_arr[place].Active = state == ClaimState.Claimed;
        item_alert_point_arr[place].Active = state == ClaimState.Ready;
    }

    /// <summary>
    /// Compares the bag's score with the number in sell_info: a score of 120, a text of "100" and a
    /// flag of 0 are passed on as 120, 100 and false. The text must be a whole number, as int.Parse
    /// throws on anything else.
    /// </summary>
    private ClaimState ScoreState(int place) =>
        Claim.StateOf(
            Score,
            int.Parse(
                Registry.Player.NewServerEvent.allDay7ScoreRewardList[place].sell_info,
                CultureInfo.InvariantCulture
            ),
            isClaimed: Registry.Player.NewServerEvent.allDay7ScoreGetList[place] == 1
        );

    private static CollectObj ScoreReward(int place)
    {
        var row = Registry.Player.NewServerEvent.allDay7ScoreRewardList[place];
        // item_str holds the count
        return EventRewards.Item(row.item_key, row.item_str);
    }
}
