namespace ContentBuild.Sound;

/// <summary>Computes the samples of a sound from its recipe.</summary>
public sealed class Synthesiser
{
    /// <summary>Above the knee, peaks are rounded off to stay below the limit (-1 dB).</summary>
    private const float Limit = .891f,
        Knee = .6f;

    /// <summary>If a peak exceeds the limit by more than this factor (5 dB), the whole sound becomes quieter.</summary>
    private const float MostBent = 1.78f;

    /// <summary>Each side of a loop plays this much of its own version, and this much of the other side's.</summary>
    private const float OwnSide = .92f,
        OtherSide = .39f;

    /// <summary>The share of the echo that is kept; nobody hears the rest.</summary>
    private const float HeardOfRoom = .9f;

    /// <summary>In dB.</summary>
    private const float DecibelOfFullVariation = 20;

    private readonly LayerPlayer _player = new();

    private readonly record struct Event(Layer Layer, float Start, float Level, Change Change)
    {
        public int End => (int)(Start * Recipe.SampleRate) + Layer.Length(Change.Stretch);
    }

    /// <summary>One channel, or two for a loop.</summary>
    public float[][] Render(Recipe recipe, int take)
    {
        if (recipe.Loop == null)
            return Finish(recipe, Trim(Draw(recipe, take, side: "")));
        float[] one = Draw(recipe, take: 1, "L"),
            other = Draw(recipe, take: 1, "R");
        for (int i = 0; i < one.Length; i++)
            (one[i], other[i]) = (
                one[i] * OwnSide + other[i] * OtherSide,
                other[i] * OwnSide + one[i] * OtherSide
            );
        return Finish(recipe, one, other);
    }

    /// <param name="side">"L" or "R" for a loop, so that each side has random numbers of its own.</param>
    private float[] Draw(Recipe recipe, int take, string side)
    {
        var dice = new Dice($"{recipe.Name}#{take}{side}");
        float loose = take > 1 ? recipe.VariationPercent / 100 : 0,
            total = recipe.Loop is { } loop ? loop.Seconds + loop.Fade : 0;
        var slip = new Change(Pitch: 1 + loose * dice.Around(), Stretch: 1 + 2 * loose * dice.Around());
        var events = new List<Event>();
        foreach (var layer in recipe.Layers)
            Plan(
                layer,
                slip.Then(layer.Change),
                LayerPlayer.FactorOfDecibel(DecibelOfFullVariation * loose * dice.Around()),
                total,
                dice,
                events
            );

        float tail = recipe.Loop == null ? recipe.Room?.Seconds * HeardOfRoom ?? 0 : 0;
        int dry = Math.Max(events.Max(e => e.End), (int)(total * Recipe.SampleRate));
        float[] wave = new float[dry + (int)(tail * Recipe.SampleRate)];
        foreach (var sound in events)
            _player.Play(
                sound.Layer,
                sound.Change,
                sound.Level,
                dice,
                wave.AsSpan((int)(sound.Start * Recipe.SampleRate))
            );
        if (recipe.Drive > 0)
            Filter.Drive(wave.AsSpan(0, dry), recipe.Drive / Peak(wave), scale: 1);
        if (recipe.Room is { } room)
            Reverb.Add(wave, room.Seconds, room.Level);
        return recipe.Loop is { } ends ? Fold(wave, ends.Seconds, ends.Fade) : wave;
    }

    /// <param name="total">In seconds, with the fade; 0 for sounds that aren't loops.</param>
    private static void Plan(
        Layer layer,
        Change change,
        float level,
        float total,
        Dice dice,
        List<Event> events
    )
    {
        float start = layer.Start * change.Stretch;
        void Add(float later, float decibel, float semitones) =>
            events.Add(
                new(
                    layer,
                    start + later,
                    level * LayerPlayer.FactorOfDecibel(decibel),
                    change with
                    {
                        Pitch = change.Pitch * float.Exp2(semitones / 12),
                    }
                )
            );

        if (layer.Many is { } many)
        {
            float seconds = many.Seconds > 0 ? many.Seconds * change.Stretch : total;
            for (int i = Math.Max(1, (int)MathF.Round(many.Rate * seconds)); i > 0; i--)
                Add(later: dice.Next() * seconds, decibel: -12 * dice.Next(), layer.Spread * dice.Around());
        }
        else if (layer.Repeat is { } repeat)
        {
            for (int i = 0; i < repeat.Count; i++)
            {
                float slip = layer.Spread > 0 ? 1 + .06f * dice.Around() : 1;
                Add(
                    i * repeat.Gap * change.Stretch * slip,
                    repeat.Level * i,
                    repeat.Semitones * i + layer.Spread * dice.Around()
                );
            }
        }
        else
            Add(later: 0, decibel: 0, layer.Spread * dice.Around());
    }

    /// <summary>The loop's end fades into the part that came before its start.</summary>
    private static float[] Fold(float[] wave, float seconds, float fadeSeconds)
    {
        int length = (int)(seconds * Recipe.SampleRate),
            fade = (int)(fadeSeconds * Recipe.SampleRate);
        float[] loop = wave.AsSpan(fade, length).ToArray();
        for (int i = 0; i < fade; i++)
        {
            (float into, float away) = MathF.SinCos(MathF.PI / 2 * i / fade);
            loop[length - fade + i] = loop[length - fade + i] * away + wave[i] * into;
        }
        return loop;
    }

    /// <summary>Cuts off the silence before and after the sound, and lets it begin and end softly.</summary>
    private static float[] Trim(float[] wave)
    {
        Filter.Run(wave, Pass.High, frequency: 30, q: .7f);
        float quiet = Peak(wave) * .001f; // 60 dB below the loudest sample
        int first = Array.FindIndex(wave, x => Math.Abs(x) > quiet),
            last = Array.FindLastIndex(wave, x => Math.Abs(x) > quiet);
        float[] cut = wave[Math.Max(0, first)..(last + 1)];
        const int RiseSamples = 22, // half a millisecond
            FallSamples = Recipe.SampleRate / 100;
        int rise = Math.Min(cut.Length, RiseSamples),
            fall = Math.Min(cut.Length / 4, FallSamples);
        for (int i = 0; i < rise; i++)
            cut[i] *= i / (float)rise;
        for (int i = 0; i < fall; i++)
            cut[^(i + 1)] *= i / (float)fall;
        return cut;
    }

    /// <summary>Gives the sound the loudness of its kind.</summary>
    private static float[][] Finish(Recipe recipe, params float[][] channels)
    {
        float gain = LayerPlayer.FactorOfDecibel(
            recipe.Kind.Loudness + recipe.GainDecibel - Loudness.Of(channels)
        );
        gain = Math.Min(gain, Limit * MostBent / channels.Max(Peak));
        foreach (float[] wave in channels)
            for (int i = 0; i < wave.Length; i++)
            {
                float x = wave[i] * gain,
                    size = Math.Abs(x);
                wave[i] =
                    size <= Knee
                        ? x
                        : MathF.CopySign(
                            Knee + (Limit - Knee) * MathF.Tanh((size - Knee) / (Limit - Knee)),
                            x
                        );
            }
        return channels;
    }

    public static float Peak(float[] wave)
    {
        float peak = 1e-9f;
        foreach (float x in wave)
            peak = Math.Max(peak, Math.Abs(x));
        return peak;
    }
}
