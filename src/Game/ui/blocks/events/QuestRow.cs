namespace EmberWilds;

/// <summary>
/// A row that shows a quest. It has one button, which takes the player to where the quest is done, and later gives
/// him the reward.
/// </summary>
public abstract class QuestRow : Component
{
    public Label quest_name_txt,
        quest_info_txt,
        ui_get_btn_txt;

    /// <summary>The stamp on a claimed quest.</summary>
    public SceneObject hasOverTip;

    /// <summary>
    /// The button that takes the player to the quest's place, and gives him the reward once the quest is fulfilled.
    /// </summary>
    public Button ui_get_btn;

    public SceneObject ui_get_btn_alert_point;

    protected abstract ClaimState State { get; }

    /// <summary>Where the quest is done, as <see cref="FeatureJump"/> knows it; 0 = nowhere in particular.</summary>
    protected virtual int Feature => 0;

    /// <summary>Whether there is a place where the quest is done.</summary>
    protected virtual bool Leads => Feature > 0;

    /// <summary>Why the player can't go to the quest's place yet; null when he can.</summary>
    protected virtual string? Obstacle => Util.ObstacleTo(Feature);

    /// <summary>
    /// Why the player can't go to an event's quest yet. Without the shelter he can't go to any of them.
    /// </summary>
    protected string? ObstacleOnEvent =>
        Registry.Player.OwnsShelter ? Util.ObstacleTo(Feature) : "抵达避难所后可进行[前往]操作";

    /// <summary>
    /// Why the row's button leads nowhere yet; null for a button that leads somewhere or gives the reward.
    /// </summary>
    public string? WhyKeyRefuses => State == ClaimState.Unearned && Leads ? Obstacle : null;

    /// <summary>Why the row's button leads nowhere yet, in few words, since the row has little room.</summary>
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
        ui_get_btn.Usable = !isOnTheWay || Leads;
        ui_get_btn.Refuses = WhyKeyRefuses != null;
        ui_get_btn_txt.Text = isOnTheWay && Leads ? "前往" : "领取";
        ui_get_btn_alert_point.Active = state == ClaimState.Ready;
    }

    protected abstract void TakeReward();

    protected abstract void GoThere();
}
