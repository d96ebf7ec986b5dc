namespace EmberWilds;

/// <summary>Second UI root lifecycle.</summary>
public partial class V_Gameing_UI_Root_2 : Component;
