namespace Engine;

/// <summary>What a layer of an effect draws or does.</summary>
public enum EffectShape : byte
{
    Pic,
    Bits,
    Ring,
    Beam,
    Trail,
    Area,
    Light,
    Play,
    Hurt,
}

/// <summary>Where a layer is drawn: on the ground, behind, before or around what stands there, or above everything.</summary>
public enum EffectPlace : byte
{
    Floor,
    Back,
    Front,
    Top,
    Around,
}

/// <summary>Numbers that a layer may give; all can change over its life or vary from bit to bit.</summary>
public enum EffectWord : byte
{
    Scale, // factor on the size
    ScaleX, // the same across
    ScaleY, // and down
    Fade, // alpha
    Turn, // degrees
    X, // pixels that a picture moves across
    Y, // and down
    Height, // how much higher than Up it goes
    Radius, // of a ring or a light
    Width, // of a strip
    Grow, // share of its way that a beam has made
    Count, // bits that are born together
    Rate, // bits a second
    Over, // seconds in which Count bits are born
    Live, // seconds that a bit lives, or that a trail goes back
    Speed, // pixels a second
    Drag, // how soon a bit slows down
    Swirl, // degrees a second round the middle
    Rise, // pixels a second upwards at first
    Fall, // how fast that turns into falling
    Bounce, // share of its speed that a bit keeps when it lands
    Vary, // factor on the size of each bit
    Spin, // degrees a second
    Up, // height above the ground
    UpAtEnd, // the same at the far end of a beam
    Direction, // degrees, for aimed bits
    Stretch, // how much longer speed makes a bit
    Frames, // pictures a second
    Jag, // pixels that a bolt strays from its line
    Forks, // bolts that leave a beam
    Power, // strength of a light
    Again, // seconds until it hurts once more
}

/// <summary>How a layer, or each of its bits, is drawn.</summary>
[Flags]
public enum EffectFlags : ushort
{
    None = 0,
    Additive = 1, // adds light instead of covering
    Steady = 2, // doesn't turn with the effect
    Along = 4, // points where it flies
    Lies = 8, // is as flat as the ground
    Stays = 16, // stays where it was born while the effect moves on
    Shade = 32, // has a small shadow
    Pointed = 64, // thinner at both ends
    Mirrored = 128, // turned over, one time in two
    AtTarget = 256, // at the far end, or reaches to it
    Inward = 512, // flies to the middle
    Aimed = 1024, // flies in its Direction, not away from the middle
}

/// <summary>The places where bits are born.</summary>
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

/// <summary>A moment of a colour: a tone (0 to 3) of the ramp, or with tone -1 a colour of its own.</summary>
/// <param name="At">In percent of the life of the layer, or of each of its bits.</param>
public readonly record struct ColourKey(float At, sbyte Tone, Colour Own);

/// <summary>One layer of an effect. Lengths are pixels at 720 lines, y down; times seconds from the effect's start.</summary>
public sealed record EffectLayer(EffectShape Shape)
{
    public float StartSeconds { get; init; }
    public float LifeSeconds { get; init; }
    public EffectPlace On { get; init; } = EffectPlace.Front;
    public EffectFlags Flags { get; init; }

    /// <summary>Height of a circle that lies on the ground, 0.6, or 1 for what stands.</summary>
    public float CircleHeight { get; init; } = 1;

    /// <summary>Where it is, from the place of the effect; of a beam, where it begins.</summary>
    public Vector2 At { get; init; }

    /// <summary>Where a beam ends.</summary>
    public Vector2 To { get; init; }

    /// <summary>Of a ring: the degree at which it begins, and how many it goes round.</summary>
    public Vector2 Arc { get; init; } = new(0, 360);
    public BitSource Source { get; init; }

    /// <summary>The radius of a disc or ring, the end of a line, or width and height of a box.</summary>
    public Vector2 SourceSize { get; init; }
    public AreaShape Area { get; init; }

    /// <summary>The radius of a circle, radius and degrees of a fan, length and width of a line, or width and height of a box.</summary>
    public Vector2 AreaSize { get; init; }

    /// <summary>Ramp of its own, "" = the effect's.</summary>
    public string Ramp { get; init; } = "";

    /// <summary>Effect that is played inside, or object below this one that carries the collider.</summary>
    public string Name { get; init; } = "";
    public string[] Arts { get; init; } = [];
    public ColourKey[] Colours { get; init; } = [];
    public Curve?[] Curves { get; init; } = new Curve?[Enum.GetValues<EffectWord>().Length];

    public bool Is(EffectFlags flag) => (Flags & flag) != 0;

    public bool Has(EffectWord word) => Curves[(int)word] != null;

    /// <summary>A number of the layer; <paramref name="percentOfLife"/> of its life, <paramref name="chance"/> among values that vary.</summary>
    public float Get(EffectWord word, float otherwise, float percentOfLife = 0, float chance = 0.5f) =>
        Curves[(int)word]?.At(percentOfLife, chance) ?? otherwise;
}
