namespace EmberWilds;

/// <summary>The gas of the limit challenge.</summary>
public class JiXian_Posion_Fog : PlayerZone
{
    private const float HurtEverySeconds = 1,
        WarningSeconds = 5;

    public SceneObject start_pos,
        end_pos,
        posion_fog;
    public float moveTimes = 75;
    public ref float MoveSeconds => ref moveTimes;

    /// <summary>Real seconds until the gas sets out.</summary>
    public float startTip = 1;
    public bool isStart;
    public bool isCheckHurt;

    /// <summary>The last monsters of the street if its number is odd.</summary>
    public SceneObject last_monster;

    /// <summary>The last monsters of the street if its number is even.</summary>
    public SceneObject last_boss;

    private Beat _hurtBeat = new(HurtEverySeconds);

    public void startEvent()
    {
        Audio_Util.Play("event_start");
        Registry.Hud.ShowTopWarning(LangUtil.getStr("毒雾开始扩散"));
        Timeline.Plan(WarningSeconds, Registry.Hud.HideTopWarning);
        World.Tweens.Move(posion_fog, end_pos.Position, MoveSeconds).Ease(Ease.Linear);
        if (Registry.LimitChallengeStreet == 1)
            Announce.To(() => Registry.Hud.openBuffChoose(isAtStart: true));
        last_monster.Active = int.IsOddInteger(Registry.LimitChallengeStreet);
        last_boss.Active = !last_monster.Active;
    }

    protected override void Awake() => posion_fog.Position = start_pos.Position;

    protected override void Update()
    {
        if (!isStart && (startTip -= Clock.RealDelta) <= 0)
        {
            isStart = true;
            startEvent();
        }
        bool isPaused = Clock.Scale == 0;
        if (isCheckHurt && !isPaused && _hurtBeat.Tick(Clock))
            Registry.Hero.HitBody.hurt(attacker: null, HurtType.PoisonFog);
    }

    protected override void PlayerEnters() => isCheckHurt = true;

    protected override void PlayerLeaves() => isCheckHurt = false;
}
