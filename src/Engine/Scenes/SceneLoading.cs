namespace Engine;

/// <summary>A scene that was asked for.</summary>
public sealed class SceneLoading(string name, bool alone)
{
    public const float Ready = 0.9f;

    public string Name { get; } = name;
    public bool EndsOthers { get; } = alone;

    public bool MayEnter { get; set; } = true;

    /// <summary>Of several scenes that may enter, the one with the highest priority goes first.</summary>
    public int Priority { get; set; }

    public Scene? Scene { get; internal set; }
    public Action? Entered { get; set; }

    public bool IsDone => Scene != null;
    public float Progress => IsDone ? 1 : Ready;
}
