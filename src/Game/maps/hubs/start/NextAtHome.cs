using static EmberWilds.System_Name_All;

namespace EmberWilds;

/// <summary>What a player who comes home can do next.</summary>
/// <param name="HasExtended">Whether the shelter's first extension stands, or is being built.</param>
/// <param name="Opened">The facilities that have just opened, except those to which the arrow has already led him.</param>
/// <param name="IsNewcomer">Whether he still plays the first difficulty.</param>
public readonly record struct NextAtHome(
    bool HasExtended,
    IReadOnlyCollection<System_Name_All> Opened,
    bool IsNewcomer
)
{
    /// <summary>The facility to which the arrow leads; null for none.</summary>
    public System_Name_All? Facility =>
        !HasExtended ? baseCiryInfo
        : Opened.Count > 0 ? Opened.First()
        : IsNewcomer ? chapter_select
        : null;
}
