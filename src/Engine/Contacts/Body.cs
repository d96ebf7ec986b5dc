namespace Engine;

/// <summary>Moves its object by a velocity, in fixed steps. Solid colliders of the object and its children slide along walls.</summary>
public sealed class Body : Component
{
    /// <summary>The velocity in world units a second. It stays until it is set anew.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>How far a body that runs straight at a wall may step aside to get round the wall's end, in world units.</summary>
    public float Sidestep { get; set; }

    /// <summary>
    /// The longest piece of a stride, in world units.
    /// Feet whose middle has passed the line of a wall would be pushed out on its other side, so a longer stride is made in pieces.
    /// </summary>
    private const float LongestPiece = 0.1f;

    /// <summary>The share of its way below which a body counts as stopped.</summary>
    private const float StoppedShare = 0.3f;
    private const int ProbesASide = 4;

    /// <summary>
    /// For how many steps the velocity must stay the same before the body steps aside.
    /// While it is still being steered, it finds its own way round.
    /// </summary>
    private const int SteadySteps = 8;

    private Vector2 _stride;
    private int _steadyFor;

    /// <summary>
    /// Where the body last stepped aside.
    /// If a way aside leads back there, the body is in a corner, and would only shake in it.
    /// </summary>
    private Vector2? _steppedAsideAt;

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
        bool isStopped = Vector2.Dot(Object.Position - before, stride) < StoppedShare * stride.LengthSquared();
        (_steadyFor, _stride) = (stride == _stride && stride != default ? _steadyFor + 1 : 0, stride);
        if (_steadyFor == 0)
            _steppedAsideAt = null;
        if (Sidestep > 0 && isStopped && _steadyFor >= SteadySteps)
            StepAside(contacts, stride / pieces);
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
    /// The direction to the side, of length 1, in which the feet would be free; zero when there is none.
    /// The body is moved to find out.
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
    /// Lets the picture lag behind the last step.
    /// It doesn't if something else has put the object elsewhere meanwhile, but it does on a lift or train that carries the object.
    /// </summary>
    internal void SetDrawOffset(float shareOfStep) =>
        Object.OwnDrawOffset = Object.LocalPosition == _after ? _way * (shareOfStep - 1) : default;
}
