namespace EmberWilds;

/// <summary>Reads texts that come with the game's content, by their path without ending.</summary>
public static class TextResource
{
    /// <summary>The whole text; null when there is none.</summary>
    public static string? Read(string path)
    {
        string file = Path.Combine(World.Current.Setup.ContentFolder, path + ".txt");
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }

    /// <summary>Lines of a key and a value joined by "||"; the first of two equal keys holds, and a text that is missing has none.</summary>
    public static Dictionary<string, string> Pairs(string path)
    {
        var pairs = new Dictionary<string, string>();
        foreach (string line in Read(path)?.Split('\n') ?? [])
            if (line.Split("||") is [var key, var value, ..]) pairs.TryAdd(key, value);
        return pairs;
    }
}
