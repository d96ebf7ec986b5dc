namespace Engine;

/// <summary>The pictures and colours of an effect that is drawn with a certain ramp (a row of colours).</summary>
internal sealed class EffectLook
{
    public readonly record struct Layer(
        EffectLayer Recipe,
        Picture[] Pictures,
        Colour[] Tones,
        EffectLook? Inner
    );

    public EffectKind Kind { get; }
    public Layer[] Layers { get; }

    public EffectLook(EffectKind kind, string ramp, Effects effects)
    {
        Kind = kind;
        Layers = Array.ConvertAll(
            kind.Layers,
            layer =>
            {
                string own = layer.Ramp.Length > 0 ? layer.Ramp : ramp;
                var inner =
                    layer.Shape == EffectShape.Play
                        ? effects.LookOf(layer.Name, ramp: layer.Ramp.Length > 0 ? layer.Ramp : null)
                        : null;
                return new Layer(
                    layer,
                    Array.ConvertAll(layer.Arts, art => effects.Picture(art, own)),
                    effects.Tones(own),
                    inner
                );
            }
        );
    }
}

internal struct EffectMoment
{
    public EffectLook Look;
    public float Time;

    /// <summary>Each playing of an effect has another seed.</summary>
    public uint Seed;

    public float Size;
    public float Turn;

    public bool Flipped;

    /// <summary>In pixels from the effect's place; null = none.</summary>
    public Vector2? Target;

    /// <summary>In the effect's own time; <see cref="float.MaxValue"/> while it plays.</summary>
    public float StoppedAt;
    public EffectDetail Detail;
    public EffectPath? Path;

    internal const float FadeOutSeconds = 0.2f;

    public readonly float Opacity => Math.Clamp(1 - (Time - StoppedAt) / FadeOutSeconds, 0, 1);
}

/// <summary>How much of an effect is drawn while many others fill the screen.</summary>
internal enum EffectDetail : byte
{
    Full,

    /// <summary>Half of the particles.</summary>
    Half,

    /// <summary>Particles, rings, beams and trails are left out.</summary>
    Outline,
}
