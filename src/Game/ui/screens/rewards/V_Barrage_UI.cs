namespace EmberWilds;

/// <summary>Name barrage.</summary>
public partial class V_Barrage_UI : Component;
