/*
 * Draws one level of the season with its three rewards and hands them out on click. The rewards
 * are told apart by a lane number, which also picks the item and the taken mark in passRewardObj.
 * init draws the items once, while updateInfo redraws only what depends on the player's level, the
 * pass and the marks, so it can be repeated at will. A click runs through the checks of
 * clickReward and reaches Take only when none of them refuses.
 */
namespace EmberWilds;

/// <summary>A level of the season, drawn as a stop on a road.</summary>
public sealed class UI_PassReward : Component
{
    /// <summary>
    /// The lanes are passed on to ItemOf, IsTaken and MarkTaken, so their numbers must agree with
    /// PassRewardObj.
    /// </summary>
    private const int Free = 0,
        FirstElite = 1,
        SecondElite = 2,
        FirstLevel = 1;

    public PassRewardObj passRewardObj = null!;
    public SceneObject title_light;
    public SceneObject title_dark;
    public Label title_num;
    public SceneObject free_guide_shine;

    public SceneObject free_reward,
        elite_reward_1,
        elite_reward_2;
    public Image free_reward_rarity,
        free_reward_icon,
        elite_reward_1_rarity,
        elite_reward_1_icon,
        elite_reward_2_rarity,
        elite_reward_2_icon;
    public Label free_reward_count,
        elite_reward_1_count,
        elite_reward_2_count;

    /// <summary>A light is shown when the stop is reached, until the reward is taken.</summary>
    public SceneObject free_reward_tip,
        elite_reward_1_light,
        elite_reward_2_light;

    public SceneObject free_ready,
        elite_reward_1_tip,
        elite_reward_2_tip;
    public SceneObject free_has_get,
        elite_1_has_get,
        elite_2_has_get;

    private static V_Gameing_UI_Pass_Sys Window => Registry.Hud.SeasonPassWindow;
    private int Stop => passRewardObj.Record.level;
    /// <summary>
    /// Stops at or below the player's level count as reached: at level 5, stops 1 to 5 do and stop
    /// 6 doesn't.
    /// </summary>
    private bool IsReached => Registry.Account.SeasonLevelReached >= Stop;

    public void init(PassRewardObj stop)
    {
        passRewardObj = stop;
        initReward(free_reward_rarity, free_reward_icon, free_reward_count, stop.free_item);
        initReward(elite_reward_1_rarity, elite_reward_1_icon, elite_reward_1_count, stop.elite_1_item);
        initReward(elite_reward_2_rarity, elite_reward_2_icon, elite_reward_2_count, stop.elite_2_item);
        title_num.Text = $"{Stop}";
        updateInfo();
    }

    /// <summary>
    /// A lane may have no item at a stop. Its slot is then blanked, so a row that is used again
    /// doesn't keep the picture of an earlier stop.
    /// </summary>
    public void initReward(Image uiRarity, Image uiIcon, Label uiCount, CollectObj? item)
    {
        if (item != null)
            ItemSlot.Show(uiRarity, uiIcon, uiCount, item);
        else
            ItemSlot.Blank(uiRarity, uiIcon, uiCount);
    }

    public void updateInfo()
    {
        title_light.Active = IsReached;
        title_dark.Active = !IsReached;
        // Points new players to their first reward: only at level 1, and only until the free
        // reward is taken.
        free_guide_shine.Active = IsReached && Stop == FirstLevel && !passRewardObj.IsTaken(Free);
        updateInfoOne(Free, free_reward_tip, free_ready, free_has_get);
        updateInfoOne(FirstElite, elite_reward_1_light, elite_reward_1_tip, elite_1_has_get);
        updateInfoOne(SecondElite, elite_reward_2_light, elite_reward_2_tip, elite_2_has_get);
    }

    private void updateInfoOne(int lane, SceneObject glow, SceneObject dot, SceneObject takenSign)
    {
        // The sign is set first because the next line reads it back. A lane without an item is
        // never due, even when the stop is reached.
        takenSign.Active = passRewardObj.IsTaken(lane);
        bool isDue = IsReached && passRewardObj.ItemOf(lane) != null && !takenSign.Active;
        // A due elite reward is passed on even without the pass, with isBought false, so
        // RewardGlow can tell it from one that can be claimed. The free lane always counts as
        // bought.
        RewardGlow.Show(glow, dot, isDue, isBought: lane == Free || Registry.Account.HasSeasonPass);
    }

    public void free_reward_click(SceneObject? btn = null) => clickReward(Free);

    public void elite_reward_1_click(SceneObject? btn = null) => clickReward(FirstElite);

    public void elite_reward_2_click(SceneObject? btn) => clickReward(SecondElite);

    /// <param name="lane">0 for the free reward, 1 and 2 for those of the pass.</param>
    public void clickReward(int lane)
    {
        // An empty lane ignores the click without a message.
        if (passRewardObj.ItemOf(lane) is not { } item)
            return;
        // The order decides which reason the player reads. At level 10 without the pass, a click
        // on an elite reward of stop 12 names the missing level, and the pass is only mentioned
        // once the level is reached.
        if (passRewardObj.IsTaken(lane))
            Announce.Toast("该奖励已领取", seconds: 1);
        else if (!IsReached)
            Refuse(item, $"赛季等级达到{Stop}级可领取该奖励", seconds: 1);
        else if (lane != Free && !Registry.Account.HasSeasonPass)
            Refuse(item, "请先购买通行证后可领取", seconds: 2);
        else
            Take(lane, item);
    }

    protected override void Awake()
    {
        free_reward.OnClick(free_reward_click);
        elite_reward_1.OnClick(elite_reward_1_click);
        elite_reward_2.OnClick(elite_reward_2_click);
    }

    /// <summary>
    /// Opens a preview of the item along with the reason, so the player sees what is still to be
    /// earned.
    /// </summary>
    private static void Refuse(CollectObj item, string reason, float seconds)
    {
        ItemSlot.Preview(item);
        Announce.Toast(reason, seconds);
    }

    private void Take(int lane, CollectObj item)
    {
        // Ready can be stated outright because clickReward has already ruled out a taken,
        // unreached or unbought reward. Any new caller must make the same checks first.
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () => passRewardObj.MarkTaken(lane),
            [item],
            PassRewardListObj.Source
        );
        // Only rarities above Orange are announced to other players, and Orange itself is not.
        if (item.Record.rarity > Rarity.Orange)
            MyHttpUtil.TellEveryone(item, NoticeKind.ItemGained, whatHappened: "领取赛季通行证奖励");
        Cheer.Flash(
            lane switch
            {
                Free => free_reward_icon,
                FirstElite => elite_reward_1_icon,
                _ => elite_reward_2_icon,
            }
        );
        // Comes after the mark is set, so the light goes out and the taken sign appears. The
        // window's alert is checked last for the same reason.
        updateInfo();
        Window.checkPassAlert();
    }
}
