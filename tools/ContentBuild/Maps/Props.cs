using System.Collections.Concurrent;
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>A drawing that maps put somewhere.</summary>
/// <param name="FootSize">In drawing units; with a width of 0 the prop blocks nothing.</param>
/// <param name="Above">How far the picture reaches above the ground line, in drawing units.</param>
/// <param name="Left">How far the picture reaches to the left of the place where the prop stands, in drawing units.</param>
/// <param name="Covers">The greatest share of a person, from 0 to 1, that the prop hides.</param>
internal sealed record Prop(
    string Picture,
    Vector2 FootSize,
    bool IsFlat,
    bool IsBridge,
    Vector2 Size,
    float Above,
    float Left,
    float Covers,
    string[]? Light
)
{
    public string? Foam { get; init; }

    public bool HidesPeople => IsLarge(Size, Above) && Covers > CoversEnough;

    private const float CoversEnough = 0.5f;

    private const float HighEnough = 190,
        WideEnough = 80;

    private const float BeforeFoot = 0.03f;

    public static bool IsLarge(Vector2 size, float above) => above > HighEnough && size.X > WideEnough;

    public Footprint BoxAt(Vector2 at)
    {
        var (half, depth) = (FootSize.X / 2 / Units.PerWorldUnit, FootSize.Y / Units.PerWorldUnit);
        return new(at.X - half, at.Y - BeforeFoot, at.X + half, at.Y + depth - BeforeFoot);
    }
}

/// <summary>Finds drawings by the short names that maps use.</summary>
internal sealed class Props(Build build, Kits kits)
{
    private readonly ConcurrentDictionary<string, Lazy<Prop>> _known = [];
    private readonly ConcurrentDictionary<(string File, string Id), bool> _missed = [];

    /// <summary>Reports a fault when there is no such drawing, but only once for each file.</summary>
    public Prop? Find(string id, IReadOnlyDictionary<string, string>? colours, string file, int line)
    {
        if (kits.Find(id) is { } art)
            return Of(art, colours);
        if (_missed.TryAdd((file, id), true))
            build.Faults.AddWithHint(file, line, $"no drawing \"{id}\"", id, kits.Ids);
        return null;
    }

    /// <summary>Draws in advance, on several processors, what the map will ask for.</summary>
    public void Prepare(IEnumerable<XElement> lines, IReadOnlyDictionary<string, string> place)
    {
        var wanted =
            from line in lines
            from name in line.Attributes()
            let art = kits.Find(name.Name.LocalName)
            where art != null
            select (Art: art, Colours: ColoursOf(line, place));
        Parallel.ForEach(
            Partitioner.Create(wanted.ToList(), EnumerablePartitionerOptions.NoBuffering),
            one => Of(one.Art, one.Colours)
        );
    }

    public void CheckColours(IEnumerable<XElement> lines, string file)
    {
        foreach (var line in lines)
        {
            var given = Palette.Pairs((string?)line.Attribute("colours")).Keys;
            if (given.Count == 0)
                continue;
            var drawings = line.Attributes()
                .Select(name => name.Name.LocalName)
                // <row mix="firs copse"> chooses from these at random
                .Concat(((string?)line.Attribute("mix") ?? "").Split(' '))
                .Select(kits.Find)
                .OfType<string>()
                .ToList();
            var known = drawings.SelectMany(build.Drawings.ColoursOf).ToHashSet();
            foreach (string colour in drawings.Count > 0 ? given.Except(known) : [])
                build.Faults.AddWithHint(
                    file,
                    SceneTree.LineOf(line),
                    $"nothing here has a colour \"{colour}\"",
                    colour,
                    known
                );
        }
    }

    private Prop Of(string art, IReadOnlyDictionary<string, string>? colours) =>
        _known
            .GetOrAdd(build.Drawings.NameOf(art, colours), picture => new(() => Measure(art, picture)))
            .Value;

    private Prop Measure(string art, string picture)
    {
        var drawing = build.Drawings.Describe(art)!;
        var baked = build.Drawings.BakePacked(picture);
        var foot = drawing.FootSize is [var width, var depth]
            ? new Vector2(width, depth)
            : new Vector2(0.8f, 0.25f) * baked.Width; // the usual foot of drawings with this width
        return new Prop(
            picture,
            foot,
            IsFlat: drawing.FootSize == null && !kits.StandsAnyway(art),
            drawing.IsBridge,
            new(baked.Width, baked.Height),
            baked.Pivot.Y,
            baked.Pivot.X,
            Covers: Prop.IsLarge(new(baked.Width, baked.Height), baked.Pivot.Y) ? CoverOf(baked.Unpack()) : 0,
            drawing.Light?.Split(' ')
        )
        {
            Foam = drawing.Foam,
        };
    }

    /// <summary>Returns the greatest share of a person that the picture can hide.</summary>
    private static float CoverOf(Pixels picture)
    {
        const int Width = 80,
            Height = 190,
            Step = 20,
            Grain = 10;
        const uint Solid = 128;
        int densest = 0;
        for (int top = 0; top <= Math.Min(picture.Pivot.Y, picture.Height) - Height; top += Step)
        for (int left = 0; left <= picture.Width - Width; left += Step)
        {
            int solid = 0;
            for (int y = top; y < top + Height; y += Grain)
            for (int x = left; x < left + Width; x += Grain)
                if (picture.Texels[y * picture.Width + x] >> 24 >= Solid)
                    solid++;
            densest = Math.Max(densest, solid);
        }
        return densest / (float)(Width / Grain * (Height / Grain));
    }

    public static Dictionary<string, string> ColoursOf(
        XElement element,
        IReadOnlyDictionary<string, string>? place = null
    ) => Palette.Over(place, (string?)element.Attribute("colours"));
}
