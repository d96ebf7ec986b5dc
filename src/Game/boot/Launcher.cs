namespace EmberWilds;

/// <summary>Makes sure that there is an object on which things can hang that outlive all scenes.</summary>
public partial class Launcher : Component
{
    public SceneObject? _gameManager;

    protected override void Awake()
    {
        _gameManager ??= World.Scenes.Make("_gameManager");
        World.Scenes.Keep(_gameManager);
    }
}
