namespace EmberWilds;

/// <summary>Puts the main scene out of the way while a mini-game runs in a scene of its own, and clears up after it.</summary>
public partial class GameLoadScene : Component
{
    public static GameLoadScene? Instance;

    public void OnEnterGameScene() => NotBuilt.Yet();
    public void OnExitGameScene() => NotBuilt.Yet();
    public void AddUIGameObject(SceneObject obj) => NotBuilt.Yet();
    public void AddGameSceneGameObject(SceneObject obj, bool isPlayer) => NotBuilt.Yet();
}
