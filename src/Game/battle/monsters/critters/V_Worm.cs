using Kind = EmberWilds.Worm_All_Pb;

namespace EmberWilds;

/// <summary>A harmless critter. It wanders between points, or sits still until the player bumps into it.</summary>
public class V_Worm : Walker
{
    private const float FlightSeconds = 2.5f,
        UnaskedFlightSeconds = 1.5f,
        Haste = 1.5f,
        HasteOfGhost = 2,
        HasteSeconds = 4,
        CryPercent = 20,
        HeardWithin = 7,
        ShortestSilence = 15,
        LongestSilence = 30;
    private const int LastLevelThatTheGirlGreets = 13;

    /// <summary>The critter's kind.</summary>
    public Worm_All_Pb worm_pb_name;

    /// <summary>The critter's speed now, which is higher after a fright.</summary>
    public float moveSpeed;

    /// <summary>The critter's speed while nothing frightens it.</summary>
    public float initMoveSpeed;

    /// <summary>Seconds for which the critter is still faster after a fright.</summary>
    public float moveChangeTip;

    /// <summary>The points between which the critter wanders.</summary>
    public List<SceneObject> posArr = [];

    /// <summary>Whether the critter stays in place until it is touched. It then runs until <see cref="stopTime"/>.</summary>
    public bool isFlee;

    /// <summary>Game time at which the critter's flight is over.</summary>
    public float stopTime;

    /// <summary>Seconds until the critter may next be heard.</summary>
    public float sayDelayTimeTip = 10;

    public V_Worm() => curImgDir = V_Monster.Right;

    /// <summary>Sets the points between which the critter wanders.</summary>
    public void setUsePosArr(List<SceneObject> places) => posArr = places;

    /// <param name="isUntouched">Whether the critter flees without being touched.</param>
    public void openFleeAi(bool isUntouched)
    {
        SwitchMind(true);
        stopTime = Clock.Now + (isUntouched ? UnaskedFlightSeconds : FlightSeconds);
    }

    /// <summary>Frightens the critter when it is hit. It takes no harm.</summary>
    public void hurtNow()
    {
        if (World.Chance.Percent(CryPercent) && Cry() is { } cry)
            Audio_Util.Play(cry, Object);
        moveSpeed = initMoveSpeed * (worm_pb_name == Kind.worm_ghost ? HasteOfGhost : Haste);
        moveChangeTip = HasteSeconds;
    }

    public override void playIdleAnimForAi()
    {
        base.playIdleAnimForAi();
        anim.Speed = moveSpeed / initMoveSpeed;
    }

    public override void playMoveAnimForAi()
    {
        anim.Play(Move);
        anim.WalkAt(initMoveSpeed);
        anim.Speed *= moveSpeed / initMoveSpeed;
    }

    protected override void Awake()
    {
        base.Awake();
        initMoveSpeed = moveSpeed;
    }

    protected override void Update()
    {
        checkFlipX();
        if (moveChangeTip > 0 && RunsOut(ref moveChangeTip))
            (moveSpeed, anim.Speed) = (initMoveSpeed, 1);
        if (isFlee && ai.Enabled && Clock.Now >= stopTime)
        {
            SwitchMind(false);
            playIdleAnimForAi();
        }
        if (RunsOut(ref sayDelayTimeTip))
            Say();
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (!isFlee || other.Object.Tag != "player_tag" || Clock.Now <= stopTime)
            return;
        openFleeAi(isUntouched: false);
        hurtNow();
    }

    private void Say()
    {
        sayDelayTimeTip = Util.rndFloat(ShortestSilence, LongestSilence);
        bool speaks = worm_pb_name == Kind.worm_ghost || (worm_pb_name == Kind.worm_girl && MayGreet());
        if (speaks && Util.DistanceToPlayer(Position) <= HeardWithin)
            Audio_Util.Play(Cry()!, Object);
    }

    private static bool MayGreet() =>
        Registry.ShelterRaid is { is_battle_ing: false }
        && Registry.Player.curLevel <= LastLevelThatTheGirlGreets;

    private string? Cry() =>
        worm_pb_name switch
        {
            Kind.worm_girl => "npc_girl",
            Kind.worm_ant => "worm_1",
            Kind.worm_ghost => "ghost",
            _ => null,
        };
}
