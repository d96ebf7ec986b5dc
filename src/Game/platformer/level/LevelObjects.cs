namespace EmberWilds.KorruEngine;

/// <summary>
/// Finds things by name within one level. Right after a change of levels, the previous one still exists, with things of
/// the same names.
/// </summary>
internal static class LevelObjects
{
    /// <summary>Finds a thing by its name in the same level.</summary>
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
