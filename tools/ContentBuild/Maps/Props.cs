using System.Collections.Concurrent;
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>A drawing that maps put somewhere.</summary>
/// <param name="Picture">Name under which the game finds it.</param>
/// <param name="FootSize">Contact box in drawing units; width 0 = blocks nothing.</param>
/// <param name="IsFlat">Lies on the ground instead of standing on it.</param>
/// <param name="IsBridge">One walks on it.</param>
/// <param name="Size">Of the picture, in drawing units.</param>
/// <param name="Above">How much of its height is above the ground line.</param>
/// <param name="Left">How much of its width is left of the place where it stands.</param>
/// <param name="Covers">How much of somebody behind it is covered at most, from 0 to 1: little by a garland or a lamp post.</param>
/// <param name="Light">Kind, radius and height of the lamp it carries.</param>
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
    /// <summary>What lies round its foot where it stands in water.</summary>
    public string? Foam { get; init; }

    /// <summary>Whether it is high, wide and solid enough to hide somebody who stands behind it.</summary>
    public bool HidesPeople => IsLarge(Size, Above) && Covers > CoversEnough;

    private const float CoversEnough = 0.5f;

    /// <summary>A smaller drawing hides nobody, in drawing units.</summary>
    private const float HighEnough = 190,
        WideEnough = 80;

    /// <summary>The contact box begins so far in front of the place where the drawing stands.</summary>
    private const float BeforeFoot = 0.03f;

    public static bool IsLarge(Vector2 size, float above) => above > HighEnough && size.X > WideEnough;

    /// <summary>The ground that it blocks when it stands there.</summary>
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

    /// <summary>Null when there is no such drawing; a file hears of that once.</summary>
    public Prop? Find(string id, IReadOnlyDictionary<string, string>? colours, string file, int line)
    {
        if (kits.Find(id) is { } art)
            return Of(art, colours);
        if (_missed.TryAdd((file, id), true))
            build.Faults.AddWithHint(file, line, $"no drawing \"{id}\"", id, kits.Ids);
        return null;
    }

    /// <summary>Bakes on all cores what these lines are going to ask for, one after the other.</summary>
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

    /// <summary>A colour that no drawing of its line has was meant for something, and changes nothing.</summary>
    public void CheckColours(IEnumerable<XElement> lines, string file)
    {
        foreach (var line in lines)
        {
            var given = Palette.Pairs((string?)line.Attribute("colours")).Keys;
            if (given.Count == 0)
                continue;
            var drawings = line.Attributes()
                .Select(name => name.Name.LocalName)
                // <row mix="firs copse"> draws by lot from these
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
            : new Vector2(0.8f, 0.25f) * baked.Width; // what most drawings of this width have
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

    /// <summary>The solid share of the picture where it is densest, in a box as large as a person: that of a tree is in its crown, which hides who stands a little further off.</summary>
    private static float CoverOf(Pixels picture)
    {
        const int Width = 80,
            Height = 190,
            Step = 20, // from one box to the next
            Grain = 10; // from one texel that is looked at to the next
        const uint Solid = 128; // opaque by half or more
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

    /// <summary>The colours="entity:value …" of an element, over those that things have in its place anyway.</summary>
    public static Dictionary<string, string> ColoursOf(
        XElement element,
        IReadOnlyDictionary<string, string>? place = null
    ) => Palette.Over(place, (string?)element.Attribute("colours"));
}
