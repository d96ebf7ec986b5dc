/*
 * Turns one clip of a figure, at a given moment, into a matrix and an opacity for each part. The
 * constructor applies the poses, ties the parts to their tracks and sorts them so that each comes
 * after those it hangs on. Place walks them in that order, because Placed reads the finished
 * matrices of the parent and of the part to stretch to. For a loose part, Bend runs Placed again
 * for a slightly earlier moment and turns the part back towards where its tip was. Those earlier
 * matrices go to a scratch array that the states of a thread share.
 */
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>One clip of a kind, seen from one side and with one tool in hand.</summary>
internal sealed class FigureState
{
    /// <summary>As factors of the part's own length.</summary>
    private const float ShortestReach = 0.55f,
        LongestReach = 1.75f;

    /// <summary>
    /// In radians: the furthest that a loose part may lag to either side of its own direction.
    /// </summary>
    private const float MostBend = 70 * MathF.PI / 180;

    /// <summary>
    /// Room for the earlier places that Bend computes. What it holds is valid only within one call
    /// of Bend, which writes each entry of a chain before reading it.
    /// </summary>
    [ThreadStatic]
    private static Matrix3x2[]? _past;

    private readonly FigureJoint[] _joints;
    private readonly int[] _order;
    /// <summary>
    /// Stands in as the parent of parts that have none, so the kind's scale reaches the whole
    /// figure through them.
    /// </summary>
    private readonly Matrix3x2 _root;
    private readonly Vector2 _stepDirection;
    private readonly float _distanceFactor;

    public FigureKind Kind { get; }
    public FigureClip Clip { get; }
    public FigurePart[] Parts { get; }

    /// <summary>All parts from back to front.</summary>
    public (float Depth, int Part)[] Layers { get; }

    public FigureState(FigureKind kind, FigureClip clip, List<FigurePose> poses)
    {
        (Kind, Clip) = (kind, clip);
        Parts = PosedParts.Of(kind, poses);
        _stepDirection = kind.StepDirection;
        // The last pose that states a direction wins; without one, the kind's own stays.
        foreach (var pose in poses)
            _stepDirection = pose.StepDirection ?? _stepDirection;
        _distanceFactor = kind.DistanceFactor;
        _root = Matrix3x2.CreateScale(kind.Scale);
        _joints = [.. Parts.Select((part, i) => new FigureJoint(part, clip.Tracks.Where(t => t.Part == i)))];
        _order = Needed(Enumerable.Range(0, Parts.Length));
        // Needs the finished joints, since Needed follows their links. A chain ends with the loose
        // part itself, which is how Bend finds its matrix.
        for (int i = 0; i < Parts.Length; i++)
            if (_joints[i].TipLagSeconds > 0)
                _joints[i].Chain = Needed([i]);
        // True only for a step straight along negative Y; any sideways share makes it false.
        bool fromBehind = _stepDirection is { X: 0, Y: < 0 };
        Layers = PosedParts.Layers(Parts, clip.IsDrawnByBody, fromBehind);
    }

    /// <summary>
    /// Returns these parts and all that their places depend on. Each part comes after those that it needs.
    /// </summary>
    private int[] Needed(IEnumerable<int> parts)
    {
        var order = new List<int>();
        void Take(int i)
        {
            // A negative index stands for no part. A part is noted only after its needs, so the
            // links must not form a ring, or the recursion wouldn't end.
            if (i < 0 || order.Contains(i))
                return;
            Take(_joints[i].Parent);
            Take(_joints[i].StretchesTo);
            order.Add(i);
        }
        foreach (int i in parts)
            Take(i);
        return [.. order];
    }

    /// <summary>
    /// The entry at float.MinValue gives the part's own picture for any moment before the first
    /// step of a track. Only the first track for the part counts. Null means that the part has
    /// neither a track nor art of its own.
    /// </summary>
    public (float FromPercent, Picture? Picture)[]? PicturesOfPart(int part, string own, Pictures pictures)
    {
        Picture? Find(string art) => Kind.PictureNamed(art, own) is { } name ? pictures[name] : null;
        foreach (var track in Clip.Arts)
            if (track.Part == part)
                return [(float.MinValue, Find(own)), .. track.Steps.Select(s => (s.FromPercent, Find(s.Art)))];
        return own.Length == 0 ? null : [(float.MinValue, Find(own))];
    }

    /// <summary>
    /// Places all parts at a moment (0 to 1). The matrices give places in drawing units around the ground point.
    /// </summary>
    /// <param name="turns">The angles by which the game turns the parts, in radians, or an empty list.</param>
    /// <param name="shows">-1 for parts that the game hides and 1 for those that it shows, or an empty list.</param>
    /// <param name="alphas">Gets how solid each part is; 0 = not to be drawn.</param>
    public void Place(
        float moment,
        float stride,
        ReadOnlySpan<float> turns,
        ReadOnlySpan<sbyte> shows,
        Span<Matrix3x2> places,
        Span<float> alphas
    )
    {
        float percent = moment * 100;
        foreach (int i in _order)
        {
            ref var joint = ref _joints[i];
            // The game's wish replaces the part's own setting, but a Show track of the clip is
            // read later, in Placed, and has the last word.
            bool show = shows.Length > 0 && shows[i] != 0 ? shows[i] > 0 : joint.Show;
            float alpha = 1,
                turn = turns.Length > 0 ? turns[i] : 0;
            places[i] = Placed(
                ref joint,
                percent,
                stride,
                turn,
                places,
                turns,
                ref alpha,
                ref show,
                now: true
            );
            // Fading passes down: a part at 0.5 under a parent at 0.5 gets 0.25, and a hidden
            // parent, at 0, hides all that hangs on it.
            if (joint.Parent >= 0)
                alpha *= alphas[joint.Parent];
            alphas[i] = show ? alpha : 0;
        }
    }

    /// <param name="now">False for an earlier place of the part, from which the lag of a loose part is computed.</param>
    private Matrix3x2 Placed(
        ref FigureJoint joint,
        float percent,
        float stride,
        float turn,
        Span<Matrix3x2> places,
        ReadOnlySpan<float> turns,
        ref float alpha,
        ref bool show,
        bool now
    )
    {
        Vector2 at = joint.At,
            scale = joint.Scale;
        turn += joint.Turn;
        foreach (ref readonly var move in joint.Moves.AsSpan())
        {
            float v = move.At(percent);
            switch (move.Channel)
            {
                case Channel.Turn:
                    // Only the clip's turn is scaled by the factor; the part's own angle and the
                    // game's are added in full.
                    turn += v * joint.TurnFactor;
                    break;
                case Channel.X:
                    at.X += v * _distanceFactor;
                    break;
                case Channel.Y:
                    at.Y += v * _distanceFactor;
                    break;
                case Channel.Step:
                    at += v * stride * _distanceFactor * _stepDirection;
                    break;
                case Channel.Scale:
                    scale *= v;
                    break;
                case Channel.ScaleX:
                    scale.X *= v;
                    break;
                case Channel.ScaleY:
                    scale.Y *= v;
                    break;
                case Channel.Fade:
                    alpha *= v;
                    break;
                case Channel.Show:
                    show = v > 0.5f;
                    break;
            }
        }
        ref readonly var up = ref joint.Parent < 0 ? ref _root : ref places[joint.Parent];
        float sin,
            cos;
        if (joint.StretchesTo >= 0)
        {
            // The part's Y axis is aimed at the target, so its turn plays no role here. With the
            // target 30 to the right and 40 up, the distance is 50, the sine -0.6 and the cosine
            // 0.8; a length of 40 is scaled by 1.25. At a distance of 100 the factor 2.5 is cut to
            // 1.75.
            var way = ToLocal(up, places[joint.StretchesTo].Translation) - at;
            float distance = way.Length();
            scale.Y *= Math.Clamp(distance / joint.Length, ShortestReach, LongestReach);
            (sin, cos) = distance > 1e-4f ? (-way.X / distance, way.Y / distance) : (0, 1);
        }
        else
        {
            // An earlier place is computed without bending, otherwise Bend and Placed would call
            // each other without end.
            if (now && joint.TipLagSeconds > 0)
                turn += Bend(ref joint, percent, stride, turn, at, scale, up, turns);
            (sin, cos) = turn == 0 ? (0, 1) : MathF.SinCos(turn);
        }
        // Scales, then turns, then moves, and last applies the parent, as Matrix3x2 multiplies row
        // vectors from the left.
        return new Matrix3x2(cos * scale.X, sin * scale.X, -sin * scale.Y, cos * scale.Y, at.X, at.Y) * up;
    }

    /// <summary>
    /// Returns the angle to add to the turn so that the tip points to where it was TipLagSeconds
    /// ago, seen from the present parent.
    /// </summary>
    private float Bend(
        ref FigureJoint joint,
        float percent,
        float stride,
        float turn,
        Vector2 at,
        Vector2 scale,
        in Matrix3x2 up,
        ReadOnlySpan<float> turns
    )
    {
        var past =
            _past is { } room && room.Length >= Parts.Length
                ? room
                : _past = new Matrix3x2[Math.Max(64, Parts.Length)];
        // A lag of 0.1 seconds in a clip of 0.5 is 20 percent. At 10 percent this gives -10, which
        // is raised to 0 in a clip that doesn't loop.
        percent -= joint.TipLagSeconds / Clip.Seconds * 100;
        percent = Clip.Loops ? FigureMove.WrapPercent(percent) : Math.Max(percent, 0);
        // Placed asks for these, but only the matrices of the earlier moment matter, so both are
        // dropped.
        float alpha = 1;
        bool show = true;
        foreach (int i in joint.Chain)
            past[i] = Placed(
                ref _joints[i],
                percent,
                stride,
                turn: turns.Length > 0 ? turns[i] : 0,
                past,
                turns,
                ref alpha,
                ref show,
                now: false
            );
        var was = ToLocal(up, Vector2.Transform(joint.Tip, past[joint.Chain[^1]])) - at;
        var tip = joint.Tip * scale;
        float off = MathF.Atan2(was.Y, was.X) - MathF.Atan2(tip.Y, tip.X) - turn;
        // Brings the difference within half a turn either way before clamping: 350 degrees become
        // -10, where clamping alone would give 70, the wrong way round.
        return Math.Clamp(MathF.IEEERemainder(off, MathF.Tau), -MostBend, MostBend);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector2 ToLocal(in Matrix3x2 m, Vector2 at)
    {
        float k = m.M11 * m.M22 - m.M12 * m.M21;
        // A matrix that is scaled to nothing has no inverse; the tiny divisor avoids a division by
        // zero.
        if (k == 0)
            k = 1e-9f;
        at -= m.Translation;
        return new((at.X * m.M22 - at.Y * m.M21) / k, (at.Y * m.M11 - at.X * m.M12) / k);
    }
}
