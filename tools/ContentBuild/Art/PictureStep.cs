using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using System.Security.Cryptography;
using ContentBuild.Maps;
using Engine;

namespace ContentBuild.Art;

/// <summary>Draws all pictures that the other steps have requested, all icons and the pieces of the interface, and writes them to pictures.pack.</summary>
public sealed class PictureStep : IBuildStep
{
    private const int TellEvery = 500;

    /// <summary>Progress is shown only after this time.</summary>
    private static readonly TimeSpan Quick = TimeSpan.FromSeconds(2);

    /// <summary>Files whose drawings all become pictures.</summary>
    private static readonly string[] Interface = ["kit", "hud", "space", "arcade"];

    public string Name => "pictures";

    public IEnumerable<string> Inputs(Build build) => ["art", build.Drawings.Needs.Folder];

    public IEnumerable<string> Outputs(Build build) => [build.BuiltPath(PicturePack.FileName)];

    public void Run(Build build)
    {
        var drawings = build.Drawings;
        var needs = drawings.Needs.All();
        var onMapsOnly = drawings.Needs.OnlyOf(SceneStep.StepName);
        foreach (string art in Interface.SelectMany(file => drawings.Ids(file).Select(id => $"{file}#{id}")))
            Ask(art, build.SourcePath("art"));
        foreach (string icon in drawings.Icons.Names)
            Ask(icon, build.SourcePath("art/icons.xml"));

        var pictures = new ConcurrentBag<(Picture Picture, byte[] Bytes)>();
        var watch = Stopwatch.StartNew();
        int begun = 0;
        Parallel.ForEach(
            Partitioner.Create(needs, EnumerablePartitionerOptions.NoBuffering),
            need =>
            {
                var (name, (file, line)) = need;
                if (
                    Interlocked.Increment(ref begun) is var count
                    && count % TellEvery == 0
                    && watch.Elapsed > Quick
                )
                    build.Progress($"picture {count} of {needs.Count}");
                try
                {
                    foreach (
                        var picture in IconList.IsIcon(name)
                            ? Icon(drawings, name)
                            : Drawn(drawings, name, file, line)
                    )
                        pictures.Add(onMapsOnly.Contains(name) ? Small(build.Cache, picture) : picture);
                }
                catch (Exception e)
                {
                    build.Faults.Add(file, line, $"{name} can't be drawn: {e.Message}");
                }
            }
        );
        PicturePack.Write(
            build.BuiltPath(PicturePack.FileName),
            [.. pictures.OrderBy(p => p.Picture.Name, StringComparer.Ordinal)]
        );

        void Ask(string name, string file)
        {
            needs.TryAdd(name, (file, Line: 0));
            onMapsOnly.Remove(name);
        }
    }

    /// <summary>
    /// Compresses a large picture more strongly, which makes unpacking ten times as slow. Only pictures on maps can bear
    /// that: the game unpacks them before they come into view.
    /// </summary>
    private static (Picture Picture, byte[] Bytes) Small(Cache cache, (Picture Picture, byte[] Bytes) entry)
    {
        var (picture, bytes) = entry;
        if (!PicturesAhead.IsLarge(picture))
            return entry;
        string hash = Convert.ToHexString(SHA1.HashData(bytes));
        var packed = new PackedPixels(picture.Width, picture.Height, picture.Pivot, bytes);
        return (
            picture,
            cache.Get(Cache.Key(hash, $"small {Packing.Version}"), () => packed.Unpack().PackSmall().Bytes)
        );
    }

    private static IEnumerable<(Picture, byte[])> Drawn(Drawings drawings, string name, string file, int line)
    {
        // The name may end with "|" and the colours of the picture
        if (drawings.Find(name.Split('|')[0], file, line) is not { } drawing)
            yield break;
        yield return Entry(name, drawings.BakePacked(name), drawing);
    }

    /// <summary>
    /// An item's icon also gets a picture of half the size, for small slots. A weapon also gets a picture that shows it
    /// in the hero's hand.
    /// </summary>
    private static IEnumerable<(Picture, byte[])> Icon(Drawings drawings, string name)
    {
        if (drawings.Icons.Bake(name) is not { } icon)
            yield break;
        yield return Entry(name, icon);
        if (name.StartsWith(IconList.Folder + "item/"))
            yield return Entry(name + "_s", icon.Unpack().Half().Pack());
        if (drawings.Icons.BakeHeld(name) is { } held)
            yield return Entry(name + "_held", held);
    }

    private static (Picture, byte[]) Entry(string name, PackedPixels pixels, Drawing? drawing = null)
    {
        // A slice has width, height and one border for all four sides; or width, height, the border left and right, and the border above and below
        var border = drawing?.Slice switch
        {
            [_, _, var aside, var above] => new Vector2(aside, above),
            [_, _, var around] => new Vector2(around, around),
            _ => default,
        };
        var foot = drawing?.FootSize is [var width, var depth] ? new Vector2(width, depth) : default;
        return (
            new Picture(name, pixels.Width, pixels.Height, pixels.Pivot) { Border = border, FootSize = foot },
            pixels.Bytes
        );
    }
}
