/*
 * Flies the bomber from its approach to its wreck. startFly expects a reset just before it, and
 * hangs the plane on the carrier, which LateUpdate keeps at the player's place. FixedUpdate sways
 * the plane and runs its volleys until the road's end, where deadNow sets off the explosions and
 * BurnOut. isStart covers the flight alone, while Registry.IsChasedByBomber lasts until BurnOut
 * has parked the plane, so that the wreck still keeps up with the player.
 */
namespace EmberWilds;

/// <summary>The bomber that follows the player's car down the prison's road, and crashes at its end.</summary>
public partial class EnemyFly : Component, IAreaEvent
{
    private const string EngineSound = "air_plane";
    private const float ApproachSeconds = 3,
        WobbleSeconds = 2.5f,
        VanishSeconds = 0.01f,
        WreckSeconds = 2;
    private static readonly Vector2 FromAbove = new(0, 6),
        RestingPlace = new(-0.52f, 0.59f);

    public string my_light = "my_light",
        wing = "wing";

    /// <summary>
    /// The object that follows the player's place, and carries the plane and the lines by which it aims.
    /// </summary>
    public SceneObject carrier;
    public SceneObject roadEnd;
    public SceneObject[] deadEffectAnimArr = [];

    public bool isStart;

    /// <summary>The place beside the player round which the plane sways, and the seconds until the plane sways to another side.</summary>
    public float localX,
        localY,
        moveDelayTip;

    private Figure _figure = null!;
    private SceneObject _parentWhenParked = null!;
    private Vector2 _placeWhenParked;

    /// <summary>
    /// The road leads right and down, so both coordinates must have passed its end.
    /// </summary>
    private bool IsPastTheRoad => Position.X > roadEnd.Position.X && Position.Y < roadEnd.Position.Y;

    public void reset()
    {
        // Stopped first, so that a BurnOut left from the last flight cannot switch the plane off
        // during the new one.
        World.Routines.StopAll(this);
        ShowFlyingParts(true);
        isStart = Registry.IsChasedByBomber = false;
        ForgetVolleys();
        (localX, localY, moveDelayTip) = (RestingPlace.X, RestingPlace.Y, ApproachSeconds);
        // A fade that is still running would make the plane transparent again after the tint is
        // restored.
        World.Tweens.Kill(_figure);
        _figure.Tint = Colour.White;
        Crash.Hide(deadEffectAnimArr);
        Park();
        Audio_Util.Stop(EngineSound);
    }

    public void startFly()
    {
        // The carrier must be in place before the plane is hung on it, since the approach is
        // measured from the carrier: from 6 above it down to the resting place.
        Follow();
        Object.SetParent(carrier);
        Object.LocalPosition = FromAbove;
        World.Tweens.MoveLocal(Object, new(localX, localY), ApproachSeconds);
        Audio_Util.Play(EngineSound, Object);
        isStart = Registry.IsChasedByBomber = true;
    }

    public void deadNow()
    {
        Audio_Util.Stop(EngineSound);
        // Ends swaying and aiming, but bombs that are already falling still land, as their
        // routines run on.
        isStart = false;
        HideCrosshairs();
        ShowFlyingParts(false);
        // Fades the picture instead of switching the object off, which has to wait until BurnOut
        // is done.
        World.Tweens.Fade(_figure, toAlpha: 0, VanishSeconds);
        World.Routines.Run(this, Crash.Explode(deadEffectAnimArr, shakesEachTime: true));
        World.Routines.Run(this, BurnOut());
    }

    protected override void Awake() =>
        (_figure, _parentWhenParked, _placeWhenParked) = (
            Object.FindBelow<Figure>()!,
            Object.Parent!,
            Position
        );

    protected override void FixedUpdate()
    {
        if (!isStart)
            return;
        if (IsPastTheRoad)
        {
            deadNow();
            return;
        }
        Wobble();
        Bomb();
    }

    protected override void LateUpdate()
    {
        if (Registry.IsChasedByBomber)
            Follow();
    }

    protected override void OnDestroy()
    {
        if (isStart)
            Audio_Util.Stop(EngineSound);
        // The flag is shared by the whole game and would otherwise outlive the plane.
        Registry.IsChasedByBomber = false;
    }

    private void Follow() => carrier.Position = Registry.Hero.Position;

    private void Wobble()
    {
        // The countdown starts at the length of the approach, so the first sway does not cut the
        // approach short.
        if ((moveDelayTip -= Clock.StepSeconds) > 0)
            return;
        moveDelayTip = WobbleSeconds;
        // Measured from the fixed resting place, so the sways do not add up to a drift: from
        // (-0.52, 0.59), X stays within -2.02 to 0.48 and Y within 1.59 to 3.09.
        var place = new Vector2(localX + Util.rndFloat(-1.5f, 1), localY + Util.rndFloat(1, 2.5f));
        World.Tweens.Kill(Object);
        World.Tweens.MoveLocal(Object, place, WobbleSeconds).Ease(Ease.Linear);
    }

    private void ShowFlyingParts(bool isShown)
    {
        _figure.Show(my_light, isShown);
        _figure.Show(wing, isShown);
    }

    private IEnumerator<float> BurnOut()
    {
        yield return WreckSeconds;
        Park();
        Registry.IsChasedByBomber = false;
        Object.Active = false;
    }

    private void Park()
    {
        // A sway still running would pull the plane away from its parking place.
        World.Tweens.Kill(Object);
        Object.SetParent(_parentWhenParked);
        Object.Position = _placeWhenParked;
    }
}
