using System.Collections.Concurrent;
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>A drawing that maps put somewhere.</summary>
/// <param name="Picture">Name under which the game finds it.</param>
/// <param name="Foot">Contact box in drawing units; width 0 = blocks nothing.</param>
/// <param name="Flat">Lies on the ground instead of standing on it.</param>
/// <param name="IsBridge">One walks on it.</param>
/// <param name="Size">Of the picture, in drawing units.</param>
/// <param name="Above">How much of its height is above the ground line.</param>
/// <param name="Light">Kind, radius and height of the lamp it carries.</param>
internal sealed record Prop(
    string Picture,
    Vector2 Foot,
    bool Flat,
    bool IsBridge,
    Vector2 Size,
    float Above,
    string[]? Light
)
{
    /// <summary>So high and wide that somebody behind it can't be seen.</summary>
    public bool HidesPeople => Above > 300 && Size.X > 180;

    public Footprint BoxAt(Vector2 at)
    {
        var (half, depth) = (Foot.X / 2 / Units.InWorld, Foot.Y / Units.InWorld);
        return new(at.X - half, at.Y - 0.03f, at.X + half, at.Y + depth - 0.03f);
    }
}

/// <summary>Finds drawings by the short names that maps use.</summary>
internal sealed class Props(Build build)
{
    private static readonly string[] Files =
    [
        "machines",
        "props",
        "plants",
        "ground",
        "floors",
        "walls",
        "vehicles",
        "breakables",
    ];

    /// <summary>Files whose drawings lie flat unless they say what ground they cover.</summary>
    private static readonly HashSet<string> Flats = ["ground", "floors"];

    private static readonly HashSet<string> Bridges = ["float"];

    private readonly ConcurrentDictionary<string, Lazy<Prop>> _known = [];

    public Prop? Find(string id, IReadOnlyDictionary<string, string>? colours, string file, int line)
    {
        if (Files.FirstOrDefault(f => build.Drawings.Has($"{f}#{id}")) is not { } from)
        {
            build.Faults.Add(file, line, $"no drawing \"{id}\"", id, Files.SelectMany(build.Drawings.Ids));
            return null;
        }
        string art = $"{from}#{id}",
            picture = build.Drawings.NameOf(art, colours);
        return _known
            .GetOrAdd(
                picture,
                _ =>
                    new(() =>
                    {
                        var drawing = build.Drawings.Find(art, file, line)!;
                        var baked = build.Drawings.BakePacked(picture);
                        var foot = drawing.Foot is { } f
                            ? new Vector2(f[0], f[1])
                            : new(baked.Width * 0.8f, baked.Width * 0.25f);
                        return new Prop(
                            picture,
                            foot,
                            Flats.Contains(from) && drawing.Foot == null,
                            Bridges.Contains(id),
                            new(baked.Width, baked.Height),
                            baked.Pivot.Y,
                            drawing.Light?.Split(' ')
                        );
                    })
            )
            .Value;
    }

    /// <summary>The colours="entity:value …" of an element, over those that things have in its place anyway.</summary>
    public static Dictionary<string, string> ColoursOf(
        XElement element,
        IReadOnlyDictionary<string, string>? place = null
    )
    {
        var colours = place == null ? [] : new Dictionary<string, string>(place);
        foreach (
            string[] pair in ((string?)element.Attribute("colours") ?? "")
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(c => c.Split(':'))
        )
            colours[pair[0]] = pair[^1];
        return colours;
    }
}
