namespace EmberWilds;

/// <summary>The buttons that can stand beside the card of an owned item.</summary>
public enum CardKey
{
    /// <summary>Uses the item in the way that the text on the button says, such as eating or wearing it.</summary>
    Use,

    UseOne,
    UseTen,
    QuickKey,
    Dismantle,
    Lock,
    Unlock,

    ChangeFollowerGear,

    /// <summary>Upgrades the slot in which the gear is worn.</summary>
    BreakGear,

    /// <summary>Raises a piece of gear by ten levels.</summary>
    Rebuild,

    DeployPet,
    RaisePet,
    StarPet,

    /// <summary>Upgrades the slot in which the pet is deployed.</summary>
    BreakPet,

    ShowPetInShelter,

    /// <summary>Undoes a change of the pet's figure, so that the pet looks as it did at first.</summary>
    UndoPetLook,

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

    /// <summary>The large button on the card of a fitted part; does the same as <see cref="RaiseMechPart"/>.</summary>
    RaiseFittedMechPart,

    FitMechPart,
    RaiseWing,
    GoToWings,

    /// <summary>Gives a pink accessory another star.</summary>
    BreakStone,

    BreakFirstStone,
    BreakSecondStone,
    MergeStones,
    MergeGems,
}
