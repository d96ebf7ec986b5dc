namespace EmberWilds.SpaceShooter;

/// <summary>Boss 5: the ledger, which lets out its four carriers one after the other.</summary>
public sealed class AttackBoss_5 : AttackBoss;
