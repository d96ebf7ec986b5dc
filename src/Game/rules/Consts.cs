namespace EmberWilds;

/// <summary>The numbers that the rules and screens share.</summary>
/// <remarks>This file makes the class public. The content build compiles only the folder <c>consts</c>, so its class is internal.</remarks>
public static partial class Consts;
