namespace Engine;

/// <summary>
/// Lifts everything below its object to a depth of its own. Depths are one scale for the whole interface:
/// ordinary windows below 800, dialogs above them, the head-up display below all.
/// </summary>
public sealed class Panel : Component
{
    public int Depth { get; set; }

    /// <summary>How dark the screen behind the panel gets, 0 to 1. A panel with a veil also keeps touches from what lies behind it.</summary>
    public float Veil { get; set; }

    /// <summary>Comes up with a small pop and goes with a short fade.</summary>
    public bool Pops { get; set; }

    /// <summary>Seconds since it was shown, for the veil.</summary>
    internal float ShownFor;

    protected internal override void OnEnable()
    {
        ShownFor = 0;
        if (Pops && Object.Find<Widget>() is { } widget)
            World.Interface.Motions.Open(widget);
    }

    protected internal override void OnDisable()
    {
        if (Pops && Object.IsAlive)
            World.Interface.FadeOut(Object);
    }

    internal override void Animate() => ShownFor += Clock.RealDelta;
}
