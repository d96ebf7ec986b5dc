using Engine;

namespace EmberWilds;

/// <summary>Runs the fight against a chapter's boss.</summary>
public partial class Map_Area_Boss_Service : Component;
