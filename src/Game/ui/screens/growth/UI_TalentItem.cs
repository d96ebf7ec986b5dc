namespace EmberWilds;

/// <summary>Row of a list: talents.</summary>
public partial class UI_TalentItem : Component;
