namespace ContentBuild.Sound;

/// <summary>One effect as written: its kind, how it is finished, and the layers that sound together.</summary>
public sealed class Recipe
{
    /// <summary>Samples in a second.</summary>
    public const int SampleRate = Engine.SoundPack.SampleRate;

    public required string Name { get; init; }

    /// <summary>The line of the file on which it begins.</summary>
    public required int Line { get; init; }

    /// <summary>All text that the sound depends on.</summary>
    public string Text { get; set; } = "";

    public Kind Kind { get; set; } = new("");

    /// <summary>So many versions of it are drawn, of which the game plays another each time.</summary>
    public int Takes { get; set; } = 1;

    /// <summary>Percent by which later takes differ from the first; 0 = in tune, never varied.</summary>
    public float VariationPercent { get; set; } = 4;

    /// <summary>In dB: how much louder it is than its kind.</summary>
    public float GainDecibel { get; set; }

    /// <summary>The strength with which the sum of its layers is distorted; 0 = it isn't.</summary>
    public float Drive { get; set; }

    /// <summary>How long the room sounds after, and its level in dB against the dry sound.</summary>
    public (float Seconds, float Level)? Room { get; set; }

    /// <summary>Its length, and the seconds in which its end fades over into its beginning; null = it sounds once.</summary>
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
            VariationPercent = VariationPercent,
            GainDecibel = GainDecibel,
            Drive = Drive,
            Room = Room,
            Loop = Loop,
            Layers = [.. Layers.Select(l => l with { Change = l.Change.Then(change) })],
        };
}

/// <summary>What a group of sounds has in common: its loudness, and who makes way for whom.</summary>
public sealed record Kind(string Name)
{
    private const int UsualImportance = 50;

    /// <summary>In LUFS.</summary>
    public float Loudness { get; set; }

    /// <summary>When all voices are taken, the least important sounds go first; <see cref="Engine.SoundKind.NeverDropped"/> stays.</summary>
    public int Importance { get; set; } = UsualImportance;

    /// <summary>The music becomes quieter while it sounds.</summary>
    public bool QuietensMusic { get; set; }
}

/// <summary>Factors on pitch, length and brightness.</summary>
public readonly record struct Change(float Pitch = 1, float Stretch = 1, float Bright = 1)
{
    public static readonly Change None = new(Pitch: 1, Stretch: 1, Bright: 1);

    public Change Then(Change next) => new(Pitch * next.Pitch, Stretch * next.Stretch, Bright * next.Bright);
}

public enum Source
{
    Noise,
    Tone,

    /// <summary>A string.</summary>
    Pluck,

    /// <summary>Something struck, such as wood, tin or a bell.</summary>
    Ring,

    /// <summary>A throat and a mouth.</summary>
    Voice,
}

/// <summary>One source with its pitch, shape in time and filters. Seconds, Hz and dB; docs/sound.md has the words of each.</summary>
public sealed record Layer
{
    public required Source Source { get; init; }

    /// <summary>The wave of a tone: sin, tri, saw or pulse.</summary>
    public string Wave { get; set; } = "sin";

    /// <summary>The tones in which that material rings.</summary>
    public Partial[] Partials { get; set; } = [];

    /// <summary>How it differs from the layer as it was first written.</summary>
    public Change Change { get; init; } = Change.None;

    /// <summary>In Hz.</summary>
    public Curve Pitch { get; set; } = Curve.Of(440);

    /// <summary>In seconds from the beginning of the sound.</summary>
    public float Start { get; set; }

    /// <summary>In dB.</summary>
    public float Level { get; set; }

    /// <summary>The seconds in which it swells to its full level.</summary>
    public float Rise { get; set; } = .001f;

    /// <summary>The seconds in which it stays at its full level.</summary>
    public float Hold { get; set; }

    /// <summary>The seconds in which it dies away.</summary>
    public float Fall { get; set; } = .1f;

    /// <summary>Of a tone: a second wave, so many times as high, bends its phase by so much.</summary>
    public (float Ratio, Curve Index)? Bend { get; set; }

    /// <summary>Of the pulse wave: the share of a period that it fills.</summary>
    public float PulseWidth { get; set; } = .5f;

    /// <summary>Of a string: how softly it is plucked, from 0 to 1.</summary>
    public float PickSoftness { get; set; } = .5f;

    /// <summary>Of a string: what is left of its swing after a period.</summary>
    public float Keep { get; set; } = .995f;

    /// <summary>Of something struck: the level of each of its tones against the one below; under 1 the stick is softer.</summary>
    public float Edge { get; set; } = 1;

    /// <summary>Of a voice: the three resonances of its vowels, as they glide.</summary>
    public Curve[] Mouth { get; set; } = [];

    /// <summary>Of a voice: a factor on these resonances. Large animals have low ones.</summary>
    public float MouthPitch { get; set; } = 1;

    /// <summary>How unsteady the pitch and a voice are.</summary>
    public float Rough { get; set; }

    /// <summary>Of a voice: how much air one hears in it.</summary>
    public float Breath { get; set; } = .3f;

    /// <summary>The pitch swings so often a second, by so many semitones.</summary>
    public (float Rate, float Depth)? Vibrato { get; set; }

    /// <summary>The level does, by a share from 0 to 1.</summary>
    public (float Rate, float Depth)? Tremolo { get; set; }

    /// <summary>Filters and level wander, as in wind: the turns in a second, and how far they go.</summary>
    public (float Rate, float Semitones, float Level)? Sway { get; set; }

    /// <summary>It sounds so many times, each one later, louder and higher than the last by so much.</summary>
    public (int Count, float Gap, float Level, float Semitones)? Repeat { get; set; }

    /// <summary>It sounds at moments of chance, so often a second for so long; 0 seconds = all the time.</summary>
    public (float Rate, float Seconds)? Many { get; set; }

    /// <summary>By how many semitones each of several may be off.</summary>
    public float Spread { get; set; }

    /// <summary>Filters and distortions in written order.</summary>
    public List<Shaper> Shapers { get; init; } = [];

    private const int FewestSamples = 64;

    /// <summary>What rings dies away by itself, and is heard a little longer than its fall says.</summary>
    private const float RingsLonger = 1.5f;

    /// <summary>In samples.</summary>
    public int Length(float stretch) =>
        Math.Max(
            FewestSamples,
            (int)(
                (Rise + Hold + Fall * (Source == Source.Ring ? RingsLonger : 1)) * stretch * Recipe.SampleRate
            )
        );
}

/// <summary>One of the tones that a struck thing rings in: its pitch, level and time against those of the lowest.</summary>
public readonly record struct Partial(float Ratio, float Level, float RingTime);

/// <summary>A filter, or with <see cref="Pass.Drive"/> a distortion of strength <paramref name="Q"/>.</summary>
public sealed record Shaper(Pass Pass, Curve Frequency, float Q);

public enum Pass
{
    Low,
    High,
    Band,

    /// <summary>No filter, but distortion.</summary>
    Drive,
}
