namespace EmberWilds;

// A shot: the button begins its clip, the clip lets the bullet go and asks for the next
public partial class V_Player
{
    private const float FlashSeconds = 0.04f,
        DryClickSeconds = 0.4f;

    /// <summary>Ink and air beyond the muzzle of a drawn gun, in drawing units.</summary>
    private const float EdgeOfPicture = 5;

    /// <summary>A shot that comes at most so late was held up by the frame, and the next one makes up for it.</summary>
    private const float LongestDelay = 0.07f;

    /// <summary>He has pulled the trigger, and the bullet hasn't left yet.</summary>
    public bool isShooting;

    /// <summary>Where the last shot was aimed.</summary>
    public Vector2 shootTarPos;

    /// <summary>How far away that was, in the modes with volleys.</summary>
    public float shootTarDis;

    /// <summary>The light of a shot.</summary>
    public SceneObject shootLight;

    /// <summary>Carry the flashes, so that these keep up with a gun that runs; the mech has two.</summary>
    public SceneObject[] muzzlePoints = [];

    /// <summary>The hand whose muzzle the bullets leave.</summary>
    private Figure? _gunHand;
    private float _nextDryClick;
    private Action? _lateTrigger,
        _endFlash;

    public Gun GunInHand => Gun.Of(FamilyInHand);

    /// <summary>Where the barrel points; guns are drawn looking left.</summary>
    public Vector2 BarrelWay => Vector2.TransformNormal(-Vector2.UnitX, Muzzle);

    /// <summary>The family says how high the barrel lies, the gun itself how far it reaches.</summary>
    private Matrix3x2 Muzzle
    {
        get
        {
            var hand = _gunHand ?? Figure;
            var usual = hand.PlaceOf("muzzle");
            var grip = hand.PlaceOf("gun_art");
            if (hand.GivenArt("gun_art") is not { } gun || !Matrix3x2.Invert(grip, out var toGrip))
                return usual;
            float reach = World.Pictures[gun].Pivot.X - EdgeOfPicture,
                height = Vector2.Transform(usual.Translation, toGrip).Y;
            return Matrix3x2.CreateTranslation(-reach, height) * grip;
        }
    }

    /// <summary>Where his shots leave the gun.</summary>
    public Vector2 getShootPos() => Muzzle.Translation;

    /// <summary>The ground below the gun: a casing jumps from there by itself.</summary>
    public Vector2 getDankePos()
    {
        const float alongTheGun = 0.4f;
        return Position + Vector2.Lerp(Middle.Position, getShootPos(), alongTheGun) - Middle.Position;
    }

    /// <summary>His shots leave the gun of this family from now on.</summary>
    public void updateCurShootPoint(string familyKey) =>
        _gunHand = handBGameObjectDict.GetValueOrDefault(familyKey, _gunHand!);

    /// <summary>From the muzzle to a point; or from the body, when the point is so near that the muzzle may be beyond it.</summary>
    public Vector2 WayOfShot(Vector2 target) => WayOfShot(target, getShootPos());

    private Vector2 WayOfShot(Vector2 target, Vector2 start)
    {
        var fromBody = target - Middle.Position;
        if (fromBody == default)
            return Facing.WayOf(Movement.playerDir);
        return fromBody.Length() < GunInHand.NearLimit ? fromBody : target - start;
    }

    public bool checkCanShoot() => IsReadyToShoot() && TargetOfShot() != null;

    private bool IsReadyToShoot()
    {
        if (Clock.Now < NextAttackAt || IsReloading || isShooting || BarrelHand == null)
            return false;
        if (Registry.Player.Weapons is not { SlotInHand: > EquipType.Melee, InHand: { } weapon })
            return false;
        if (!IsInLimitOrArchery && weapon.RoundsInClip < 1)
        {
            ClickDry();
            return Refuse("子弹耗尽，无法射击！", seconds: 3);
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

    /// <summary>Begins a shot at the nearest target; false when he can't.</summary>
    public bool CheckShootNow()
    {
        if (!IsReadyToShoot() || TargetOfShot() is not { } target)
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

    /// <summary>Called by the clip as the bullet leaves.</summary>
    public void ShootNow()
    {
        if (Registry.IsChangingWeapon)
            return;
        if (Registry.Player.Weapons.InHand is not { Record.type: not EquipType.Melee } weapon)
        {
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

    /// <summary>The gun stays up for a moment, whether another shot follows or not.</summary>
    public void ShootEnd(bool mayFireAgain)
    {
        isShooting = false;
        Movement.TakeWeaponAskedFor();
        if (mayFireAgain)
            CheckAttack();
    }

    /// <summary>The flash of a shot lights up what is near, for a moment.</summary>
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

    private void PullTrigger()
    {
        var gun = GunInHand;
        if (gun.TriggerDelay > 0)
            After(gun.TriggerDelay, _lateTrigger ??= () => Sound(GunInHand.Trigger));
        else
            Sound(gun.Trigger);
    }

    private void WaitForNextShot()
    {
        var record = Registry.Player;
        bool firesFurtherVolleys =
            FiresVolleys && WeaponFamily.IsCrossbow(FamilyInHand) && record.RunBuffs.FurtherVolleys >= 1;
        float wait = Registry.Player.Weapons.InHand!.SecondsBetweenAttacks;
        float interval = GunInHand.Interval(
            wait,
            record.IsRaging,
            firesFurtherVolleys,
            record.curAtkSpeedRateAdd
        );
        // A held gun keeps its pace at any frame rate
        float dueAt = Clock.Now - NextAttackAt <= LongestDelay ? NextAttackAt : Clock.Now;
        NextAttackAt = dueAt + Math.Max(interval, Gun.ShortestInterval);
    }

    /// <summary>A held key asks fifty times a second.</summary>
    private void ClickDry()
    {
        if (Clock.Now < _nextDryClick)
            return;
        _nextDryClick = Clock.Now + DryClickSeconds;
        Audio_Util.Play("nullBullet");
    }
}
