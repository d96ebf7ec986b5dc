namespace EmberWilds.SpaceShooter;

/// <summary>Boss 3: the white glove, which winds up and punches across the field.</summary>
public sealed class AttackBoss_3 : AttackBoss;
