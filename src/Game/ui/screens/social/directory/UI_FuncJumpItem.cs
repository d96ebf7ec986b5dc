/*
 * Draws one row of the directory and handles its button. init stores the feature's number and
 * task, and updateInfo fills the row from Features and the player's level. The label tip_3 is also
 * state: IsShut reads its text back, so Refusal and the tint depend on it being set first. A click
 * shows the refusal, claims a waiting reward, or closes the directory and goes to the feature.
 */
namespace EmberWilds;

/// <summary>The row of one feature in the directory, with the button that leads there.</summary>
public sealed class UI_FuncJumpItem : Component
{
    private static readonly Colour Plain = new(1, 1, 0.654902f),
        News = new(1, 0.10980392f, 0.9372549f),
        Dark = Colour.Parse("6E6488");

    /// <summary>The experience that a task of the day pays.</summary>
    public int const_exp = 5000;
    public CollectObj iconItem = null!;

    /// <summary>A <see cref="FeatureKind"/>.</summary>
    public int type;

    /// <summary>The task of the day; null for a feature without one.</summary>
    public FuncJumpObj? funcJumpObj;

    public Image func_icon,
        func_rarity;

    /// <summary>Null in rows that aren't for tasks.</summary>
    public Image? func_place;
    public Label func_name,
        tip_1,
        tip_2,
        tip_3,
        reward_count;

    public Button goBtn;
    public Label goBtnTxt;
    public SceneObject reward,
        goBtnAlertPoint,
        goBtnBlueAlertPoint;

    /// <summary>
    /// With an opening level of 20, a player at level 19 gets "20级开启" in tip_3 and the row is shut;
    /// at level 20 the text is empty and the row is open.
    /// </summary>
    private bool IsShut => tip_3.Text != "";

    /// <summary>
    /// The first match wins. The announcement of tomorrow's hunt leads nowhere, and the level lock
    /// comes before a reward. A waiting reward skips Util.ObstacleTo, so an obstacle to the feature
    /// itself doesn't block the claim.
    /// </summary>
    private string? Refusal =>
        type == FeatureKind.HuntTomorrow ? "即将开启，请耐心等待"
        : IsShut ? tip_3.Text
        : Task?.canGetReward() == true ? null
        : Util.ObstacleTo(type);
    /// <summary>
    /// A number above LastTask gives null even if funcJumpObj is set, and the row then acts as a
    /// plain link.
    /// </summary>
    private FuncJumpObj? Task => type <= Features.LastTask ? funcJumpObj : null;

    public void init(CollectObj item, int featureKind, FuncJumpObj? funcJumpObj)
    {
        (iconItem, this.type, this.funcJumpObj) = (item, featureKind, funcJumpObj);
        goBtn.OnClick(clickGoBtn);
        updateInfo();
    }

    public void updateInfo()
    {
        func_icon.Art = FeaturePictures.Of(type) ?? ItemPictures.Icon(iconItem);
        func_rarity.Art = ItemPictures.BagFrame(Features.FrameOf(type));
        var feature = Features.Of(type);
        func_name.Text = feature?.Name ?? "";
        func_name.Tint = type == FeatureKind.HuntTomorrow ? News : Plain;
        tip_1.Text = feature?.Description ?? "";
        tip_2.Text = Task is { } task ? FeatureStatus.Task(task) : feature?.Status ?? "";
        int opensAt = feature?.OpensAt ?? 0;
        tip_3.Text = Registry.Player.curLevel < opensAt ? $"{opensAt}级开启" : "";
        // Must follow the change of tip_3, which Refusal reads through IsShut; otherwise the
        // button would go by the lock drawn before.
        goBtn.Refuses = Refusal != null;
        func_icon.Tint = IsShut ? Dark : Colour.White;
        if (func_place != null)
            (func_place.Art, func_place.Tint) = (FeaturePictures.PlaceOf(type), func_icon.Tint);
        ShowTask(calls: feature?.HasSomethingToDo ?? false);
    }

    private void ShowTask(bool calls)
    {
        bool pays = Task?.canGetReward() == true,
            isLeft =
                Task is { RewardTaken: 0, IsReached: false } left
                && Registry.Player.curLevel >= left.OpensAtLevel;
        reward.Active = Task != null && !Registry.Player.IsAtTopLevel;
        reward_count.Text = $"x{const_exp}{(Task?.RewardTaken == 1 ? " [3FFF26]已领取[-]" : " 未领取")}";
        goBtnTxt.Text = pays ? "领取" : "前往";
        goBtnAlertPoint.Active = pays;
        // The blue point marks a task still to be done or a feature with something to do. It gives
        // way to the reward's point, so the two don't show together.
        goBtnBlueAlertPoint.Active = !pays && (isLeft || calls);
    }

    public void clickGoBtn(SceneObject? btn)
    {
        if (Refusal is { } reason)
            Announce.Toast(reason);
        else if (Task is { } task && task.canGetReward())
            Claim(task);
        else
        {
            Registry.Hud.FeatureDirectory.close_jump_btn_click();
            Util.GoToFeature(type);
        }
    }

    private void Claim(FuncJumpObj task)
    {
        // The mark is set before the save so that the saved tasks include it. Mark, save and
        // experience go through AllOrNothing as one unit, so that one isn't kept without the
        // others.
        SaveUtil.AllOrNothing(() =>
        {
            task.RewardTaken = 1;
            SaveUtil.saveFuncJumpAbout();
            Registry.Player.GainExp(const_exp, ExperienceFrom.Reward);
        });
        Announce.Toast($"获得经验值x{const_exp}");
        Audio_Util.Play("player_pickUp_item");
        // Reads the level again, because the experience just gained can bring the player to the
        // top level, where the reward is hidden.
        ShowTask(calls: false);
        // Once no reward waits, Refusal goes on to Util.ObstacleTo, so the button can start to
        // refuse here.
        goBtn.Refuses = Refusal != null;
        goBtnBlueAlertPoint.Active = false;
        Registry.Account.FeatureTasks.checkAlertPoint();
    }
}
