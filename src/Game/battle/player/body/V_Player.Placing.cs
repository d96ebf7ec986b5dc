namespace EmberWilds;

public partial class V_Player
{
    public void setPlayerPos(Vector2 place, int whoComesAlong)
    {
        Position = place;
        if (whoComesAlong == WhoComesAlong.All)
            BringCompany();
        // Turned off and on again, so that the zones of the new place see the player enter
        Feet.Active = false;
        Feet.Active = true;
    }

    private void BringCompany()
    {
        if (FirstPetExists())
        {
            showPet();
            resetPetPos();
            resetPetPos2();
            resetPetPos3();
            resetPetPos4();
        }
        if (isHasFollowerFight())
        {
            ShowFollowers();
            PlaceFollower();
            PlaceSecondFollower();
        }
    }

    public void resetHurtBox() => Feet.Active = true;
}
