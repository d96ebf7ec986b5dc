/*
 * Keeps the flags that tell whether an item is locked or in use; a change of the lock is saved at
 * once, while marking an item as worn only sets fields.
 */
namespace EmberWilds;

public partial class CollectObj
{
    public void lockItem() => Lock(true);

    public void unLockItem() => Lock(false);

    private void Lock(bool locked)
    {
        IsLocked = locked;
        SaveUtil.SavePlayerItemList();
    }

    public void MarkWorn(bool isWorn, bool byPlayer) => updateEquipType(isWorn, byPlayer);

    public void updateEquipType(bool isWorn, bool byPlayer)
    {
        IsWorn = isWorn;
        // An item that isn't worn can't count as worn by the player, whatever byPlayer says.
        IsWornByPlayer = isWorn && byPlayer;
    }

    public bool getEquipType() => IsWorn;

    public bool IsInUse =>
        IsWorn || IsBodyToolFitted || IsKitFitted || IsCoreFitted || IsInMech || IsWingFitted;
}
