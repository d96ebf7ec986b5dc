namespace EmberWilds;

/// <summary>Hands out what comes with the game, by its path with ending: windows, templates and pictures.</summary>
public static partial class AssetManager
{
    private const string Image = ".png";

    /// <summary>Null when there is nothing with this path.</summary>
    public static object? LoadAsset(string uri) => LoadAllAssets(uri, null) is [var main, ..] ? main : null;

    /// <summary>An image gives all pictures that are drawn in it. <paramref name="t"/>: only things of this type.</summary>
    public static object[]? LoadAllAssets(string uri, Type? t)
    {
        var world = World.Current;
        string path = Path.ChangeExtension(uri, null);
        object[] found = uri.EndsWith(Image) ? [.. world.Pictures.Of(path)]
            : (world.Interface.Layouts.Find(Path.GetFileName(path)) ?? world.Templates.Find(path)) is { } template ? [template] : [];
        return found.Length == 0 ? null : t == null ? found : [.. found.Where(t.IsInstanceOfType)];
    }
}
