namespace Engine;

/// <summary>Moves its object by a velocity, in fixed steps; solid colliders of the object and its children slide along walls.</summary>
public sealed class Body : Component
{
    /// <summary>World units a second; stays until it is set anew.</summary>
    public Vector2 Velocity { get; set; }

    private Vector2 _before, _after;

    protected internal override void OnEnable()
    {
        _before = _after = Object.Position;
        World.Contacts.Bodies.Add(this);
    }

    protected internal override void OnDisable()
    {
        World.Contacts.Bodies.Remove(this);
        Object.OwnGlide = default;
    }

    internal void Step(Contacts contacts)
    {
        _before = Object.Position;
        if (Velocity != default) Object.Position = _before + Velocity * Clock.Step;
        contacts.PushOut(this);
        _after = Object.Position;
    }

    /// <summary>Lets the picture lag behind the last step; something that put the object elsewhere meanwhile wins.</summary>
    internal void Glide(float betweenSteps) =>
        Object.OwnGlide = Object.Position == _after ? (_before - _after) * (1 - betweenSteps) : default;
}
