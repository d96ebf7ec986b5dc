/*
 * Turns the sound recipes into one pack of 16-bit samples and copies the music beside it. Run
 * reads the recipes, keeps those that are heard and lets several threads Draw them; Draw takes the
 * bytes from the build's cache, or has Store synthesise, check and serialise them. The banks are
 * read last, because they may name only sounds that were drawn or music that was copied. New
 * faults in the recipes end the step before anything is drawn.
 */
using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using ContentBuild.Text;
using Engine;

namespace ContentBuild.Sound;

public sealed class SoundStep : IBuildStep
{
    private const string Recipes = "sound/effects.txt",
        Banks = "sound/banks.txt",
        Music = "sound/music";
    private const string Murmurs = "talk";
    public const string Pack = "sound/effects.pack";

    public string Name => "sound";

    public IEnumerable<string> Inputs(Build build) =>
        [Recipes, Banks, Music, build.BuiltPath(StoryVoices.Table)];

    public IEnumerable<string> Outputs(Build build) => [build.BuiltPath(Pack)];

    public void Run(Build build)
    {
        int faults = build.Faults.Count;
        var recipes = new RecipeReader().Read(
            build.SourcePath(Recipes),
            File.ReadLines(build.SourcePath(Recipes)),
            build.Faults
        );
        // The sound's name is what follows the last comma: "a,b,anna_ask" gives "anna_ask". A line
        // without a comma counts whole, since LastIndexOf gives -1 and the slice begins at 0.
        var spoken = File.ReadLines(build.BuiltPath(StoryVoices.Table))
            .Select(line => line[(line.LastIndexOf(',') + 1)..])
            .ToHashSet();
        // Leaves out recipes that exist only to be copied, and murmurs that no line of a story uses
        var heard = recipes
            .Where(r => !r.Name.StartsWith('_') && (r.Kind.Name != Murmurs || spoken.Contains(r.Name)))
            .ToList();
        if (build.Faults.Count > faults)
            return;

        var items = new ConcurrentDictionary<string, SoundItem>();
        // Sounds that aren't loops count as 0 seconds. Without buffering, a thread takes one
        // recipe at a time, so the longest loops begin first and are less likely to hold up the
        // end.
        var longestFirst = Partitioner.Create(
            heard.OrderByDescending(r => r.Loop?.Seconds ?? 0),
            EnumerablePartitionerOptions.NoBuffering
        );
        // Each worker gets its own Synthesiser, so that no two threads use the same LayerPlayer at
        // once.
        Parallel.ForEach(
            longestFirst,
            () => new Synthesiser(),
            (recipe, _, synthesiser) =>
            {
                items[recipe.Name] = Draw(build, recipe, synthesiser);
                return synthesiser;
            },
            _ => { }
        );
        var music = CopyMusic(build);
        // The threads finish in any order, so the pack follows the order of the recipes and not
        // the dictionary's.
        SoundPack.Write(
            build.BuiltPath(Pack),
            [.. heard.Select(r => items[r.Name])],
            ReadBanks(build, items.Keys.Concat(music))
        );
    }

    /// <summary>
    /// The reads must keep the order in which Store writes: the fault, the number of takes, then
    /// for each take its length in bytes and its samples.
    /// </summary>
    private static SoundItem Draw(Build build, Recipe recipe, Synthesiser synthesiser)
    {
        byte[] stored = build.Cache.Get(
            Cache.Key(SynthesiserVersion, recipe.Text),
            () => Store(recipe, synthesiser)
        );
        using var reader = new BinaryReader(new MemoryStream(stored));
        // The fault is stored with the samples, so a sound from the cache reports it again, at the
        // recipe's present line.
        if (reader.ReadString() is { Length: > 0 } fault)
            build.Faults.Add(build.SourcePath(Recipes), recipe.Line, $"{recipe.Name} {fault}");
        var takes = new Take[reader.ReadInt32()];
        for (int i = 0; i < takes.Length; i++)
            takes[i] = MemoryMarshal.Cast<byte, short>(reader.ReadBytes(reader.ReadInt32())).ToArray();
        var kind = new SoundKind(recipe.Kind.Name, recipe.Kind.Importance, recipe.Kind.QuietensMusic);
        return new SoundItem(
            recipe.Name,
            kind,
            KeepsPitch: recipe.VariationPercent == 0,
            Channels: recipe.Loop == null ? 1 : 2,
            takes
        );
    }

    private static byte[] Store(Recipe recipe, Synthesiser synthesiser)
    {
        float[][][] takes =
        [
            .. Enumerable.Range(1, recipe.Takes).Select(take => synthesiser.Render(recipe, take)),
        ];
        var memory = new MemoryStream();
        var writer = new BinaryWriter(memory);
        writer.Write(takes.Select(t => SoundCheck.Fault(recipe, t)).FirstOrDefault(f => f != null) ?? "");
        writer.Write(takes.Length);
        foreach (float[][] channels in takes)
        {
            short[] samples = new short[channels.Length * channels[0].Length];
            // Channels are interleaved: in a loop, i = 5 is sample 2 of channel 1. This needs
            // channels of equal length.
            for (int i = 0; i < samples.Length; i++)
                samples[i] = (short)
                    MathF.Round(channels[i % channels.Length][i / channels.Length] * short.MaxValue);
            writer.Write(samples.Length * sizeof(short));
            writer.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
        }
        return memory.ToArray();
    }

    private static readonly string SynthesiserVersion = Build.VersionOf("Sound");

    /// <summary>
    /// Copies the pieces of all folders but returns only the names from the top one, so a piece in
    /// a subfolder doesn't become a name that banks can use.
    /// </summary>
    private static List<string> CopyMusic(Build build)
    {
        Directory.CreateDirectory(build.BuiltPath("sound/fights"));
        foreach (
            string file in Directory.EnumerateFiles(
                build.SourcePath(Music),
                "*.ogg",
                SearchOption.AllDirectories
            )
        )
            File.Copy(
                file,
                build.BuiltPath("sound/" + Path.GetRelativePath(build.SourcePath(Music), file)),
                overwrite: true
            );
        return
        [
            .. Directory
                .EnumerateFiles(build.SourcePath(Music), "*.ogg")
                .Select(Path.GetFileNameWithoutExtension)
                .OfType<string>(),
        ];
    }

    /// <summary>
    /// The line "steps a b # c" makes a bank "steps" of a and b. An unknown sound is reported but
    /// stays in its bank; of two banks with the same name, the first stays.
    /// </summary>
    private static Dictionary<string, string[]> ReadBanks(Build build, IEnumerable<string> known)
    {
        var names = known.ToHashSet();
        var banks = new Dictionary<string, string[]>();
        int number = 0;
        foreach (string line in File.ReadLines(build.SourcePath(Banks)))
        {
            number++;
            string[] words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;
            foreach (string wrong in words.Skip(1).Where(w => !names.Contains(w)))
                build.Faults.AddWithHint(
                    build.SourcePath(Banks),
                    number,
                    $"no sound \"{wrong}\"",
                    wrong,
                    names
                );
            if (!banks.TryAdd(words[0], words[1..]))
                build.Faults.Add(build.SourcePath(Banks), number, $"{words[0]} is there twice");
        }
        return banks;
    }
}
