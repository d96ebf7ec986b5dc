namespace EmberWilds;

/// <summary>
/// Makes an object for components that outlive all scenes, unless there is one already. The game itself never uses
/// this class.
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
