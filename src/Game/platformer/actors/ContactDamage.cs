namespace EmberWilds.KorruEngine;

/// <summary>Makes a collider hurt everybody who touches it.</summary>
public sealed class ContactDamage : Component
{
    /// <summary>Health that a touch costs.</summary>
    public int amount;
    public bool willDamagePlayer,
        willDamageEnemies;
}
