namespace EmberWilds;

/// <summary>Floor items.</summary>
public partial class V_Collect : Component;
