namespace Engine;

/// <summary>Thrown when the game runs already and has the save open.</summary>
public sealed class StoreInUseException(string path, Exception inner)
    : IOException($"{path} is in use: the game runs already", inner);
