namespace EmberWilds;

/// <summary>Row of a list: craftsmen.</summary>
public partial class UI_NpcMakerItem : Component;
