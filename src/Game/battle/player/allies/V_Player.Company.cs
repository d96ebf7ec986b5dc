namespace EmberWilds;

// Body and company of the player's character
public partial class V_Player
{
    /// <summary>The area lets pets, followers and other players in.</summary>
    public bool isCurMapAreaShowPet = true;

    public void createFollowerFight(string key) => NotBuilt.Yet();

    public void createFollowerFight2(string key) => NotBuilt.Yet();

    public void createOtherPlayer() => NotBuilt.Yet();

    /// <summary><paramref name="isPet2"/>: number of the pet, 1 to 4.</summary>
    public void createPet(CollectObj item, int isPet2) => NotBuilt.Yet();
}
