namespace EmberWilds.SpaceShooter;

/// <summary>Who is who in the field: all recognise each other by their objects' names.</summary>
public static class Targets
{
    private const string Boss = "AttackBoss_",
        Carrier = "EnemyCarrierBase";

    /// <summary>The ship's shots burst on it.</summary>
    public static bool IsHitByShots(string name) =>
        name is "EnemyStar" or "Shell" or "SmallEnemy" or "SerpentEnemy"
        || name.Contains(Carrier, StringComparison.Ordinal)
        || name.Contains(Boss, StringComparison.Ordinal);

    /// <summary>It costs the ship.</summary>
    public static bool HurtsShip(string name) =>
        name is "EnemyStar" or "Enemybullet" or "Shell" or "SmallEnemy" or "SerpentEnemy" or "Enemy_Bullet"
        || name.Contains(Boss, StringComparison.Ordinal);

    /// <summary>A boss, or a part of the long one.</summary>
    public static bool IsBoss(string name) =>
        name == "SerpentEnemy" || name.Contains(Boss, StringComparison.Ordinal);

    /// <summary>Every border but the right one.</summary>
    public static bool IsBorder(string name) =>
        name is "TopBorderCollider" or "BotBorderCollider" or "LeftCollider";
}
