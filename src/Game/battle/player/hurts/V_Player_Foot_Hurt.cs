using Engine;

namespace EmberWilds;

/// <summary>The feet of a fighter, which feel what lies on the floor.</summary>
public partial class V_Player_Foot_Hurt : Component;
