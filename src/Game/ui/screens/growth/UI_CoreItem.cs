namespace EmberWilds;

/// <summary>Row of a list: core window.</summary>
public partial class UI_CoreItem : Component;
