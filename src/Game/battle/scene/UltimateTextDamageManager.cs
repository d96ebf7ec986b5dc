namespace EmberWilds;

/// <summary>Floating damage numbers.</summary>
public partial class UltimateTextDamageManager : Component;
