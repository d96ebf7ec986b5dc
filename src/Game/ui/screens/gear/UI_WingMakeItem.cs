namespace EmberWilds;

/// <summary>Row of a list: wing making.</summary>
public partial class UI_WingMakeItem : Component;
