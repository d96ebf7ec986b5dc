/*
 * Steps a MusicTurns frame by frame and checks the order in which it visits sections of equal
 * length and how it passes from one to the next.
 */
namespace Engine.Tests;

public class MusicTurnsTests
{
    private const int Section = SoundPack.SampleRate;

    [Fact]
    public void Sections_of_music_take_turns_and_come_back_only_after_a_while()
    {
        const int Sections = 6;
        var turns = new MusicTurns(
            [.. Enumerable.Range(0, Sections).Select(i => i * Section)],
            Sections * Section,
            new Chance(seed: 1)
        );
        List<int> heard = [];
        for (int i = 0; i < 60; i++)
        {
            heard.Add(turns.Frame / Section);
            Assert.Equal(0, turns.Frame % Section);
            for (int frame = 0; frame < Section; frame++)
                turns.Step();
        }
        Assert.Equal(Sections, heard.Distinct().Count());
        // With 6 sections this is 3, so a section may not be among the 3 heard just before it.
        const int unheardFor = Sections / 2;
        for (int i = unheardFor; i < heard.Count; i++)
            Assert.DoesNotContain(heard[i], heard[(i - unheardFor)..i]);
        // A fixed cycle of 6 sections has 6 different pairs of neighbours; more than 12 pairs show
        // that the order varies.
        Assert.True(heard.Zip(heard.Skip(1)).Distinct().Count() > 2 * Sections);
    }

    [Fact]
    public void A_section_of_music_fades_over_into_the_next()
    {
        var turns = new MusicTurns([0, Section], 2 * Section, new Chance(seed: 1));
        for (int frame = 0; frame < Section - 1; frame++)
            turns.Step();
        Assert.Equal(1, turns.ShareOfComing, 0.01f);
        // Has to be read before the last step, which makes the coming section the current one.
        int coming = turns.ComingFrame;
        turns.Step();
        Assert.Equal(turns.Frame, (coming + 1) % (2 * Section));
    }
}
