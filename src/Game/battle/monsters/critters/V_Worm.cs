/*
 * Runs a critter that wanders, takes fright and now and then makes a sound. Update counts down the
 * haste and the silence, and ends a flight once stopTime has passed. A critter with isFlee set
 * starts its flight when the player touches it: OnTriggerEnter switches its mind on through
 * openFleeAi and speeds it up through hurtNow. The haste lasts 4 seconds and such a flight 2.5, so
 * the speed returns to normal only after the critter has stopped.
 */
using Kind = EmberWilds.Worm_All_Pb;

namespace EmberWilds;

/// <summary>A harmless critter.</summary>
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

    public Worm_All_Pb worm_pb_name;
    public float moveSpeed;
    public float initMoveSpeed;

    /// <summary>Seconds for which the critter is still faster after a fright.</summary>
    public float moveChangeTip;
    public List<SceneObject> posArr = [];

    /// <summary>Whether the critter stays in place until it is touched, and then flees.</summary>
    public bool isFlee;
    public float stopTime;

    /// <summary>Seconds until the critter may next be heard.</summary>
    public float sayDelayTimeTip = 10;

    public V_Worm() => curImgDir = V_Monster.Right;

    public void setUsePosArr(List<SceneObject> places) => posArr = places;

    public void openFleeAi(bool isUntouched)
    {
        SwitchMind(true);
        // Game time at which Update switches the mind off again; until then OnTriggerEnter ignores
        // further touches.
        stopTime = Clock.Now + (isUntouched ? UnaskedFlightSeconds : FlightSeconds);
    }

    /// <summary>Frightens the critter when it is hit.</summary>
    public void hurtNow()
    {
        // Kinds without a cry give null and stay silent even when the roll succeeds.
        if (World.Chance.Percent(CryPercent) && Cry() is { } cry)
            Audio_Util.Play(cry, Object);
        // Starts from initMoveSpeed, so repeated hits renew the haste without adding to it: a
        // speed of 2 becomes 3, or 4 for the ghost, however often it is hit.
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
        // Multiplies the speed that WalkAt has just set for the normal pace, so the steps quicken
        // with the haste; the order of the two lines matters.
        anim.Speed *= moveSpeed / initMoveSpeed;
    }

    protected override void Awake()
    {
        base.Awake();
        // Remembers the configured speed before any fright changes it; every later speed is worked
        // out from this value.
        initMoveSpeed = moveSpeed;
    }

    protected override void Update()
    {
        checkFlipX();
        // The test for more than 0 leaves a critter that isn't hasty out of the reset.
        if (moveChangeTip > 0 && CountDown(ref moveChangeTip))
            (moveSpeed, anim.Speed) = (initMoveSpeed, 1);
        if (isFlee && ai.Enabled && Clock.Now >= stopTime)
        {
            SwitchMind(false);
            playIdleAnimForAi();
        }
        if (CountDown(ref sayDelayTimeTip))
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
        // The next silence is drawn before the checks, so a critter that is too far away or
        // doesn't speak also waits 15 to 30 seconds for its next chance.
        sayDelayTimeTip = Util.rndFloat(ShortestSilence, LongestSilence);
        bool speaks = worm_pb_name == Kind.worm_ghost || (worm_pb_name == Kind.worm_girl && MayGreet());
        // Cry can't be null here, because only the ghost and the girl get this far and both have a
        // sound.
        if (speaks && Util.DistanceToPlayer(Position) <= HeardWithin)
            Audio_Util.Play(Cry()!, Object);
    }

    /// <summary>
    /// The pattern also fails when there is no ShelterRaid, so the girl is silent then as well as
    /// during a battle.
    /// </summary>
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
