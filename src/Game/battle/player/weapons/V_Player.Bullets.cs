namespace EmberWilds;

public partial class V_Player
{
    private const float AirScatter = 0.93f;
    private const int LinePercent = 5,
        ShotsForRing = 25,
        BoltsOfRing = 8;

    /// <summary>The angles between the aim and the barrels of each fist of the mech, in degrees.</summary>
    private static readonly float[] SalvoFan = [-4, 4, -13, 13, -23, 23];
    private const int PlainBarrels = 4;

    /// <summary>The least distance at which the shots of both fists meet, in world units.</summary>
    private const float NearestFocus = 1.8f;

    /// <summary>
    /// The templates of the player's shots: bullet, bolt, shotgun spray, beam, revolver bullet, machine gun's line, air
    /// cannon's shot, and two shots of the mech.
    /// </summary>
    public SceneObject bulletPb,
        bulletJianPb,
        bulletPenZiPb,
        bulletLightLine,
        bulletZuoLun,
        bulletM249Line,
        bulletKongQiPao,
        bulletJiJia1,
        bulletJiJia2;
    public ref SceneObject BoltTemplate => ref bulletJianPb;
    public ref SceneObject BulletTemplate => ref bulletPb;

    public SceneObject bulletKongQiPaoBoom;
    public ref SceneObject MechShotBurst => ref bulletKongQiPaoBoom;

    /// <summary>The templates of the flying swords that light blades set off.</summary>
    public SceneObject bulletGuangJian,
        bulletGuangJian_yellow,
        bulletGuangJian_red;
    public SceneObject bulletGuangJian_red_2;
    public ref SceneObject SplinterTemplate => ref bulletGuangJian_red_2;

    /// <summary>How many shots the player has fired since the gear set for guns last fired its ring of bolts.</summary>
    public int shootCountForEqGroup;

    private int _salvos;

    private SceneObject BulletInHand =>
        FamilyInHand switch
        {
            WeaponFamily.Revolver => bulletZuoLun,
            WeaponFamily.LightGun => bulletLightLine,
            WeaponFamily.AirCannon => bulletKongQiPao,
            WeaponFamily.Crossbow or WeaponFamily.RepeatingCrossbow => BoltTemplate,
            WeaponFamily.Shotgun or WeaponFamily.Blunderbuss => bulletPenZiPb,
            _ => BulletTemplate,
        };

    private void FireAimedShot()
    {
        var gun = GunInHand;
        var start = V_Bullet.StartOf(Middle.Position, getShootPos());
        bool scatters = FamilyInHand == WeaponFamily.AirCannon;
        var way = WayOfShot(scatters ? Scattered(LastAim) : LastAim, start);
        if (Launch(BulletInHand, start, way, look: gun.Look) is not { } bullet)
            return;
        bullet.IsMainShot = true;
        bullet.WeakensFirstMonster = FamilyInHand == WeaponFamily.Carbine;
        if (scatters)
            Launch(BulletInHand, start, WayOfShot(Scattered(LastAim), start), look: gun.Look);
        Util.shakeCamera(bullet.bullet_type == BulletKind.ShotgunSpray ? ShakeKind.HeavyShot : ShakeKind.Shot);
        if (gun.ThrowsCasing)
            Util.dropDanke(Object, getDankePos());
        if (FamilyInHand == WeaponFamily.MachineGun && Util.rndInt(0, 100) < LinePercent)
            Launch(bulletM249Line, start, way);
        CountForRing();
    }

    /// <summary>A random point around the target, more often close to it than far away.</summary>
    private Vector2 Scattered(Vector2 target)
    {
        float radius = Math.Min(AirScatter, Vector2.Distance(target, Middle.Position) / 2);
        Vector3 inBall;
        do inBall = new(Util.rndFloat(-1, 1), Util.rndFloat(-1, 1), Util.rndFloat(-1, 1));
        while (inBall.LengthSquared() > 1);
        return target + new Vector2(inBall.X, inBall.Y) * radius;
    }

    private void CountForRing()
    {
        if (Registry.Player.Equipment.GunSetStep < SetStep.ThreePieces)
            return;
        if (++shootCountForEqGroup < ShotsForRing)
            return;
        shootCountForEqGroup = 0;
        float aim = Facing.DegreesOf(LastAim - Middle.Position);
        for (int i = 0; i < BoltsOfRing; i++)
            Launch(BoltTemplate, Middle.Position, Facing.WayAt(aim + i * 360f / BoltsOfRing), isIce: true);
    }

    /// <summary>
    /// Fires the mech's salvo one time step after the blow, since a monster can be hurt only once in a step.
    /// </summary>
    public void JiJia1ShootNow() => After(Clock.StepSeconds, FireSalvo);

    private void FireSalvo()
    {
        if (!IsMech)
            return;
        bool isUpgraded = Registry.Player.Mech.MoreBullets != 0;
        int barrels = isUpgraded ? SalvoFan.Length : PlainBarrels;
        _salvos++;
        var focus = Middle.Position + _swingWay * Math.Max(_swingDistance, NearestFocus);
        for (int fist = 0; fist < muzzlePoints.Length; fist++)
        {
            var muzzle = Figure.PlaceOf(fist == 0 ? "muzzle_1" : "muzzle_2").Translation;
            float aim = Facing.DegreesOf(focus - muzzle);
            ShowMuzzle(fist, muzzle, focus - muzzle, "muzzle_mech");
            for (int i = 0; i < barrels; i++)
                Launch(
                    i < PlainBarrels ? bulletJiJia1 : bulletJiJia2,
                    muzzle,
                    Facing.WayAt(aim + SalvoFan[i])
                )?.Salvo = _salvos;
        }
        shootLightNow();
        Util.shakeCamera(ShakeKind.HeavyShot);
        Sound("kong_qi_pao_shoot");
    }

    /// <param name="look">The look of the gun; null = as the template has it.</param>
    private V_Bullet? Launch(
        SceneObject template,
        Vector2 from,
        Vector2 way,
        float damageFactor = 1,
        GunLook? look = null,
        bool isIce = false
    ) => V_Bullet.Launch(template, FighterId.Player, Middle.Position, from, way, damageFactor, look, isIce);
}
