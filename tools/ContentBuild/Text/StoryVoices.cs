/*
 * Merges voices written by hand with voices worked out from the speakers, and writes them as one
 * table from line to sound. Write first enlists the speakers from the recipes, then takes the
 * table in the source folder, then goes through conversations, talks, map events and barks. The
 * order matters, because entries are added with TryAdd: the first sound for a line stays. TextStep
 * calls Write after copying its files, so the merged table replaces a plain copy at the same path.
 */
using ContentBuild.Sound;
using Engine;

namespace ContentBuild.Text;

/// <summary>
/// Writes which sound plays for each line that somebody says. A line in brackets describes what somebody does, and has no
/// sound.
/// </summary>
public sealed class StoryVoices(Build build)
{
    public const string Recipes = "sound/effects.txt",
        Conversations = "data/tables/StoryMsg.csv",
        Table = "text/story_voices.csv";
    private const string Talks = "text/talks.csv",
        Events = "text/map_events.csv",
        Barks = "text/barks.csv";

    private const string Hero = "我",
        HeroInPassing = "围巾";
    private const char SaysWho = '：';

    private readonly Dictionary<string, Speaker> _speakers = [];
    private readonly Dictionary<string, string> _sounds = [];

    public void Write()
    {
        foreach (string line in File.ReadLines(build.SourcePath(Recipes)))
            if (line.StartsWith(Speaker.Word + " "))
                Enlist(line.Split('#')[0]);
        foreach (var (_, cells) in Rows(Table, "key", "voice"))
            _sounds.TryAdd(cells[0], cells[1]);
        // Both tables give pairs of speaker and line under different column names. A speaker
        // without a voice is a fault unless the table written by hand has the line.
        foreach (string talk in (string[])[Conversations, Talks])
        foreach (
            var (line, cells) in Rows(
                talk,
                talk == Talks ? "speaker" : "name",
                talk == Talks ? "text" : "desc"
            )
        )
            if (!Voice(cells[0], cells[1]) && !_sounds.ContainsKey(cells[1]))
                build.Faults.AddWithHint(
                    build.SourcePath(talk),
                    line,
                    $"nobody knows the voice of \"{cells[0]}\": {Recipes} has no \"{Speaker.Word}\" line for it",
                    cells[0],
                    _speakers.Keys
                );
        VoicePassingWords();
        using var file = new StreamWriter(build.BuiltPath(Table));
        file.WriteLine("key,voice");
        foreach (var (line, sound) in _sounds)
            file.WriteLine($"\"{line.Replace("\"", "\"\"")}\",{sound}");
    }

    private void Enlist(string line)
    {
        try
        {
            var speaker = Speaker.Read(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
            // When two recipes name the same person, the first one counts.
            foreach (string person in speaker.People)
                _speakers.TryAdd(person, speaker);
        }
        catch (FormatException) { }
    }

    /// <summary>The game finds the sound by the text on the screen.</summary>
    private void VoicePassingWords()
    {
        // The key is the whole text, with the name in it: "李四：你好" has the mark at 2, so "李四" is
        // the speaker. A text without a name before the mark gets no sound, and an unknown speaker
        // is no fault here.
        foreach (var (_, cells) in Rows(Events, "voice", "text"))
            if (cells[0] == "hero")
                Voice(Hero, cells[1]);
            else if (cells[1].IndexOf(SaysWho) is > 0 and var end)
                Voice(cells[1][..end], cells[1]);
        foreach (var (_, cells) in Rows(Barks, "speaker", "text"))
            if (cells[0] == HeroInPassing)
                Voice(Hero, cells[1]);
            else
                Voice(cells[0], cells[0] + SaysWho + cells[1]);
    }

    /// <summary>False when the speaker has no voice.</summary>
    private bool Voice(string person, string line)
    {
        if (!_speakers.TryGetValue(person, out var speaker))
            return false;
        // Both brackets are needed to make a line silent: "（笑）你好" still gets a sound.
        if (!line.StartsWith('（') || !line.EndsWith('）'))
            _sounds.TryAdd(line, speaker.SoundOf(line));
        return true;
    }

    /// <summary>
    /// Gives the cells in the order of the columns asked for, and an empty text where the row is
    /// too short. Rows whose first cell starts with # are left out.
    /// </summary>
    private IEnumerable<(int Line, string[] Cells)> Rows(string table, params string[] columns)
    {
        using var file = new CsvFile(build.SourcePath(table));
        int[] places = [.. columns.Select(column => file.Columns.ToList().IndexOf(column))];
        while (file.Read())
            if (!file.Text(0).StartsWith('#'))
                yield return (
                    file.Line,
                    [.. places.Select(place => place < file.CellsInRow ? file.Text(place) : "")]
                );
    }
}
