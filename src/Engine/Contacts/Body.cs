namespace Engine;

/// <summary>Moves its object by a velocity, at fixed time steps (0.02 s). Solid colliders of the object and its children slide along walls.</summary>
public sealed class Body : Component
{
    /// <summary>The velocity in world units a second. It stays until it is set anew.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>How far a body that runs straight at a wall may step aside to get round the wall's end, in world units.</summary>
    public float Sidestep { get; set; }

    /// <summary>
    /// The longest distance that a body moves at once, in world units. A longer stride is made in pieces. Otherwise the
    /// middle of the feet could get past a wall, which would then push them out on its other side.
    /// </summary>
    private const float LongestPiece = 0.1f;

    /// <summary>A body counts as stopped when it covers less than this share of its way.</summary>
    private const float StoppedShare = 0.3f;

    /// <summary>A body counts as free again when it covers more than this share of its way.</summary>
    private const float FreeShare = 0.9f;
    private const int ProbesASide = 4;

    /// <summary>
    /// For how many time steps (0.02 s) the velocity must stay the same before the body steps aside. A player who is
    /// still steering finds the way round by himself.
    /// </summary>
    private const int SteadySteps = 8;

    /// <summary>After how many time steps it is checked again whether the body still gets anywhere.</summary>
    private const int StepsToRest = 12;

    /// <summary>A body that moves by less than this, in world units, gets nowhere: it only shakes in a corner.</summary>
    private const float Stir = 0.07f;

    private Vector2 _stride;
    private int _steadyFor;

    /// <summary>
    /// Where the body last stepped aside.
    /// If a way aside leads back there, the body is in a corner, and would only shake in it.
    /// </summary>
    private Vector2? _steppedAsideAt;

    /// <summary>Whether the body has got nowhere for a while. It then stands still, since it would only shake in its corner.</summary>
    private bool _rests;

    /// <summary>Where the body was at the last check whether it gets anywhere.</summary>
    private Vector2 _stoodAt;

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
        _rests &= _steadyFor > 0 && share < FreeShare && Vector2.Distance(Object.Position, before) < Stir;
        if (_rests)
            Object.Position = before;
        else if (Sidestep > 0 && share < StoppedShare && _steadyFor >= SteadySteps)
            StepAside(contacts, stride / pieces);
        if (_steadyFor % StepsToRest == 0)
        {
            _rests = _steadyFor > 0 && Vector2.Distance(Object.Position, _stoodAt) < Stir;
            _stoodAt = Object.Position;
        }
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

    /// <summary>
    /// Returns the direction to the side, of length 1, in which the feet would be free; zero when there is none. Moves the
    /// body to try it.
    /// </summary>
    private Vector2 NearestOpening(Contacts contacts, Vector2 stop, Vector2 stride)
    {
        var ahead = stop + stride;
        var left = Vector2.Normalize(new(-stride.Y, stride.X));
        for (int probe = 1; probe <= ProbesASide; probe++)
            foreach (var side in (ReadOnlySpan<Vector2>)[left, -left])
            {
                Object.Position = ahead + side * (Sidestep * probe / ProbesASide);
                if (!contacts.PushOut(this, stop))
                    return side;
            }
        return default;
    }

    /// <summary>
    /// Draws the object between its places before and after the last time step, so that it glides. If something else has
    /// moved the object in its parent since that time step, it is drawn right at its place.
    /// </summary>
    internal void SetDrawOffset(float shareOfStep) =>
        Object.OwnDrawOffset = Object.LocalPosition == _after ? _way * (shareOfStep - 1) : default;
}
