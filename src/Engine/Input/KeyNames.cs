namespace Engine;

/// <summary>Reads the names of keys that the files of windows use, and returns the names that the player sees.</summary>
public static class KeyNames
{
    private static readonly Dictionary<string, Key> Known = Enum.GetValues<Key>()
        .Where(key => key != Key.None)
        .ToDictionary(key => American(key).ToLowerInvariant());

    /// <summary>What is printed on the keys that have letters on an American keyboard.</summary>
    private static readonly Dictionary<Key, string> Printed = [];

    public static IEnumerable<string> All => Known.Keys;

    /// <summary>Grows whenever the keys may have got other names.</summary>
    internal static int ChangeCount { get; private set; }

    /// <summary>Finds out what is printed on the player's keys.</summary>
    /// <param name="characterOn">
    /// Returns the character that a key writes. For a key that writes none, it returns 0 or a number too large for a
    /// character.
    /// </param>
    public static void LearnFromKeyboard(Func<Key, int> characterOn)
    {
        Printed.Clear();
        ChangeCount++;
        if (!char.IsAsciiLetter((char)characterOn(Key.A)))
            return;
        for (var key = Key.A; key <= Key.Z; key++)
            if (characterOn(key) is > ' ' and <= char.MaxValue and var character)
                Printed[key] = char.ToUpperInvariant((char)character).ToString();
    }

    /// <summary>Returns the keys that a text such as "space mouseright" or "1" names; null when one of the names is wrong.</summary>
    public static Key[]? Read(string names)
    {
        string[] each = names.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return each.All(Known.ContainsKey) ? [.. each.Select(name => Known[name])] : null;
    }

    public static string Shown(Key key) => Printed.GetValueOrDefault(key) ?? American(key);

    /// <summary>Returns a key's name for use in a text. For a letter this is a tag, which labels replace by what is printed on the player's own key.</summary>
    public static string MarkupFor(Key key) =>
        key is >= Key.A and <= Key.Z ? $"[key={American(key).ToLowerInvariant()}]" : American(key);

    private static string American(Key key) =>
        key is >= Key.D0 and <= Key.D9 ? key.ToString()[1..] : key.ToString();
}
