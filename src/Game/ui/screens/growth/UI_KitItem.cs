namespace EmberWilds;

/// <summary>Row of a list: kit window.</summary>
public partial class UI_KitItem : Component;
