using Engine;

namespace EmberWilds;

/// <summary>A shot of a monster.</summary>
public partial class V_Monster_Bullet : Component;
