namespace EmberWilds;

/// <summary>Moves the player's character and plays the poses of its body.</summary>
public partial class V_PlayerInput : Component
{
    /// <summary>1 to 8; 3 looks up, away from the camera.</summary>
    public int playerDir = 3;

    /// <summary>Asks for the weapon of a slot; the answer may be no.</summary>
    public void changeCurUseWeapon(int num) => NotBuilt.Yet();

    public void stopMove() => NotBuilt.Yet();

    public void syncWingSort() => NotBuilt.Yet();
}
