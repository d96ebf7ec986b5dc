/*
 * Answers calls about pets, followers and the other player's place through NotBuilt.Yet alone. The
 * members keep no state and drop their isInRoom arguments, and the two queries take their result
 * from NotBuilt.Yet<bool>. Nothing here depends on an order of calls.
 */
namespace EmberWilds;

public partial class V_Player
{
    public void showPet() => NotBuilt.Yet();

    public bool isHasPet() => NotBuilt.Yet<bool>();

    public bool isHasFollowerFight() => NotBuilt.Yet<bool>();

    public void showFollowerFight() => NotBuilt.Yet();

    public void resetPetPos(bool isInRoom) => NotBuilt.Yet();

    public void resetPetPos2(bool isInRoom) => NotBuilt.Yet();

    public void resetPetPos3(bool isInRoom) => NotBuilt.Yet();

    public void resetPetPos4(bool isInRoom) => NotBuilt.Yet();

    public void resetFollowerFightPos(bool isInRoom) => NotBuilt.Yet();

    public void resetFollowerFightPos2(bool isInRoom) => NotBuilt.Yet();

    public void hidePet() => NotBuilt.Yet();

    public void hideFollowerFight() => NotBuilt.Yet();

    public void resetOtherPlayerPos(bool isInRoom) => NotBuilt.Yet();

    public void RestartCompany() => NotBuilt.Yet();

    public void GatherCompany(bool isInRoom) => NotBuilt.Yet();
}
