namespace EmberWilds;

/// <summary>Row of a list: mech enhancement and break.</summary>
public partial class UI_Ji_Jia_Enhance_Item : Component;
