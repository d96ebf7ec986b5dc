namespace EmberWilds;

/// <summary>Row of a list: shelter supply.</summary>
public partial class UI_SupplyItem : Component;
