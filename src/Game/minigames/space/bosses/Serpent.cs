namespace EmberWilds.SpaceShooter;

/// <summary>Boss 4: the last train, whose head hunts the ship and whose cars follow.</summary>
public sealed class Serpent : AttackBoss;
