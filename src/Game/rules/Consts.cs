namespace EmberWilds;

/// <summary>The numbers that the rules and screens share. Only those without const or readonly change while the game runs.</summary>
/// <remarks>
/// The numbers stand in the folder <c>consts</c>, which the content build compiles too. Only this file says "public",
/// so the build's copy stays internal and tests that know both programs see one class.
/// </remarks>
public static partial class Consts;
