namespace ContentBuild.Maps;

/// <summary>Reads colours as maps and themes write them: plain ones ("8D8496") and named ones ("paint:8a5a58").</summary>
internal static class Palette
{
    /// <summary>The names that drawings use for the colours of a wall and of its trim.</summary>
    public const string Wall = "w1",
        DarkWall = "w2",
        LightWall = "w3",
        Trim = "t1";

    private static string[] Entries(string? text) =>
        (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static string[] Plain(string? text) => [.. Entries(text).Where(entry => !entry.Contains(':'))];

    public static Dictionary<string, string> Pairs(string? text) => Over(others: null, text);

    public static Dictionary<string, string> Over(IReadOnlyDictionary<string, string>? others, string? text)
    {
        var colours = others == null ? [] : new Dictionary<string, string>(others);
        foreach (string entry in Entries(text))
            if (entry.Split(':') is [var name, var colour])
                colours[name] = colour;
        return colours;
    }

    /// <param name="text">The wall's colour, possibly followed by that of its trim, and by named colours.</param>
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

    public static string Times(string colour, float factor)
    {
        int Part(int at) =>
            Math.Clamp((int)MathF.Round(Convert.ToInt32(colour.Substring(at, 2), 16) * factor), 0, 255);
        return $"{Part(0):x2}{Part(2):x2}{Part(4):x2}";
    }
}
