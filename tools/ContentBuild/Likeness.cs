namespace ContentBuild;

/// <summary>Finds circles such as: a is "like" b, and b is "like" a.</summary>
internal static class Likeness
{
    /// <param name="modelOf">Returns the name after "like"; null if there is none.</param>
    public static bool IsCircle(string name, Func<string, string?> modelOf)
    {
        var met = new HashSet<string>();
        for (string? model = modelOf(name); model != null && met.Add(model); model = modelOf(model))
            if (model == name)
                return true;
        return false;
    }
}
