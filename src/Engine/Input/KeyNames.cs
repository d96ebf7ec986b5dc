namespace Engine;

/// <summary>How layouts write keys, and how the player reads them.</summary>
public static class KeyNames
{
    private static readonly Dictionary<string, Key> Known = Enum.GetValues<Key>()
        .Where(key => key != Key.None)
        .ToDictionary(key => IsDigit(key) ? Shown(key) : key.ToString().ToLowerInvariant());

    public static IEnumerable<string> All => Known.Keys;

    /// <summary>Reads names like "space mouseright" or "1"; null when one of them is no key.</summary>
    public static Key[]? Read(string names)
    {
        string[] each = names.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return each.All(Known.ContainsKey) ? [.. each.Select(name => Known[name])] : null;
    }

    /// <summary>What is printed on the key.</summary>
    public static string Shown(Key key) => IsDigit(key) ? key.ToString()[1..] : key.ToString();

    private static bool IsDigit(Key key) => key is >= Key.D0 and <= Key.D9;
}
