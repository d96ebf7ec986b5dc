namespace EmberWilds;

/// <summary>Holiday event window.</summary>
public partial class V_Activity_Holiday_UI : Component;
