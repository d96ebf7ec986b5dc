namespace Engine;

/// <summary>The content of a request to a web server.</summary>
public sealed record WebLetter(string Body, IReadOnlyList<KeyValuePair<string, string>> Headers);
