/*
 * Copies the files of the font folder into the built content and then looks for characters that
 * the fonts lack. Run loads the fonts first, then hands the text files to Check one after another.
 * The set of known characters is shared by these calls, so a missing character is reported at the
 * first place where it appears, once for each font that lacks it.
 */
using Engine;

namespace ContentBuild.Text;

/// <summary>Copies the fonts, and checks that they contain every character that the content shows.</summary>
public sealed class FontStep : IBuildStep
{
    private static readonly string[] Texts = ["ui", "text", "data", "scenes", "maps"];

    public string Name => "fonts";

    public IEnumerable<string> Inputs(Build build) => ["fonts", .. Texts];

    public void Run(Build build)
    {
        var fonts = new List<(string Name, Font Font)>();
        foreach (string file in Directory.EnumerateFiles(build.SourcePath("fonts")))
        {
            File.Copy(file, build.BuiltPath("fonts/" + Path.GetFileName(file)), overwrite: true);
            // The rare font is copied like the others, but a character need not be in it.
            if (file.EndsWith(".otf") && !file.EndsWith(Fonts.RareFile))
                fonts.Add((Path.GetFileName(file), new Font(File.ReadAllBytes(file))));
        }
        var known = new HashSet<int>();
        // A folder that does not exist is skipped.
        foreach (string folder in Texts.Select(build.SourcePath).Where(Directory.Exists))
        foreach (string file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            Check(build, file, fonts, known);
    }

    private static void Check(
        Build build,
        string file,
        List<(string Name, Font Font)> fonts,
        HashSet<int> known
    )
    {
        int line = 0;
        foreach (string text in File.ReadLines(file))
        {
            line++;
            // Skips spaces and control characters, and characters that an earlier line or file has
            // already shown.
            foreach (var rune in text.EnumerateRunes())
                if (rune.Value > ' ' && known.Add(rune.Value))
                    foreach (var (name, font) in fonts)
                        if (!font.Has(rune.Value))
                            build.Faults.Add(file, line, $"{name} has no character \"{rune}\"");
        }
    }
}
