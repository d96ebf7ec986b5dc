namespace EmberWilds;

/// <summary>The numbers that the rules and screens share.</summary>
/// <remarks>This file makes the class public for the game. The content build compiles only the folder <c>consts</c>.</remarks>
public static partial class Consts;
