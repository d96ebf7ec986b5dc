/*
 * Builds one rig or kind from its node, on top of an already built rig whose values it copies
 * first. The constructor does all the work: it takes over the inherited words, colours, parts,
 * clips and poses, applies the child nodes in the order in which they are written, and checks the
 * links between parts last. A child can therefore refer only to parts, poses and clips that are
 * inherited or written above it. Mistakes go to the shared list of faults and the work goes on, so
 * one build can report many of them. RigCompiler then reads the finished rig.
 */
using System.Globalization;

namespace ContentBuild.Rigs;

internal sealed record RigPose(string[] Names, Word? StepDirection, List<(string Part, Node Words)> Sets);

internal sealed record RigClip(
    string Name,
    Dictionary<string, Word> Words,
    OrderedDictionary<string, Dictionary<string, Word>> Keys,
    List<Node> Events,
    Node Where
)
{
    /// <summary>
    /// A clip without "time" lasts one second.
    /// </summary>
    public float Seconds => Rig.Number(Words.GetValueOrDefault("time"), otherwise: 1);
    public bool Loops => Words.GetValueOrDefault("loop") == "yes";

    public bool IsDrawnByBody => Words.GetValueOrDefault("whole") == "yes";
}

/// <summary>A rig or a kind of figure with everything that it inherits.</summary>
internal sealed class Rig
{
    private readonly Faults _faults;
    private readonly Dictionary<string, Word> _words;

    public string Name { get; }

    public Node Where { get; }
    public Dictionary<string, string> Colours { get; }

    /// <summary>The usual states that the figure lacks on purpose.</summary>
    public HashSet<string> Without { get; }

    /// <summary>
    /// The order matters: RigCompiler uses a part's position here as its index. Inherited parts
    /// come first, and new ones follow.
    /// </summary>
    public OrderedDictionary<string, Dictionary<string, Word>> Parts { get; } = [];
    public OrderedDictionary<string, RigClip> Clips { get; } = [];

    /// <summary>
    /// Leads from another name of a clip to the name under which Clips holds it.
    /// </summary>
    public Dictionary<string, string> ClipAliases { get; } = [];

    /// <summary>A pose with several names is listed under each.</summary>
    public OrderedDictionary<string, RigPose> Poses { get; } = [];

    /// <summary>The file with the drawings of all parts that don't name another file.</summary>
    public string File => this["file"]?.Text ?? "";

    public float DistanceFactor => Number(this["span"], otherwise: 1);
    public Word? this[string word] => _words.GetValueOrDefault(word);

    /// <summary>
    /// The invariant culture keeps "0.5" the same number on every machine. Text that is no number
    /// throws, so the grammar has to refuse it beforehand.
    /// </summary>
    public static float Number(Word? word, float otherwise) =>
        word == null ? otherwise : float.Parse(word.Text, CultureInfo.InvariantCulture);

    public Rig(Rig? like, Node node, Faults faults)
    {
        (_faults, Name, Where) = (faults, node.Name, node);
        // A copy, so that the words of this node don't change the model, from which other rigs may
        // inherit too.
        _words = new(like?._words ?? []);
        foreach (var (word, value) in node.Words)
            _words[word] = value;
        // A title isn't inherited. The loop above has already stored the node's own one, so this
        // drops only the model's.
        if (node["title"] == null)
            _words.Remove("title");
        Colours = new(like?.Colours ?? []);
        foreach (string pair in Split(node["colours"]))
            Colours[pair.Split(':')[0]] = pair.Split(':')[1];
        // States can only be added here; a kind can't take back one that its model lacks.
        Without = [.. like?.Without ?? [], .. Split(node["without"])];
        // Each part's words are copied too, because Change writes into them. Clips and poses can
        // be shared with the model, because a changed one is replaced as a whole.
        foreach (var (name, part) in like?.Parts ?? [])
            Parts[name] = new(part);
        foreach (var (name, clip) in like?.Clips ?? [])
            Clips[name] = clip;
        foreach (var (name, clip) in like?.ClipAliases ?? [])
            ClipAliases[name] = clip;
        foreach (var (name, pose) in like?.Poses ?? [])
            Poses[name] = pose;
        foreach (var kid in node.Kids)
            Take(kid);
        // This waits for all children, so "parent" and "reach" may name a part that is written
        // further down.
        foreach (var (name, part) in Parts)
            CheckLinks(name, part);
    }

    private void Take(Node kid)
    {
        switch (kid.Tag)
        {
            case "part":
                TakePart(kid, parent: null);
                break;
            case "set":
                foreach (string name in Known(kid["part"]!))
                    Change(name, kid);
                break;
            case "pose":
                TakePose(kid);
                break;
            case "clip":
                TakeClip(kid);
                break;
            // Rigs registers each kind as a figure of its own, so there is nothing to take here.
            case "kind":
                break;
            default:
                _faults.Add(kid.File, kid.Line, $"<{kid.Tag}> doesn't belong here");
                break;
        }
    }

    private void TakePart(Node node, string? parent)
    {
        // The parent from the nesting is stored before the node's own words, so an explicit
        // "parent" wins. A "hand" written inside "arm" gets parent="arm" without saying so.
        if (parent != null)
            Change(
                node.Name,
                new Node("part", node.File, node.Line)
                {
                    Words = { ["parent"] = new(parent, node.File, node.Line) },
                }
            );
        Change(node.Name, node);
        foreach (var kid in node.Kids)
            TakePart(kid, node.Name);
    }

    /// <summary>
    /// Merges the words into the part and creates it if it is new. Words that the node doesn't
    /// mention keep their inherited value.
    /// </summary>
    private void Change(string part, Node node)
    {
        if (!Parts.TryGetValue(part, out var words))
            Parts[part] = words = [];
        foreach (var (word, value) in node.Words)
            words[word] = value;
    }

    private void CheckLinks(string name, Dictionary<string, Word> part)
    {
        // "parent" names the part that this one hangs on, and "reach" names the part towards which this one turns and
        // stretches
        foreach (string link in new[] { "parent", "reach" })
        {
            // A part that names itself is treated like one that names a missing part.
            if (!part.TryGetValue(link, out var to) || (Parts.ContainsKey(to.Text) && to.Text != name))
                continue;
            _faults.AddWithHint(
                to.File,
                to.Line,
                $"{name}: there is no part {link}=\"{to}\"",
                to.Text,
                Parts.Keys
            );
            // Without the link the part counts as having none, and rigs that copy this part don't
            // report the same fault again.
            part.Remove(link);
        }
    }

    private List<string> Known(Word names)
    {
        var known = new List<string>();
        foreach (string name in Split(names))
        {
            if (Parts.ContainsKey(name))
                known.Add(name);
            else
                _faults.AddWithHint(names.File, names.Line, $"no part \"{name}\"", name, Parts.Keys);
        }
        return known;
    }

    /// <summary>
    /// Finds the entry to start from. A missing one is a fault only if the node has "like";
    /// otherwise null just means that the entry starts empty.
    /// </summary>
    private T? Like<T>(OrderedDictionary<string, T> group, Node node, string name)
        where T : class
    {
        if (group.TryGetValue(name, out var found))
            return found;
        if (node["like"] != null)
            _faults.AddWithHint(node.File, node.Line, $"no {node.Tag} \"{name}\" above", name, group.Keys);
        return null;
    }

    private void TakePose(Node node)
    {
        var like = node["like"] is { } name ? Like(Poses, node, name.Text) : null;
        // This query runs once, when the pose below is built. Known reports faults, so a second
        // run would report them twice.
        var sets = node.All("set").SelectMany(set => Known(set["part"]!).Select(part => (part, set)));
        var pose = new RigPose(
            [.. Split(node["name"])],
            node["ahead"] ?? like?.StepDirection,
            [.. like?.Sets ?? [], .. sets]
        );
        foreach (string own in pose.Names)
            Poses[own] = pose;
    }

    private void TakeClip(Node node)
    {
        // A clip written under an alias changes the clip behind it. If "walk" has also="move", a
        // later clip "move" changes "walk".
        string name = ClipAliases.GetValueOrDefault(node.Name, node.Name);
        // Without "like", a clip continues the one of the same name, if there is one. A pose does
        // so only if it says "like".
        var like = Like(Clips, node, node["like"]?.Text ?? name);
        var keys = new OrderedDictionary<string, Dictionary<string, Word>>();
        foreach (var (part, key) in like?.Keys ?? [])
            keys[part] = new(key);
        var written = new HashSet<string>();
        foreach (var key in node.All("key"))
        foreach (string part in Known(key["part"]!))
        {
            // Find prefers a part's own words to those that it gets through "as", so inherited
            // words would hide the other part. They are dropped at the first such key; later keys
            // for the same part add to what this clip has written.
            if (
                (key["as"] is { } other && Known(other).Count > 0 && !written.Contains(part))
                || !keys.ContainsKey(part)
            )
                keys[part] = [];
            foreach (var (word, value) in key.Words)
                keys[part][word] = value;
            written.Add(part);
        }
        var words = new Dictionary<string, Word>(like?.Words ?? []);
        foreach (var (word, value) in node.Words)
            words[word] = value;
        var events = node.All("event").ToList();
        // Events aren't merged: a single event of its own replaces all inherited ones.
        Clips[name] = new(name, words, keys, events.Count > 0 ? events : like?.Events ?? [], node);
        foreach (string other in Split(node["also"]))
            ClipAliases[other] = name;
    }

    /// <summary>
    /// Splits at any white space. A missing or blank word gives an empty array, never null.
    /// </summary>
    public static string[] Split(Word? word) =>
        word?.Text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) ?? [];
}
