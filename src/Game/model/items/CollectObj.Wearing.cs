namespace EmberWilds;

// Locked, and worn by the player or a follower
public partial class CollectObj
{
    public void lockItem() => Lock(true);

    public void unLockItem() => Lock(false);

    private void Lock(bool locked)
    {
        IsLocked = locked;
        SaveUtil.SavePlayerItemList();
    }

    /// <summary>Worn by the player or by a follower, or taken off.</summary>
    public void MarkWorn(bool isWorn, bool byPlayer) => updateEquipType(isWorn, byPlayer);

    public void updateEquipType(bool isWorn, bool byPlayer)
    {
        IsWorn = isWorn;
        IsWornByPlayer = isWorn && byPlayer;
    }

    /// <inheritdoc cref="IsWorn"/>
    public bool getEquipType() => IsWorn;

    /// <summary>Worn, fitted or in a pet's slot, whatever its kind.</summary>
    public bool IsInUse =>
        IsWorn || IsBodyToolFitted || IsKitFitted || IsCoreFitted || IsInMech || IsWingFitted;
}
