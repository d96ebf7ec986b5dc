namespace EmberWilds;

/// <summary>
/// Makes an object for components that outlive all scenes, unless there is one already. Only scripts use this class.
/// </summary>
public partial class Launcher : Component
{
    public SceneObject? _gameManager;

    protected override void Awake()
    {
        _gameManager ??= World.Scenes.Make("_gameManager");
        World.Scenes.Keep(_gameManager);
    }
}
