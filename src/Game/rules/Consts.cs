namespace EmberWilds;

/// <summary>The numbers that the rules and screens share.</summary>
/// <remarks>The content build compiles the folder <c>consts</c>, too, but not this file, which makes the class public.</remarks>
public static partial class Consts;
