namespace EmberWilds;

/// <summary>An event in which platforms with monsters on them rise out of the pit, one wave after the other.</summary>
public class fly_monster_event_1 : FoundryEvent, IAreaEvent
{
    private const float FirstSeconds = 4,
        NoticeSeconds = 2,
        Announced = 999;

    /// <summary>The road that flies away when the event starts.</summary>
    public SceneObject enterRoad;

    public M_bigPit_floor_fly_2_monster[] monsterPlatGroup = [];

    public float checkTxtTip = FirstSeconds - NoticeSeconds;

    public float checkTip = FirstSeconds;

    public int curWaveIdx;

    /// <summary>The zone that starts the event.</summary>
    public Collider ob;
    public bool isStartEvent;

    /// <summary>How long after a wave the next one comes. Waves count from 0.</summary>
    public static float SecondsOf(int wave) =>
        wave switch
        {
            < 4 => 6,
            < 6 => 9,
            _ => 11,
        };

    public void startEvent()
    {
        reset();
        Registry.Player.setCurAreaType(Player_in_area_type.map_1_big_pit);
        ob.Enabled = false;
        Alarm("系统警告: 浮动平台归位错误");
        // the platform's warning light and its barrier
        monsterPlatGroup[0].ob?.Active = true;
        if (enterRoad.Active)
            enterRoad.Get<M_bigPit_floor_fly_1>().FlyAwayAtOnce();
        isStartEvent = true;
        MyHttpUtil.ReportStep(TutorialStep.FightsOnPlatforms);
    }

    public void endEvent()
    {
        isStartEvent = false;
        foreach (var platform in monsterPlatGroup)
            platform.startFlyBack();
    }

    public void reset()
    {
        (isStartEvent, curWaveIdx) = (false, 0);
        (checkTxtTip, checkTip) = (FirstSeconds - NoticeSeconds, FirstSeconds);
        ob.Enabled = true;
    }

    public void cleanAllFloor()
    {
        foreach (var platform in monsterPlatGroup)
        {
            platform.reset();
            platform.clearMonster();
        }
    }

    void IAreaEvent.reset()
    {
        reset();
        cleanAllFloor();
    }

    protected override void PlayerEnters() => startEvent();

    protected override void Update()
    {
        if (Registry.IsPlayerDead || !isStartEvent || curWaveIdx == monsterPlatGroup.Length)
            return;
        if ((checkTxtTip -= Elapsed) <= 0)
            AnnounceWave();
        if ((checkTip -= Elapsed) <= 0)
            Launch();
    }

    private void AnnounceWave()
    {
        checkTxtTip = Announced;
        Audio_Util.Play("event_start");
        Registry.Hud.showAlertTxt(LangUtil.getStr("第{0}波敌人出现", $"{curWaveIdx + 1}"), seconds: 3);
    }

    private void Launch()
    {
        checkTip = SecondsOf(curWaveIdx);
        checkTxtTip = checkTip - NoticeSeconds;
        monsterPlatGroup[curWaveIdx].startFly();
        monsterPlatGroup[curWaveIdx].ob?.Active = true;
        if (curWaveIdx > 0)
        {
            monsterPlatGroup[curWaveIdx - 1].ob?.Active = false;
            // the light over the platform's monsters
            monsterPlatGroup[curWaveIdx - 1].monster_ob?.Active = false;
        }
        curWaveIdx++;
    }
}
