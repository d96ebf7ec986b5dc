/*
 * Checks the way from a recipe's text to a finished sound: reading with faults that name their
 * line, curves, the choice of a speaker's sound, rendering, and the measuring of loudness and
 * unpleasant sounds. Read puts Head in front of each test's own lines, so those can use its kinds,
 * its material and the recipe bang. The later tests render what Read returns and measure the
 * samples.
 */
using ContentBuild.Sound;

namespace ContentBuild.Tests;

public class SoundTests
{
    private const string Head = """
        loud gun:-17 amb:-28
        material wood 1:1:1 2.57:.6:.55
        vowel a 800 1150 2900
        bang gun takes 3
          noise d .2 lp 3000
          tone f 300>90 d .15

        """;

    private static (List<Recipe> Recipes, Faults Faults) Read(string more)
    {
        var faults = new Faults();
        // The spread reads all recipes before the pair is returned, so the faults are complete
        // even if the reader works step by step.
        return ([.. new RecipeReader().Read("effects.txt", (Head + more).Split('\n'), faults)], faults);
    }

    [Theory]
    [InlineData("bang2 like bagn", "effects.txt(7): error : no recipe \"bagn\"; did you mean \"bang\"?")]
    [InlineData("bang gun", "effects.txt(7): error : bang is there twice")]
    [InlineData("knock gum\n  ring wood", "effects.txt(7): error : no kind \"gum\"; did you mean \"gun\"?")]
    [InlineData(
        "knock gun\n  ring wodo d .1",
        "effects.txt(8): error : no material \"wodo\"; did you mean \"wood\"?"
    )]
    [InlineData(
        "knock gun\n  noise d .1 lpp 300",
        "effects.txt(8): error : no word \"lpp\"; did you mean \"lp\"?"
    )]
    [InlineData(
        "knock gun\n  tone f 30o>90",
        "effects.txt(8): error : \"30o\" is neither a number nor a note"
    )]
    [InlineData("knock gun\n  noise trem 4", "effects.txt(8): error : \"trem\" needs 2 values")]
    [InlineData("knock gun loop 4", "effects.txt(7): error : \"loop\" needs 2 values")]
    [InlineData(
        "knock gun pitch -5",
        "effects.txt(7): error : \"pitch\", \"long\" and \"bright\" need \"like\" and a name"
    )]
    [InlineData("vowel", "effects.txt(7): error : \"vowel\" needs a name")]
    [InlineData("silence gun", "effects.txt(7): error : silence has no layers")]
    [InlineData(
        "speaker otto like _old",
        "effects.txt(7): error : \"speaker\" needs a name, its people, \"like\" and a throat"
    )]
    public void The_fault_of_a_broken_recipe_names_its_place_and_the_reason(string text, string fault) =>
        Assert.Equal(fault, Read(text).Faults.Lines[0]);

    /// <summary>
    /// The plain statements have 3, 14 and 23 characters and get word, say and tell. The third
    /// starts with a very short sentence, which doesn't make it a word. A question is recognised
    /// even with a closing quotation mark behind its question mark.
    /// </summary>
    [Theory]
    [InlineData("走吧。", "otto_word")]
    [InlineData("门响是合页的事，我去上点油。", "otto_say")]
    [InlineData("袍子是。单子是我写的，一天十来条，划完好睡觉。", "otto_tell")]
    [InlineData("扳手会用吧？”", "otto_ask")]
    [InlineData("站住！", "otto_cry")]
    public void A_line_is_spoken_in_its_mood(string line, string sound) =>
        Assert.Equal(sound, Speaker.Read("speaker otto 奥托 like _old".Split(' ')).SoundOf(line));

    [Fact]
    public void Between_two_points_a_curve_changes_by_equal_ratios()
    {
        // One second of samples, so that an index divided by the sample rate is both the time in
        // seconds and the share of the curve.
        float[] values = new float[Recipe.SampleRate];
        // The note a4 is 440, 880 is reached at half the time and 110 at the end. A quarter of the
        // way, the value is the root of 440 * 880, about 622.3; at three quarters it is the root
        // of 880 * 110, about 311.1.
        Curve.Parse("a4>880@.5>110").Fill(values, factor: 1, stretch: 1);
        // In the middle of a glide, the frequency is the geometric mean of both ends
        Assert.Equal([440, 622.3f, 880, 311.1f], [values[0], Rounded(.25f), Rounded(.5f), Rounded(.75f)]);

        float Rounded(float seconds) => MathF.Round(values[(int)(seconds * Recipe.SampleRate)], 1);
    }

    [Fact]
    public void The_takes_of_a_sound_differ_but_every_build_makes_the_same_ones()
    {
        var bang = Read(more: "").Recipes[0];
        // A new Synthesiser for each take, so that equal results can't come from something an
        // earlier rendering left behind.
        float[] first = new Synthesiser().Render(bang, take: 1)[0],
            second = new Synthesiser().Render(bang, take: 2)[0];
        Assert.Equal(first, new Synthesiser().Render(bang, take: 1)[0]);
        Assert.NotEqual(first, second);
        Assert.All([first, second], take => Assert.Equal(-17, Loudness.Of(take), .1f)); // the loudness of guns
    }

    // The second sound is so deep that phones can't play it. The third is a click, too short to be as loud as guns should
    // be
    [Theory]
    [InlineData("x gun\n  noise d .2 hp 3000", "is sharp")]
    [InlineData("x gun\n  tone f 50 d .4", "loses")]
    [InlineData("x gun gain 20\n  noise d .002 lp 2000", "reaches")]
    [InlineData("x amb loop 1 .5\n  noise a 0 h 1.5 d .001 lp 900", null)]
    public void Measuring_finds_sounds_that_would_be_unpleasant_to_hear(string text, string? fault)
    {
        // The last recipe is the test's own; bang from Head comes before it.
        var recipe = Read(text).Recipes[^1];
        string? found = SoundCheck.Fault(recipe, new Synthesiser().Render(recipe, take: 1));
        if (fault == null)
            Assert.Null(found);
        else
            Assert.StartsWith(fault, found);
    }

    /// <summary>The loudness of a full-scale sine of 997 Hz on one channel is -3.01 by definition.</summary>
    [Fact]
    public void The_loudness_of_a_sine_is_the_defined_one()
    {
        // Exactly one second, which holds 997 whole waves, so no broken-off wave at the end shifts
        // the average.
        float[] sine =
        [
            .. Enumerable
                .Range(0, Recipe.SampleRate)
                .Select(i => MathF.Sin(MathF.Tau * 997 * i / Recipe.SampleRate)),
        ];
        Assert.Equal(-3.01f, Loudness.Of(sine), .05f);
    }
}
