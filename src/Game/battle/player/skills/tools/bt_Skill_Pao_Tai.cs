/*
 * Runs a turret that shoots until its time is up. After init, Update counts down the time and
 * calls playAttack whenever no attack is running; that picks a target, turns the turret and plays
 * the attack clip. The shots come from enableShootAttack1 and enableShootAttack2, which use the
 * target and direction chosen then. endShootAttack has to follow, because attacking blocks the
 * next attack until it is cleared.
 */
namespace EmberWilds;

/// <summary>The turret, which for a while shoots at the first target near the player.</summary>
public class bt_Skill_Pao_Tai : Component
{
    private const int Down = 1,
        Up = 2;
    private const float FadeSeconds = 0.2f,
        ReachForThings = 6,
        PastTheAim = 20,
        FlightSeconds = 3;

    public SceneObject my_bullet,
        blood, // the turret's middle, from which it takes aim
        box, // the turret's foot, from which its distance to things is measured
        shootPoint_1,
        shootPoint_2,
        backShootPoint_1,
        backShootPoint_2;
    public Figure sp;
    public SortLiveUtil? curAtkTar;
    public int curImgUpDir = Down;
    public float initScale;
    public bool isFlip;
    public bool attacking,
        isFadeOut;
    public DamageObj? bulletDamageObj;

    /// <summary>Seconds until the turret's time is over.</summary>
    public float delayLiveTip;

    public Figure anim => sp;

    /// <summary>
    /// Needs a target: callers check curAtkTar first. The target's object stands in when it has no
    /// Middle.
    /// </summary>
    private Vector2 Aim => (curAtkTar!.Middle ?? curAtkTar.Object).Position;

    public void init(CollectObj tool, DamageObj damageObj)
    {
        // Read only once, with 0 meaning not yet read. FlipX makes the scale negative, so reading
        // it again when the turret is reused could store the wrong sign.
        if (initScale == 0)
            initScale = Object.LocalScale.X;
        bulletDamageObj = damageObj;
        delayLiveTip = tool.BodyToolRecord!.value1_ps;
        attacking = isFadeOut = false;
        anim.Play("idle", from: 0);
        // Undoes the fade that ended an earlier use.
        sp.Tint = Colour.White;
    }

    public void playAttack()
    {
        findOneTarget();
        // attacking stays false here, so the next Update searches again.
        if (curAtkTar == null)
            return;
        // Must come before the clip is chosen, since it sets curImgUpDir. It also starts an idle
        // clip, which the attack clip then replaces.
        FaceTarget();
        attacking = true;
        anim.Play(curImgUpDir == Up ? "attack_up" : "attack_down", from: 0);
    }

    /// <summary>
    /// Props are considered only when no monster qualifies.
    /// </summary>
    public void findOneTarget() =>
        curAtkTar = FirstTarget(Registry.MonstersInReach) ?? FirstTarget(Registry.PropsInReach);

    public void reCheckDir()
    {
        var way = Aim - blood.Position;
        // Turns only when the turret faces the wrong way: with way.X = 2 it flips if isFlip is
        // true and stays if it is false. Exactly 0 counts as left.
        if (way.X > 0 == isFlip)
            FlipX();
        curImgUpDir = way.Y > 0 ? Up : Down;
        FlipY();
    }

    public void FaceTarget() => reCheckDir();

    public void FlipX()
    {
        Object.LocalScale = new(isFlip ? initScale : -initScale, initScale);
        isFlip = !isFlip;
    }

    public void FlipY() => anim.Play(curImgUpDir == Up ? "idle_up" : "idle");

    /// <param name="barrel">The barrel, 1 or 2.</param>
    public Vector2 getShootPos(int barrel) =>
        curImgUpDir == Up
            ? (barrel == 1 ? backShootPoint_1 : backShootPoint_2).Position
            : (barrel == 1 ? shootPoint_1 : shootPoint_2).Position;

    public void enableShootAttack1() => shootOneBullet(barrel: 1);

    public void enableShootAttack2() => shootOneBullet(barrel: 2);

    public void endShootAttack()
    {
        attacking = false;
        FlipY();
    }

    public void shootOneBullet(int barrel)
    {
        // The target may have gone since the attack began; this barrel's shot is then dropped.
        if (curAtkTar is not { Exists: true })
            return;
        EventSounds.playMonsterShootAttackAudio(Monster_All_Pb.fort, Object);
        var muzzle = getShootPos(barrel);
        if (
            SkillCasts.Cast(my_bullet, muzzle, FighterId.Player, bulletDamageObj, AllyBox.StaggeringShot)
            is not { } shot
        )
            return;
        var way = Bursts.DirectionFromTo(muzzle, Aim);
        shot.Object.Angle = Bursts.Degrees(way);
        // The reach grows with the distance: a target 4 units away gives 24.
        SkillCasts.Fly(shot.Object, way, FlightSeconds, Vector2.Distance(muzzle, Aim) + PastTheAim);
        if (Registry.ShowsEffects)
            World.Effects.Play("muzzle_pistol", muzzle, shot.Object.Angle);
    }

    protected override void Update()
    {
        delayLiveTip -= Clock.Delta;
        if (delayLiveTip <= 0)
        {
            UltimatePool.despawn(Object);
            return;
        }
        // The flag lets the fade start once, in the last 0.2 seconds.
        if (delayLiveTip <= FadeSeconds && !isFadeOut)
        {
            isFadeOut = true;
            World.Tweens.Fade(sp, toAlpha: 0, FadeSeconds);
        }
        if (!attacking)
            playAttack();
    }

    private SortLiveUtil? FirstTarget(List<SortLiveUtil>? near)
    {
        // A null list makes the comparison false, so the loop does not run.
        for (int i = 0; i < near?.Count; i++)
            if (near[i].vMonster is { Exists: true, isDead: false } || IsWorthAShot(near[i].vDestroy))
                return near[i];
        return null;
    }

    /// <summary>
    /// Things outside are passed over while the player is in a room. The distance, up to and
    /// including 6, is tested for things but not for monsters.
    /// </summary>
    private bool IsWorthAShot(V_Destroy? thing) =>
        thing is { Exists: true, isDead: false, PlaceForAttackers: { } place }
        && !(thing.StandsOutside && Registry.PlayersRoom != null)
        && Vector2.Distance(place.Position, box.Position) <= ReachForThings;
}
