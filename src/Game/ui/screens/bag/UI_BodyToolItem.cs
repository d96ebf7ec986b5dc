namespace EmberWilds;

/// <summary>Row of a list: body-tool list.</summary>
public partial class UI_BodyToolItem : Component;
