namespace Engine;

/// <summary>Gives an object, with everything below it in the tree, a depth of its own.</summary>
public sealed class Panel : Component
{
    /// <summary>A panel from this depth on is a window even without a veil (the dark cover behind it).</summary>
    private const int LowestWindow = 200;

    /// <summary>How long a new panel ignores clicks, so that a double tap can't hit a button that has just appeared.</summary>
    public const float DeafSeconds = 0.15f;

    private const float VeilSeconds = 0.12f;

    /// <summary>A panel with a higher depth lies in front.</summary>
    public int Depth { get; set; }

    /// <summary>From 0 to 1; a panel with a veil also stops touches of what lies behind it.</summary>
    public float VeilDarkness { get; set; }

    public bool Pops { get; set; }

    /// <summary>The panel takes all touches from the beginning, even while it is invisible.</summary>
    public float AppearsAfterSeconds { get; set; }

    /// <summary>True for a window that is played with both thumbs.</summary>
    public bool ManyFingers { get; set; }

    public bool VeilGoesFirst { get; set; }

    /// <summary>Below 0 while the panel still waits to appear.</summary>
    internal float ShownSeconds;

    /// <summary>How dark and how blurred the screen behind the panel already was when the panel appeared.</summary>
    private (float Darkness, float Softness) _taken;

    internal float VeilProgress { get; private set; }

    private const long InItsPlace = long.MaxValue;

    internal long VeilOrder { get; private set; } = InItsPlace;

    internal float DarknessNow => float.Lerp(_taken.Darkness, VeilDarkness, VeilProgress);
    internal float Softness => float.Lerp(_taken.Softness, 1, VeilProgress);

    private bool IsWindow => VeilDarkness > 0 || Pops || Depth >= LowestWindow;

    /// <summary>Whether an object lies in a window that has just appeared and doesn't accept clicks yet.</summary>
    public static bool HasJustOpened(SceneObject o)
    {
        for (var at = o; at != null; at = at.Parent)
            if (at.Find<Panel>() is { IsWindow: true, ShownSeconds: < DeafSeconds })
                return true;
        return false;
    }

    internal static Panel? WindowOf(SceneObject o)
    {
        for (var at = o; at != null; at = at.Parent)
            if (at.Find<Panel>() is { IsWindow: true } window)
                return window;
        return null;
    }

    internal static bool TakesOneFinger(SceneObject o)
    {
        bool inWindow = false;
        for (var at = o; at != null; at = at.Parent)
        {
            if (at.Find<Panel>() is not { } panel)
                continue;
            if (panel.ManyFingers)
                return false;
            inWindow |= panel.IsWindow;
        }
        return inWindow;
    }

    protected internal override void OnEnable()
    {
        (ShownSeconds, VeilGoesFirst) = (-AppearsAfterSeconds, false);
        LoseVeil();
        if (Pops && Object.Find<Widget>() is { } widget)
            World.Interface.Motions.Open(widget, delay: AppearsAfterSeconds);
    }

    protected internal override void OnDisable()
    {
        if ((Pops || VeilDarkness > 0) && Object.Exists)
            World.Interface.FadeOut(Object);
    }

    internal void TakeVeil(float darkness, float softness, long order) =>
        (_taken, VeilOrder) = (
            (Math.Max(darkness, DarknessNow), Math.Max(softness, Softness)),
            Math.Min(order, VeilOrder)
        );

    internal void LoseVeil() => (VeilProgress, _taken, VeilOrder) = (0, default, InItsPlace);

    internal override void Animate()
    {
        ShownSeconds += Clock.RealDelta;
        if (ShownSeconds < 0)
            return;
        float way = Clock.RealDelta / VeilSeconds;
        VeilProgress = Math.Clamp(VeilProgress + (VeilGoesFirst ? -way : way), 0, 1);
        if (VeilProgress >= 1)
            (_taken, VeilOrder) = (default, InItsPlace);
    }
}
