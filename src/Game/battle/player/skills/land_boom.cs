using Engine;

namespace EmberWilds;

/// <summary>A land mine.</summary>
public partial class land_boom : Component;
