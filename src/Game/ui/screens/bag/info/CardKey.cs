namespace EmberWilds;

/// <summary>The keys that can stand beside the card of an owned item.</summary>
public enum CardKey
{
    Use,
    UseOne,
    UseTen,
    QuickKey,
    Dismantle,
    Lock,
    Unlock,

    ChangeFollowerGear,
    BreakGear,

    /// <summary>Raises a piece of gear by ten levels, see <see cref="GearRebuild"/>.</summary>
    Rebuild,

    DeployPet,
    RaisePet,
    StarPet,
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
    BreakCore,
    FitCore,
    RemoveCore,
    GoToCores,

    RaiseMechPart,
    RaiseFittedMechPart,
    FitMechPart,
    RaiseWing,
    GoToWings,

    BreakStone,
    BreakFirstStone,
    BreakSecondStone,
    MergeStones,
    MergeGems,
}
