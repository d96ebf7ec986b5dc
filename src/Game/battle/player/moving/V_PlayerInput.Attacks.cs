namespace EmberWilds;

public partial class V_PlayerInput
{
    public const string Swing = "near";

    public const string Shot = "shoot";

    private const float MechSwingSpeed = 2.1f;

    /// <summary>How far the arms can turn the gun out of its pose, in degrees.</summary>
    private const float ReachOfArms = 70;

    private bool _gunIsUp;
    private float _lowersAt;

    /// <summary>The <see cref="Facing"/> of the last shot.</summary>
    private int _facingOfShot;

    /// <summary>The angle of the barrel in its pose, before it is aimed, in degrees.</summary>
    private float _barrelAtRest;

    private static WeaponObj? Weapon => Registry.Player.Weapons.InHand;

    /// <summary>The key of the weapon's family, such as "ak2".</summary>
    private static string FamilyKey => Weapon?.Item.Record.pb_key ?? "";

    public string getCurWeaponStr() =>
        Registry.Player.Weapons.SlotInHand switch
        {
            EquipType.Melee => "near",
            EquipType.Handgun => "usp",
            EquipType.LongGun => "ak",
            _ => "",
        };

    public string getCurWeaponStrForBody() =>
        FamilyKey switch
        {
            "ak2" or "ak3" or "ak6" or "ak7" => "gun_default",
            "ak4" => "ak_4",
            _ => getCurWeaponStr(),
        };

    public string getCurWeaponStrForHandA() =>
        FamilyKey is "ak2" or "ak3"
            ? "ak_A_default"
            : HeroStates.Of(view: "", action: "", getCurWeaponStr(), hand: "_A");

    /// <param name="attackType">The kind of attack: <see cref="Swing"/> or <see cref="Shot"/>.</param>
    /// <param name="step">The number of the swing in its combo, 1 to 3.</param>
    public void playAttackAnim(string attackType, int step, Vector2 target)
    {
        if (attackType == Swing)
            PlaySwing(HeroStates.Step(step));
        else
            PlayShot(target);
    }

    private void PlaySwing(string step)
    {
        string view = getAnimStartName();
        _gunIsUp = false;
        PlayBody(HeroStates.Of(view, "attack_idle_step", step), from: 0);
        player.ShowHands(HandsShown.Main);
        player.playHandAnim(HeroStates.Of(view, "attack_idle_near_step_", step), startProgress: 0);
        checkSpeedAndFlip();
        float speed = player.BladeInHand.ClipSpeed * Haste(Consts.MeleeHasteInRage);
        SetSpeed(player.IsMech ? MechSwingSpeed : speed);
    }

    private void PlayShot(Vector2 target)
    {
        if (player is not { GripHand: { } grip, BarrelHand: { } barrel })
            return;
        string view = getAnimStartName();
        string action = isMoveing ? "attack_move_" : "attack_idle_";
        grip.Play(HeroStates.Of(view, action, getCurWeaponStrForHandA()), from: 0);
        barrel.Play(HeroStates.Of(view, action, getCurWeaponStr(), "_B"), from: 0);
        var gun = player.GunInHand;
        grip.Speed = barrel.Speed = gun.Speed * Haste(gun.FasterInRage);

        _gunIsUp = true;
        _facingOfShot = playerDir;
        _lowersAt = Clock.Now + V_Player.ShootingStanceSeconds;
        player.ShowHands(HandsShown.Gun);
        ShowStance();

        barrel.Turn("gun", degrees: 0);
        _barrelAtRest = Facing.DegreesOf(player.BarrelWay);
        checkHandAngel(target);
    }

    private string StandingShot(string view) => HeroStates.Of(view, "attack_idle_", getCurWeaponStrForBody());

    /// <summary>The speed of an attack's animation; 1 = usual.</summary>
    private static float Haste(float rageRate)
    {
        var record = Registry.Player;
        return (1 + record.curAtkSpeedRateAdd) * (record.IsRaging ? 1 + rageRate : 1);
    }

    public void checkHandAngel(Vector2 target)
    {
        if (player is not { GripHand: { } grip, BarrelHand: { } barrel })
            return;
        // Done twice, because the way of the shot begins at the muzzle, which moves with the gun
        for (int round = 0; round < 2; round++)
        {
            float wanted = Facing.DegreesOf(player.WayOfShot(target));
            float turn = Math.Clamp(
                MathF.IEEERemainder(wanted - _barrelAtRest, 360),
                -ReachOfArms,
                ReachOfArms
            );
            if (Facing.IsMirrored(playerDir))
                turn = -turn;
            grip.Turn("gun", turn);
            barrel.Turn("gun", turn);
        }
    }

    private void FollowAim()
    {
        if (!_gunIsUp)
            return;
        if (player.isShooting || Clock.Now < _lowersAt)
        {
            checkHandAngel(player.LastAim);
            return;
        }
        LowerGun();
        RefreshPose();
    }

    public void LowerGun() => _gunIsUp = false;
}
