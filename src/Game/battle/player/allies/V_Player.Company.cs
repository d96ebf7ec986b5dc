namespace EmberWilds;

// Body and company of the player's character
public partial class V_Player
{
    public V_Player_Follower_Normal v_Player_Follower_Normal;
    public SceneObject level_up_effect;

    /// <summary>The area lets pets, followers and other players in.</summary>
    public bool isCurMapAreaShowPet = true;

    public void createFollowerFight(string key) => NotBuilt.Yet();

    public void createFollowerFight2(string key) => NotBuilt.Yet();

    public void createOtherPlayer() => NotBuilt.Yet();

    public void ShowLevelUp() => LevelUpFlash.Show(level_up_effect);
}
