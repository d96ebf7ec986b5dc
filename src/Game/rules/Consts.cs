namespace EmberWilds;

/// <summary>The numbers that the rules and screens share. Nothing changes them while the game runs but those declared without readonly.</summary>
/// <remarks>
/// They stand in the folder <c>consts</c>, which the content build compiles too. Only this file says "public",
/// so the build's copy stays internal and tests that know both programs see one class.
/// </remarks>
public static partial class Consts;
