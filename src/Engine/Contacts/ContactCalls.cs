namespace Engine;

/// <summary>Tells the components of two touching objects that a touch has begun or ended.</summary>
internal static class ContactCalls
{
    public static void Tell(Collider first, Collider second, bool enter)
    {
        TellOne(first, second, enter);
        TellOne(second, first, enter);
    }

    /// <summary>
    /// Calls the components of the collider's object, and those of the actor to which the object belongs.
    /// </summary>
    public static void TellOne(Collider mine, Collider other, bool enter)
    {
        var o = mine.Object;
        Tell(o, mine, other, enter);
        if (o.IsActor)
            return;
        while (o.Parent is { } above)
        {
            o = above;
            if (!o.IsActor)
                continue;
            Tell(o, mine, other, enter);
            return;
        }
    }

    private static void Tell(SceneObject o, Collider mine, Collider other, bool enter)
    {
        var components = o.Components;
        for (int i = 0; i < components.Count; i++)
        {
            var c = components[i];
            if ((c.Overrides & Callbacks.Trigger) != 0 && (c.IsSwitchedOn || (!enter && c.Exists)))
                Call(c, mine, other, enter);
        }
    }

    private static void Call(Component c, Collider mine, Collider other, bool enter)
    {
        try
        {
            if (enter)
                c.OnTriggerEnter(mine, other);
            else
                c.OnTriggerExit(mine, other);
        }
        catch (Exception error)
        {
            string method = enter ? "OnTriggerEnter" : "OnTriggerExit";
            Log.Error($"{c.GetType().Name}.{method} on \"{c.Object.Path}\"", error);
        }
    }
}
