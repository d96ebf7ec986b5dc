namespace EmberWilds;

/// <summary>Row of a list: pet centre.</summary>
public partial class UI_PetItem2 : Component;
