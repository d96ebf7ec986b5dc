namespace EmberWilds.KorruEngine;

/// <summary>
/// Finds things by name within one level. For a moment the previous level is still there, with things of the same
/// names.
/// </summary>
internal static class LevelObjects
{
    /// <summary>Finds a thing in the level that is played. A level is simple or difficult, and both may have a thing of this name.</summary>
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
