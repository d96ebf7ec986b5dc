namespace EmberWilds;

/// <summary>The numbers that the rules and screens share. Only those without const or readonly change while the game runs.</summary>
/// <remarks>
/// The numbers stand in the folder <c>consts</c>, which the content build compiles, too. It leaves out this file, which
/// makes the class public. So tests that use the game and the content build see only the game's class.
/// </remarks>
public static partial class Consts;
