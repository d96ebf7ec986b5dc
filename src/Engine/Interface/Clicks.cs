namespace Engine;

/// <summary>Short ways to react to touches of any widget or object.</summary>
public static class Clicks
{
    /// <summary>Replaces the call that was set before.</summary>
    public static void OnClick(this SceneObject o, Action<SceneObject?> call) => ButtonOf(o).Clicked = call;

    public static void OnClick(this Component c, Action<SceneObject?> call) =>
        ButtonOf(c.Object).Clicked = call;

    public static void OnPress(this SceneObject o, Action<SceneObject, bool> call) =>
        ButtonOf(o).Pressed = call;

    public static void OnPress(this Component c, Action<SceneObject, bool> call) =>
        ButtonOf(c.Object).Pressed = call;

    public static void OnClick(
        this IReadOnlyList<Component> all,
        params ReadOnlySpan<Action<SceneObject?>> calls
    )
    {
        for (int i = 0; i < Math.Min(all.Count, calls.Length); i++)
            all[i].OnClick(calls[i]);
    }

    public static void OnClick(
        this IReadOnlyList<SceneObject> all,
        params ReadOnlySpan<Action<SceneObject?>> calls
    )
    {
        for (int i = 0; i < Math.Min(all.Count, calls.Length); i++)
            all[i].OnClick(calls[i]);
    }

    /// <summary>The call gets the index of the element that was clicked.</summary>
    public static void OnClickAt(this IReadOnlyList<Component> all, Action<int> call)
    {
        foreach (var (index, one) in all.Index())
            one.OnClick(_ => call(index));
    }

    private static Button ButtonOf(SceneObject o) => o.Find<Button>() ?? o.Add(new Button());
}
