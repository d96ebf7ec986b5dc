using System.Collections.Concurrent;
using System.Xml;
using Engine;

namespace ContentBuild.Art;

/// <summary>The drawings of content/art. Other steps request pictures of them here, and the step "pictures" draws all that were requested.</summary>
/// <remarks>
/// Several threads may use this at once. When a step has read a file of drawings and that file changes, the step runs
/// again.
/// <code>
/// string picture = build.Drawings.RequestPicture("infected#w_head", kind.Colours, file, line);   // "infected#w_head|cloth:5b6a96"
/// // in the game: world.Pictures[picture]
/// Drawing? crate = build.Drawings.Find("machines#crate", file, line);                  // for example, crate.FootSize is its size on the ground
/// Pixels wall = build.Drawings.Compose("""&lt;g filter="url(#ink)"&gt;&lt;use href="walls#brick"/&gt;&lt;/g&gt;""", new Box(0, -390, 312, 390), colours);
/// </code>
/// </remarks>
public sealed class Drawings(Build build)
{
    private readonly ConcurrentDictionary<string, Lazy<SvgFile?>> _files = [];
    private readonly Lazy<string> _ink = new(() => SharedFilters(build));
    private readonly Lazy<IconList> _icons = new(() => IconList.Read(build));

    private readonly ConcurrentDictionary<string, bool> _read = [];
    private readonly ConcurrentDictionary<string, string> _fingerprints = [];

    internal IconList Icons => _icons.Value;

    internal PictureNeeds Needs { get; } = new(Path.GetDirectoryName(build.BuiltPath(".needs/all"))!);

    /// <summary>Returns the name under which the game finds the picture.</summary>
    /// <param name="art">"file#id" of content/art, or the path of an icon such as "Res_Texture/item/item_12".</param>
    /// <param name="colours">Colours that the drawing doesn't use are left out of the picture's name.</param>
    public string RequestPicture(
        string art,
        IReadOnlyDictionary<string, string>? colours,
        string file,
        int line
    )
    {
        string? picture =
            IconList.IsIcon(art) ? NeedIcon(art, file, line)
            : Find(art, file, line) != null ? PictureName(art, colours)
            : null;
        if (picture != null)
            Needs.Ask(picture, file, line);
        return picture ?? art;
    }

    internal string NameOf(string art, IReadOnlyDictionary<string, string>? colours) =>
        PictureName(art, colours);

    internal string RequestPicture(string picture, string file, int line)
    {
        Needs.Ask(picture, file, line);
        return picture;
    }

    /// <summary>When there is no drawing of this name, reports a fault and returns null.</summary>
    public Drawing? Find(string art, string file, int line)
    {
        int hash = art.IndexOf('#');
        if (hash < 0)
        {
            build.Faults.Add(file, line, $"\"{art}\" must be file#drawing");
            return null;
        }
        string id = art[(hash + 1)..];
        if (Source(art[..hash]) is not { } source)
        {
            if (!Files().Contains(art[..hash]))
                build.Faults.AddWithHint(
                    file,
                    line,
                    $"no drawings \"{art[..hash]}.svg\" in art",
                    art[..hash],
                    Files()
                );
            return null;
        }
        if (source.Drawings.TryGetValue(id, out var drawing))
            return drawing;
        build.Faults.AddWithHint(
            file,
            line,
            $"{art[..hash]}.svg has no drawing \"{id}\"",
            id,
            source.Drawings.Keys
        );
        return null;
    }

    public bool Has(string art) => Describe(art) != null;

    /// <summary>None when the file doesn't exist.</summary>
    public IEnumerable<string> Ids(string file) => Source(file)?.Drawings.Keys ?? [];

    /// <summary>Draws a picture, and trims it unless the drawing has a box of its own.</summary>
    public Pixels Bake(string picture) => BakePacked(picture).Unpack();

    /// <summary>Returns the picture compressed, as the game's files store it.</summary>
    internal PackedPixels BakePacked(string picture)
    {
        var (art, colours) = Split(picture);
        return Baker.Bake(build.Cache, Document(Use(art), colours), Describe(art)?.Box, scale: 1);
    }

    internal Drawing? Describe(string art) =>
        art.Split('#') is [var file, var id] ? Source(file)?.Drawings.GetValueOrDefault(id) : null;

    internal IReadOnlySet<string> ColoursOf(string art) =>
        art.Split('#') is [var file, var id] && Source(file) is { } source
            ? source.ColoursOf(id)
            : new HashSet<string>();

    /// <summary>Draws any SVG text, in which href="file#id" stands for a drawing, and url(#ink) for one of the shared filters.</summary>
    /// <param name="box">Null draws everything and trims it.</param>
    public Pixels Compose(
        string body,
        Box? box,
        IReadOnlyDictionary<string, string>? colours = null,
        float scale = 1
    ) => Baker.Bake(build.Cache, Document(body, colours), box, scale).Unpack();

    private static string Use(string art) => $"<use href=\"{art}\"/>";

    internal string Document(string body, IReadOnlyDictionary<string, string>? colours) =>
        DrawingDocument.Write(body, colours, Source);

    private string PictureName(string art, IReadOnlyDictionary<string, string>? colours)
    {
        if (colours == null || colours.Count == 0)
            return art;
        string[] parts = art.Split('#');
        var (file, id) = (parts[0], parts[1]);
        var source = Source(file)!;
        var changed = source
            .ColoursOf(id)
            .Order(StringComparer.Ordinal)
            .Where(name =>
                colours.TryGetValue(name, out string? value) && Plain(value) != Plain(source.Colours[name])
            )
            .Select(name => $"{name}:{Plain(colours[name])}")
            .ToList();
        return changed.Count == 0 ? art : $"{art}|{string.Join(',', changed)}";
    }

    private static (string Art, Dictionary<string, string>? Colours) Split(string picture)
    {
        int bar = picture.IndexOf('|');
        return bar < 0
            ? (picture, null)
            : (
                picture[..bar],
                picture[(bar + 1)..]
                    .Split(',')
                    .Select(pair => pair.Split(':'))
                    .ToDictionary(pair => pair[0], pair => pair[1])
            );
    }

    private static string Plain(string colour) => colour.TrimStart('#').ToLowerInvariant();

    private string? NeedIcon(string path, string file, int line)
    {
        if (Icons.Has(path))
            return path;
        build.Faults.AddWithHint(file, line, $"no icon \"{path}\" in art/icons.xml", path, Icons.Names);
        return null;
    }

    internal IEnumerable<string> Files() =>
        Directory
            .EnumerateFiles(build.SourcePath("art"), "*.svg")
            .Select(f => Path.GetFileNameWithoutExtension(f));

    internal string Fingerprint(string art) =>
        _fingerprints.GetOrAdd(
            art,
            _ =>
                Describe(art) is { } drawing
                    ? Cache.Key(art, Document(Use(art), colours: null), drawing.Facts)
                    : ""
        );

    internal string[] TakeFilesRead()
    {
        string[] files = [.. _read.Keys.Select(name => $"art/{name}.svg").Order(StringComparer.Ordinal)];
        _read.Clear();
        return files.Length == 0 ? [] : [.. files, "art/ink.svg", "art/icons.xml"];
    }

    private SvgFile? Source(string name)
    {
        _read.TryAdd(name, true);
        return _files.GetOrAdd(name, key => new Lazy<SvgFile?>(() => Read(key))).Value;
    }

    private SvgFile? Read(string name)
    {
        string path = build.SourcePath($"art/{name}.svg");
        if (!File.Exists(path))
            return null;
        try
        {
            string text = File.ReadAllText(path).Replace("<!--INK-->", name == "ink" ? "" : _ink.Value);
            return new SvgFile(name, text, (line, what) => build.Faults.Add(path, line, what));
        }
        catch (XmlException e)
        {
            build.Faults.Add(path, e.LineNumber, e.Message);
            return null;
        }
    }

    /// <summary>Returns the filters in one line, so that they don't shift the line numbers of faults in the drawing files.</summary>
    private static string SharedFilters(Build build)
    {
        string text = File.ReadAllText(build.SourcePath("art/ink.svg"));
        const string End = "</filter>";
        int start = text.IndexOf("<filter", StringComparison.Ordinal),
            end = text.LastIndexOf(End, StringComparison.Ordinal) + End.Length;
        return text[start..end].ReplaceLineEndings("");
    }
}
