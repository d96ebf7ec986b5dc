using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    private const float BlowSeconds = 0.1f;

    private const float ChargeSeconds = 0.25f,
        SpikeAboveFeet = 0.1f,
        SwingLandsAtShare = 0.6f,
        LittleSwing = 0.6f;
    private const float LeastWarningSeconds = 0.8f;

    /// <summary>An elite's wind-up is slowed down, but to no more than this.</summary>
    private const float MostWarningSeconds = 1.2f;

    public Collider? nearWeaponBox;

    /// <summary>Game time at which the colliders of the blow shut; 0 while they are shut.</summary>
    private float _weaponCloses;

    /// <summary>The sign that tells which skill a boss uses next, or that a monster lies in wait.</summary>
    private Playing _skillSign;

    /// <summary>Whether the monster runs into its target instead of striking from where it stands.</summary>
    public bool Charges => Kind is Kind.motor_monster or Kind.shield_monster or Kind.boss10_1;

    private bool ShakesTheGround =>
        isBigBoss()
        && Kind is Kind.boss1 or Kind.boss2 or Kind.boss4 or Kind.boss6 or Kind.boss7 or Kind.boss8;

    /// <summary>The damage of a blow, worked out before it hits.</summary>
    private DamageObj? PreparedDamage =>
        IsBossOrElite() && AttackDamage is { IsAttackBegun: true } ? CopyDamage() : null;

    // ---- called by the monster's clips

    public void enableNearAttackBox() => nearAttackNow(castsSkill: true);

    public void enableNearAttackBoxButNoSkill() => nearAttackNow(castsSkill: false);

    public void endNearAttack()
    {
        isAttacking = false;
        if (Kind == Kind.dust_monster)
            Burrow();
        else if (IsElite && !NeverWalks)
            StepOutOfHero();
    }

    public void nearAttackNow(bool castsSkill)
    {
        EventSounds.playMonsterAttackAudio(Kind, Object);
        Figure.Speed = 1;
        OpenWeapon();
        if (NeverWalks)
            FaceTarget();
        LandSwing();
        if (ShakesTheGround)
            Util.shakeCamera(ShakeKind.HeavyBlow, jolts: 2);
        if (Kind is Kind.firemen or Kind.di_jing or Kind.lang_ren or Kind.robot_3 or Kind.wa_kuang_monster)
            Audio_Util.Play("womanB_attacking", Object);
        if (IsBossOrElite() && castsSkill)
            ReleaseReadiedSkills();
        if (Kind == Kind.di_ci)
            RaiseSpikes();
    }

    private void OpenWeapon()
    {
        if (nearWeaponBox == null)
            return;
        if (_assault is { Mark: { } mark } assault)
        {
            StrikeFromAfar(assault, mark);
            return;
        }
        EmptyHand(false);
        nearWeaponBox.Object.Get<boss_skill_one_ball>().Damage = PreparedDamage;
        nearWeaponBox.Enabled = true;
        _weaponCloses = Clock.Now + (Charges ? ChargeSeconds : BlowSeconds);
        if (Charges)
            Registry.Hero.Threats.Watch(this, nearWeaponBox.Object, ChargeSeconds);
    }

    private void CheckWeapons()
    {
        if (_weaponCloses != 0 && Clock.Now >= _weaponCloses)
            ShutColliders();
    }

    private void CloseWeapons()
    {
        ShutColliders();
        CloseSkillBoxes();
        _warning.Cancel();
        _skillSign.Cancel();
        _marksOfCast.ForEach(static mark => mark.Cancel());
        _marksOfCast.Clear();
        _swingLandsAt = null;
    }

    private void ShutColliders()
    {
        _weaponCloses = 0;
        nearWeaponBox?.Enabled = false;
        _landingBox?.Enabled = false;
        Jet?.Enabled = false;
    }
}
