/*
 * Compiles an effect node into an EffectKind. Compile has Resolve merge the words and layers along
 * the chain of "like" effects, reads the values for the whole effect from the merged words and
 * gives each merged layer to Layer. Layer turns attributes into flags, sizes, colours and curves
 * through the small parsers at the end of the class, and the layer's shape decides what some
 * attributes mean. A broken "like" is added to the faults and compiling goes on, but a malformed
 * number or an unknown enum name throws.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuild.Effects;

/// <summary>Turns an effect, with everything that it inherits, into the form that the game plays.</summary>
/// <remarks>docs/effects.md explains the attributes.</remarks>
internal sealed class EffectCompiler(IReadOnlyDictionary<string, Node> effects, Faults faults)
{
    /// <summary>The height of a circle on the ground, as a share of its width.</summary>
    private const float FlatOnGround = 0.6f;
    /// <summary>
    /// The end of a hurt layer without "to" in an effect that loops.
    /// </summary>
    private const float EndlessSeconds = 1e9f;

    /// <summary>
    /// Each layer gets this end unless it is a beam whose "to" has two parts.
    /// </summary>
    private static readonly Vector2 UsualEnd = new(200, 0);
    private static readonly Vector2 WholeCircle = new(0, 360);
    /// <summary>
    /// Both are curve texts in the notation that Curve and Key read: from 1 down to 0, and the
    /// value 0 that may vary by 180.
    /// </summary>
    private const string FadesOut = "0:1 100:0",
        AtAnyAngle = "0~180";

    /// <summary>
    /// Attributes that are read as curves. The enum's number is the index into the layer's Curves.
    /// </summary>
    private static readonly Dictionary<string, EffectWord> Curved = new()
    {
        ["scale"] = EffectWord.Scale,
        ["sx"] = EffectWord.ScaleX,
        ["sy"] = EffectWord.ScaleY,
        ["fade"] = EffectWord.Fade,
        ["turn"] = EffectWord.Turn,
        ["x"] = EffectWord.X,
        ["y"] = EffectWord.Y,
        ["h"] = EffectWord.Height,
        ["r"] = EffectWord.Radius,
        ["width"] = EffectWord.Width,
        ["grow"] = EffectWord.Grow,
        ["n"] = EffectWord.Count,
        ["rate"] = EffectWord.Rate,
        ["over"] = EffectWord.Over,
        ["live"] = EffectWord.Live,
        ["speed"] = EffectWord.Speed,
        ["drag"] = EffectWord.Drag,
        ["swirl"] = EffectWord.Swirl,
        ["rise"] = EffectWord.Rise,
        ["fall"] = EffectWord.Fall,
        ["bounce"] = EffectWord.Bounce,
        ["vary"] = EffectWord.Vary,
        ["spin"] = EffectWord.Spin,
        ["up"] = EffectWord.Up,
        ["up2"] = EffectWord.UpAtEnd,
        ["stretch"] = EffectWord.Stretch,
        ["frames"] = EffectWord.Frames,
        ["jag"] = EffectWord.Jag,
        ["forks"] = EffectWord.Forks,
        ["power"] = EffectWord.Power,
        ["again"] = EffectWord.Again,
    };

    /// <summary>
    /// A switch is on when the attribute is there with any value but "no", unlike the effect's own
    /// words, where only "yes" counts.
    /// </summary>
    private static readonly Dictionary<string, EffectFlags> Switches = new()
    {
        ["add"] = EffectFlags.Additive,
        ["along"] = EffectFlags.Along,
        ["lie"] = EffectFlags.Lies,
        ["leave"] = EffectFlags.Stays,
        ["shade"] = EffectFlags.Shade,
        ["tips"] = EffectFlags.Pointed,
        ["mirror"] = EffectFlags.Mirrored,
        ["where"] = EffectFlags.AtTarget,
    };

    /// <summary>A layer with the same id changes the inherited one, and others are added.</summary>
    private (Dictionary<string, Word> Words, List<Node> Layers) Resolve(Node effect)
    {
        var words = new Dictionary<string, Word>();
        var layers = new List<Node>();
        if (effect["like"] is { } like)
        {
            // A missing parent or a circle leaves the effect with just its own words and layers.
            // The circle must be ruled out before the recursion below, which would otherwise never
            // end.
            if (!effects.TryGetValue(like.Text, out var above))
                faults.AddWithHint(
                    like.File,
                    like.Line,
                    $"{effect.Name} is like \"{like}\", which doesn't exist",
                    like.Text,
                    effects.Keys
                );
            else if (Likeness.IsCircle(effect.Name, name => effects.GetValueOrDefault(name)?["like"]?.Text))
                faults.Add(like.File, like.Line, $"{effect.Name} is like itself, by way of \"{like}\"");
            else
            {
                (words, layers) = Resolve(above);
                // A title isn't passed on to the effects that inherit from this one.
                words.Remove("title");
            }
        }
        // The effect's own words come after the inherited ones, so they win.
        foreach (var (word, value) in effect.Words)
            words[word] = value;
        foreach (var layer in effect.Kids)
        {
            // A layer without an id, or with an id that isn't found, is added at the end. A found
            // one keeps its place in the order.
            int at = layer["id"] is { } id ? layers.FindIndex(l => l["id"]?.Text == id.Text) : -1;
            // A changed layer keeps the inherited tag, whatever its own says, but takes the file
            // and line of the layer that changes it.
            var changed = new Node(at < 0 ? layer.Tag : layers[at].Tag, layer.File, layer.Line);
            foreach (var (word, value) in at < 0 ? [] : layers[at].Words)
                changed.Words[word] = value;
            // If the inherited layer has r=50 and fade=1, a layer with the same id and r=80 gives
            // r=80 and fade=1.
            foreach (var (word, value) in layer.Words)
                changed.Words[word] = value;
            if (at < 0)
                layers.Add(changed);
            else
                layers[at] = changed;
        }
        // Runs after the merge, so an effect can drop an inherited layer by repeating its id with
        // off="yes". Effects further down no longer see that layer.
        layers.RemoveAll(l => l["off"] == "yes");
        return (words, layers);
    }

    /// <param name="calls">The calls that an effect with a clip makes: when it begins to hurt, when it stops hurting, and at its end.</param>
    public EffectKind Compile(Node effect, Node? calls)
    {
        var (words, layers) = Resolve(effect);
        bool Yes(string word) => words.GetValueOrDefault(word) == "yes";
        float Value(string word, float other) =>
            words.GetValueOrDefault(word) is { } w ? Number(w.Text) : other;
        // Without "time" an effect lasts one second. Layers and calls that name no end of their
        // own use this length too.
        float seconds = Value("time", other: 1);
        string[] clips = Split(words.GetValueOrDefault("clip"));
        // The flash needs exactly two parts, a colour and a strength that replaces its alpha; any
        // other number of parts gives Colour.Clear.
        return new(effect.Name, [.. layers.Select(l => Layer(l, seconds, Yes("over"), Yes("loop")))])
        {
            Title = effect["title"]?.Text ?? "",
            Seconds = seconds,
            Scale = Value("scale", other: 1),
            Ramp = words.GetValueOrDefault("ramp")?.Text ?? "fire",
            Loops = Yes("loop"),
            FacesUp = words.ContainsKey("faces"),
            Warns = Yes("warns") || layers.Exists(static layer => layer.Tag == "area"),
            Clips = clips,
            Calls =
                clips.Length == 0 || calls == null
                    ? []
                    : [.. Calls(layers, seconds, calls).OrderBy(c => c.At)],
            ShakeKind = (int)Value("shake", other: 0),
            FigureHoldSeconds = Value("stop", other: 0),
            Flash = Split(words.GetValueOrDefault("flash")) is [var colour, var strength]
                ? Colour.Parse(colour) with
                {
                    A = Number(strength),
                }
                : Colour.Clear,
        };
    }

    /// <summary>
    /// The caller sorts by time with a stable sort, so the order here settles ties: a hurt layer
    /// without "to" closes at the same moment as the end call, and the close still comes first.
    /// </summary>
    private static IEnumerable<EffectCall> Calls(List<Node> layers, float seconds, Node calls)
    {
        // Only the first hurt layer counts. With time=1, from=0.2 and to=0.5, the calls come at
        // 0.2, 0.5 and 1. The calls node must have "end", and with a hurt layer also "open" and
        // "close".
        if (layers.Find(l => l.Tag == "hurt") is { } hurt)
        {
            yield return new(At: hurt["from"] is { } from ? Number(from.Text) : 0, calls["open"]!.Text);
            yield return new(hurt["to"] is { } to ? Number(to.Text) : seconds, calls["close"]!.Text);
        }
        yield return new(seconds, calls["end"]!.Text);
    }

    private static EffectLayer Layer(Node l, float seconds, bool over, bool loops)
    {
        float Value(string word, float other) => l[word] is { } w ? Number(w.Text) : other;
        // The tag itself names the shape, in upper or lower case; an unknown tag throws.
        var shape = Enum.Parse<EffectShape>(l.Tag, ignoreCase: true);
        // For a hurt layer "from" and "to" are times. For bits "from" is their source, and for a
        // beam "to" is its end.
        float start = Value(shape == EffectShape.Hurt ? "from" : "start", other: 0);
        var on = l["on"] is { } place
            ? Enum.Parse<EffectPlace>(place.Text, ignoreCase: true)
            : EffectPlace.Front;
        string[] source = Split(l["from"]),
            to = Split(l["to"]);
        var (area, size) = Area(l);
        // A life that isn't written lasts until the effect ends: with time=2 and start=0.5 it is
        // 1.5. A hurt layer from 0.2 to 0.5 lives 0.3 seconds. The effect's "over" lifts only
        // layers at the front to the top, and other places stay. If the source has just one size,
        // it counts for both directions.
        var layer = new EffectLayer(shape)
        {
            StartSeconds = start,
            LifeSeconds =
                shape == EffectShape.Hurt
                    ? Value("to", loops ? EndlessSeconds : seconds) - start
                    : Value("life", seconds - start),
            On = over && on == EffectPlace.Front ? EffectPlace.Top : on,
            Flags = Flags(l, shape),
            CircleHeight = Flat(l, shape, area),
            At = Pair(l["at"]) ?? default,
            To = shape == EffectShape.Beam && to.Length == 2 ? Pair(l["to"])!.Value : UsualEnd,
            Arc = Pair(l["arc"]) ?? WholeCircle,
            Source =
                shape == EffectShape.Bits && source.Length > 0
                    ? Enum.Parse<BitSource>(source[0], ignoreCase: true)
                    : BitSource.Point,
            SourceSize =
                shape == EffectShape.Bits && source.Length > 1
                    ? new(Number(source[1]), Number(source[^1]))
                    : default,
            Area = area,
            AreaSize = size,
            Ramp = l["ramp"]?.Text ?? "",
            Name = (l["effect"] ?? l["name"])?.Text ?? "",
            Arts = Arts(l, shape),
            Colours = Colours(l["colour"]?.Text ?? (shape == EffectShape.Light ? "c" : "")),
        };
        foreach (var (word, value) in l.Words)
            if (Curved.TryGetValue(word, out var meant))
                layer.Curves[(int)meant] = Curve(value.Text);
        // "in" and "out" are left to Flags; any other direction is a curve.
        if (l["dir"] is { Text: not ("in" or "out") } way)
            layer.Curves[(int)EffectWord.Direction] = Curve(way.Text);
        // Fills the gap only, so a light with its own fade keeps it.
        if (shape == EffectShape.Light)
            layer.Curves[(int)EffectWord.Fade] ??= Curve(FadesOut);
        // Bits that spin start turned by a varying angle, unless "turn" is written.
        if (shape == EffectShape.Bits && l["spin"] != null)
            layer.Curves[(int)EffectWord.Turn] ??= Curve(AtAnyAngle);
        return layer;
    }

    private static EffectFlags Flags(Node l, EffectShape shape)
    {
        var flags = EffectFlags.None;
        foreach (var (word, flag) in Switches)
            if (l[word] is { Text: not "no" })
                flags |= flag;
        // Here it is the "no" that sets a flag, so steering is on when nothing is written.
        if (l["steer"] == "no")
            flags |= EffectFlags.Steady;
        // Three cases: "in" sets Inward, "out" or no direction sets nothing, and any other value
        // sets Aimed, for which Layer also stores the Direction curve.
        if (l["dir"] == "in")
            flags |= EffectFlags.Inward;
        else if (l["dir"] is { Text: not "out" })
            flags |= EffectFlags.Aimed;
        // Stretching sets Along even if the layer says along="no".
        if (l["stretch"] != null)
            flags |= EffectFlags.Along;
        // A beam with neither a "to" nor a point in it goes to the target. With a written point,
        // only "where" sets this flag.
        if (shape == EffectShape.Beam && l["to"] is null or { Text: "target" })
            flags |= EffectFlags.AtTarget;
        return flags;
    }

    /// <summary>
    /// Gives the height as a share of the width: 0.6 makes a circle 100 wide 60 high, and 1 leaves
    /// it round. Areas, and hurt layers that aren't boxes, are flat unless "flat" says otherwise;
    /// other shapes are flat only on request. A number is used as it is.
    /// </summary>
    private static float Flat(Node l, EffectShape shape, AreaShape area)
    {
        if (
            l["flat"] is null
            && (shape == EffectShape.Area || (shape == EffectShape.Hurt && area != AreaShape.Box))
        )
            return FlatOnGround;
        return l["flat"] is not { } flat || flat == "no" ? 1
            : flat == "yes" ? FlatOnGround
            : Number(flat.Text);
    }

    private static (AreaShape, Vector2) Area(Node l)
    {
        // If a layer has several of these attributes, the first in this order wins. With none of
        // them, the result is the default shape with size zero.
        foreach (var shape in new[] { AreaShape.Circle, AreaShape.Fan, AreaShape.Line, AreaShape.Box })
            if (Pair(l[shape.ToString().ToLowerInvariant()]) is { } size)
                return (shape, size);
        return default;
    }

    /// <summary>
    /// A written "art" comes before the usual art of the shape.
    /// </summary>
    private static string[] Arts(Node l, EffectShape shape) =>
        l["art"] != null
            ? Split(l["art"])
            : shape switch
            {
                EffectShape.Ring => ["edge"],
                EffectShape.Beam or EffectShape.Trail => ["strip"],
                _ => [],
            };

    /// <summary>Such as "0:a 100:ff7a1f". The letters a to d are the tones of the ramp.</summary>
    private static ColourKey[] Colours(string text) =>
        [
            .. text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(key =>
                {
                    // Without a colon IndexOf gives -1, so the slice begins at 0 and takes the
                    // whole key, which then stands at 0.
                    string colour = key[(key.IndexOf(':') + 1)..];
                    float at = key.Contains(':') ? Number(key[..key.IndexOf(':')]) : 0;
                    // A single letter is a tone counted from a, so "100:b" is tone 1 at 100.
                    // Anything longer is a colour of its own, marked by tone -1.
                    return colour.Length == 1
                        ? new ColourKey(at, (sbyte)(colour[0] - 'a'), Own: default)
                        : new ColourKey(at, Tone: -1, Colour.Parse(colour));
                }),
        ];

    /// <summary>
    /// A text without a colon is one key at 0, a constant value. "0:1 100:0" gives two keys, split
    /// at white space.
    /// </summary>
    private static Curve Curve(string text)
    {
        if (!text.Contains(':'))
            return new(Key("0", text));
        return new([
            .. text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)
                .Select(key => Key(key.Split(':')[0], key.Split(':')[1])),
        ]);
    }

    /// <param name="text">
    /// A value can be followed by "~" and how far it may vary, and by a letter for its ease: "60~5o".
    /// </param>
    private static CurveKey Key(string at, string text)
    {
        // The text can't be empty, since its last character picks the ease; without one of these
        // letters it is Smooth. "60~5o" gives value 60, vary 5 and OutCubic.
        var way = text[^1] switch
        {
            'l' => Ease.Linear,
            'i' => Ease.InQuad,
            'o' => Ease.OutCubic,
            'b' => Ease.SoftOutBack,
            'j' => Ease.Jump,
            _ => Ease.Smooth,
        };
        // The ease letter has to go before the numbers are parsed. "~5" leaves an empty first
        // part, which counts as 0 with a variation of 5.
        string[] value = text.TrimEnd('l', 'i', 'o', 'b', 'j').Split('~');
        return new(
            Number(at),
            Value: value[0].Length == 0 ? 0 : Number(value[0]),
            way,
            Vary: value.Length > 1 ? Number(value[1]) : 0
        );
    }

    private static string[] Split(Word? word) => Rigs.Rig.Split(word);

    /// <summary>
    /// The invariant culture keeps the dot as decimal point, whatever the settings of the machine
    /// that builds.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// A single number counts for both: "50" gives (50, 50). No parts at all give null, so that
    /// each caller can put in its own default.
    /// </summary>
    private static Vector2? Pair(Word? word) =>
        Split(word) is { Length: > 0 } both ? new(Number(both[0]), Number(both[^1])) : null;
}
