/*
 * Runs a gun shot in two halves joined by an animation. CheckShootNow tests the trigger and the
 * target, turns the player, stores the aim and starts the animation; ShootNow, called from that
 * animation, spends rounds, shows and sounds the shot and launches the bullets. ShootEnd closes
 * the shot and may lead to the next. isShooting is raised in the first half and blocks a second
 * trigger pull meanwhile, and LastAim and shootTarDis carry the aim across the gap.
 */
namespace EmberWilds;

// The attack button starts an animation, and the animation fires the shot
public partial class V_Player
{
    private const float FlashSeconds = 0.04f;

    public bool isShooting;
    public Vector2 shootTarPos;
    public ref Vector2 LastAim => ref shootTarPos;

    /// <summary>The distance at which the last shot was aimed.</summary>
    public float shootTarDis;

    public SceneObject shootLight;
    public SceneObject[] muzzlePoints = [];

    private Action? _endFlash;

    public Gun GunInHand => Gun.Of(FamilyInHand);

    /// <summary>
    /// Not a silent test: an empty gun clicks and a missing target is announced, just as when a
    /// shot is really tried.
    /// </summary>
    public bool checkCanShoot() => TryTrigger() && TargetOfShot() != null;

    /// <summary>Returns whether the gun can fire now. An empty one clicks, and the player is told.</summary>
    private bool TryTrigger()
    {
        if (Clock.Now < NextAttackAt || IsReloading || isShooting || BarrelHand == null)
            return false;
        if (Registry.Player.Weapons is not { SlotInHand: > EquipType.Melee, InHand: { } weapon })
            return false;
        if (!IsInLimitOrArchery && weapon.RoundsInClip < 1)
        {
            ClickDry();
            return Refuse(GunIsEmpty, seconds: 3);
        }
        return true;
    }

    private SortLiveUtil? TargetOfShot()
    {
        var target = findNearTarget();
        if (target == null)
            RefuseForTarget("附近没有目标");
        return target;
    }

    /// <summary>Shoots at the nearest target.</summary>
    public bool CheckShootNow()
    {
        // The trigger is tested first, so the search for a target runs only when the gun can fire,
        // and a refusal gives at most one message.
        if (!TryTrigger() || TargetOfShot() is not { } target)
            return false;
        Movement.dirToOneObject(target);
        EnterFight();
        isShooting = KeepsFacingTarget = true;
        checkShootFightingTip = ShootingStanceSeconds;
        PullTrigger();
        WaitForNextShot();
        LastAim = target.Middle!.Position;
        shootTarDis = Util.DistanceToPlayer(target.Feet!.Position);
        Movement.playAttackAnim(V_PlayerInput.Shot, step: 0, LastAim);
        return true;
    }

    /// <summary>Called by the shot's animation.</summary>
    public void ShootNow()
    {
        if (Registry.IsChangingWeapon)
            return;
        if (Registry.Player.Weapons.InHand is not { Record.type: not EquipType.Melee } weapon)
        {
            // Nothing is fired, so the flag is lowered here and TryTrigger no longer refuses
            // because of it.
            isShooting = false;
            return;
        }
        try
        {
            Fire(weapon);
        }
        catch (Exception error)
        {
            Log.Error("the shot fails", error);
        }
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
        // The rounds are already spent, so this sees the clip after the shot: if the last round
        // has just gone, it reads 0 and the reload starts without another pull of the trigger.
        if (IsInLimitOrArchery || weapon.RoundsInClip > 0)
            return;
        if (weapon.SpareRounds == 0)
            HeroWords.RemarkOn(HeroMoment.NoRounds);
        Reload();
    }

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
        Registry.Player.Weapons.GiveUpRoundsBeyond(stack, stack.count); // another gun with the same ammunition mustn't count the spent rounds any more
    }

    public void shootLightNow()
    {
        shootLight.Active = Registry.ShowsEffects;
        // The delegate is made at the first flash and kept, so later shots don't allocate a new
        // one.
        After(FlashSeconds, _endFlash ??= () => shootLight.Active = false);
    }

    public void ShootEnd(bool mayFireAgain)
    {
        // Must come before CheckAttack, because TryTrigger refuses as long as the flag is set.
        isShooting = false;
        Movement.TakeWeaponAskedFor();
        if (mayFireAgain)
            CheckAttack();
    }
}
