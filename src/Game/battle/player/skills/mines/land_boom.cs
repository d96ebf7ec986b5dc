/*
 * Runs a land mine from its laying to its blast. OnSpawned resets it with its box off,
 * set_boom_play_end arms it, a touch makes it jump through playFly, and playBoom bursts it and
 * returns it to the pool. What the blast does depends on bas.HitBoxKind, which the two Charge
 * methods change after spawning and BurstOnMonsters reads at the end. A mine with the monsters'
 * tag skips all that and only passes its damage to its burst.
 */
namespace EmberWilds;

/// <summary>A land mine.</summary>
public class land_boom : Component
{
    private const float BallShare = 0.25f,
        BallSeconds = 6;
    private const string BallSound = "dian_cast_light_ball";
    private static readonly Vector2 BlastPlace = new(0.073f, 0.044f),
        WavePlace = new(0, 0.6f),
        BallPlace = new(0, 0.29f);

    public Collider box;

    /// <summary>The box that says what the mine does to a monster that it hits.</summary>
    public boss_skill_one_ball bas;
    public Figure animator;
    public Effect glow;
    public SceneObject boom_pb,
        boom_pb_2,
        ice_boom_pb,
        light_boom_pb,
        light_ball_pb;
    public SceneObject[] skill_placeBall_pointArr = [];

    /// <summary>Whether this mine was laid by another mine's blast.</summary>
    public bool isSubForEqGroup;

    private bool IsMonsters => Object.Tag == V_Player_Follower_Normal.MonsterSkillTag;

    /// <summary>
    /// Call it after OnSpawned, which sets the kind back to a plain mine and would wipe out the
    /// charge.
    /// </summary>
    public void ChargeWithLightning(int balls)
    {
        (bas.HitBoxKind, bas.ScatteredBalls) = (AllyBox.LightningMine, balls);
        Glow("mine_volt");
    }

    /// <summary>
    /// The buff and its seconds only wait in bas; BurstOnMonsters copies them to the blast.
    /// </summary>
    public void ChargeWithFrost(float seconds)
    {
        (bas.HitBoxKind, bas.sendBuff, bas.BuffSeconds) = (AllyBox.FrostMine, BuffKey.Freeze, seconds);
        Glow("mine_ice");
    }

    public void set_boom_play_end()
    {
        // The box stays off until now, so a monster standing on the spot can't set the mine off
        // while it is being laid.
        box.Enabled = true;
        animator.Play("idle");
    }

    public void playFly()
    {
        box.Enabled = false; // otherwise a crowd would start the mine's jump again and again
        Audio_Util.Play("skill1_fire", Object);
        animator.Play("boom_fly", from: 0);
    }

    public void playBoom()
    {
        box.Enabled = false;
        if (IsMonsters)
            Bursts.Play(boom_pb_2, Position + BlastPlace)?.Get<boss_skill_one_ball>().Damage = bas.Damage;
        else
            BurstOnMonsters();
        Util.shakeCamera(ShakeKind.Bomb, jolts: 2);
        // Comes last, as the burst above still reads the mine's position, damage and tag.
        UltimatePool.despawn(Object);
    }

    protected override void Start() => animator.Play("set_boom", from: 0);

    protected override void OnSpawned()
    {
        // Mines are reused from a pool, so the last use may have left the box on or the flag set.
        box.Enabled = isSubForEqGroup = false;
        const int nobodyYet = 0;
        bas.ResetFor(nobodyYet);
        bas.HitBoxKind = AllyBox.Mine;
        animator.Play("set_boom", from: 0);
        // The glow is chosen here from the tag, so a tag changed later would leave the wrong glow.
        Glow(IsMonsters ? "mine_hostile" : "mine");
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (box.Enabled && !Registry.IsPlayerDead)
            playFly();
    }

    private void BurstOnMonsters()
    {
        int kind = bas.HitBoxKind;
        var (template, sound) = kind switch
        {
            AllyBox.FrostMine => (ice_boom_pb, "ice_boom"),
            AllyBox.LightningMine => (light_boom_pb, "dian_boom_hurt"),
            _ => (boom_pb, "fire_ball_bone"),
        };
        Audio_Util.Play(sound, Object);
        // This keeps mines from chaining without end: a blast from an ordinary mine may lay
        // another, but that one carries isSubForEqGroup and bursts as Plain. Frost blasts are
        // Plain, too.
        int id = kind == AllyBox.FrostMine || isSubForEqGroup ? AllyBox.Plain : AllyBox.BlastThatLaysMine;
        if (SkillCasts.Cast(template, Position + BlastPlace, bas.Caster, bas.Damage, id) is { } blast)
        {
            if (kind == AllyBox.FrostMine)
                (blast.sendBuff, blast.BuffSeconds) = (bas.sendBuff, bas.BuffSeconds);
            if (bas.Caster == FighterId.Player)
                World.ShockWaves.Add(new ShockWave { Middle = blast.Position + WavePlace });
        }
        // Stands outside the test of the blast, so the balls scatter even if no blast could be
        // cast.
        if (kind == AllyBox.LightningMine)
            ScatterBalls((int)bas.ScatteredBalls);
    }

    private void ScatterBalls(int count)
    {
        const int ballsForSecondSound = 4;
        Audio_Util.Play(BallSound, Object);
        if (count >= ballsForSecondSound)
            Audio_Util.Play(BallSound, Object);
        // A quarter of the mine's damage, before the core's bonus. All balls share this one
        // object, so it is raised once, ahead of the loop.
        var damage = SkillCasts.DamageOfShare(BallShare, bas.Damage!.damage);
        damage.damage = RoundUp.WithBonus(
            damage.damage,
            Registry.Player.Cores.skill_light_ball_damage_up_rate
        );
        var from = Position + BallPlace;
        // The points drawn differ, so no two balls of a mine use the same one. With 8 points the
        // indices run from 0 to 7.
        foreach (
            int point in ClacUtil.DrawDifferent(count, least: 0, most: skill_placeBall_pointArr.Length - 1)
        )
        {
            // Though made of lightning, the ball freezes about half of the monsters that it touches
            if (SkillCasts.Cast(light_ball_pb, from, FighterId.Player, damage, AllyBox.Frost) is { } ball)
                SkillCasts.Fly(
                    ball.Object,
                    // The point only gives the direction: the ball starts at the mine and flies away from the point
                    Bursts.DirectionFromTo(skill_placeBall_pointArr[point].Position, from),
                    BallSeconds
                );
        }
    }

    private void Glow(string effect)
    {
        // The name has to be set first, so that Play starts the new effect and not the previous
        // one.
        glow.Name = effect;
        glow.Play();
    }
}
