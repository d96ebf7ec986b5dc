namespace EmberWilds;

/// <summary>Vending-machine event window.</summary>
public partial class V_Activity_AutoSell_UI : Component;
