namespace Engine;

/// <summary>Thrown when another game has the save open. Each would overwrite what the other has saved.</summary>
public sealed class StoreInUseException(string path, Exception inner)
    : IOException($"{path} is in use: the game runs already", inner);
