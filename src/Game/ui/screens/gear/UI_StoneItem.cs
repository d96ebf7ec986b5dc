namespace EmberWilds;

/// <summary>Row of a list: shared item cells.</summary>
public partial class UI_StoneItem : Component;
