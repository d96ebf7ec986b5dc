namespace Engine;

/// <summary>Moves its object by a velocity, at fixed time steps (0.02 s). Solid colliders of the object and its children slide along walls.</summary>
public sealed class Body : Component
{
    /// <summary>In world units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>How far a body that runs straight at a wall may step aside to get round the wall's end, in world units.</summary>
    public float Sidestep { get; set; }

    /// <summary>In world units. A longer stride is made in pieces.</summary>
    private const float LongestPiece = 0.1f;

    /// <summary>A body counts as stopped when it covers less than this share of its stride.</summary>
    private const float StoppedShare = 0.3f;

    /// <summary>How much further a wall that stops the body recedes for each unit to the side, at most. An end of a wall leaves more room.</summary>
    private static readonly float SteepestSlope = MathF.Sqrt(StoppedShare / (1 - StoppedShare));

    private const float FreeShare = 0.9f;
    private const int ProbesASide = 4;

    /// <summary>A body steps aside only after this many time steps at the same velocity.</summary>
    private const int SteadySteps = 8;

    /// <summary>In world units.</summary>
    private const float SamePlace = 0.001f;

    private Vector2 _stride;
    private int _steadyFor;

    /// <summary>Where the body last stepped aside.</summary>
    private Vector2? _steppedAsideAt;

    /// <summary>
    /// Where the obstacles would push the resting body; null = it doesn't rest. If this changes, one of them has moved, and the body may
    /// get on.
    /// </summary>
    private Vector2? _pushedTo;

    private Headway _headway;

    private Vector2 _way,
        _after;

    protected internal override void Awake() => Object.IsActor = true;

    protected internal override void OnEnable()
    {
        _way = default;
        World.Contacts.Bodies.Add(this);
    }

    protected internal override void OnDisable()
    {
        World.Contacts.Bodies.Remove(this);
        Object.OwnDrawOffset = default;
    }

    internal void Step(Contacts contacts)
    {
        var before = Object.Position;
        var stride = Velocity * Clock.StepSeconds;
        int pieces = 1 + (int)(stride.Length() / LongestPiece);
        for (int piece = 0; piece < pieces; piece++)
        {
            var begun = Object.Position;
            if (stride != default)
                Object.Position += stride / pieces;
            contacts.PushOut(this, begun);
        }
        float share = Vector2.Dot(Object.Position - before, stride) / stride.LengthSquared();
        (_steadyFor, _stride) = (stride == _stride && stride != default ? _steadyFor + 1 : 0, stride);
        if (_steadyFor == 0)
            _steppedAsideAt = null;
        var pushedTo = Object.Position;
        if (_steadyFor == 0 || (_pushedTo is { } known && Vector2.Distance(pushedTo, known) >= SamePlace))
            (_pushedTo, _headway) = (null, default);
        if (_pushedTo == null)
        {
            if (Sidestep > 0 && share < StoppedShare && _steadyFor >= SteadySteps)
                StepAside(contacts, stride / pieces);
            _headway.Note(Object.Position);
            if (_headway.IsLost && share < FreeShare)
                _pushedTo = pushedTo;
        }
        if (_pushedTo != null)
            Object.Position = before;
        (_way, _after) = (Object.Position - before, Object.LocalPosition);
    }

    private void StepAside(Contacts contacts, Vector2 stride)
    {
        var stop = Object.Position;
        if (IsBack(stop, stride))
            return;
        var side = NearestOpening(contacts, stop, stride);
        Object.Position = stop + side * stride.Length();
        contacts.PushOut(this, stop);
        if (IsBack(Object.Position, stride))
            Object.Position = stop;
        else if (side != default)
            _steppedAsideAt = stop;
    }

    private bool IsBack(Vector2 place, Vector2 stride) =>
        _steppedAsideAt is { } corner && Vector2.Distance(corner, place) < StoppedShare * stride.Length();

    /// <summary>The search moves the body, so the caller has to place the body afterwards.</summary>
    private Vector2 NearestOpening(Contacts contacts, Vector2 stop, Vector2 stride)
    {
        var ahead = Vector2.Normalize(stride);
        var left = new Vector2(-ahead.Y, ahead.X);
        for (int probe = 1; probe <= ProbesASide; probe++)
            foreach (var side in (ReadOnlySpan<Vector2>)[left, -left])
            {
                float aside = Sidestep * probe / ProbesASide;
                var beside = stop + stride + side * aside;
                if (IsFree(beside) && IsFree(beside + ahead * aside * SteepestSlope))
                    return side;
            }
        return default;

        bool IsFree(Vector2 place)
        {
            Object.Position = place;
            return !contacts.PushOut(this, stop);
        }
    }

    /// <summary>Draws the object between its places before and after the last time step.</summary>
    internal void SetDrawOffset(float shareOfStep) =>
        Object.OwnDrawOffset = Object.LocalPosition == _after ? _way * (shareOfStep - 1) : default;
}
