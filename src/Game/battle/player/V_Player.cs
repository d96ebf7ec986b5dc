namespace EmberWilds;

/// <summary>The player's character on every map: one lives in the main scene for as long as the game is played.</summary>
public partial class V_Player : Component
{
    /// <summary>Takes his hits and carries his statuses.</summary>
    public V_Player_Follower_Normal v_Player_Follower_Normal;
    public V_PlayerInput v_playerInput;
}
