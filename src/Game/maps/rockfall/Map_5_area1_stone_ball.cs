/*
 * Runs two independent countdowns while isStart is set: one drops a stone at random gaps, the
 * other shakes the camera with a rumble each second. Both begin at zero, so the first stone and
 * rumble come in the first running frame, and reset restores that state. Stones come from a pool
 * and return to it after their fall.
 */
namespace EmberWilds;

/// <summary>Stones that fall across the screen while the ground shakes. They hurt nobody.</summary>
public class Map_5_area1_stone_ball : Component
{
    private const float LongestGapSeconds = 0.4f,
        RumbleSeconds = 1,
        FallSeconds = 1,
        FallDepth = 23;

    public SceneObject[] showPointArr = [];
    public SceneObject stoneBallPb1,
        stoneBallPb2,
        stoneBallPb3;
    public bool isStart;

    private float _secondsToNextStone,
        _secondsToNextRumble;

    public void startEvent() => isStart = true;

    public void endEvent() => reset();

    public void reset() => (isStart, _secondsToNextStone, _secondsToNextRumble) = (false, 0, 0);

    protected override void Start() => reset();

    protected override void Update()
    {
        // The countdowns use RealDelta, so a stopped clock is checked for separately.
        if (!isStart || Clock.Scale == 0)
            return;
        // At most one stone falls per frame, even if the gap drawn is 0.
        if ((_secondsToNextStone -= Clock.RealDelta) <= 0)
        {
            DropStone();
            _secondsToNextStone = Util.rndFloat(0, LongestGapSeconds);
        }
        if ((_secondsToNextRumble -= Clock.RealDelta) > 0)
            return;
        _secondsToNextRumble = RumbleSeconds;
        Util.shakeCamera(ShakeKind.RollingStone);
        Audio_Util.Play("subway_stone_fall");
    }

    private void DropStone()
    {
        ReadOnlySpan<SceneObject> kinds = [stoneBallPb1, stoneBallPb2, stoneBallPb3];
        if (UltimatePool.spawn(kinds[Util.rndInt(0, kinds.Length)], Object.Parent!) is not { } stone)
            return;
        stone.Get<Drawable>().Layer = GameWorld.SkyLayer;
        stone.Position = showPointArr[Util.rndInt(0, showPointArr.Length)].Position;
        // The target is reckoned from the start point, so the position must be set first: a stone
        // from height 10 falls to -13.
        World.Tweens.MoveY(stone, stone.Position.Y - FallDepth, FallSeconds).Ease(Ease.InSine);
        After(FallSeconds, () => UltimatePool.despawn(stone));
    }
}
