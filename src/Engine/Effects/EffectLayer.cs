namespace Engine;

/// <summary>What a layer of an effect draws or does.</summary>
public enum EffectShape : byte
{
    /// <summary>A picture, or some that take turns.</summary>
    Pic,

    /// <summary>Many small pictures, each of which is born, flies and dies.</summary>
    Bits,
    Ring,
    Beam,

    /// <summary>The way that the effect has come.</summary>
    Trail,

    /// <summary>A warning on the ground that fills until the blow lands.</summary>
    Area,
    Light,

    /// <summary>Another effect, played inside this one.</summary>
    Play,

    /// <summary>A collider that hurts whom it meets.</summary>
    Hurt,
}

/// <summary>Where a layer is drawn: on the ground, behind, before or around what stands there, or above everything.</summary>
public enum EffectPlace : byte
{
    /// <summary>On the ground.</summary>
    Floor,

    /// <summary>Behind what stands there.</summary>
    Back,

    /// <summary>Before what stands there.</summary>
    Front,

    /// <summary>Above everything.</summary>
    Top,

    /// <summary>Partly behind and partly before what stands there.</summary>
    Around,
}

/// <summary>Numbers that a layer may give; all can change over its life or vary from bit to bit.</summary>
public enum EffectWord : byte
{
    /// <summary>Factor on the size.</summary>
    Scale,

    /// <summary>Factor on the width.</summary>
    ScaleX,

    /// <summary>Factor on the height.</summary>
    ScaleY,

    /// <summary>The layer's alpha, from 0 to 1.</summary>
    Fade,

    /// <summary>Degrees by which the layer is turned.</summary>
    Turn,

    /// <summary>Pixels by which a picture moves across.</summary>
    X,

    /// <summary>Pixels by which a picture moves down.</summary>
    Y,

    /// <summary>How much higher than <see cref="Up"/> a thing goes.</summary>
    Height,

    /// <summary>Radius of a ring or a light.</summary>
    Radius,

    /// <summary>Width of a strip.</summary>
    Width,

    /// <summary>Share of its way that a beam has covered.</summary>
    Grow,

    /// <summary>Bits that are born together.</summary>
    Count,

    /// <summary>Bits that are born in a second.</summary>
    Rate,

    /// <summary>Seconds in which <see cref="Count"/> bits are born.</summary>
    Over,

    /// <summary>Seconds that a bit lives, or that a trail goes back.</summary>
    Live,

    /// <summary>Pixels a second at which bits fly.</summary>
    Speed,

    /// <summary>How soon a bit slows down.</summary>
    Drag,

    /// <summary>Degrees a second round the middle.</summary>
    Swirl,

    /// <summary>Speed with which a bit rises at first, in pixels a second.</summary>
    Rise,

    /// <summary>How fast a bit's rise turns into falling.</summary>
    Fall,

    /// <summary>Share of its speed that a bit keeps when it lands.</summary>
    Bounce,

    /// <summary>Factor on the size of each bit.</summary>
    Vary,

    /// <summary>Degrees a second by which each bit turns.</summary>
    Spin,

    /// <summary>Height above the ground.</summary>
    Up,

    /// <summary>Height above the ground of the far end of a beam.</summary>
    UpAtEnd,

    /// <summary>Direction of aimed bits, in degrees.</summary>
    Direction,

    /// <summary>How much longer a bit gets by its speed.</summary>
    Stretch,

    /// <summary>Pictures shown in a second.</summary>
    Frames,

    /// <summary>Pixels that a bolt strays from its line.</summary>
    Jag,

    /// <summary>Bolts that leave a beam.</summary>
    Forks,

    /// <summary>Strength of a light.</summary>
    Power,

    /// <summary>Seconds until the layer hurts once more.</summary>
    Again,
}

/// <summary>How a layer, or each of its bits, is drawn.</summary>
[Flags]
public enum EffectFlags : ushort
{
    None = 0,

    /// <summary>Adds light instead of covering.</summary>
    Additive = 1,

    /// <summary>Doesn't turn with the effect.</summary>
    Steady = 2,

    /// <summary>Points where it flies.</summary>
    Along = 4,

    /// <summary>Is as flat as the ground.</summary>
    Lies = 8,

    /// <summary>Stays where it was born while the effect moves on.</summary>
    Stays = 16,

    /// <summary>Has a small shadow.</summary>
    Shade = 32,

    /// <summary>Thinner at both ends.</summary>
    Pointed = 64,

    /// <summary>Turned over in half of all cases.</summary>
    Mirrored = 128,

    /// <summary>Lies at the effect's target, or reaches to it.</summary>
    AtTarget = 256,

    /// <summary>Flies to the middle.</summary>
    Inward = 512,

    /// <summary>Flies in its <see cref="EffectWord.Direction"/>, not away from the middle.</summary>
    Aimed = 1024,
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

    /// <summary>How long the layer lasts; for bits, how long new ones are born.</summary>
    public float LifeSeconds { get; init; }
    public EffectPlace On { get; init; } = EffectPlace.Front;
    public EffectFlags Flags { get; init; }

    /// <summary>Height of a circle that lies on the ground, 0.6, or 1 for what stands.</summary>
    public float CircleHeight { get; init; } = 1;

    /// <summary>Where the layer is, seen from the effect's place; for a beam, where it begins.</summary>
    public Vector2 At { get; init; }

    /// <summary>Where a beam ends.</summary>
    public Vector2 To { get; init; }

    /// <summary>For a ring: the degree at which it begins, and how many degrees it goes round.</summary>
    public Vector2 Arc { get; init; } = new(0, 360);
    public BitSource Source { get; init; }

    /// <summary>The radius of a disc or ring, the end of a line, or width and height of a box.</summary>
    public Vector2 SourceSize { get; init; }
    public AreaShape Area { get; init; }

    /// <summary>The radius of a circle, radius and degrees of a fan, length and width of a line, or width and height of a box.</summary>
    public Vector2 AreaSize { get; init; }

    /// <summary>The layer's own ramp, "" = the effect's.</summary>
    public string Ramp { get; init; } = "";

    /// <summary>Effect that is played inside, or object below this one that carries the collider.</summary>
    public string Name { get; init; } = "";

    /// <summary>The layer's drawings. They take turns, or each bit has one of them.</summary>
    public string[] Arts { get; init; } = [];

    /// <summary>How the colour changes over the life of the layer, or of each of its bits.</summary>
    public ColourKey[] Colours { get; init; } = [];

    /// <summary>The layer's numbers, by <see cref="EffectWord"/>; null for those that it doesn't give.</summary>
    public Curve?[] Curves { get; init; } = new Curve?[Enum.GetValues<EffectWord>().Length];

    public bool Is(EffectFlags flag) => (Flags & flag) != 0;

    public bool Has(EffectWord word) => Curves[(int)word] != null;

    /// <summary>
    /// A number of the layer when <paramref name="percentOfLife"/> of its life has passed. <paramref name="chance"/>, from 0
    /// to 1, picks one of the values that vary.
    /// </summary>
    public float Get(EffectWord word, float otherwise, float percentOfLife = 0, float chance = 0.5f) =>
        Curves[(int)word]?.At(percentOfLife, chance) ?? otherwise;
}
