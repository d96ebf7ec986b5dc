namespace EmberWilds;

/// <summary>Another player's avatar at the player's side.</summary>
public partial class V_OtherPlayer : Component
{
    public OtherPlayerObj otherPlayerObj;
    public V_Player_Follower_Normal v_Player_Follower_Normal;

    /// <summary>The middle of the body.</summary>
    public SceneObject blood;

    /// <summary>Fights by itself, on the map of the world boss.</summary>
    public bool isAi;
    public Sprite hpBarSp,
        hpBarFlipSp;

    public void enableOtherPlayerAi() => NotBuilt.Yet();
}
