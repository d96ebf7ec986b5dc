/*
 * Turns one entry of an asset bundle into the objects for its uri, chosen by the uri's extension:
 * pictures for png, one template or window for prefab, and the raw entry with those beneath it for
 * anything else.
 */
using System.Xml.Linq;

namespace EmberWilds;

/// <summary>Reads assets from a bundle.</summary>
[NoScripts]
internal static class BundledAssets
{
    public static object[]? Read(AssetBundle bundle, string uri)
    {
        string name = AssetUtils.GetAssetName(uri);
        if (bundle.Find(name) is not { } main)
            return null;
        // The slash in the last case keeps out mere namesakes: for the entry "a", "a/b" comes
        // along but "ab" doesn't.
        return AssetUtils.GetAssetExtension(uri) switch
        {
            "png" => AssetUtils.GetAssetsOrNull([.. World.Current.Pictures.Add(PicturePack.From(main.Bytes))]),
            "prefab" => [Template(main, AssetUtils.GetURIWithoutExtension(uri))],
            _ =>
            [
                main,
                .. bundle.All.Where(part => part.Name.StartsWith(name + "/", StringComparison.Ordinal)),
            ],
        };
    }

    /// <summary>Makes a template from a text that begins with an "obj" element, and a window from any other.</summary>
    private static SceneObject Template(TextAsset text, string path)
    {
        var world = World.Current;
        var source = XElement.Load(new MemoryStream(text.Bytes));
        if (source.Name != "obj")
            return world.Interface.Layouts.Build(source, path);
        world.Templates.Declare(path, source);
        return world.Templates.Find(path)!;
    }
}
