namespace ContentBuild.Maps;

/// <summary>Reads colours as maps and themes write them: plain ones ("8D8496") and named ones ("paint:8a5a58").</summary>
internal static class Palette
{
    /// <summary>What drawings call this colour of a wall, or of its trim.</summary>
    public const string Wall = "w1",
        DarkWall = "w2",
        LightWall = "w3",
        Trim = "t1";

    private static string[] Entries(string? text) =>
        (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The colours without a name, such as "8D8496".</summary>
    public static string[] Plain(string? text) => [.. Entries(text).Where(entry => !entry.Contains(':'))];

    /// <summary>The colours with a name, such as "paint:8a5a58".</summary>
    public static Dictionary<string, string> Pairs(string? text) => Over(others: null, text);

    /// <summary>The named colours of a text on top of others.</summary>
    public static Dictionary<string, string> Over(IReadOnlyDictionary<string, string>? others, string? text)
    {
        var colours = others == null ? [] : new Dictionary<string, string>(others);
        foreach (string entry in Entries(text))
            if (entry.Split(':') is [var name, var colour])
                colours[name] = colour;
        return colours;
    }

    /// <summary>The colours of a wall by their names in drawings; the darker and the lighter one follow from its own.</summary>
    /// <param name="text">The wall's colour, perhaps that of its trim, and named ones.</param>
    public static Dictionary<string, string> OfWall(IReadOnlyDictionary<string, string> others, string? text)
    {
        var colours = new Dictionary<string, string>(others);
        string[] plain = Plain(text);
        if (plain is [var wall, ..])
            (colours[Wall], colours[DarkWall], colours[LightWall]) = (
                wall,
                Times(wall, 0.89f),
                Times(wall, 1.24f)
            );
        if (plain is [_, var trim, ..])
            colours[Trim] = trim;
        return Over(colours, text);
    }

    /// <summary>The same colour, lighter above 1 and darker below.</summary>
    public static string Times(string colour, float factor)
    {
        int Part(int at) =>
            Math.Clamp((int)MathF.Round(Convert.ToInt32(colour.Substring(at, 2), 16) * factor), 0, 255);
        return $"{Part(0):x2}{Part(2):x2}{Part(4):x2}";
    }
}
