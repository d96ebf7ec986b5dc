namespace EmberWilds.SpaceShooter;

/// <summary>Boss 2: the punch clock, which roves the field and fires between its moves.</summary>
public sealed class AttackBoss_2 : AttackBoss;
