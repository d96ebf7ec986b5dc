namespace EmberWilds;

// He is put somewhere, with those who come along
public partial class V_Player
{
    /// <summary>Puts him there; <see cref="WhoComesAlong"/> has who else is brought.</summary>
    public void setPlayerPos(Vector2 place, int whoComesAlong)
    {
        Position = place;
        if (whoComesAlong == WhoComesAlong.All)
            BringCompany();
        // Off and on again: the zones of the new place see him enter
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

    /// <summary>His feet feel again what they stand on.</summary>
    public void resetHurtBox() => Feet.Active = true;
}
