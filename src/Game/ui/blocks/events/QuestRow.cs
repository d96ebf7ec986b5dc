/*
 * Drives the single button of a quest row, which either gives the reward or leads to the place
 * where the quest is done. State, Leads and Obstacle decide both how ShowKey draws the button and
 * what clickGetBtn does, so the two must stay in step. Subclasses supply the state and carry out
 * TakeReward and GoThere.
 */
namespace EmberWilds;

public abstract class QuestRow : Component
{
    public Label quest_name_txt,
        quest_info_txt,
        ui_get_btn_txt;

    public SceneObject hasOverTip;

    public Button ui_get_btn;

    public SceneObject ui_get_btn_alert_point;

    protected abstract ClaimState State { get; }

    /// <summary>Where the quest is done, as <see cref="FeatureJump"/> knows it; 0 = nowhere in particular.</summary>
    protected virtual int Feature => 0;

    protected virtual bool Leads => Feature > 0;

    /// <summary>Null when the player can go to the quest's place.</summary>
    protected virtual string? Obstacle => Util.ObstacleTo(Feature);

    /// <summary>
    /// Asks for the shelter first; only a player who owns one gets the feature's own obstacle.
    /// </summary>
    protected string? ObstacleOnEvent =>
        Registry.Player.OwnsShelter ? Util.ObstacleTo(Feature) : "抵达避难所后可进行[前往]操作";

    /// <summary>Null for a button that leads somewhere or gives the reward.</summary>
    public string? WhyKeyRefuses => State == ClaimState.Unearned && Leads ? Obstacle : null;

    /// <summary>
    /// Follows WhyKeyRefuses but prefers the feature's own obstacle. The fallback text serves when
    /// the feature itself is open and the key refuses for another reason.
    /// </summary>
    protected string? ShortObstacle =>
        WhyKeyRefuses == null ? null : Util.ObstacleTo(Feature) ?? "请先抵达避难所";

    public void clickGetBtn(SceneObject? btn = null)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        var state = State;
        if (state == ClaimState.Ready)
            TakeReward();
        else if (state != ClaimState.Unearned || !Leads)
            return;
        else if (Obstacle is { } reason)
            Announce.Toast(reason);
        else
            GoThere();
    }

    protected override void Awake() => ui_get_btn.OnClick(clickGetBtn);

    protected void ShowKey()
    {
        var state = State;
        bool isOnTheWay = state == ClaimState.Unearned;
        hasOverTip.Active = state == ClaimState.Claimed;
        ui_get_btn.Object.Active = state != ClaimState.Claimed;
        // An unearned quest without a place to go is the one case where the button can't be used.
        // With an obstacle it stays usable, so that a tap can tell the reason.
        ui_get_btn.Usable = !isOnTheWay || Leads;
        ui_get_btn.Refuses = WhyKeyRefuses != null;
        ui_get_btn_txt.Text = isOnTheWay && Leads ? "前往" : "领取";
        ui_get_btn_alert_point.Active = state == ClaimState.Ready;
    }

    protected abstract void TakeReward();

    protected abstract void GoThere();
}
