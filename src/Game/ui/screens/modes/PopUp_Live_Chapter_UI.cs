namespace EmberWilds;

/// <summary>Survival season window.</summary>
public partial class PopUp_Live_Chapter_UI : Component;
