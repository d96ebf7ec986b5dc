namespace EmberWilds;

/// <summary>
/// A furnace that bursts: the player's floor falls, and burning stones fall on the floors ahead of him.
/// </summary>
[Children("fire_all_round")]
public class fly_err_event_2 : FloorFailure
{
    private const float GraceSeconds = 5;

    /// <summary>The floor under the player when the alarm sounds.</summary>
    public SceneObject curPlan;

    /// <summary>The row of failing floors before this one, over which the player has come.</summary>
    public SceneObject frontErrEvent;

    public bool isStratEvent;

    protected override bool Runs => isStratEvent;
    protected override float SecondsApart => 8;

    private fly_fire_ball_round_1 FireBalls => Object.Child("fire_all_round")!.Get<fly_fire_ball_round_1>();

    public override void startEvent()
    {
        reset();
        SwitchZone(isOn: false);
        Alarm("系统警告:熔炉损坏！");
        Later(GraceSeconds, FloorOf(curPlan).FlyAwayAtOnce);
        frontErrEvent.Get<fly_err_event>().endEvent();
        isStratEvent = true;
        FireBalls.startFire();
        MyHttpUtil.ReportStep(TutorialStep.FurnaceFails);
    }

    public void endEvent()
    {
        isStratEvent = false;
        // so that zones notice the player's feet again
        Registry.Hero.resetHurtBox();
        SendAway(roadGroup[^1]);
        FireBalls.endFire();
    }

    public override void reset()
    {
        base.reset();
        isStratEvent = false;
        foreach (var road in roadGroup)
            road.Get<fireStone>().endFire();
        FireBalls.endFire();
    }

    protected override void Bring(SceneObject road)
    {
        base.Bring(road);
        road.Get<fireStone>().startFire();
    }

    protected override void SendAway(SceneObject road)
    {
        base.SendAway(road);
        road.Get<fireStone>().endFire();
    }
}

/// <summary>The far edge of the pit. Once the player is on it, no more floors fall.</summary>
public class fly_err_event_2_end : PlayerZone
{
    protected override void PlayerEnters() => Object.FindInParents<fly_err_event_2>()!.endEvent();
}
