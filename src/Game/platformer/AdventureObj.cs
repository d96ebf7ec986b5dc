namespace EmberWilds;

/// <summary>Adventure level select, result and ranking.</summary>
public partial class AdventureObj;
