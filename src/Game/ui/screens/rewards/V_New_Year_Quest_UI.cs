namespace EmberWilds;

/// <summary>New-Year quest window.</summary>
public partial class V_New_Year_Quest_UI : Component;
