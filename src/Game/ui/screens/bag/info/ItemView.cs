namespace EmberWilds;

/// <summary>
/// The window from which the player looks at an item's card, and the player's level. Both decide which buttons the
/// card has.
/// </summary>
public sealed record ItemView(int PlayerLevel)
{
    /// <summary>Who owns the item on the card: the values for <c>showType</c> in <c>showItemInfo</c>.</summary>
    public const int Own = 1,
        OtherPlayers = 2;

    /// <summary>What the pet list is open for.</summary>
    public const int NoPetList = 0,
        PetLoadout = 1,
        PetPicker = 2;

    /// <summary>Whether the item belongs to the player; false for the things of another player.</summary>
    public bool IsOwn { get; init; } = true;

    /// <summary>True when the item has a cell in the window behind the card. Quick keys and dismantling work through that cell.</summary>
    public bool HasCell { get; init; }
    public bool IsSurvival { get; init; }
    public bool HasShelter { get; init; }

    /// <summary>True while the store room is open.</summary>
    public bool IsStoreRoom { get; init; }

    /// <summary>True while the window of cores is open.</summary>
    public bool IsCoreWindow { get; init; }

    /// <summary>True while the list of the mech's wings is open.</summary>
    public bool IsWingList { get; init; }

    /// <summary>What the pet list is open for: <see cref="NoPetList"/>, <see cref="PetLoadout"/> or <see cref="PetPicker"/>.</summary>
    public int PetList { get; init; }

    /// <summary>The level of the follower whose sheet is open; null when none is.</summary>
    public int? FollowerLevel { get; init; }

    /// <summary>The slot of a deployed pet; -1 for any other item.</summary>
    public int PetSlot { get; init; } = -1;

    /// <summary>
    /// How far the slot in which the player wears the item was upgraded; null for items without such a slot.
    /// </summary>
    public BreakRecord? Break { get; init; }

    /// <summary>True for a weapon that isn't in the player's hands.</summary>
    public bool IsSpareWeapon { get; init; }
}
