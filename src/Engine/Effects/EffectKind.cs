namespace Engine;

/// <summary>A call of a public method, some seconds after the effect's start.</summary>
public readonly record struct EffectCall(float At, string Method);

/// <summary>An effect.</summary>
public sealed record EffectKind(string Name, EffectLayer[] Layers)
{
    public string Title { get; init; } = "";

    /// <summary>For a loop, the length of one round.</summary>
    public float Seconds { get; init; } = 1;

    public float Scale { get; init; } = 1;

    public string Ramp { get; init; } = "";
    public bool Loops { get; init; }

    /// <summary>Whether the effect's pictures point up at angle 0. Otherwise they point to the right.</summary>
    public bool FacesUp { get; init; }

    /// <summary>Whether the effect announces a blow, and so lies over all effects that don't.</summary>
    public bool Warns { get; init; }

    public string[] Clips { get; init; } = [];
    public EffectCall[] Calls { get; init; } = [];

    /// <summary>The kind of camera shake that the effect causes, as the game numbers them; 0 = none.</summary>
    public int ShakeKind { get; init; }

    public float FigureHoldSeconds { get; init; }

    public Colour Flash { get; init; } = Colour.Clear;

    /// <summary>
    /// Seconds until the last layer and the last particle are gone, also those of effects played inside.
    /// </summary>
    public float GoneAfterSeconds { get; private set; } = -1;

    /// <summary>Seconds for which something of the effect is still seen after it was stopped.</summary>
    internal float SeenAfterStopSeconds { get; private set; } = EffectMoment.FadeOutSeconds;

    public bool HasMarks { get; private set; }

    internal bool LeavesTrack { get; private set; }

    internal bool HasBack { get; private set; }

    internal EffectLayer[] ActingLayers =>
        field ??= Array.FindAll(Layers, l => l.Shape is EffectShape.Light or EffectShape.Play);

    internal void Measure(Func<string, EffectKind?> find)
    {
        if (GoneAfterSeconds >= 0)
            return;
        GoneAfterSeconds = 0;
        foreach (var layer in Layers)
        {
            var inner = layer.Shape == EffectShape.Play ? find(layer.Name) : null;
            inner?.Measure(find);
            CountIn(layer, inner);
        }
    }

    /// <param name="inner">Must have been measured before.</param>
    private void CountIn(EffectLayer layer, EffectKind? inner)
    {
        GoneAfterSeconds = Math.Max(
            GoneAfterSeconds,
            layer.StartSeconds + (inner?.GoneAfterSeconds ?? Lasts(layer))
        );
        SeenAfterStopSeconds = Math.Max(
            SeenAfterStopSeconds,
            inner?.SeenAfterStopSeconds ?? (layer.Shape == EffectShape.Bits ? OldestBit(layer) : 0)
        );
        LeavesTrack |= layer.Shape == EffectShape.Trail || layer.Is(EffectFlags.Stays);
        HasMarks |= inner?.HasMarks ?? IsMark(layer);
        HasBack |= inner?.HasBack ?? layer.On is EffectPlace.Back or EffectPlace.Around;
    }

    private static float Lasts(EffectLayer layer)
    {
        if (layer.Shape != EffectShape.Bits)
            return layer.LifeSeconds;
        return OldestBit(layer)
            + (layer.Has(EffectWord.Rate) ? layer.LifeSeconds : layer.Get(EffectWord.Over, otherwise: 0));
    }

    private static float OldestBit(EffectLayer layer) =>
        layer.Get(EffectWord.Live, otherwise: 0.5f, percentOfLife: 0, chance: 1);

    internal bool IsMark(EffectLayer layer) =>
        !Loops
        && layer is { Shape: EffectShape.Pic, On: EffectPlace.Floor }
        && layer.StartSeconds + layer.LifeSeconds > Seconds + 0.01f;
}

/// <summary>The look of a template's objects: an effect, a figure or a picture.</summary>
/// <param name="HurtLayer">The contact layer of its own collider, which hurts everyone it touches; "" for <see cref="Effects.HurtLayer"/>.</param>
public sealed record EffectTemplate(
    string Effect,
    string Ramp,
    float Scale,
    string Figure,
    string Art,
    string ColliderShape,
    string HurtLayer
);
