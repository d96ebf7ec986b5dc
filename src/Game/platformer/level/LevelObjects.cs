namespace EmberWilds.KorruEngine;

/// <summary>
/// Finds things by name within one level. When a new level has loaded, the previous one is still there for a moment,
/// and has things of the same names.
/// </summary>
internal static class LevelObjects
{
    /// <summary>Finds a thing in the asker's level. Things below an inactive object don't count, such as those of the difficulty that isn't played.</summary>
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
