/*
 * Turns the lines of a recipe file into Recipe objects. Read goes through them once: an indented
 * line is a layer of the recipe above, a speaker line makes one recipe for each mood, and other
 * lines go to Define and, if that declines, to Begin. Names are looked up in tables that fill up
 * on the way, so a kind, material, vowel or recipe must stand above its first use. Helpers throw a
 * FormatException for bad input, which Read reports with the line number. The tables are never
 * emptied, so use a new reader for each file.
 */
using System.Globalization;

namespace ContentBuild.Sound;

/// <summary>Reads the recipes of a text file, and reports each line that it doesn't understand.</summary>
public sealed class RecipeReader
{
    private readonly Dictionary<string, Partial[]> _materials = [];
    private readonly Dictionary<string, float[]> _vowels = [];
    private readonly Dictionary<string, Kind> _kinds = [];
    private readonly Dictionary<string, Recipe> _recipes = [];

    /// <summary>
    /// For each word of a layer, the fewest and most values it takes and what it does with them.
    /// ReadLayer checks the counts, so Set may read the first Least values without looking.
    /// </summary>
    private readonly Dictionary<string, (int Least, int Most, Action<Layer, string[]> Set)> _words;

    /// <summary>
    /// The lines with "loud", "material" and "vowel", which Read puts before the text of each
    /// recipe.
    /// </summary>
    private string _definitions = "";

    /// <summary>The sharpness of a filter whose recipe gives none: first for low and high passes, then for band passes.</summary>
    private const float WithoutPeak = .7f,
        Narrow = 2;

    private const float UsualRoomLevel = -14;

    private const int Resonances = 3;

    /// <summary>
    /// Words that go through Curve.Parse accept notes and several points; those that use Number
    /// take a plain number. Filters and distortions are appended to Shapers, so they work in the
    /// order in which they are written.
    /// </summary>
    public RecipeReader() =>
        _words = new()
        {
            ["f"] = (1, 1, (l, v) => l.Pitch = Curve.Parse(v[0])),
            ["t"] = (1, 1, (l, v) => l.Start = Number(v[0])),
            ["db"] = (1, 1, (l, v) => l.Level = Number(v[0])),
            ["a"] = (1, 1, (l, v) => l.Rise = Number(v[0])),
            ["h"] = (1, 1, (l, v) => l.Hold = Number(v[0])),
            ["d"] = (1, 1, (l, v) => l.Fall = Number(v[0])),
            ["fm"] = (2, 2, (l, v) => l.Bend = (Number(v[0]), Curve.Parse(v[1]))),
            ["pulse"] = (1, 1, (l, v) => l.PulseWidth = Number(v[0])),
            ["pick"] = (1, 1, (l, v) => l.PickSoftness = Number(v[0])),
            ["keep"] = (1, 1, (l, v) => l.Keep = Number(v[0])),
            ["edge"] = (1, 1, (l, v) => l.Edge = Number(v[0])),
            ["mouth"] = (1, 1, (l, v) => l.Mouth = Mouth(v[0])),
            ["size"] = (1, 1, (l, v) => l.MouthPitch = Number(v[0])),
            ["rough"] = (1, 1, (l, v) => l.Rough = Number(v[0])),
            ["breath"] = (1, 1, (l, v) => l.Breath = Number(v[0])),
            ["vib"] = (2, 2, (l, v) => l.Vibrato = (Number(v[0]), Number(v[1]))),
            ["trem"] = (2, 2, (l, v) => l.Tremolo = (Number(v[0]), Number(v[1]))),
            ["sway"] = (2, 3, (l, v) => l.Sway = (Number(v[0]), Number(v[1]), NumberAt(v, 2))),
            ["rep"] = (
                2,
                4,
                (l, v) => l.Repeat = ((int)Number(v[0]), Number(v[1]), NumberAt(v, 2), NumberAt(v, 3))
            ),
            ["many"] = (1, 2, (l, v) => l.Many = (Number(v[0]), NumberAt(v, 1))),
            ["spread"] = (1, 1, (l, v) => l.Spread = Number(v[0])),
            ["lp"] = (
                1,
                2,
                (l, v) => l.Shapers.Add(new(Pass.Low, Curve.Parse(v[0]), NumberAt(v, 1, WithoutPeak)))
            ),
            ["hp"] = (
                1,
                2,
                (l, v) => l.Shapers.Add(new(Pass.High, Curve.Parse(v[0]), NumberAt(v, 1, WithoutPeak)))
            ),
            ["bp"] = (
                1,
                2,
                (l, v) => l.Shapers.Add(new(Pass.Band, Curve.Parse(v[0]), NumberAt(v, 1, Narrow)))
            ),
            // a distortion has no frequency, and its strength stands where filters have their sharpness
            ["drive"] = (1, 1, (l, v) => l.Shapers.Add(new(Pass.Drive, Curve.Of(1), Number(v[0])))),
        };

    public IReadOnlyCollection<Recipe> Read(string file, IEnumerable<string> lines, Faults faults)
    {
        Recipe? recipe = null;
        int number = 0;
        foreach (string line in lines)
        {
            number++;
            // Blanks at the beginning are kept, because they mark a layer.
            string text = line.Split('#')[0].TrimEnd();
            if (text.Length == 0)
                continue;
            string[] words = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            try
            {
                if (char.IsWhiteSpace(text[0]))
                {
                    // There is none at the top of the file or after a speaker.
                    if (recipe == null)
                        throw new FormatException("a layer needs a recipe above it");
                    recipe.Layers.Add(ReadLayer(words));
                    recipe.Text += text + '\n';
                }
                else if (words[0] == Speaker.Word)
                    recipe = BeginSpeaker(Speaker.Read(words), text, number);
                else if (!Define(words, text))
                    recipe = Begin(words, text, number);
            }
            catch (FormatException fault)
            {
                // Reading goes on after a bad line, so one run reports the faults of the whole
                // file. Other exceptions are not caught.
                faults.Add(file, number, fault.Message);
            }
        }
        // Waits for the last line, because the definitions are complete only then.
        foreach (var made in _recipes.Values)
        {
            if (made.Layers.Count == 0)
                faults.Add(file, made.Line, $"{made.Name} has no layers");
            made.Text = _definitions + made.Text;
        }
        return _recipes.Values;
    }

    /// <summary>False when the line is no definition.</summary>
    private bool Define(string[] words, string text)
    {
        // Read asks here first, so these words can't be names of recipes.
        switch (words[0])
        {
            case "loud":
                // "step:-20" makes a kind "step" with -20 LUFS. Without a colon, the name itself
                // is read as the number and reported.
                foreach (string[] pair in words.Skip(1).Select(w => w.Split(':')))
                    _kinds[pair[0]] = new Kind(pair[0]) { Loudness = Number(pair[^1]) };
                break;
            // Stands before the two cases below, which read words[1].
            case "material" or "vowel" when words.Length == 1:
                throw new FormatException($"\"{words[0]}\" needs a name");
            case "material":
                // A tone is written as ratio:level:time. A part that is left out becomes 0, so a
                // tone without a level is silent.
                _materials[words[1]] =
                [
                    .. words
                        .Skip(2)
                        .Select(w => w.Split(':'))
                        .Select(p => new Partial(Number(p[0]), NumberAt(p, 1), NumberAt(p, 2))),
                ];
                break;
            case "vowel":
                _vowels[words[1]] = [.. words.Skip(2).Select(Number)];
                if (_vowels[words[1]].Length != Resonances)
                    throw new FormatException($"a vowel has {Resonances} resonances");
                break;
            case "drop":
                // The first kind gets 1, the second 2 and so on, all far below the usual 50 in a
                // short list, so the first is the least important. The kind must be known already,
                // but recipes above change too, since they share the Kind object.
                for (int i = 1; i < words.Length; i++)
                    Find(_kinds, words[i], "kind").Importance = i;
                // Returns without adding the line to the definitions, as "keep" and "duck" do:
                // they change importance or music, not the sound itself.
                return true;
            case "keep":
                foreach (string kind in words.Skip(1))
                    Find(_kinds, kind, "kind").Importance = Engine.SoundKind.NeverDropped;
                return true;
            case "duck":
                foreach (string kind in words.Skip(1))
                    Find(_kinds, kind, "kind").QuietensMusic = true;
                return true;
            default:
                return false;
        }
        _definitions += text + '\n';
        return true;
    }

    /// <summary>
    /// Reads "name kind options" or "name like other options". The new recipe becomes known at the
    /// very end, so a line with a fault leaves no half-made recipe behind.
    /// </summary>
    private Recipe Begin(string[] words, string text, int line)
    {
        if (words.Length < 2)
            throw new FormatException($"{words[0]} needs a kind, or \"like\" and a name");
        if (_recipes.ContainsKey(words[0]))
            throw new FormatException($"{words[0]} is there twice");
        bool isCopy = words[1] == "like";
        var original = isCopy ? Find(_recipes, words.ElementAtOrDefault(2) ?? "", "recipe") : null;
        // The options come after the kind, or after "like" and its name.
        var options = Options(words, from: isCopy ? 3 : 2);
        // Needed before the recipe exists, because Copy hands the change on to the layers.
        var change = ChangeOf(options);
        if (original == null && change != Change.None)
            throw new FormatException("\"pitch\", \"long\" and \"bright\" need \"like\" and a name");
        var recipe =
            original?.Copy(words[0], line, change)
            ?? new Recipe
            {
                Name = words[0],
                Line = line,
                Kind = Find(_kinds, words[1], "kind"),
            };
        // A copy begins with the text of its original, since its sound depends on those lines as
        // well. Without an original the null counts as empty text.
        recipe.Text = original?.Text + text + '\n';
        // Applied after copying, so they replace what came from the original.
        foreach (var (word, values) in options)
            Apply(recipe, word, values);
        return _recipes[recipe.Name] = recipe;
    }

    /// <summary>Returns null, because no layers follow a speaker.</summary>
    private Recipe? BeginSpeaker(Speaker speaker, string text, int line)
    {
        // Each mood becomes a copy of the recipe "throat_mood", which must stand above, with the
        // speaker's options at the end.
        foreach (string mood in Speaker.Moods)
            Begin(
                [$"{speaker.Name}_{mood}", "like", $"{speaker.Throat}_{mood}", .. speaker.Options],
                text,
                line
            );
        return null;
    }

    /// <summary>
    /// Splits the words into options with their values. A value is recognised by its first
    /// character, a digit, sign or point, so "takes 3 room .8 -20" gives takes [3] and room [.8,
    /// -20].
    /// </summary>
    private static List<(string Word, string[] Values)> Options(string[] words, int from)
    {
        var options = new List<(string, string[])>();
        while (from < words.Length)
        {
            string word = words[from++];
            int start = from;
            // "as" is followed by the name of a kind, so it takes exactly one word, whatever that
            // begins with.
            while (
                from < words.Length
                && (word == "as" ? from == start : "+-.0123456789".Contains(words[from][0]))
            )
                from++;
            if (from == start)
                throw new FormatException($"\"{word}\" needs a value");
            options.Add((word, words[start..from]));
        }
        return options;
    }

    private static Change ChangeOf(List<(string Word, string[] Values)> options)
    {
        var change = Change.None;
        foreach (var (word, values) in options)
            change = word switch
            {
                "pitch" => change with { Pitch = float.Exp2(Number(values[0]) / 12) },
                "long" => change with { Stretch = Number(values[0]) },
                "bright" => change with { Bright = Number(values[0]) },
                _ => change,
            };
        return change;
    }

    private void Apply(Recipe recipe, string word, string[] values)
    {
        switch (word)
        {
            // ChangeOf has dealt with these; without this case they would be reported as unknown.
            case "pitch" or "long" or "bright":
                break;
            case "as":
                recipe.Kind = Find(_kinds, values[0], "kind");
                break;
            case "takes":
                // A fraction is cut off, and 0 or less still gives one take.
                recipe.Takes = Math.Max(1, (int)Number(values[0]));
                break;
            case "loose":
                recipe.VariationPercent = Number(values[0]);
                break;
            case "gain":
                recipe.GainDecibel = Number(values[0]);
                break;
            case "drive":
                recipe.Drive = Number(values[0]);
                break;
            case "room":
                recipe.Room = (Number(values[0]), NumberAt(values, 1, UsualRoomLevel));
                break;
            case "loop" when values.Length != 2:
                throw new FormatException("\"loop\" needs 2 values");
            case "loop":
                recipe.Loop = (Number(values[0]), Number(values[1]));
                break;
            default:
                throw Unknown(
                    "word",
                    word,
                    [
                        "takes",
                        "loose",
                        "room",
                        "drive",
                        "gain",
                        "as",
                        "loop",
                        "like",
                        "pitch",
                        "long",
                        "bright",
                    ]
                );
        }
    }

    private Layer ReadLayer(string[] words)
    {
        if (!Enum.TryParse(words[0], ignoreCase: true, out Source source))
            throw Unknown("source", words[0], Enum.GetNames<Source>().Select(n => n.ToLowerInvariant()));
        var layer = new Layer { Source = source };
        int i = 1;
        // The word after "ring" is its material and is required.
        if (source == Source.Ring)
            layer.Partials = Find(_materials, words.ElementAtOrDefault(i++) ?? "", "material");
        // The wave may be left out and is then "sin". "pulse" is also a word with a value: in
        // "tone pulse pulse .3" the first names the wave and the second sets its width.
        if (source == Source.Tone && i < words.Length && words[i] is "sin" or "tri" or "saw" or "pulse")
            layer.Wave = words[i++];
        // A voice begins with the vowel "a", so the file must define that one even if "mouth"
        // follows.
        if (source == Source.Voice)
            layer.Mouth = Mouth("a");
        while (i < words.Length)
        {
            string word = words[i++];
            var (least, most, set) = Find(_words, word, "word");
            int start = i;
            // Required values are taken unseen, further ones only up to the next known word. "sway
            // .5 3 lp 800" stops at "lp" with two of at most three values. In "db lp 800", "lp" is
            // taken as the value and reported as no number.
            while (
                i < words.Length && i - start < most && (i - start < least || !_words.ContainsKey(words[i]))
            )
                i++;
            if (i - start < least)
                throw new FormatException($"\"{word}\" needs {least} value{(least > 1 ? "s" : "")}");
            set(layer, words[start..i]);
        }
        return layer;
    }

    /// <summary>
    /// Turns a list of vowels into one curve for each resonance. If "a" is 700 1200 2500 and "o" is
    /// 500 900 2400, "a&gt;o" gives 700&gt;500, 1200&gt;900 and 2500&gt;2400, spread over the whole
    /// sound.
    /// </summary>
    private Curve[] Mouth(string text)
    {
        float[][] shapes = [.. text.Split('>').Select(v => Find(_vowels, v, "vowel"))];
        return [.. Enumerable.Range(0, Resonances).Select(i => Curve.Of([.. shapes.Select(s => s[i])]))];
    }

    /// <summary>
    /// Reports a missing name together with the nearest known one, so a typing error is easy to
    /// find.
    /// </summary>
    private static T Find<T>(Dictionary<string, T> all, string name, string what) =>
        all.TryGetValue(name, out var found) ? found : throw Unknown(what, name, all.Keys);

    private static FormatException Unknown(string what, string name, IEnumerable<string> valid) =>
        new(
            $"no {what} \"{name}\""
                + (Faults.Nearest(name, valid) is { } near ? $"; did you mean \"{near}\"?" : "")
        );

    /// <summary>
    /// The invariant culture makes "." the decimal point on every machine.
    /// </summary>
    private static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number)
            ? number
            : throw new FormatException($"\"{text}\" is not a number");

    /// <summary>
    /// A value that is left out gets the default, but one that is there and is no number is still a
    /// fault.
    /// </summary>
    private static float NumberAt(string[] values, int index, float missing = 0) =>
        index < values.Length ? Number(values[index]) : missing;
}
