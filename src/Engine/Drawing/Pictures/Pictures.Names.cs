using System.Collections.Concurrent;

namespace Engine;

/// <summary>Finds pictures by their names in the packs that are open.</summary>
public sealed partial class Pictures
{
    /// <summary>The text between the names of pictures that lie over each other.</summary>
    private const string Above = " + ";

    private PicturePack[]? _packs;
    private PicturePack? _patch;
    private readonly Dictionary<string, Picture> _missing = [];
    private readonly ConcurrentDictionary<string, Picture> _layered = [];
    private readonly Misses _misses = new();

    /// <summary>The open packs. The array is never changed but replaced, since other threads read from it.</summary>
    private PicturePack[] Packs => _packs ??= PicturePack.OpenInstalled(content) is { } pack ? [pack] : [];

    /// <summary>The picture with this name. For a missing picture this is a visible placeholder, and one error is logged.</summary>
    public Picture this[[PictureName] string name] => Find(name) ?? Missing(name);

    /// <summary>The picture of this name; null when there is none.</summary>
    public Picture? Find(string name)
    {
        foreach (var pack in Packs)
            if (pack.Find(name) is { } found)
                return found;
        return name.Contains(Above) ? FindLayers(name) : null;
    }

    /// <summary>The name of a picture that shows one picture over another.</summary>
    public static string Layered(string below, string above) => string.Concat(below, Above, above);

    private Picture? FindLayers(string name)
    {
        if (_layered.TryGetValue(name, out var known))
            return known;
        Picture[] layers = [.. name.Split(Above).Select(Find).OfType<Picture>()];
        if (
            layers.Length < 2
            || layers.Any(layer => (layer.Width, layer.Height) != (layers[0].Width, layers[0].Height))
        )
            return null;
        return _layered.GetOrAdd(
            name,
            new Picture(name, layers[0].Width, layers[0].Height, layers[0].Pivot) { Layers = layers }
        );
    }

    /// <summary>Returns all pictures of one drawing: the picture with the drawing's own name, and the pictures of its parts.</summary>
    public IEnumerable<Picture> Of(string drawing) =>
        Packs
            .SelectMany(pack => pack.Names, (pack, name) => (pack, name))
            .Where(p =>
                p.name.StartsWith(drawing)
                && (p.name.Length == drawing.Length || p.name[drawing.Length] == '#')
            )
            .Select(p => p.pack.Find(p.name)!);

    /// <summary>Adds the pictures that belong to one scene, for as long as it is loaded.</summary>
    internal void Open(PicturePack pack) => _packs = [.. Packs, pack];

    /// <summary>Adds pictures for good. They replace pictures with the same names.</summary>
    public IEnumerable<Picture> Add(PicturePack pack)
    {
        _packs = [pack, .. Packs];
        _layered.Clear();
        return pack.Names.Select(name => pack.Find(name)!);
    }

    /// <summary>Uses the pictures of a patch, which has only new and changed ones; null = there is no patch.</summary>
    internal void UsePatch(string? file)
    {
        if (_patch != null)
            Close(_patch);
        _patch = null;
        if (file != null)
            Add(_patch = PicturePack.Open(file));
    }

    internal void Close(PicturePack pack)
    {
        _packs = [.. Packs.Where(p => p != pack)];
        _layered.Clear();
        pack.Dispose();
    }

    private Picture Missing(string name)
    {
        if (_missing.TryGetValue(name, out var known))
            return known;
        if (Packs.Length > 0)
            _misses.Report("picture", name);
        else if (_missing.Count == 0)
            Log.Warn($"no {PicturePack.FileName}: every picture shows as missing");
        return _missing[name] = MissingPicture.Named(name);
    }
}
