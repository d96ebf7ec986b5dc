namespace Engine;

/// <summary>What goes to a web server.</summary>
public sealed record WebLetter(string Body, IReadOnlyList<KeyValuePair<string, string>> Headers);
