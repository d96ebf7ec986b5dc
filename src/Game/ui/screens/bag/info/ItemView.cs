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

    /// <summary>False for the things of another player.</summary>
    public bool IsOwn { get; init; } = true;

    /// <summary>The item has a cell in the window behind the card; quick keys and dismantling work through that.</summary>
    public bool HasCell { get; init; }
    public bool IsSurvival { get; init; }
    public bool HasShelter { get; init; }

    /// <summary>The store room is open.</summary>
    public bool IsStoreRoom { get; init; }

    /// <summary>The window of cores is open.</summary>
    public bool IsCoreWindow { get; init; }

    /// <summary>The list of the mech's wings is open.</summary>
    public bool IsWingList { get; init; }

    /// <summary><see cref="NoPetList"/>, <see cref="PetLoadout"/> or <see cref="PetPicker"/>.</summary>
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
