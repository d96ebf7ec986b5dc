namespace Engine;

/// <summary>Moves its object by a velocity, in fixed steps; solid colliders of the object and its children slide along walls.</summary>
public sealed class Body : Component
{
    /// <summary>World units a second; stays until it is set anew.</summary>
    public Vector2 Velocity { get; set; }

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
        Object.OwnGlide = default;
    }

    internal void Step(Contacts contacts)
    {
        var before = Object.Position;
        if (Velocity != default)
            Object.Position = before + Velocity * Clock.Step;
        contacts.PushOut(this);
        (_way, _after) = (Object.Position - before, Object.LocalPosition);
    }

    /// <summary>
    /// Lets the picture lag behind the last step. Something that put the object elsewhere meanwhile wins; a lift or train that carries it doesn't.
    /// </summary>
    internal void Glide(float betweenSteps) =>
        Object.OwnGlide = Object.LocalPosition == _after ? _way * (betweenSteps - 1) : default;
}
