using Engine;

namespace EmberWilds;

/// <summary>A box in which a swing of the hero hurts.</summary>
public partial class V_NearWeapon : Component;
