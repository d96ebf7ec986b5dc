namespace EmberWilds;

// Locks an item, or marks it as worn by the player or a follower
public partial class CollectObj
{
    public void lockItem() => Lock(true);

    public void unLockItem() => Lock(false);

    private void Lock(bool locked)
    {
        IsLocked = locked;
        SaveUtil.SavePlayerItemList();
    }

    /// <summary>Notes whether the item is worn, and whether by the player or by a follower.</summary>
    public void MarkWorn(bool isWorn, bool byPlayer) => updateEquipType(isWorn, byPlayer);

    public void updateEquipType(bool isWorn, bool byPlayer)
    {
        IsWorn = isWorn;
        IsWornByPlayer = isWorn && byPlayer;
    }

    /// <inheritdoc cref="IsWorn"/>
    public bool getEquipType() => IsWorn;

    /// <summary>Whether the item is worn or fitted anywhere. For a pet: whether it is in a slot.</summary>
    public bool IsInUse =>
        IsWorn || IsBodyToolFitted || IsKitFitted || IsCoreFitted || IsInMech || IsWingFitted;
}
