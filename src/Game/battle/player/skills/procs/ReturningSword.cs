namespace EmberWilds;

/// <summary>Lets a yellow light sword turn back with less damage.</summary>
public static class ReturningSword
{
    private const float OutSeconds = 2,
        BackSeconds = 1.1f,
        HomingAfterSeconds = 1,
        HomingSeconds = 0.15f,
        GoneAfterSeconds = 1.2f,
        ShareLeft = 0.6f,
        HealedShare = 0.001f;

    /// <param name="damage">
    /// All swords of a volley share this damage, so each sword that turns back weakens the others, too.
    /// </param>
    public static void Plan(Component sword, DamageObj damage)
    {
        sword.After(
            OutSeconds,
            () =>
            {
                damage.damage = RoundUp.Share(ShareLeft, damage.damage);
                FlyHome(sword, BackSeconds);
            }
        );
        sword.After(OutSeconds + HomingAfterSeconds, () => FlyHome(sword, HomingSeconds));
        sword.After(OutSeconds + GoneAfterSeconds, () => Arrive(sword));
    }

    private static void FlyHome(Component sword, float seconds)
    {
        var home = Registry.Hero.Middle.Position;
        sword.Object.Angle = Bursts.Degrees(home - sword.Position);
        sword.World.Tweens.Kill(sword.Object);
        sword.World.Tweens.Move(sword.Object, home, seconds).Ease(Ease.Linear);
    }

    private static void Arrive(Component sword)
    {
        if (sword.IsSwitchedOn && !Registry.IsPlayerDead)
            HitProcs.HealPlayer(HealedShare);
        UltimatePool.despawn(sword.Object);
    }
}
