namespace EmberWilds;

public class Atlases
{
    private readonly Dictionary<string, Picture?> sprites = [];

    public Atlases(IEnumerable<object> assets)
    {
        foreach (object asset in assets)
            Add(asset);
    }

    public void Add(object asset)
    {
        if (asset is Picture picture)
            sprites[NameOf(picture)] = picture;
    }

    public Picture? Get(string spriteName) => sprites.GetValueOrDefault(spriteName);

    /// <summary>The last part of a picture's name: "b" for "a/b", "btn" for "kit#btn".</summary>
    private static string NameOf(Picture picture) =>
        picture.Name[(picture.Name.LastIndexOfAny(['/', '#']) + 1)..];
}

/// <summary>Gives scripts single pictures of a drawing.</summary>
public static class AtlasesLoader
{
    private static readonly Dictionary<string, Atlases> loadedAtlases = [];

    /// <summary>Loads a picture from a drawing: "ui/kit" stands for the picture "kit" in "ui/kit.png".</summary>
    public static Picture? LoadAtlasSprite(string spritePath)
    {
        string[] parts = spritePath.Split('/');
        if (parts.Length < 2)
        {
            Log.Error($"图集不存在:{spritePath}");
            return null;
        }
        if (LoadAtlasImpl(spritePath, spritePath) is { } atlas)
            return atlas.Get(parts[^1]);
        Log.Error($"图集加载失败:{spritePath}");
        return null;
    }

    public static Atlases? GetAtlas(string atlasName) => loadedAtlases.GetValueOrDefault(atlasName);

    public static Atlases? LoadAtlasImpl(string atlasPath, string atlasName)
    {
        if (GetAtlas(atlasName) is { } known)
            return known;
        if (AssetManager.LoadAllAssets(atlasPath + ".png", typeof(Picture)) is not { Length: > 0 } pictures)
            return null;
        return loadedAtlases[atlasName] = new Atlases(pictures);
    }
}
