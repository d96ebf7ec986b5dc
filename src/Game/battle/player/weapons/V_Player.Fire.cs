namespace EmberWilds;

// The bullet leaves: its flash, its sound and the round that it costs
public partial class V_Player
{
    /// <summary>The light of a shot.</summary>
    public SceneObject shootLight;

    /// <summary>Carry the flashes, so that these keep up with a gun that runs; the mech has two.</summary>
    public SceneObject[] muzzlePoints = [];

    /// <summary>A shot's flash lights up what is near for a moment.</summary>
    public void shootLightNow()
    {
        shootLight.Active = Registry.ShowsEffects;
        After(FlashSeconds, _endFlash ??= () => shootLight.Active = false);
    }

    private void Fire(WeaponObj weapon)
    {
        var gun = GunInHand;
        if (!IsInLimitOrArchery)
            SpendRounds(weapon);
        if (gun.Flashes)
            shootLightNow();
        if (gun.Report.Length > 0)
            Audio_Util.Play(gun.Report);
        ShowMuzzle(barrel: 0, getShootPos(), WayOfShot(LastAim), gun.Look.Muzzle);
        if (FiresVolleys)
            FireVolleys();
        else
            FireAimedShot();
        if (IsInLimitOrArchery || weapon.RoundsInClip > 0)
            return;
        if (weapon.SpareRounds == 0)
            HeroWords.RemarkOn(HeroMoment.NoRounds);
        Reload();
    }

    /// <summary>The flash where a shot leaves; the number says at which of the muzzles.</summary>
    private void ShowMuzzle(int barrel, Vector2 at, Vector2 way, string effect)
    {
        if (!Registry.ShowsEffects)
            return;
        muzzlePoints[barrel].Position = at;
        World.Effects.Play(effect, angle: Facing.DegreesOf(way), on: muzzlePoints[barrel], important: true);
    }

    private static void SpendRounds(WeaponObj weapon)
    {
        int rounds = weapon.SpendShot(Registry.Player.Weapons.SlotInHand);
        if (weapon.AmmunitionStack is not { } stack)
            return;
        Registry.Player.SpendFrom(stack, rounds, isSaveNow: false);
        Registry.Player.Weapons.GiveUpRoundsBeyond(stack, stack.count); // another gun that fires the same kind mustn't count them any more
    }
}
