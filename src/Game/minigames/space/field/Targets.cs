namespace EmberWilds.SpaceShooter;

/// <summary>Tells what an object in the playing field is, by its name.</summary>
public static class Targets
{
    private const string Boss = "AttackBoss_",
        Carrier = "EnemyCarrierBase";

    public static bool IsHitByShots(string name) =>
        name is "EnemyStar" or "Shell" or "SmallEnemy" or "SerpentEnemy"
        || name.Contains(Carrier, StringComparison.Ordinal)
        || name.Contains(Boss, StringComparison.Ordinal);

    public static bool HurtsShip(string name) =>
        name is "EnemyStar" or "Enemybullet" or "Shell" or "SmallEnemy" or "SerpentEnemy" or "Enemy_Bullet"
        || name.Contains(Boss, StringComparison.Ordinal);

    /// <summary>Whether the object is a boss, or a part of the train, which is the fourth boss.</summary>
    public static bool IsBoss(string name) =>
        name == "SerpentEnemy" || name.Contains(Boss, StringComparison.Ordinal);

    public static bool IsBorder(string name) =>
        name is "TopBorderCollider" or "BotBorderCollider" or "LeftCollider";
}
