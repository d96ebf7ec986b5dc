/*
 * Reads XML into a tree of Nodes while checking it against a table of tags and attributes. The
 * constructor turns the short notation into lookup tables and compiled patterns. Read then moves
 * through the file with a stack of open elements, and Take builds and checks one element at a
 * time. A wrong tag or value becomes a fault and reading goes on; only malformed XML ends it. Each
 * Word and Node keeps its file and line, so that later steps can report faults at the right place.
 */
using System.Text.RegularExpressions;
using System.Xml;

namespace ContentBuild;

public sealed record Word(string Text, string File, int Line)
{
    /// <summary>
    /// Lets an attribute that may be missing be passed where a string is expected; a missing one
    /// becomes null.
    /// </summary>
    public static implicit operator string?(Word? word) => word?.Text;

    public override string ToString() => Text;
}

public sealed class Node(string tag, string file, int line)
{
    public string Tag { get; } = tag;
    public string File { get; } = file;
    public int Line { get; } = line;

    public Dictionary<string, Word> Words { get; } = [];
    public List<Node> Kids { get; } = [];

    /// <summary>
    /// Null when the element doesn't have the attribute, or when its value was refused.
    /// </summary>
    public Word? this[string word] => Words.GetValueOrDefault(word);

    /// <summary>
    /// Only for tags whose name is required by the grammar; without a name this throws.
    /// </summary>
    public string Name => Words["name"].Text;

    public IEnumerable<Node> All(string tag) => Kids.Where(k => k.Tag == tag);
}

/// <summary>
/// The elements that a format allows, with their attributes and the forms of their values. Anything else in a file is
/// reported and left out.
/// </summary>
public sealed partial class Grammar
{
    /// <summary>
    /// Takes 5, 5., .5 and -2.5, but no exponent like 1e3. The outer group keeps the alternatives
    /// together when this is put into a longer pattern.
    /// </summary>
    private const string Number = @"[-+]?(?:\d+\.?\d*|\.\d+)";

    private static readonly Dictionary<string, (string Pattern, string Says)> Common = new()
    {
        ["text"] = (".*", ""),
        ["number"] = (Number, "a number"),
        ["two"] = ($"{Number} {Number}", "two numbers"),
        ["scale"] = ($"{Number}(?: {Number})?", "one or two numbers"),
        ["flag"] = ("[01]", "0 or 1"),
        ["yes"] = ("yes|no", "yes or no"),
        ["colours"] = (@"(?:\w+:[0-9a-fA-F]{6}\s*)+", "pairs like cloth:5b6a96"),
    };

    private readonly Dictionary<string, Dictionary<string, string>> _tags = [];
    private readonly Dictionary<string, HashSet<string>> _musts = [];
    private readonly Dictionary<string, (Regex Pattern, string Says)> _forms = [];

    /// <param name="tags">
    /// Such as "name! at:two art". An attribute with a ! is required, and one without a form takes any text.
    /// </param>
    /// <param name="forms">In addition to the common forms. N in a pattern stands for a number.</param>
    public Grammar(Dictionary<string, string> tags, Dictionary<string, (string Pattern, string Says)> forms)
    {
        foreach (var (tag, words) in tags)
        {
            _tags[tag] = [];
            _musts[tag] = [];
            foreach (string word in words.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                // "a:colour!" gives the attribute a with the form colour and makes it required;
                // "art" gives art with the form text.
                string[] parts = word.TrimEnd('!').Split(':');
                _tags[tag][parts[0]] = parts.Length > 1 ? parts[1] : "text";
                if (word.EndsWith('!'))
                    _musts[tag].Add(parts[0]);
            }
        }
        // The forms of the caller come second, so one with the name of a common form replaces it.
        // The group inside ^ and $ makes each alternative match the whole value: without it,
        // "yes|no" would accept "yesterday".
        foreach (var (name, (pattern, says)) in Common.Concat(forms))
            _forms[name] = (
                new Regex(
                    $"^(?:{NumberPattern().Replace(pattern, Number)})$",
                    RegexOptions.Compiled | RegexOptions.Singleline
                ),
                says
            );
    }

    /// <summary>When the file isn't well-formed XML, reports a fault and returns null.</summary>
    public Node? Read(string path, Faults faults) => Read(File.ReadAllText(path), path, faults);

    public Node? Read(string text, string file, Faults faults)
    {
        using var reader = XmlReader.Create(
            new StringReader(text),
            new() { IgnoreComments = true, IgnoreWhitespace = true }
        );
        // A node above the document's own root, so that the root element is added to a parent like
        // any other.
        var root = new Node(tag: "", file, line: 1);
        var open = new Stack<Node>([root]);
        try
        {
            while (reader.Read())
            {
                if (reader.NodeType == XmlNodeType.EndElement)
                    open.Pop();
                if (reader.NodeType != XmlNodeType.Element)
                    continue;
                // Has to be read before Take, which moves the reader on to the attributes, where
                // this is false. An element like <pic/> has no end tag that would pop it, so it
                // must not be pushed.
                bool empty = reader.IsEmptyElement;
                var node = Take(reader, file, faults, out bool valid);
                if (valid)
                    open.Peek().Kids.Add(node);
                // A refused element is pushed as well, to match its end tag. What it contains is
                // still checked, but hangs on a node that isn't part of the result.
                if (!empty)
                    open.Push(node);
            }
        }
        catch (XmlException error)
        {
            faults.Add(file, error.LineNumber, error.Message);
            return null;
        }
        // Also null when the root element itself was refused.
        return root.Kids.FirstOrDefault();
    }

    private Node Take(XmlReader reader, string file, Faults faults, out bool valid)
    {
        int line = ((IXmlLineInfo)reader).LineNumber;
        var node = new Node(reader.Name, file, line);
        valid = _tags.TryGetValue(node.Tag, out var words);
        if (!valid)
            faults.AddWithHint(file, line, $"there is no <{node.Tag}>", node.Tag, _tags.Keys);
        // An attribute that is unknown or has a wrong value is reported and left out, while the
        // element stays. The attributes of an unknown tag aren't looked at.
        while (valid && reader.MoveToNextAttribute())
        {
            string word = reader.Name,
                value = reader.Value.Trim();
            // The attribute's own line, which differs from the element's when a tag is spread over
            // several lines.
            int at = ((IXmlLineInfo)reader).LineNumber;
            if (!words!.TryGetValue(word, out string? form))
                faults.AddWithHint(file, at, $"<{node.Tag}> has no word \"{word}\"", word, words.Keys);
            else if (!_forms[form].Pattern.IsMatch(value))
                faults.Add(file, at, $"{word}=\"{value}\" must be {_forms[form].Says}");
            else
                node.Words[word] = new(value, file, at);
        }
        // A required attribute with a wrong value was left out above, so it is reported here too,
        // and the element is refused.
        foreach (string must in valid ? _musts[node.Tag].Where(m => !node.Words.ContainsKey(m)) : [])
        {
            faults.Add(file, line, $"<{node.Tag}> needs {must}=\"…\"");
            valid = false;
        }
        return node;
    }

    /// <summary>
    /// Finds an N that stands alone, as in "N:N" or "~N", and leaves one inside a longer word.
    /// </summary>
    [GeneratedRegex(@"\bN\b")]
    private static partial Regex NumberPattern();
}
