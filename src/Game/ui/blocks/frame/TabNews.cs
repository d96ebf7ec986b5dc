namespace EmberWilds;

/// <summary>Lets Enter open a tab, as long as the dot on or beside that tab is shown.</summary>
public sealed class TabNews : Component
{
    private SceneObject? _dot;

    protected override void Awake() => _dot = CallingKeys.DotOf(Object) ?? CallingKeys.DotOf(Object.Parent!);

    protected override void LateUpdate() =>
        Object.Get<Button>().TurnsToNews = _dot is { ActiveInHierarchy: true };
}
