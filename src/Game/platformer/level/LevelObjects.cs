namespace EmberWilds.KorruEngine;

/// <summary>Finds things by name among those of the same level: for a moment the one before it is still there, with the same names.</summary>
internal static class LevelObjects
{
    /// <summary>A level is simple or difficult, and both may have a thing of this name: finds that of the one that is played.</summary>
    public static SceneObject? FindInLevel(this SceneObject asker, string name)
    {
        if (name.Length == 0)
            return null;
        var top = asker;
        while (top.Parent is { } above)
            top = above;
        return top.Subtree()
            .FirstOrDefault(found => found.Name == name && found.Parent is not { ActiveInHierarchy: false });
    }
}
