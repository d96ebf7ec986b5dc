/*
 * Drops balls at a set of points, each with its own countdown in curSecondArr, but only at points
 * near the player. Between startFire and endFire, Update either draws a new wait for a point or
 * calls Drop, whose delayed step returns the ball to the pool and starts the next wait. reset
 * sizes the countdown array, so it has to run before startFire.
 */
namespace EmberWilds;

/// <summary>Balls of fire that fall past the player into the pit.</summary>
public class fly_fire_ball_round_1 : Component
{
    private const float Waiting = 9999,
        Reach = 3.5f,
        Height = 6,
        Fall = 13,
        FallSeconds = 1;

    public SceneObject[] showPointArr = [];

    /// <summary>The drawing order of the balls at each point; 0 for a point without an entry.</summary>
    public int[] showPointOrder = [];
    public SceneObject fireBallPb;

    public float[] curSecondArr = [];

    public float rndStart = 6;

    public float rndEnd = 11;
    public bool isStart;

    public void startFire()
    {
        for (int i = 0; i < showPointArr.Length; i++)
            Rest(i);
        isStart = true;
    }

    public void endFire() => reset();

    public void reset() => (curSecondArr, isStart) = (new float[showPointArr.Length], false);

    protected override void Awake() => reset();

    protected override void Update()
    {
        // The countdown below uses Clock.RealDelta, so a stopped clock has to be checked for here.
        if (!isStart || Clock.Scale == 0)
            return;
        for (int i = 0; i < showPointArr.Length; i++)
        {
            if ((curSecondArr[i] -= Clock.RealDelta) > 0)
                continue;
            // A point out of reach draws a fresh wait instead of firing as soon as the player
            // comes near.
            if (Util.DistanceToPlayer(showPointArr[i].Position) > Reach)
                Rest(i);
            else
                Drop(i);
        }
    }

    private void Rest(int point) => curSecondArr[point] = Util.rndFloat(rndStart, rndEnd);

    private void Drop(int point)
    {
        curSecondArr[point] = Waiting;
        if (UltimatePool.spawn(fireBallPb, Object.Parent!) is not { } ball)
            return;
        var picture = ball.Get<Drawable>();
        (picture.Layer, picture.Order) = (GameWorld.BuildingLayer, showPointOrder.ElementAtOrDefault(point));
        ball.Position = showPointArr[point].Position + new Vector2(0, Height);
        // The ball starts 6 above its point and falls 13, so it ends 7 below it after one second.
        World.Tweens.MoveY(ball, ball.Position.Y - Fall, FallSeconds).Ease(Ease.InSine);
        After(
            FallSeconds,
            () =>
            {
                UltimatePool.despawn(ball, leavesParent: true);
                Rest(point);
            }
        );
    }
}
