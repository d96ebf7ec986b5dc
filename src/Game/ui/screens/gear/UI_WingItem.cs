namespace EmberWilds;

/// <summary>Row of a list: wardrobe.</summary>
public partial class UI_WingItem : Component;
