/*
 * Carries out one shot of the gun in hand, from spending rounds through flash, sound and muzzle
 * effect to the bullets. Fire spends before it looks at RoundsInClip, so the shot that empties the
 * clip starts the reload itself. In limit challenge and archery it neither spends rounds nor
 * reloads.
 */
namespace EmberWilds;

public partial class V_Player
{
    public SceneObject shootLight;
    public SceneObject[] muzzlePoints = [];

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
        // Reached without spare rounds too; changeDanjia then goes on only if DemandReload allows
        // it.
        Reload();
    }

    private void ShowMuzzle(int barrel, Vector2 at, Vector2 way, string effect)
    {
        if (!Registry.ShowsEffects)
            return;
        // Moved first, because the effect is played on this point.
        muzzlePoints[barrel].Position = at;
        World.Effects.Play(effect, angle: Facing.DegreesOf(way), on: muzzlePoints[barrel], important: true);
    }

    private static void SpendRounds(WeaponObj weapon)
    {
        int rounds = weapon.SpendShot(Registry.Player.Weapons.SlotInHand);
        if (weapon.AmmunitionStack is not { } stack)
            return;
        // Not saved here, since changeDanjia saves the rounds when a reload starts.
        Registry.Player.SpendFrom(stack, rounds, isSaveNow: false);
        Registry.Player.Weapons.GiveUpRoundsBeyond(stack, stack.count); // another gun with the same ammunition mustn't count the spent rounds any more
    }
}
