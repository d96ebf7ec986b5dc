namespace EmberWilds;

// What the character wears, holds and is followed by
public partial class V_Player
{
    public V_PlayerInput v_playerInput;

    /// <summary><paramref name="isPet2"/>: number of the pet, 1 to 4.</summary>
    public void createPet(CollectObj item, int isPet2) => NotBuilt.Yet();

    public void setCurSkin(int skinId) => NotBuilt.Yet();

    public void updateCurShootPoint(string pbKey) => NotBuilt.Yet();

    public void updateHandAnimByWeapon(string pbKey, bool isSetCur) => NotBuilt.Yet();
}
