using EmberWilds.SpaceShooter;

namespace EmberWilds;

/// <summary>Hides the main scene while a mini-game runs in a scene of its own, and removes the mini-game afterwards.</summary>
public partial class GameLoadScene : Component
{
    public static GameLoadScene? Instance;

    /// <summary>The objects of the main scene that are hidden during the mini-game; set in the scene.</summary>
    public List<SceneObject> needDisableGameject = [];

    /// <summary>The mini-game's own objects, which are destroyed when it ends.</summary>
    public List<SceneObject> needDelGamejectOnLoad = [];

    public List<SceneObject> gameUIGameject = [];

    protected override void Awake()
    {
        Instance = this;
        World.Scenes.Keep(Object);
    }

    public void OnEnterGameScene()
    {
        PlaneGameManager.InitCollider(); // does nothing: GameWorld declares which layers touch, also for the space shooter
        needDisableGameject.ForEach(o => o.Active = false);
        needDelGamejectOnLoad.ForEach(o => o.Active = false);
        gameUIGameject.ForEach(o => o.Active = true);
        World.Camera.Follows = false;
    }

    public void OnExitGameScene()
    {
        PlaneGameManager.ClearCollider(); // does nothing, like InitCollider
        World.Camera.Follows = true;
        needDisableGameject.ForEach(o => o.Active = true);
        needDelGamejectOnLoad.ForEach(o => o.Destroy());
        gameUIGameject.ForEach(o => o.Destroy());
        needDelGamejectOnLoad.Clear();
        gameUIGameject.Clear();
    }

    public void AddUIGameObject(SceneObject obj)
    {
        if (!gameUIGameject.Contains(obj))
            gameUIGameject.Add(obj);
    }

    public void AddGameSceneGameObject(SceneObject obj, bool isPlayer)
    {
        obj.SetParent(Object);
        if (!isPlayer)
            obj.LocalPosition = default;
        if (!needDelGamejectOnLoad.Contains(obj))
            needDelGamejectOnLoad.Add(obj);
    }
}
