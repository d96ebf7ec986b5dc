/*
 * Starts tweens, ends them early and runs them all once a frame. Each public starter goes through
 * Add, which takes a used object from the pool or makes one, and puts it in the running list. The
 * Kill methods only set IsOver; Frame alone takes tweens out, lowers the owner's count and gives
 * the objects back. Because of this, tweens can be started and killed from within a tween's own
 * action.
 */
namespace Engine;

/// <summary>Moves places, scales, angles, colours and numbers from one value to another over time.</summary>
public sealed class Tweens(Clock clock)
{
    private readonly List<Tween> _running = [];
    private readonly Stack<Tween> _free = [];

    public int Count => _running.Count;

    public Tween Move(SceneObject o, Vector2 to, float seconds) =>
        Add(o, o, Tween.Kind.Position, new(to, 0, 0), seconds);

    public Tween MoveLocal(SceneObject o, Vector2 to, float seconds) =>
        Add(o, o, Tween.Kind.LocalPosition, new(to, 0, 0), seconds);

    public Tween MoveX(SceneObject o, float to, float seconds) =>
        Add(o, o, Tween.Kind.X, new(to, 0, 0, 0), seconds);

    public Tween MoveY(SceneObject o, float to, float seconds) =>
        Add(o, o, Tween.Kind.Y, new(to, 0, 0, 0), seconds);

    public Tween MoveLocalX(SceneObject o, float to, float seconds) =>
        Add(o, o, Tween.Kind.LocalX, new(to, 0, 0, 0), seconds);

    public Tween MoveLocalY(SceneObject o, float to, float seconds) =>
        Add(o, o, Tween.Kind.LocalY, new(to, 0, 0, 0), seconds);

    public Tween Scale(SceneObject o, Vector2 to, float seconds) =>
        Add(o, o, Tween.Kind.Scale, new(to, 0, 0), seconds);

    /// <summary>An angle above 360 degrees makes more than one full turn.</summary>
    public Tween Turn(SceneObject o, float toDegrees, float seconds) =>
        Add(o, o, Tween.Kind.Angle, new(toDegrees, 0, 0, 0), seconds);

    /// <summary>
    /// The component is the target and its object the owner, so this tween is found by Kill for
    /// either of them.
    /// </summary>
    public Tween Tint(Component c, Colour to, float seconds) =>
        Add(c.Object, c, Tween.Kind.Colour, to.ToVector4(), seconds);

    public Tween Fade(Component c, float toAlpha, float seconds) =>
        Add(c.Object, c, Tween.Kind.Alpha, new(toAlpha, 0, 0, 0), seconds);

    /// <summary>Gives <paramref name="set"/> each value on the way.</summary>
    public Tween Value(SceneObject owner, float from, float to, float seconds, Action<float> set)
    {
        var tween = Add(owner, set, Tween.Kind.Number, new(to, 0, 0, 0), seconds);
        // Must follow Add, because Begin clears HasFrom. The start value is then in place before
        // the first Frame.
        tween.From = new(from, 0, 0, 0);
        tween.HasFrom = true;
        return tween;
    }

    /// <summary>What <see cref="Tween.Then"/> has planned for the end of the tweens isn't called.</summary>
    public void Kill(SceneObject owner)
    {
        // The count covers all tweens of this owner that Frame hasn't taken out yet, so zero means
        // that there is nothing to search for.
        if (owner.TweenCount == 0)
            return;
        foreach (var tween in _running)
            if (tween.Owner == owner)
                tween.IsOver = true;
    }

    /// <summary>Ends the tints and fades of one picture, or all tweens that one component has started.</summary>
    public void Kill(Component component)
    {
        foreach (var tween in _running)
            if (tween.Animates(component))
                tween.IsOver = true;
    }

    public void KillBelow(SceneObject top)
    {
        if (!top.HasTweensWithin)
            return;
        // IsOver must be tested first: a tween that ended earlier in the same frame can still be
        // in the list with its Owner already null.
        foreach (var tween in _running)
            if (!tween.IsOver && tween.Owner.IsWithin(top))
                tween.IsOver = true;
    }

    private Tween Add(SceneObject owner, object target, Tween.Kind kind, Vector4 to, float seconds)
    {
        var tween = _free.TryPop(out var free) ? free : new();
        tween.Begin(owner, target, kind, to, seconds);
        _running.Add(tween);
        // Matched by the decrement in Frame; Kill relies on the two staying in balance.
        owner.TweenCount++;
        return tween;
    }

    internal void Frame()
    {
        // Tweens that an action adds during the loop lie beyond this count and first run in the
        // next frame. Those that go on are moved to the front, and the gap is cut out at the end:
        // with 5 tweens of which 2 end, places 3 and 4 go, and a new one at place 5 moves down to
        // 3.
        int count = _running.Count,
            kept = 0;
        for (int i = 0; i < count; i++)
        {
            var tween = _running[i];
            if (!tween.Owner.Exists)
                tween.IsOver = true;
            if (!tween.IsOver)
                Run(tween);
            if (!tween.IsOver)
                _running[kept++] = tween;
            else
            {
                // The count must be lowered before End, which sets Owner to null.
                tween.Owner.TweenCount--;
                tween.End();
                _free.Push(tween);
            }
        }
        if (kept < count)
            _running.RemoveRange(kept, count - kept);
    }

    private void Run(Tween tween)
    {
        try
        {
            tween.Frame(tween.RealTime ? clock.RealDelta : clock.Delta);
        }
        catch (Exception error)
        {
            // Also catches errors of setters and planned actions, so that one broken tween ends
            // alone and the rest of the list still runs.
            tween.IsOver = true;
            Log.Error($"tween on \"{tween.Owner.Path}\"", error);
        }
    }
}
