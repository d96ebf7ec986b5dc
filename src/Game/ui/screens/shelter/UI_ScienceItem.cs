namespace EmberWilds;

/// <summary>Row of a list: science research.</summary>
public partial class UI_ScienceItem : Component;
