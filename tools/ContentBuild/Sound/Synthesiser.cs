namespace ContentBuild.Sound;

/// <summary>Draws the takes of a recipe: plans its events, plays them together, adds the room and finishes the sum.</summary>
public sealed class Synthesiser
{
    private const float Limit = .891f,
        Knee = .6f; // no peak above -1 dB; what is above the knee is bent

    private readonly LayerPlayer _player = new();

    private readonly record struct Event(Layer Layer, float Start, float Level, Change Change)
    {
        public int End => (int)(Start * Recipe.Rate) + Layer.Length(Change.Long);
    }

    /// <summary>One take: a single channel, or two for a loop.</summary>
    public float[][] Render(Recipe recipe, int take)
    {
        if (recipe.Loop == null)
            return Finish(recipe, Trim(Draw(recipe, take, "")));
        float[] one = Draw(recipe, 1, "L"),
            other = Draw(recipe, 1, "R");
        for (int i = 0; i < one.Length; i++)
            (one[i], other[i]) = (one[i] * .92f + other[i] * .39f, other[i] * .92f + one[i] * .39f);
        return Finish(recipe, one, other);
    }

    private float[] Draw(Recipe recipe, int take, string side)
    {
        var dice = new Dice($"{recipe.Name}#{take}{side}");
        float loose = take > 1 ? recipe.Loose / 100 : 0,
            total = recipe.Loop is { } loop ? loop.Seconds + loop.Fade : 0;
        var slip = new Change(1 + loose * dice.Around(), 1 + 2 * loose * dice.Around());
        var events = new List<Event>();
        foreach (var layer in recipe.Layers)
            Plan(layer, slip.Then(layer.Change), LayerPlayer.Decibel(20 * loose * dice.Around()), total, dice, events);

        float tail = recipe.Loop == null ? recipe.Room?.Seconds * .9f ?? 0 : 0;
        int dry = Math.Max(events.Max(e => e.End), (int)(total * Recipe.Rate));
        float[] wave = new float[dry + (int)(tail * Recipe.Rate)];
        foreach (var sound in events)
            _player.Play(sound.Layer, sound.Change, sound.Level, dice, wave.AsSpan((int)(sound.Start * Recipe.Rate)));
        if (recipe.Drive > 0)
            Filter.Drive(wave.AsSpan(0, dry), recipe.Drive / Peak(wave), 1);
        if (recipe.Room is { } room)
            Reverb.Add(wave, room.Seconds, room.Level);
        return recipe.Loop is { } ends ? Fold(wave, ends.Seconds, ends.Fade) : wave;
    }

    private static void Plan(Layer layer, Change change, float level, float total, Dice dice, List<Event> events)
    {
        float start = layer.Start * change.Long;
        void Add(float later, float decibel, float semitones) =>
            events.Add(
                new(
                    layer,
                    start + later,
                    level * LayerPlayer.Decibel(decibel),
                    change with
                    {
                        Pitch = change.Pitch * float.Exp2(semitones / 12),
                    }
                )
            );

        if (layer.Many is { } many)
        {
            float seconds = many.Seconds > 0 ? many.Seconds * change.Long : total;
            for (int i = Math.Max(1, (int)MathF.Round(many.Rate * seconds)); i > 0; i--)
                Add(dice.Next() * seconds, -12 * dice.Next(), layer.Spread * dice.Around());
        }
        else if (layer.Repeat is { } repeat)
        {
            for (int i = 0; i < repeat.Count; i++)
            {
                float slip = layer.Spread > 0 ? 1 + .06f * dice.Around() : 1;
                Add(
                    i * repeat.Gap * change.Long * slip,
                    repeat.Level * i,
                    repeat.Semitones * i + layer.Spread * dice.Around()
                );
            }
        }
        else
            Add(0, 0, layer.Spread * dice.Around());
    }

    /// <summary>A loop without a seam: its end fades over into what stood before its start.</summary>
    private static float[] Fold(float[] wave, float seconds, float fadeSeconds)
    {
        int length = (int)(seconds * Recipe.Rate),
            fade = (int)(fadeSeconds * Recipe.Rate);
        float[] loop = wave.AsSpan(fade, length).ToArray();
        for (int i = 0; i < fade; i++)
        {
            (float into, float away) = MathF.SinCos(MathF.PI / 2 * i / fade);
            loop[length - fade + i] = loop[length - fade + i] * away + wave[i] * into;
        }
        return loop;
    }

    /// <summary>Cuts what nobody hears at both ends, and lets them begin and end in silence.</summary>
    private static float[] Trim(float[] wave)
    {
        Filter.Run(wave, Pass.High, 30, .7f);
        float quiet = Peak(wave) * .001f;
        int first = Array.FindIndex(wave, x => Math.Abs(x) > quiet),
            last = Array.FindLastIndex(wave, x => Math.Abs(x) > quiet);
        float[] cut = wave[Math.Max(0, first)..(last + 1)];
        int rise = Math.Min(cut.Length, 22),
            fall = Math.Min(cut.Length / 4, Recipe.Rate / 100);
        for (int i = 0; i < rise; i++)
            cut[i] *= i / (float)rise;
        for (int i = 0; i < fall; i++)
            cut[^(i + 1)] *= i / (float)fall;
        return cut;
    }

    /// <summary>Brings the sound to the loudness of its kind; short peaks are bent rather than the whole made quiet.</summary>
    private static float[][] Finish(Recipe recipe, params float[][] channels)
    {
        float gain = LayerPlayer.Decibel(recipe.Kind.Loudness + recipe.Gain - Loudness.Of(channels));
        gain = Math.Min(gain, Limit * 1.78f / channels.Max(Peak)); // 5 dB of bending at most
        foreach (float[] wave in channels)
            for (int i = 0; i < wave.Length; i++)
            {
                float x = wave[i] * gain,
                    size = Math.Abs(x);
                wave[i] =
                    size <= Knee
                        ? x
                        : MathF.CopySign(Knee + (Limit - Knee) * MathF.Tanh((size - Knee) / (Limit - Knee)), x);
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
