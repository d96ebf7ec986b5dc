namespace Engine;

public enum EffectShape : byte
{
    Pic,

    /// <summary>Many small pictures (particles) that appear, fly and disappear.</summary>
    Bits,
    Ring,
    Beam,
    Trail,

    /// <summary>A warning on the ground that fills up until the blow lands.</summary>
    Area,
    Light,

    Play,

    Hurt,
}

public enum EffectPlace : byte
{
    Floor,
    Back,
    Front,
    Top,

    /// <summary>Partly behind and partly in front of the figure.</summary>
    Around,
}

/// <summary>The numbers that a layer may have.</summary>
public enum EffectWord : byte
{
    Scale,
    ScaleX,
    ScaleY,

    Fade,

    Turn,

    /// <summary>In pixels, to the right.</summary>
    X,

    /// <summary>In pixels, downwards.</summary>
    Y,

    /// <summary>Height above the ground, added to <see cref="Up"/>.</summary>
    Height,

    Radius,
    Width,

    /// <summary>Share of its full length that a beam has covered.</summary>
    Grow,

    Count,

    /// <summary>Particles a second.</summary>
    Rate,

    /// <summary>Seconds in which <see cref="Count"/> particles appear.</summary>
    Over,

    /// <summary>Seconds that a particle lives, or that a trail reaches back in time.</summary>
    Live,

    /// <summary>Pixels a second.</summary>
    Speed,

    Drag,

    /// <summary>Degrees a second around the middle.</summary>
    Swirl,

    /// <summary>Upward speed at first, in pixels a second.</summary>
    Rise,

    /// <summary>In pixels per second squared.</summary>
    Fall,

    /// <summary>Share of its speed that a particle keeps when it lands.</summary>
    Bounce,

    Vary,

    /// <summary>Degrees a second.</summary>
    Spin,

    Up,

    UpAtEnd,

    Direction,
    Stretch,

    Frames,

    /// <summary>In pixels.</summary>
    Jag,

    Forks,

    Power,

    /// <summary>Seconds until the layer hurts once more.</summary>
    Again,
}

[Flags]
public enum EffectFlags : ushort
{
    None = 0,
    Additive = 1,

    Steady = 2,

    Along = 4,

    Lies = 8,

    /// <summary>The particles stay where they appeared while the effect moves on.</summary>
    Stays = 16,

    Shade = 32,
    Pointed = 64,

    Mirrored = 128,

    /// <summary>Lies at the effect's target, or reaches to it.</summary>
    AtTarget = 256,

    Inward = 512,

    /// <summary>The particles fly in <see cref="EffectWord.Direction"/> instead of away from the middle.</summary>
    Aimed = 1024,
}

public enum BitSource : byte
{
    Point,
    Disc,
    Ring,
    Line,
    Box,
}

public enum AreaShape : byte
{
    None,
    Circle,
    Fan,
    Line,
    Box,
}

/// <summary>The colour at one moment: one of the effect's four tones (0 to 3), or <see cref="Own"/> if the tone is -1.</summary>
/// <param name="At">The moment, in percent of the life of the layer or of the particle.</param>
public readonly record struct ColourKey(float At, sbyte Tone, Colour Own);

/// <summary>
/// One layer of an effect. Lengths are in pixels of a screen 720 pixels high, with y downwards. Times are in seconds from
/// the effect's start.
/// </summary>
public sealed record EffectLayer(EffectShape Shape)
{
    public float StartSeconds { get; init; }

    /// <summary>How long the layer lasts.</summary>
    public float LifeSeconds { get; init; }
    public EffectPlace On { get; init; } = EffectPlace.Front;
    public EffectFlags Flags { get; init; }

    /// <summary>As a share of the circle's width: 0.6 when it lies on the ground, or 1 when it stands.</summary>
    public float CircleHeight { get; init; } = 1;

    /// <summary>Where the layer is, seen from the effect's place; for a beam, where it begins.</summary>
    public Vector2 At { get; init; }

    public Vector2 To { get; init; }

    /// <summary>The first degree, and how many degrees the ring goes round.</summary>
    public Vector2 Arc { get; init; } = new(0, 360);
    public BitSource Source { get; init; }

    /// <summary>The radius of a disc or ring, the end of a line, or width and height of a box.</summary>
    public Vector2 SourceSize { get; init; }
    public AreaShape Area { get; init; }

    /// <summary>The radius of a circle, radius and degrees of a fan, length and width of a line, or width and height of a box.</summary>
    public Vector2 AreaSize { get; init; }

    public string Ramp { get; init; } = "";

    /// <summary>The name of the effect that is played inside, or of the child object that carries a collider.</summary>
    public string Name { get; init; } = "";

    public string[] Arts { get; init; } = [];

    public ColourKey[] Colours { get; init; } = [];

    /// <summary>The layer's numbers, by <see cref="EffectWord"/>; null for numbers that the layer doesn't set.</summary>
    public Curve?[] Curves { get; init; } = new Curve?[Enum.GetValues<EffectWord>().Length];

    public bool Is(EffectFlags flag) => (Flags & flag) != 0;

    public bool Has(EffectWord word) => Curves[(int)word] != null;

    /// <summary>A number of the layer when <paramref name="percentOfLife"/> of its life has passed.</summary>
    public float Get(EffectWord word, float otherwise, float percentOfLife = 0, float chance = 0.5f) =>
        Curves[(int)word]?.At(percentOfLife, chance) ?? otherwise;
}
