namespace EmberWilds.KorruEngine;

/// <summary>Lets a collider hurt the player, the enemies or both when they touch it.</summary>
public sealed class ContactDamage : Component
{
    public int amount;
    public bool willDamagePlayer,
        willDamageEnemies;
}
