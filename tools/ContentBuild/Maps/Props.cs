using System.Collections.Concurrent;
using System.Numerics;
using ContentBuild.Art;

namespace ContentBuild.Maps;

/// <summary>A drawing that maps put somewhere.</summary>
/// <param name="Picture">Name under which the game finds it.</param>
/// <param name="Foot">Contact box in drawing units; width 0 = blocks nothing.</param>
/// <param name="Flat">Lies on the ground instead of standing on it.</param>
/// <param name="Size">Of the picture, in drawing units, and how much of it is above the ground line.</param>
internal sealed record Prop(string Picture, Vector2 Foot, bool Flat, Vector2 Size, float Above, string[]? Light);

/// <summary>Finds drawings by the short names that maps use.</summary>
internal sealed class Props(Build build)
{
    private static readonly string[] Files = ["machines", "props", "plants", "ground", "floors", "walls", "vehicles", "breakables"];

    /// <summary>Files whose drawings lie flat unless they say what ground they cover.</summary>
    private static readonly HashSet<string> Flats = ["ground", "floors"];

    private readonly ConcurrentDictionary<string, Lazy<Prop>> _known = [];

    public string? FileOf(string id) => Files.FirstOrDefault(f => build.Drawings.Has($"{f}#{id}"));

    public IEnumerable<string> Names => Files.SelectMany(build.Drawings.Ids);

    public Prop? Find(string id, IReadOnlyDictionary<string, string>? colours, string file, int line)
    {
        if (FileOf(id) is not { } from)
        {
            build.Faults.Add(file, line, $"no drawing \"{id}\"", id, Names);
            return null;
        }
        string art = $"{from}#{id}", picture = build.Drawings.NameOf(art, colours);
        return _known.GetOrAdd(picture, _ => new(() =>
        {
            var drawing = build.Drawings.Find(art, file, line)!;
            var baked = build.Drawings.BakePacked(picture);
            var foot = drawing.Foot is { } f ? new Vector2(f[0], f[1]) : new(baked.Width * 0.8f, baked.Width * 0.25f);
            return new Prop(picture, foot, Flats.Contains(from) && drawing.Foot == null, new(baked.Width, baked.Height), baked.Pivot.Y, drawing.Light?.Split(' '));
        })).Value;
    }
}
