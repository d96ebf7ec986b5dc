namespace ContentBuild.Sound;

/// <summary>One sound effect as it is written: its kind, how it is finished, and the layers that sound together.</summary>
public sealed class Recipe
{
    public const int SampleRate = Engine.SoundPack.SampleRate;

    public required string Name { get; init; }

    public required int Line { get; init; }

    public string Text { get; set; } = "";

    public Kind Kind { get; set; } = new("");

    public int Takes { get; set; } = 1;

    /// <summary>The difference between the first take and each further one, in percent.</summary>
    public float VariationPercent { get; set; } = 4;

    public float GainDecibel { get; set; }

    public float Drive { get; set; }

    /// <summary>
    /// The echo of a room: its length, and its level in dB compared with the sound's own. Null for no echo.
    /// </summary>
    public (float Seconds, float Level)? Room { get; set; }

    /// <summary>The length of a loop, and of the fade from its end into its beginning; null for a sound that plays once.</summary>
    public (float Seconds, float Fade)? Loop { get; set; }
    public List<Layer> Layers { get; init; } = [];

    public Recipe Copy(string name, int line, Change change) =>
        new()
        {
            Name = name,
            Line = line,
            Kind = Kind,
            Takes = Takes,
            VariationPercent = VariationPercent,
            GainDecibel = GainDecibel,
            Drive = Drive,
            Room = Room,
            Loop = Loop,
            Layers = [.. Layers.Select(l => l with { Change = l.Change.Then(change) })],
        };
}

/// <summary>What a group of sounds has in common: its loudness and its importance.</summary>
public sealed record Kind(string Name)
{
    private const int UsualImportance = 50;

    /// <summary>In LUFS.</summary>
    public float Loudness { get; set; }

    /// <summary>When too many sounds play at the same time, the least important ones are dropped.</summary>
    public int Importance { get; set; } = UsualImportance;

    public bool QuietensMusic { get; set; }
}

public readonly record struct Change(float Pitch = 1, float Stretch = 1, float Bright = 1)
{
    public static readonly Change None = new(Pitch: 1, Stretch: 1, Bright: 1);

    public Change Then(Change next) => new(Pitch * next.Pitch, Stretch * next.Stretch, Bright * next.Bright);
}

public enum Source
{
    Noise,
    Tone,

    Pluck,

    Ring,

    Voice,
}

/// <summary>One source of sound, with its pitch, its course in time and its filters. docs/sound.md explains the words for each.</summary>
public sealed record Layer
{
    public required Source Source { get; init; }

    /// <summary>The wave of a tone: "sin", "tri", "saw" or "pulse".</summary>
    public string Wave { get; set; } = "sin";

    public Partial[] Partials { get; set; } = [];

    /// <summary>How a layer that was copied from another recipe differs from the original.</summary>
    public Change Change { get; init; } = Change.None;

    /// <summary>In Hz.</summary>
    public Curve Pitch { get; set; } = Curve.Of(440);

    /// <summary>In seconds after the beginning of the sound.</summary>
    public float Start { get; set; }

    /// <summary>In dB.</summary>
    public float Level { get; set; }

    /// <summary>In seconds.</summary>
    public float Rise { get; set; } = .001f;

    /// <summary>In seconds.</summary>
    public float Hold { get; set; }

    /// <summary>In seconds.</summary>
    public float Fall { get; set; } = .1f;

    /// <summary>
    /// A second wave that bends the first: its pitch, as a multiple of the first one's, and its strength.
    /// </summary>
    public (float Ratio, Curve Index)? Bend { get; set; }

    /// <summary>For the wave "pulse": the share of a period that the pulse fills.</summary>
    public float PulseWidth { get; set; } = .5f;

    /// <summary>For a string: how softly it is plucked, from 0 to 1.</summary>
    public float PickSoftness { get; set; } = .5f;

    /// <summary>For a string: the share of its swing that is left after a period.</summary>
    public float Keep { get; set; } = .995f;

    /// <summary>For a struck thing: the level of each of its tones compared with the one below.</summary>
    public float Edge { get; set; } = 1;

    /// <summary>For a voice: the three resonances of its vowels, and how they change.</summary>
    public Curve[] Mouth { get; set; } = [];

    /// <summary>For a voice: a factor for the pitch of its resonances.</summary>
    public float MouthPitch { get; set; } = 1;

    public float Rough { get; set; }

    public float Breath { get; set; } = .3f;

    /// <summary>Swings in a second, and their size in semitones; null for a steady pitch.</summary>
    public (float Rate, float Depth)? Vibrato { get; set; }

    /// <summary>Swings in a second, and their size as a share from 0 to 1; null for a steady level.</summary>
    public (float Rate, float Depth)? Tremolo { get; set; }

    /// <summary>Random turning points in a second, as in wind, and how far the filters and the level go.</summary>
    public (float Rate, float Semitones, float Level)? Sway { get; set; }

    /// <summary>How often the sound is repeated, and by how much each repetition is later, louder and higher than the one before.</summary>
    public (int Count, float Gap, float Level, float Semitones)? Repeat { get; set; }

    /// <summary>For a layer that sounds at random moments: how often in a second, and for how many seconds; 0 stands for the whole sound.</summary>
    public (float Rate, float Seconds)? Many { get; set; }

    public float Spread { get; set; }

    public List<Shaper> Shapers { get; init; } = [];

    private const int FewestSamples = 64;

    private const float RingsLonger = 1.5f;

    public int Length(float stretch) =>
        Math.Max(
            FewestSamples,
            (int)(
                (Rise + Hold + Fall * (Source == Source.Ring ? RingsLonger : 1)) * stretch * Recipe.SampleRate
            )
        );
}

/// <summary>
/// One of the tones in which a struck thing rings: its pitch, level and duration compared with those of the lowest tone.
/// </summary>
public readonly record struct Partial(float Ratio, float Level, float RingTime);

/// <summary>A filter; with <see cref="Pass.Drive"/> a distortion, whose strength is <paramref name="Q"/>.</summary>
public sealed record Shaper(Pass Pass, Curve Frequency, float Q);

public enum Pass
{
    Low,
    High,
    Band,

    Drive,
}
