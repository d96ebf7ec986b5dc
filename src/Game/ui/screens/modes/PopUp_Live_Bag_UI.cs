namespace EmberWilds;

/// <summary>Survival bag window.</summary>
public partial class PopUp_Live_Bag_UI : Component;
