using EmberWilds.SpaceShooter;

namespace EmberWilds;

/// <summary>Puts the main scene out of the way while a mini-game runs in a scene of its own, and clears up after it.</summary>
public partial class GameLoadScene : Component
{
    public static GameLoadScene? Instance;

    /// <summary>What the main scene hides meanwhile; set in the scene.</summary>
    public List<SceneObject> needDisableGameject = [];

    /// <summary>The mini-game's own objects, which end with it.</summary>
    public List<SceneObject> needDelGamejectOnLoad = [];

    /// <summary>Its windows, which end with it too.</summary>
    public List<SceneObject> gameUIGameject = [];

    protected override void Awake()
    {
        Instance = this;
        World.Scenes.Keep(Object);
    }

    /// <summary>A mini-game begins: hides the main scene.</summary>
    public void OnEnterGameScene()
    {
        PlaneGameManager.InitCollider(); // does nothing: GameWorld declares who meets whom, for the space shooter too
        needDisableGameject.ForEach(o => o.Active = false);
        // As a rule there are none yet: they come with the mini-game's scene, which is loaded next
        needDelGamejectOnLoad.ForEach(o => o.Active = false);
        gameUIGameject.ForEach(o => o.Active = true);
        World.Camera.Follows = false;
    }

    /// <summary>The mini-game is over: clears it away, and shows the main scene again.</summary>
    public void OnExitGameScene()
    {
        PlaneGameManager.ClearCollider(); // as empty as InitCollider
        World.Camera.Follows = true;
        needDisableGameject.ForEach(o => o.Active = true);
        needDelGamejectOnLoad.ForEach(o => o.Destroy());
        gameUIGameject.ForEach(o => o.Destroy());
        needDelGamejectOnLoad.Clear();
        gameUIGameject.Clear();
    }

    /// <summary>The window ends with the mini-game.</summary>
    public void AddUIGameObject(SceneObject obj)
    {
        if (!gameUIGameject.Contains(obj))
            gameUIGameject.Add(obj);
    }

    /// <summary>The object ends with the mini-game. A player stays in place, all else goes to the holder's own.</summary>
    public void AddGameSceneGameObject(SceneObject obj, bool isPlayer)
    {
        obj.SetParent(Object);
        if (!isPlayer)
            obj.LocalPosition = default;
        if (!needDelGamejectOnLoad.Contains(obj))
            needDelGamejectOnLoad.Add(obj);
    }
}
