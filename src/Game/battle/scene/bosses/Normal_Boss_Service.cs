using Engine;

namespace EmberWilds;

/// <summary>Runs the fight against a mode's boss.</summary>
public partial class Normal_Boss_Service : Component;
