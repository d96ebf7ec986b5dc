namespace EmberWilds;

// The events of a follower's animation decide whether he deals a blow or a shot
public partial class V_FollowerFight
{
    private const float BlowSeconds = 0.1f;
    private const int BlowsForBurst = 20,
        ShotsForRing = 25;

    /// <summary>The colliders of the farmer's blow; null for all other followers.</summary>
    public Collider? nearWeaponBoxUp,
        nearWeaponBoxDown;
    public SceneObject shootPointUp,
        shootPointDown,
        dankePointUp,
        dankePointDown;

    /// <summary>The template of a charged arrow.</summary>
    public SceneObject girl_skill_jian;

    /// <summary>Whether talents have made the next shot critical.</summary>
    public bool nextShootMustBaoJi;

    /// <summary>Whether talents let the next shot do three times the damage.</summary>
    public bool nextShootMustBaoJiX3;

    /// <summary>Whether the follower's shots fly as charged arrows.</summary>
    public bool nextShootCombo5;
    public int canCast210Count;
    public ref int SureCriticals => ref canCast210Count;

    /// <summary>How many shots and blows the follower has dealt since his gear sets last fired their bolts.</summary>
    public int shootCountForEqGroup,
        nearCountForEqGroup;

    private int Family => Stats.InHand?.Record.sub_type ?? WeaponFamily.Rifle;

    private SceneObject Bullet =>
        Family switch
        {
            WeaponFamily.Crossbow when nextShootMustBaoJi || nextShootJianYu || nextShootCombo5 =>
                girl_skill_jian,
            WeaponFamily.Crossbow => Registry.Hero.BoltTemplate,
            WeaponFamily.Shotgun => Registry.Hero.bulletPenZiPb,
            _ => Registry.Hero.BulletTemplate,
        };

    public override void attackNow()
    {
        if (!MayAttack)
            return;
        isAttacking = true;
        FaceTarget();
        if (checkCastSkillNow())
            return;
        playAnim("attack");
        anim.Speed = AttackSpeed;
    }

    public Vector2 getShootPos() => (LooksDown ? shootPointDown : shootPointUp).Position;

    /// <summary>Where the case of a cartridge leaves the follower's gun.</summary>
    public Vector2 getDankePos() => (LooksDown ? dankePointDown : dankePointUp).Position;

    public void enableNearAttackBox() => nearAttackNow();

    public void endNearAttack() => EndAttack();

    public void enableShootAttack() => shootNow();

    public void endShootAttack() => EndAttack();

    public void nearAttackNow()
    {
        if (IsFarmer)
            Audio_Util.Play("womanB_attacking", Object);
        var blow = (LooksDown ? nearWeaponBoxDown : nearWeaponBoxUp)!;
        blow.Enabled = true;
        After(BlowSeconds, () => blow.Enabled = false);
        if (Stats.Gear.BladeAndShieldSetStep >= SetStep.ThreePieces && ++nearCountForEqGroup >= BlowsForBurst)
            LooseBurst();
    }

    public void shootNow()
    {
        if (!IsFarmer)
            Audio_Util.Play(Who == FollowerFight_All_Pb.Cowboy ? "m4a1_shoot" : "shi_zi_gong_shoot", Object);
        bool isRain = nextShootJianYu;
        ShowMuzzle(Gun.Of(Family).Look, getShootPos());
        if (isRain)
            LooseRain();
        else
            ShootAt(AimPoint);
        nextShootMustBaoJi = nextShootJianYu = nextShootMustBaoJiX3 = false;
        if (Family != WeaponFamily.Crossbow)
            Util.dropDanke(Object, getDankePos());
        SpendRound();

        CountForRing(isRain);
    }

    private void CountForRing(bool isRain)
    {
        if (Stats.Gear.GunSetStep >= SetStep.ThreePieces)
            shootCountForEqGroup++;
        if (!isRain && shootCountForEqGroup >= ShotsForRing)
            LooseRing();
    }

    private void EndAttack()
    {
        isAttacking = false;
        playIdleAnimForAi();
    }

    private void ShootAt(Vector2 point)
    {
        var start = V_Bullet.StartOf(Middle.Position, getShootPos());
        if (Launch(Bullet, start, point - start) is not { } bullet)
            return;
        bullet.SureCritical = nextShootMustBaoJi || SureCriticals > 0;
        bullet.SureTriple = nextShootMustBaoJiX3;
        SureCriticals = Math.Max(0, SureCriticals - 1);
    }
}
