namespace EmberWilds;

/// <summary>Who looks at an item's card, and from which window.</summary>
public sealed record ItemView(int PlayerLevel)
{
    /// <summary>The kinds of <c>showItemInfo</c>.</summary>
    public const int Own = 1,
        OtherPlayers = 2;

    /// <summary>The kinds of the pet list.</summary>
    public const int NoPetList = 0,
        PetLoadout = 1,
        PetPicker = 2;

    public bool IsOwn { get; init; } = true;

    /// <summary>The item has a cell in the window behind the card; quick keys and dismantling work through that.</summary>
    public bool HasCell { get; init; }
    public bool IsSurvival { get; init; }
    public bool HasShelter { get; init; }
    public bool IsStoreRoom { get; init; }
    public bool IsCoreWindow { get; init; }
    public bool IsWingList { get; init; }
    public int PetList { get; init; }

    /// <summary>The level of the follower whose sheet is open.</summary>
    public int? FollowerLevel { get; init; }

    /// <summary>The slot of a deployed pet; -1 for any other item.</summary>
    public int PetSlot { get; init; } = -1;

    /// <summary>The break record of the slot in which the player carries the item.</summary>
    public BreakRecord? Break { get; init; }

    /// <summary>A weapon that is carried, but not held.</summary>
    public bool IsSpareWeapon { get; init; }
}
