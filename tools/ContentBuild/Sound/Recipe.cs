namespace ContentBuild.Sound;

/// <summary>One effect as written: its kind, how it is finished, and the layers that sound together.</summary>
public sealed class Recipe
{
    public const int Rate = Engine.SoundPack.Rate;

    public required string Name { get; init; }
    public required int Line { get; init; }

    /// <summary>All text that the sound depends on.</summary>
    public string Text { get; set; } = "";

    public Kind Kind { get; set; } = new("");
    public int Takes { get; set; } = 1;

    /// <summary>Percent by which later takes differ from the first; 0 = in tune, never varied.</summary>
    public float Loose { get; set; } = 4;
    public float Gain { get; set; }
    public float Drive { get; set; }
    public (float Seconds, float Level)? Room { get; set; }
    public (float Seconds, float Fade)? Loop { get; set; }
    public List<Layer> Layers { get; init; } = [];

    /// <summary>The head line of a changed copy: what was heard so far becomes higher, longer, brighter.</summary>
    public Recipe Copy(string name, int line, Change change) =>
        new()
        {
            Name = name,
            Line = line,
            Kind = Kind,
            Takes = Takes,
            Loose = Loose,
            Gain = Gain,
            Drive = Drive,
            Room = Room,
            Loop = Loop,
            Layers = [.. Layers.Select(l => l with { Change = l.Change.Then(change) })],
        };
}

/// <summary>What a group of sounds has in common: its loudness, and who makes way for whom.</summary>
public sealed record Kind(string Name)
{
    private const int UsualRank = 50;

    public float Loudness { get; set; }

    /// <summary>When all voices are taken, low ranks go first; <see cref="Engine.SoundKind.NeverDropped"/> stays.</summary>
    public int Rank { get; set; } = UsualRank;
    public bool Ducks { get; set; }
}

/// <summary>Factors on pitch, length and brightness.</summary>
public readonly record struct Change(float Pitch = 1, float Long = 1, float Bright = 1)
{
    public static readonly Change None = new(1, 1, 1);

    public Change Then(Change next) => new(Pitch * next.Pitch, Long * next.Long, Bright * next.Bright);
}

public enum Source
{
    Noise,
    Tone,
    Pluck,
    Ring,
    Voice,
}

/// <summary>One source with its pitch, shape in time and filters.</summary>
public sealed record Layer
{
    public required Source Source { get; init; }

    /// <summary>The wave of a tone or the material of something struck.</summary>
    public string What { get; set; } = "sin";
    public Partial[] Partials { get; set; } = [];
    public Change Change { get; init; } = Change.None;

    public Curve Pitch { get; set; } = Curve.Of(440);
    public float Start { get; set; }
    public float Level { get; set; }
    public float Rise { get; set; } = .001f;
    public float Hold { get; set; }
    public float Fall { get; set; } = .1f;

    public (float Ratio, Curve Index)? Bend { get; set; }
    public float PulseWidth { get; set; } = .5f;
    public float Pick { get; set; } = .5f;
    public float Keep { get; set; } = .995f;
    public float Edge { get; set; } = 1;

    public Curve[] Mouth { get; set; } = [];
    public float Size { get; set; } = 1;
    public float Rough { get; set; }
    public float Breath { get; set; } = .3f;

    public (float Rate, float Depth)? Vibrato { get; set; }
    public (float Rate, float Depth)? Tremolo { get; set; }
    public (float Rate, float Semitones, float Level)? Sway { get; set; }

    public (int Count, float Gap, float Level, float Semitones)? Repeat { get; set; }
    public (float Rate, float Seconds)? Many { get; set; }
    public float Spread { get; set; }

    /// <summary>Filters and distortions in written order.</summary>
    public List<Shaper> Shapers { get; init; } = [];

    public int Length(float stretch) =>
        Math.Max(64, (int)((Rise + Hold + Fall * (Source == Source.Ring ? 1.5f : 1)) * stretch * Recipe.Rate));
}

/// <summary>One of the tones that a struck thing rings in.</summary>
public readonly record struct Partial(float Ratio, float Level, float RingTime);

/// <summary>A filter, or with <see cref="Pass.Drive"/> a distortion of strength <paramref name="Q"/>.</summary>
public sealed record Shaper(Pass Pass, Curve Frequency, float Q);

public enum Pass
{
    Low,
    High,
    Band,
    Drive,
}
