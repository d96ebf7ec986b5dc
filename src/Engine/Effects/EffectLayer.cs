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
    Scale,
    ScaleX,
    ScaleY,
    Fade,
    Turn,
    X,
    Y,
    Height,
    Radius,
    Width,
    Grow,
    Count,
    Rate,
    Over,
    Live,
    Speed,
    Drag,
    Swirl,
    Rise,
    Fall,
    Bounce,
    Vary,
    Spin,
    Up,
    UpAtEnd,
    Direction,
    Stretch,
    Frames,
    Jag,
    Forks,
    Power,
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
    Stays = 16,
    Shade = 32,
    Pointed = 64,
    Mirrored = 128,
    AtTarget = 256,
    Inward = 512,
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
public readonly record struct ColourKey(float At, sbyte Tone, Colour Own);

/// <summary>One layer of an effect. Lengths are pixels at 720 lines, y down; times seconds from the effect's start.</summary>
public sealed record EffectLayer(EffectShape Shape)
{
    public float Start { get; init; }
    public float Life { get; init; }
    public EffectPlace On { get; init; } = EffectPlace.Front;
    public EffectFlags Flags { get; init; }

    /// <summary>Height of a circle that lies on the ground, 0.6, or 1 for what stands.</summary>
    public float Flat { get; init; } = 1;
    public Vector2 At { get; init; }
    public Vector2 To { get; init; }
    public Vector2 Arc { get; init; } = new(0, 360);
    public BitSource Source { get; init; }
    public Vector2 SourceSize { get; init; }
    public AreaShape Area { get; init; }
    public Vector2 AreaSize { get; init; }

    /// <summary>Ramp of its own, "" = the effect's.</summary>
    public string Ramp { get; init; } = "";

    /// <summary>Effect that is played inside, or object below this one that carries the collider.</summary>
    public string Name { get; init; } = "";
    public string[] Arts { get; init; } = [];
    public ColourKey[] Colours { get; init; } = [];
    public Curve?[] Curves { get; init; } = new Curve?[Enum.GetValues<EffectWord>().Length];

    public bool Is(EffectFlags flag) => (Flags & flag) != 0;

    public bool Says(EffectWord word) => Curves[(int)word] != null;

    /// <summary>A number of the layer; <paramref name="percent"/> of its life, <paramref name="chance"/> among values that vary.</summary>
    public float Get(EffectWord word, float other, float percent = 0, float chance = 0.5f) =>
        Curves[(int)word]?.At(percent, chance) ?? other;
}
