namespace EmberWilds;

/// <summary>Row of a list: mech making.</summary>
public partial class UI_JiJiaMakeItem : Component;
