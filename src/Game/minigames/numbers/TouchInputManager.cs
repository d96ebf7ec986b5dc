/*
 * Turns swipes and clicks on the four buttons into moves of the 2048 board. Update times a finger
 * from its beginning to its end, Swipe chooses the way, and Go passes it on. Clicks reach Go
 * without Update, so Go checks TakesMoves itself.
 */
namespace EmberWilds;

/// <summary>Reads swipes over the whole window, and the arrow keys.</summary>
public sealed class TouchInputManager : Component
{
    private const float minSwipeDist = 50,
        maxSwipeTime = 1.5f;

    /// <summary>In the order of <see cref="MoveDirection"/>.</summary>
    [Count(4)]
    public Button[] way_btns;

    private float fingerStartTime;
    private static bool TakesMoves =>
        Registry.NumberGameWindow!.canMove
        && Registry.NumberGameWindow!.game2048Manager.state == GameState.Playing;

    protected override void Awake() => way_btns.OnClickAt(way => Go((MoveDirection)way));

    protected override void Update()
    {
        if (!TakesMoves)
            return;
        foreach (var finger in World.Input.Fingers)
        {
            if (finger.Began)
                fingerStartTime = Clock.Now;
            if (finger.Ended && Clock.Now - fingerStartTime < maxSwipeTime)
                Swipe(finger.At - finger.Start);
        }
    }

    /// <param name="way">The way of the finger in pixels, y down.</param>
    private static void Swipe(Vector2 way)
    {
        // A way of exactly 50 pixels doesn't count as a swipe yet.
        if (way.Length() <= minSwipeDist)
            return;
        // The longer axis decides, and a tie counts as vertical: (30, -80) goes Up, since y grows
        // downwards.
        if (Math.Abs(way.X) > Math.Abs(way.Y))
            Go(way.X > 0 ? MoveDirection.Right : MoveDirection.Left);
        else
            Go(way.Y < 0 ? MoveDirection.Up : MoveDirection.Down);
    }

    private static void Go(MoveDirection way)
    {
        if (TakesMoves)
            Registry.NumberGameWindow!.game2048Manager.Move(way);
    }
}
