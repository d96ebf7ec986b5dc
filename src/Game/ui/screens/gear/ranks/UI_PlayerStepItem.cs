/*
 * Shows one rank in the list and lets the player claim its rewards or go where the rank can be
 * earned. init binds the record and the buttons, and updateInfo redraws the row from the player's
 * OwnRank, which the rows share. A claim raises RewardsTaken there, so ClaimRewards calls
 * GoToNextReward on the window, which refreshes the other rows as well as this one.
 */
namespace EmberWilds;

/// <summary>The row of one rank, drawn as a pennant: what the rank asks for, its bonus and its rewards.</summary>
public class UI_PlayerStepItem : Component
{
    private static readonly Colour Met = new(0, 1, 0),
        Unmet = Colour.Parse("FF5E61");
    private static readonly Key[] ClaimingKeys = [Key.Enter];

    /// <summary>The record of the rank, from the table Title, which holds both titles and ranks.</summary>
    public GDETitleRootData stepRoot = null!;
    /// <summary>
    /// Read once in init, then used both for the reward slots and for the grant, so the player gets
    /// what the row shows.
    /// </summary>
    public List<CollectObj> rewardList = [];
    public Image badge,
        pennant;
    public Label title,
        bonusTitle,
        bonus,
        keyNote;
    public Button claimKey;
    public SceneObject here,
        claimed,
        goKey;

    [Count(2)]
    public Label[] rules;

    [Count(3)]
    public Image[] rewardFrames,
        rewardIcons;

    [Count(3)]
    public Label[] rewardCounts;

    private static PlayerStepListObj Steps => Registry.Player.OwnRank;

    private bool IsReached => Steps.Number >= stepRoot.step_id;

    /// <summary>Whether this rank's rewards are the next to take: they are taken in order.</summary>
    private bool IsNext => stepRoot.step_id == Steps.RewardsTaken + 1;

    /// <summary>
    /// The first obstacle that applies is the one told; null means the way is free.
    /// </summary>
    private string? Obstacle =>
        !Registry.Player.OwnsShelter ? "请先抵达避难所"
        : !MapScenes.IsAtHome ? "请在避难所或营地前往"
        : Util.ObstacleTo(stepRoot.jump_type);
    private ClaimState State =>
        Claim.StateOf(Steps.Number, stepRoot.step_id, isClaimed: Steps.RewardsTaken >= stepRoot.step_id);

    public void init(GDETitleRootData stepRoot)
    {
        this.stepRoot = stepRoot;
        rewardList = RewardSlots.Read(this.stepRoot.reward_1, this.stepRoot.reward_2, this.stepRoot.reward_3);
        claimKey.OnClick(_ => ClaimRewards());
        goKey.OnClick(go_btn_click);
        updateInfo();
    }

    public void updateInfo()
    {
        var colour = Util.getColor32ByRarity(stepRoot.rariry);
        (title.Text, title.Tint) = ("段位: " + stepRoot.name, colour);
        // The multiplication dims alpha too, so alpha is set back to 1 to keep the pennant opaque.
        pennant.Tint = IsReached ? colour : (colour * 0.45f) with { A = 1 };
        badge.Art = Ranked.Badge(stepRoot.step_id);
        badge.Tint = IsReached ? Colour.White : new(0.55f, 0.52f, 0.62f);
        here.Active = Steps.Number == stepRoot.step_id;
        bonusTitle.Text = IsReached
            ? "[B2FF74]段位属性（已激活）:[-]"
            : "[B2FF74]段位属性[-][BABABA]（未激活）[-][B2FF74]:[-]";
        // The cast drops the fraction, so 12.9 reads as 12. A stat without a case here gives an
        // empty text, which also hides the heading below.
        bonus.Text = stepRoot.effect_type switch
        {
            StatKind.Attack => $"攻击+{(int)stepRoot.effect_value}",
            StatKind.Defence => $"防御+{(int)stepRoot.effect_value}",
            StatKind.Health => $"生命上限+{(int)stepRoot.effect_value}",
            _ => "",
        };
        bonusTitle.Object.Active = bonus.Text != "";
        new RewardSlots(rewardFrames, rewardIcons, rewardCounts).Show(rewardList);
        ShowRule(rules[0], stepRoot.desc, stepRoot.type, stepRoot.relu_value);
        ShowRule(rules[1], stepRoot.desc2, stepRoot.type2, stepRoot.rule_value2);
        new ClaimKeys(claimKey.Object, claimed).Show(State);
        // With rank 7 held and 4 rewards taken, row 5 can be claimed while rows 6 and 7 refuse.
        // Enter is bound to row 5 alone, so one press cannot reach several rows.
        claimKey.Refuses = State == ClaimState.Ready && !IsNext;
        claimKey.Keys = IsNext ? ClaimingKeys : [];
        goKey.Active = !IsReached && stepRoot.jump_type != 0;
        string? obstacle = goKey.Active ? Obstacle : null;
        goKey.Get<Button>().Refuses = obstacle != null;
        KeyRefusals.Tell(claimKey.Refuses ? "先领前面的" : obstacle, keyNote);
    }

    public void go_btn_click(SceneObject? btn)
    {
        if (Obstacle is { } reason)
            Announce.Toast(reason);
        else
        {
            Registry.Hud.v_Player_Step_UI.player_step_list_close_btn_click();
            Util.GoToFeature(stepRoot.jump_type);
        }
    }

    private void ShowRule(Label label, string text, int rule, int value)
    {
        // A rule disappears once the rank is reached, and its text and colour are left as they
        // were.
        label.Object.Active = !IsReached && rule != RankRule.None;
        if (label.Object.Active)
            (label.Text, label.Tint) = (text, Steps.check_one_rule(rule, value) ? Met : Unmet);
    }

    private void ClaimRewards()
    {
        if (!IsNext)
        {
            Announce.Toast("请先领取低级段位奖励");
            return;
        }
        if (Claim.MarkAndGrant(State, Mark, rewardList, sourceInServerLog: "段位领取"))
            Cheer.Flash(badge);
        // This runs whether or not anything was granted, so the rows match the current state
        // again.
        Registry.Hud.v_Player_Step_UI.GoToNextReward();

        static void Mark()
        {
            Steps.RewardsTaken++;
            SaveUtil.savePlayerStepAbout();
        }
    }
}
