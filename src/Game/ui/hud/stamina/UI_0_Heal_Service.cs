using Engine;

namespace EmberWilds;

/// <summary>The bar of stamina.</summary>
public partial class UI_0_Heal_Service : Component;
