namespace EmberWilds.KorruEngine;

/// <summary>Makes a collider hurt whoever touches it.</summary>
public sealed class ContactDamage : Component
{
    public int amount;
    public bool willDamagePlayer,
        willDamageEnemies;
}
