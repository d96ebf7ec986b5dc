namespace EmberWilds;

/// <summary>Lets the player feel bursts on the screen: the camera rumbles, figures stand still for a moment, and the picture flashes.</summary>
public sealed class ImpactFeel : Component
{
    private const float LeastRumble = 0.1f,
        FadeSeconds = 0.25f,
        HoldReach = 1.2f;

    private float _rumble,
        _rumbleLeft,
        _flashLeft;
    private Colour _flash;

    /// <summary>
    /// The rumble draws random numbers in every frame. If it took them from the world's chance, the course of a fight
    /// would depend on the frame rate.
    /// </summary>
    private readonly Chance _chance = new(seed: 1);

    protected override void OnEnable() => World.Effects.ImpactHappened += Feel;

    protected override void OnDisable()
    {
        World.Effects.ImpactHappened -= Feel;
        (_rumbleLeft, _flashLeft) = (0, 0);
        (World.Camera.RumbleOffset, World.Atmosphere.ColourOverWorld) = (default, Colour.Clear);
    }

    private void Feel(Impact impact)
    {
        if (Vector2.Distance(impact.At, World.Camera.Position) > World.Camera.HalfSize.Length())
            return;
        float strength = Util.ShakeStrength(impact.ShakeKind);
        if (strength >= Math.Max(LeastRumble, _rumble * _rumbleLeft))
            (_rumble, _rumbleLeft) = (strength, 1);
        if (impact.Flash.A > 0 && Registry.ShowsEffects)
            (_flash, _flashLeft) = (impact.Flash, 1);
        if (impact.FigureHoldSeconds > 0)
            HoldFigures(impact);
    }

    private static void HoldFigures(Impact impact)
    {
        foreach (var live in Registry.DepthSorted)
        {
            if (live.Picture is Figure figure && Vector2.Distance(figure.Position, impact.At) <= HoldReach)
                figure.HoldPicture(impact.FigureHoldSeconds);
        }
    }

    protected override void LateUpdate()
    {
        float fade = Clock.RealDelta / FadeSeconds;
        if (_rumbleLeft > 0)
        {
            _rumbleLeft = Math.Max(0, _rumbleLeft - fade);
            var way = new Vector2(_chance.Range(-1f, 1), _chance.Range(-1f, 1));
            World.Camera.RumbleOffset = way * _rumble * _rumbleLeft;
        }
        if (_flashLeft > 0)
        {
            _flashLeft = Math.Max(0, _flashLeft - fade);
            World.Atmosphere.ColourOverWorld = _flash.Fade(_flashLeft);
        }
    }
}
