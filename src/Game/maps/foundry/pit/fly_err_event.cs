namespace EmberWilds;

/// <summary>Floors that fail: the one behind the player falls, and those ahead come and go every three seconds.</summary>
public class fly_err_event : FloorFailure
{
    private const float AdviceSeconds = 5;

    /// <summary>The road that flies away when the event starts.</summary>
    public SceneObject enterRoad;

    /// <summary>An object that holds the player until the first floor comes.</summary>
    public SceneObject init_ob;

    public bool isStartEvent;

    protected override bool Runs => isStartEvent;
    protected override float SecondsApart => 3;

    public override void startEvent()
    {
        reset();
        init_ob.Active = true;
        SwitchZone(isOn: false);
        Alarm("系统警告:浮动平台紊乱。");
        if (Util.MarkFirstTime("floors_fail"))
            Registry.CurrentMap?.PassingWords.AddAtOnce(new(LangUtil.getStr(Advice), AdviceSeconds));
        FloorOf(enterRoad).FlyAwayAtOnce();
        isStartEvent = true;
        MyHttpUtil.ReportStep(TutorialStep.PlatformsFail);
    }

    public void endEvent()
    {
        SendAway(roadGroup[^1]);
        isStartEvent = false;
    }

    public override void reset()
    {
        base.reset();
        init_ob.Active = isStartEvent = false;
    }

    protected override void Bring(SceneObject road)
    {
        base.Bring(road);
        init_ob.Active = false;
    }
}
