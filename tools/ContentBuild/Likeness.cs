namespace ContentBuild;

/// <summary>Things that are like others: what they don't say themselves, their model says.</summary>
internal static class Likeness
{
    /// <summary>Whether the way from model to model leads back to where it began.</summary>
    /// <param name="modelOf">Null for a thing that is like no other, and for one that doesn't exist.</param>
    public static bool IsCircle(string name, Func<string, string?> modelOf)
    {
        var met = new HashSet<string>();
        for (string? model = modelOf(name); model != null && met.Add(model); model = modelOf(model))
            if (model == name)
                return true;
        return false;
    }
}
