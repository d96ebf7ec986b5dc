namespace Engine;

/// <summary>Short ways to bind touches to any widget or object.</summary>
public static class Clicks
{
    /// <summary>Calls this with the touched object at each click, in place of what was bound before.</summary>
    public static void OnClick(this SceneObject o, Action<SceneObject?> call) => ButtonOf(o).Clicked = call;

    /// <inheritdoc cref="OnClick(SceneObject, Action{SceneObject?})"/>
    public static void OnClick(this Component c, Action<SceneObject?> call) =>
        ButtonOf(c.Object).Clicked = call;

    /// <summary>Calls this with true when a finger comes down and with false when it goes.</summary>
    public static void OnPress(this SceneObject o, Action<SceneObject, bool> call) =>
        ButtonOf(o).Pressed = call;

    /// <inheritdoc cref="OnPress(SceneObject, Action{SceneObject, bool})"/>
    public static void OnPress(this Component c, Action<SceneObject, bool> call) =>
        ButtonOf(c.Object).Pressed = call;

    /// <summary>Binds an array element by element.</summary>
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

    /// <summary>Binds all of an array to one call, which learns the index of the one that was clicked.</summary>
    public static void OnClickAt(this IReadOnlyList<Component> all, Action<int> call)
    {
        foreach (var (index, one) in all.Index())
            one.OnClick(_ => call(index));
    }

    private static Button ButtonOf(SceneObject o) => o.Find<Button>() ?? o.Add(new Button());
}
