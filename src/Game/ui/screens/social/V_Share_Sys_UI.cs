namespace EmberWilds;

/// <summary>Share window.</summary>
public partial class V_Share_Sys_UI : Component;
