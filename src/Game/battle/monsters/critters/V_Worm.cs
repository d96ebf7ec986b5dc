using Engine;

namespace EmberWilds;

/// <summary>A harmless critter.</summary>
public partial class V_Worm : Component;
