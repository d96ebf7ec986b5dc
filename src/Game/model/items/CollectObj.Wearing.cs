namespace EmberWilds;

// Locked, worn, identified: small questions about the state of an item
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

    /// <summary>It is told apart from others of its kind, which may have other values; of plain things only the number counts.</summary>
    public bool HasOwnValues => OwnKey.Length > 0;

    /// <summary>An orange piece whose quality the player hasn't been told yet.</summary>
    public bool IsUnidentified => OrangeQuality < 0;

    /// <summary>The pieces that sit in no socket.</summary>
    public int CountOutsideSockets => count - StoneCountInSockets - GemCountInSockets;
}
