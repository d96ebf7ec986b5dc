namespace EmberWilds;

/// <summary>Broadcast notice ticker.</summary>
public partial class V_Gameing_UI_Notice : Component;
