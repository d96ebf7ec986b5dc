namespace EmberWilds;

/// <summary>The keys that can stand beside the card of an owned item.</summary>
public enum CardKey
{
    /// <summary>Eats, wears, opens, identifies or moves it; the key says which.</summary>
    Use,

    /// <summary>Opens one of many boxes.</summary>
    UseOne,

    UseTen,
    QuickKey,
    Dismantle,
    Lock,
    Unlock,

    ChangeFollowerGear,

    /// <summary>Advances the slot in which the gear is worn.</summary>
    BreakGear,

    /// <summary>Raises a piece of gear by ten levels, see <see cref="GearRebuild"/>.</summary>
    Rebuild,

    DeployPet,
    RaisePet,

    /// <summary>Gives the pet another star.</summary>
    StarPet,

    /// <summary>Advances the slot in which the pet is deployed.</summary>
    BreakPet,

    ShowPetInShelter,
    UndoPetLook,

    // Devices and sets of parts: both are worn, and have a skill
    RaiseBodyTool,
    FitBodyTool,
    RemoveBodyTool,
    RaiseKit,
    FitKit,
    RemoveKit,

    MergeCores,

    /// <summary>Gives a pink core another star.</summary>
    BreakCore,

    FitCore,
    RemoveCore,
    GoToCores,

    RaiseMechPart,
    RaiseFittedMechPart,
    FitMechPart,
    RaiseWing,
    GoToWings,

    /// <summary>Gives a pink stone another star.</summary>
    BreakStone,

    /// <summary>Gives the stone in the item's first socket another star.</summary>
    BreakFirstStone,

    /// <summary>Gives the stone in the item's second socket another star.</summary>
    BreakSecondStone,

    MergeStones,
    MergeGems,
}
