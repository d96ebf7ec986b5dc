namespace Engine;

/// <summary>All kinds of figures by their names.</summary>
public sealed class Figures(ContentFiles content, Pictures pictures)
{
    /// <summary>All games of a process share the file and its kinds, so no game may change them.</summary>
    private sealed record File(byte[] Bytes, string Shadow, Dictionary<string, (int Start, int Length)> Index)
    {
        private readonly Dictionary<string, FigureKind> _read = [];

        public FigureKind? Find(string name)
        {
            if (!_read.TryGetValue(name, out var kind) && Index.TryGetValue(name, out var at))
                _read[name] = kind = FigureKind.Unpack(new MemoryStream(Bytes, at.Start, at.Length));
            return kind;
        }
    }

    private readonly Dictionary<string, FigureKind?> _kinds = [];
    private readonly Dictionary<FigureState, (float FromPercent, Picture? Picture)[]?[]> _dresses = [];
    private File? _file;
    private const float GoldenRatio = 0.618f;
    private float _phase;

    internal Misses Misses { get; } = new();

    /// <summary>Returns the share of a loop at which the next figure begins.</summary>
    internal float NextPhase() => _phase = (_phase + GoldenRatio) % 1;

    public IEnumerable<string> Names => Pack.Index.Keys;

    internal Picture? Shadow => _shadowPicture ??= Pack.Shadow.Length > 0 ? pictures[Pack.Shadow] : null;
    private Picture? _shadowPicture;

    /// <summary>Logs an error when there is no such kind.</summary>
    public FigureKind? Find([FigureName] string name)
    {
        if (_kinds.TryGetValue(name, out var kind))
            return kind;
        kind = Pack.Find(name);
        if (kind == null)
            Misses.Report("figure", name);
        return _kinds[name] = kind;
    }

    public void Add(FigureKind kind) => _kinds[kind.Name] = kind;

    internal (float FromPercent, Picture? Picture)[]?[] PicturesOf(FigureState state) =>
        _dresses.TryGetValue(state, out var dress) ? dress : _dresses[state] = Dress(state);

    // This is a separate method so that its closure isn't made at each call of PicturesOf
    private (float FromPercent, Picture? Picture)[]?[] Dress(FigureState state) =>
        [.. state.Parts.Select((part, i) => state.PicturesOfPart(i, part.Art, pictures))];

    private File Pack => _file ??= content.ReadInstalled("figures.pack", Open);

    private static File Open(string path)
    {
        if (!System.IO.File.Exists(path))
            return new([], Shadow: "", []);
        byte[] bytes = System.IO.File.ReadAllBytes(path);
        using var reader = new BinaryReader(new MemoryStream(bytes));
        string shadow = reader.ReadString();
        int count = reader.ReadInt32();
        var index = new Dictionary<string, (int, int)>(count);
        for (int i = 0; i < count; i++)
            index[reader.ReadString()] = (reader.ReadInt32(), reader.ReadInt32());
        return new(bytes, shadow, index);
    }

    public static void Write(string path, string shadow, IReadOnlyCollection<FigureKind> kinds)
    {
        var packed = kinds.Select(k => (k.Name, Data: k.Pack())).ToList();
        int start = 0;
        using (var head = new BinaryWriter(new MemoryStream()))
            start = WriteIndex(head, shadow, packed, start: 0); // the first writing only finds out how long the index is
        using var to = new BinaryWriter(System.IO.File.Create(path));
        WriteIndex(to, shadow, packed, start);
        foreach (var (_, data) in packed)
            to.Write(data);
    }

    private static int WriteIndex(
        BinaryWriter to,
        string shadow,
        List<(string Name, byte[] Data)> packed,
        int start
    )
    {
        to.Write(shadow);
        to.Write(packed.Count);
        foreach (var (name, data) in packed)
        {
            to.Write(name);
            to.Write(start);
            to.Write(data.Length);
            start += data.Length;
        }
        return (int)to.BaseStream.Position;
    }
}
