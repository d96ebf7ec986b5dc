namespace EmberWilds;

/// <summary>Subway train ride.</summary>
public partial class Map_5_subway_train_main : Component
{
    public bool isStart;

    /// <summary>The car that the player is in.</summary>
    public SceneObject getCurRoom() => NotBuilt.Yet<SceneObject>();
}
