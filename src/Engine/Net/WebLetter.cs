namespace Engine;

public sealed record WebLetter(string Body, IReadOnlyList<KeyValuePair<string, string>> Headers);
