/*
 * Plays made-up sounds through Sounds and Mixer and checks which voices run, for how long and at
 * what level. Open writes the items into a sound pack in a temporary folder and then starts Sounds
 * on that folder. Time moves in two ways: Frame advances it without returning samples, while Hear
 * mixes samples and returns them. xUnit makes a new instance for each test, so the folder is not
 * shared; the using in a test closes Sounds before Dispose deletes the folder.
 */
namespace Engine.Tests;

public sealed class SoundsTests : IDisposable
{
    /// <summary>
    /// The three kinds differ in rank, so that a test can see which one gives way: a step (1)
    /// before a shot (50), and a fanfare not at all.
    /// </summary>
    private static readonly SoundKind Step = new("step", Importance: 1, QuietensMusic: false),
        Shot = new("shot", Importance: 50, QuietensMusic: false),
        Fanfare = new("fanfare", SoundKind.NeverDropped, QuietensMusic: true);

    private readonly string _folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// 3277 / 32768 is about 0.1. Item multiplies this by the number of the take, so nine takes
    /// fit; a tenth would be 32770, beyond the 32767 of a short.
    /// </summary>
    private const short TenthOfFullLevel = 3277;

    /// <summary>Each take is a steady level, the first 0.1, the second 0.2 and so on.</summary>
    private static SoundItem Item(string name, SoundKind kind, float seconds, int takes = 1) =>
        new(
            name,
            kind,
            KeepsPitch: true,
            Channels: 1,
            [
                .. Enumerable
                    .Range(1, takes)
                    .Select(t => new Take([
                        .. Enumerable.Repeat(
                            (short)(t * TenthOfFullLevel),
                            (int)(seconds * SoundPack.SampleRate)
                        ),
                    ])),
            ]
        );

    /// <summary>
    /// Needs at least one item, because the first becomes the content of the bank "cellar". The
    /// pack has to be written before Sounds is created on the folder.
    /// </summary>
    private Sounds Open(params SoundItem[] items)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "sound"));
        SoundPack.Write(
            Path.Combine(_folder, "sound", "effects.pack"),
            items,
            new Dictionary<string, string[]> { ["cellar"] = [items[0].Name] }
        );
        return new Sounds(_folder);
    }

    /// <summary>Left and right samples take turns.</summary>
    private static float[] Hear(Sounds sounds, float seconds)
    {
        // The cast rounds down to whole frames before the doubling, so the length is even:
        // heard[^2] is the last left sample and heard[^1] the last right one.
        float[] heard = new float[2 * (int)(seconds * SoundPack.SampleRate)];
        sounds.Mix(heard);
        return heard;
    }

    /// <summary>
    /// Leaves out voices that are fading out, so a sound that had to give way counts as gone
    /// although its voice is still in the list.
    /// </summary>
    private static int Playing(Sounds sounds, string name) =>
        sounds.Voices.Count(v => v.Name == name && !v.IsFadingOut);

    [Fact]
    public void Silent_sounds_last_as_long_as_heard_ones()
    {
        using var sounds = Open(Item("bang", Shot, seconds: .5f));
        sounds.Play("bang");
        // Nothing is mixed here: .45 s is within the sound of .5 s, and the next .1 s leads past
        // its end.
        sounds.Frame(.45f);
        Assert.True(sounds.IsPlaying("bang"));
        sounds.Frame(.1f);
        Assert.False(sounds.IsPlaying("bang"));
    }

    [Fact]
    public void A_sound_never_plays_the_same_take_twice_running()
    {
        using var sounds = Open(Item("bang", Shot, seconds: .01f, takes: 3));
        // An even index is a left sample, here that of frame 200. It lies within the .01 s of the
        // bang if the sample rate is above 20000.
        const int withinBang = 400;
        // No take has level 0, so the first comparison passes whichever take comes first.
        float last = 0;
        for (int i = 0; i < 40; i++)
        {
            sounds.Play("bang");
            // The third take, .3, lies between .27 and .34 after a change of 1 dB; times ten, both
            // round to 3.
            float level = MathF.Round(Hear(sounds, .05f)[withinBang] * 10); // each bang is up to 1 dB louder or quieter, which rounding takes away
            Assert.InRange(level, 1, 3);
            Assert.NotEqual(last, level);
            last = level;
        }
    }

    [Fact]
    public void A_sound_plays_at_most_three_times_at_once_and_each_time_begins_a_little_later()
    {
        using var sounds = Open(Item("bang", Shot, seconds: 1));
        // The places differ because equal requests at one moment would be merged into one, and the
        // limit of three would not be reached.
        for (int i = 0; i < 10; i++)
            sounds.Play("bang", at: new(i, 0));
        // 40 milliseconds, counted in frames.
        const int apart = SoundPack.SampleRate * 40 / 1000;
        Assert.Equal([0, apart, 2 * apart], sounds.Voices.Select(v => v.FramesToWait));
        // The three sounds last 1 s and still run at .5 s. The next play is accepted and yet the
        // count stays at 3, so an older voice must have ended or be fading out.
        sounds.Frame(.5f);
        Assert.True(sounds.Play("bang").IsPlaying);
        Assert.Equal(3, Playing(sounds, "bang"));
    }

    [Fact]
    public void A_sound_asked_for_twice_at_one_moment_is_heard_once()
    {
        using var sounds = Open(Item("bang", Shot, seconds: 1));
        sounds.Play("bang");
        sounds.Play("bang");
        // This one comes from another place and so counts as a sound of its own, which makes two
        // in all.
        sounds.Play("bang", at: new(1, 0));
        sounds.Frame(.02f);
        Assert.Equal(2, Playing(sounds, "bang"));
    }

    [Fact]
    public void Several_rewards_at_once_have_one_fanfare()
    {
        using var sounds = Open(Item("fanfare", Fanfare, seconds: 1));
        // The requests come .02 s apart, in different frames, so merging within one frame would
        // not be enough.
        for (int i = 0; i < 3; i++)
        {
            sounds.Play("fanfare");
            sounds.Frame(.02f);
        }
        Assert.Equal(1, Playing(sounds, "fanfare"));
        // The first fanfare lasts 1 s and still sounds at this moment; what allows a new one is
        // the time that has passed.
        sounds.Frame(.3f);
        Assert.True(sounds.Play("fanfare").IsPlaying);
    }

    [Fact]
    public void A_crowd_that_cries_at_once_is_hardly_louder_than_a_few()
    {
        const int Few = 6,
            Crowd = 16;
        // Each cry has its own name, so the limit of three for one sound does not interfere.
        SoundItem[] cries = [.. Enumerable.Range(0, Crowd).Select(i => Item("cry" + i, Shot, seconds: 1))];
        using var sounds = Open(cries);
        foreach (var cry in cries)
            sounds.Play(cry.Name);
        // Adds the squares of the volumes, as the power of unrelated sounds adds up. Take counts
        // on the voices being listed in the order in which they were played.
        float Power(int count) => sounds.Voices.Take(count).Sum(voice => voice.Volume * voice.Volume);
        // If the game only added the sounds, the ratio would be 16 / 6
        Assert.InRange(Power(Crowd) / Power(Few), 1, 2);
    }

    [Fact]
    public void When_all_voices_are_in_use_the_least_important_sounds_end()
    {
        // The steps fill half of the voices, and the fanfares that follow need all of them, so
        // every step has to give way. At 2 s each, with no time passing, none ends by itself.
        SoundItem[] steps =
        [
            .. Enumerable.Range(0, Mixer.MostVoices / 2).Select(i => Item("step" + i, Step, seconds: 2)),
        ];
        SoundItem[] fanfares =
        [
            .. Enumerable.Range(0, Mixer.MostVoices).Select(i => Item("fanfare" + i, Fanfare, seconds: 2)),
        ];
        using var sounds = Open([.. steps, .. fanfares, Item("bang", Shot, seconds: 2)]);
        foreach (var step in steps)
            sounds.Play(step.Name);
        foreach (var fanfare in fanfares)
            sounds.Play(fanfare.Name);
        Assert.Equal(0, steps.Sum(s => Playing(sounds, s.Name)));
        Assert.Equal(Mixer.MostVoices, fanfares.Sum(f => Playing(sounds, f.Name)));
        // A shot outranks a step, but by now there are fanfares in all the voices and none of them
        // may be dropped for it.
        Assert.False(sounds.Play("bang").IsPlaying);
    }

    [Fact]
    public void Music_is_quieter_under_a_fanfare()
    {
        var hum = new SoundItem(
            "hum",
            Shot,
            KeepsPitch: true,
            Channels: 1,
            [
                new short[SoundPack.SampleRate]
                    .Select(_ => TenthOfFullLevel)
                    .ToArray(),
            ]
        );
        using var sounds = Open(hum, Item("fanfare", Fanfare, seconds: .5f));
        // The hum lasts 1 s and the test listens for 1.5 s, so the last measurement also depends
        // on the music repeating.
        sounds.PlayMusic("hum");
        float before = Hear(sounds, .1f)[^2];
        // Volume 0 keeps the fanfare itself out of the samples, so the change in level is that of
        // the music alone.
        sounds.Play("fanfare", volume: 0);
        float under = Hear(sounds, .3f)[^2];
        // Long enough for the fanfare of .5 s to end and for the music to come back to its level.
        Hear(sounds, 1);
        float after = Hear(sounds, .1f)[^2];
        // -4 dB means that about .63 of the level is left.
        Assert.Equal(-4, 20 * MathF.Log10(under / before), .1f);
        Assert.Equal(before, after, .001f);
    }

    /// <summary>A sound of 100 whole waves, the same left and right.</summary>
    private static SoundItem Wind()
    {
        short[] wave = new short[2 * SoundPack.SampleRate];
        // The whole-number division i / 2 gives the left and right samples of a frame the same
        // value. One second holds 100 whole waves, so the end joins the beginning smoothly when
        // the sound loops.
        for (int i = 0; i < wave.Length; i++)
            wave[i] = (short)(16000 * MathF.Sin(MathF.Tau * 100 * (i / 2) / SoundPack.SampleRate));
        return new SoundItem("wind", Step, KeepsPitch: true, Channels: 2, [wave]);
    }

    /// <summary>
    /// The wave itself rises by at most .488 * 2π * 100 / SampleRate, about 307 / SampleRate, from
    /// one sample to the next. That lies between the two limits for rates of about 41000 to 61000;
    /// a click would go beyond this one.
    /// </summary>
    private const float SteepestStep = .0075f;

    /// <summary>A sound is heard only if some step from one sample to the next is at least this large.</summary>
    private const float LeastStep = .005f;

    /// <summary>
    /// Skips two samples because left and right alternate: neighbours on the same side are two
    /// places apart.
    /// </summary>
    private static float LargestStep(float[] heard) =>
        heard.Zip(heard.Skip(2), (a, b) => Math.Abs(a - b)).Max();

    [Fact]
    public void A_pause_makes_no_clicking_noise_and_sounds_go_on_where_they_were()
    {
        using var sounds = Open(Wind());
        sounds.PlayMusic("wind");
        // .1025 s are 10.25 waves, so the pause comes at the crest of a wave, where cutting the
        // sound off would make the largest jump.
        float[] before = Hear(sounds, .1025f);
        sounds.Music.Paused = true;
        float[] paused = Hear(sounds, 1);
        sounds.Music.Paused = false;
        float[] after = Hear(sounds, .1f);
        // The three pieces are joined so that the jumps at their borders are measured as well.
        Assert.InRange(LargestStep([.. before, .. paused, .. after]), LeastStep, SteepestStep);
        Assert.Equal(0, paused[^1]);
        // The peak of the wave is 16000 / 32768, about .49, so the music has to be back at its
        // full level.
        Assert.InRange(after.Max(), .4f, .6f);
    }

    [Fact]
    public void A_pause_stops_the_time_of_all_sounds()
    {
        using var sounds = Open(Item("bang", Shot, seconds: .5f), Wind());
        sounds.Play("bang");
        sounds.PlayMusic("wind");
        // The music gets a pause of its own before the general one; the end of the general pause
        // must not lift it, as the last line checks.
        sounds.Music.Paused = true;
        sounds.IsPaused = true;
        // A minute is far more than the bang's .5 s, so the bang would be over if time went on.
        sounds.Frame(60);
        sounds.IsPaused = false;
        Assert.True(sounds.IsPlaying("bang"));
        sounds.Frame(.6f);
        Assert.False(sounds.IsPlaying("bang"));
        Assert.True(sounds.Music.Paused);
    }

    [Fact]
    public void A_sound_begins_only_after_the_frame_that_sets_it_up()
    {
        // Uses the Mixer without Sounds, to control the moment of Settle: a voice that has begun
        // stays silent in a Mix before it.
        var mixer = new Mixer();
        float[] heard = new float[2 * Mixer.BlockFrames];
        var voice = mixer.AddVoice();
        voice.Begin(
            Item("bang", Shot, seconds: .5f),
            take: 0,
            mixer.Effects,
            volume: 1,
            pitch: 1,
            loops: false
        );
        mixer.Mix(heard);
        Assert.Equal(0, heard.Max());
        // The fade is asked for after Begin but before Settle, so it has to hold from the first
        // sample. Without it the level would be .1 at once, a hundred times the limit below.
        voice.FadeIn(seconds: 10);
        mixer.Settle();
        mixer.Mix(heard);
        Assert.InRange(heard.Max(), .00001f, .001f);
    }

    [Fact]
    public void Looping_sounds_repeat_without_an_audible_seam()
    {
        using var sounds = Open(Wind());
        sounds.PlayAmbience("wind");
        // 2.5 s of a sound that lasts 1 s cross the seam twice.
        Assert.InRange(LargestStep(Hear(sounds, 2.5f)), LeastStep, SteepestStep);
        sounds.StopAmbience(fadeSeconds: .5f);
        sounds.Frame(.6f);
        Assert.False(sounds.IsPlaying("wind"));
    }

    /// <summary>
    /// <c>mostDecibels</c> is the highest level of the hiss, compared with the sound; 0 means that no hiss is allowed.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(12, 0, 0)]
    [InlineData(20000, 0, -60)]
    [InlineData(12000, 12000, -35)]
    public void Packed_sounds_are_heard_as_they_were_before_the_packing(
        int tone,
        int noise,
        float mostDecibels
    )
    {
        // The fixed seed gives the same noise in each run. With noise 0, Next(0, 1) returns 0 and
        // the tone stays pure.
        var chance = new Random(3);
        short[] drawn = new short[SoundPack.SampleRate];
        for (int i = 0; i < drawn.Length; i++)
            drawn[i] = (short)(tone * MathF.Sin(i * .05f) + chance.Next(-noise, noise + 1));
        string path = Path.Combine(_folder, "one.pack");
        SoundPack.Write(
            path,
            [new("one", Shot, KeepsPitch: true, Channels: 1, [drawn])],
            new Dictionary<string, string[]>()
        );
        using var pack = new SoundPack(path);
        var heard = pack.Find("one")!.Takes[0];
        // The beginning is asked for and copied before the whole take is read, then compared with
        // the same part of the whole.
        short[] begin = heard.AllReadyUntil(100)[..100].ToArray();
        Assert.Equal(begin, heard.All[..100]);
        double wrong = drawn.Zip(heard.All.ToArray(), (a, b) => Math.Pow(a - b, 2)).Sum();
        // Compares the power of the error with that of the sound: -60 dB is a millionth. No error
        // at all gives negative infinity, which the range admits, but a limit of 0 demands exact
        // equality.
        if (mostDecibels == 0)
            Assert.Equal(0, wrong);
        else
            Assert.InRange(
                10 * Math.Log10(wrong / drawn.Sum(a => (double)a * a)),
                double.NegativeInfinity,
                mostDecibels
            );
        Assert.True(new FileInfo(path).Length < drawn.Length * 1.5); // unpacked, a sample takes two bytes
    }

    [Fact]
    public void Many_loud_sounds_together_never_exceed_the_full_level()
    {
        SoundItem[] loud = [.. Enumerable.Range(0, 20).Select(i => Item("bang" + i, Shot, seconds: .5f))];
        using var sounds = Open(loud);
        // Simply added, 20 sounds of level .1 at volume 2 would reach 4. The lower limit below
        // makes sure that the result is still loud.
        foreach (var item in loud)
            sounds.Play(item.Name, volume: 2);
        float[] heard = Hear(sounds, .4f);
        Assert.InRange(heard.Max(), .7f, .99f);
    }

    [Fact]
    public void A_sound_from_one_side_is_also_heard_on_the_other()
    {
        using var sounds = Open(Item("bang", Shot, seconds: .5f));
        (sounds.ScreenCentre, sounds.ScreenHalfWidth) = (new(10, 0), 4);
        // The centre 10 plus the half width 4 is 14, the right edge of the screen.
        sounds.Play("bang", at: new(14, 0));
        float[] heard = Hear(sounds, .1f);
        // Left divided by right: the far side is quieter but keeps at least a fifth of the level.
        Assert.InRange(heard[^2] / heard[^1], .2f, .5f);
    }

    [Fact]
    public void A_sound_follows_its_object_until_the_object_is_switched_off()
    {
        using var game = new TestWorld();
        using var sounds = Open(Item("bang", Shot, seconds: 5));
        (sounds.ScreenCentre, sounds.ScreenHalfWidth) = (default, 4);
        var walker = game.Make("walker", x: -3);
        sounds.Play("bang").Follow(walker);
        var voice = Assert.Single(sounds.Voices);
        sounds.Frame(.1f);
        Assert.True(voice is { Pan: < -.4f, Nearness: 1 });
        // Twice the half width from the centre, so well off the screen; the nearness falls from 1
        // to .25.
        walker.Position = new(8, 0);
        sounds.Frame(.1f);
        Assert.True(voice is { Pan: > .5f, Nearness: .25f });
        walker.Active = false;
        // This frame lets Sounds see the object switched off. When it is active again in the
        // middle of the screen, a voice that still followed it would return to nearness 1.
        sounds.Frame(.1f);
        (walker.Active, walker.Position) = (true, default);
        sounds.Frame(.1f);
        Assert.Equal(.25f, voice.Nearness);
    }

    [Fact]
    public void Music_plays_on_when_it_is_asked_for_again_and_other_music_replaces_it()
    {
        using var sounds = Open(Item("day", Shot, seconds: 1), Item("night", Shot, seconds: 1));
        sounds.PlayMusic("day");
        sounds.PlayMusic("day");
        Assert.Single(sounds.Voices);
        sounds.PlayMusic("night");
        // Both are heard while one fades into the other. After 1.1 s the old music is gone, while
        // the new one, itself 1 s long, must have repeated.
        sounds.Frame(.5f);
        Assert.True(sounds.IsPlaying("day") && sounds.IsPlaying("night"));
        sounds.Frame(.6f);
        Assert.False(sounds.IsPlaying("day"));
        Assert.True(sounds.IsPlaying("night"));
    }

    [Fact]
    public void Unknown_names_of_sounds_and_banks_do_no_harm()
    {
        using var sounds = Open(Item("bang", Shot, seconds: .5f));
        Assert.False(sounds.Play("bnag").IsPlaying);
        Assert.False(sounds.PlayMusic("bnag").IsPlaying);
        // "cellar" is the bank that Open writes, "bang" is the name of a sound, which is accepted
        // too, and "attic" is neither.
        Assert.Equal(
            (true, true, false),
            (sounds.LoadBank("cellar"), sounds.LoadBank("bang"), sounds.LoadBank("attic"))
        );
    }
}
