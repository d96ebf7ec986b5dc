namespace EmberWilds.SpaceShooter;

/// <summary>Boss 1: the toll booth, which bobs up and down at the right edge.</summary>
public sealed class AttackBoss_1 : AttackBoss;
