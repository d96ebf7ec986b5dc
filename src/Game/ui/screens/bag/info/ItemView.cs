namespace EmberWilds;

/// <summary>The window from which the player looks at an item's card, and the player's level.</summary>
public sealed record ItemView(int PlayerLevel)
{
    /// <summary>Who owns the item on the card: the values for <c>showType</c> in <c>showItemInfo</c>.</summary>
    public const int Own = 1,
        OtherPlayers = 2;

    /// <summary>What the pet list is open for.</summary>
    public const int NoPetList = 0,
        PetLoadout = 1,
        PetPicker = 2;

    public bool IsOwn { get; init; } = true;

    /// <summary>True when the item has a cell in the window behind the card.</summary>
    public bool HasCell { get; init; }
    public bool IsSurvival { get; init; }
    public bool HasShelter { get; init; }

    public bool IsStoreRoom { get; init; }

    public bool IsCoreWindow { get; init; }

    public bool IsWingList { get; init; }

    /// <summary>What the pet list is open for: <see cref="NoPetList"/>, <see cref="PetLoadout"/> or <see cref="PetPicker"/>.</summary>
    public int PetList { get; init; }

    /// <summary>The level of the follower whose sheet is open; null when none is.</summary>
    public int? FollowerLevel { get; init; }

    /// <summary>The slot of a deployed pet; -1 for any other item.</summary>
    public int PetSlot { get; init; } = -1;

    /// <summary>The upgrades of the slot in which the item is worn; null for items without such a slot.</summary>
    public BreakRecord? Break { get; init; }

    /// <summary>True for a weapon that isn't in the player's hands.</summary>
    public bool IsSpareWeapon { get; init; }
}
