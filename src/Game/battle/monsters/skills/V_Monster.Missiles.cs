/*
 * Holds the barrage of missile strikes and the launching and landing that the missile skills
 * share. In the barrage, each fire_skill_21_daodan event sends up one missile for show and casts
 * MissileStrikes through CastSkillToLay, which calls StrikeWithMissile for each place. Land ends
 * both kinds of fall: it removes the missile and lays the blast that hurts.
 */
namespace EmberWilds;

// The numbers in most names here are values of MonsterSkill
public partial class V_Monster
{
    private const float RiseSeconds = 1;

    /// <summary>
    /// The turn of a falling missile, in degrees; rising ones are played without it.
    /// </summary>
    private const float NoseDown = 180;

    /// <summary>The way from a mark to where its missile begins to fall, out of sight.</summary>
    private static readonly Vector2 Sky = new(0, 8);

    /// <summary>Seconds until the boss's clip launches a missile or opens a burst; 0 when the clip does neither.</summary>
    private float SecondsToLaunch =>
        Figure.SecondsUntil(nameof(fire_skill_110_daodan1))
        ?? Figure.SecondsUntil(nameof(fire_skill_12_daodan1))
        ?? Figure.SecondsUntil(nameof(enable_skill_23_box))
        ?? Figure.SecondsUntil(nameof(enable_skill_26_box))
        ?? Figure.SecondsUntil(nameof(fire_skill_21_daodan))
        ?? 0;

    /// <summary>Begins <see cref="MonsterSkill.MissileBarrage"/>.</summary>
    public void playSkill_21()
    {
        Act("skill_21");
        // Sets the count for the first launch of the clip. Each cast adds one, so a start of 6
        // gives 6 strikes, then 7 at the next launch.
        CountToLay = World.Chance.Range(6, 9);
    }

    /// <param name="group">Not used.</param>
    public void fire_skill_21_daodan(int group)
    {
        Launch(Registry.BurstingMissile, (shootPoint2 ?? Middle).Position, Vanish);
        Audio_Util.Play("boss_7_shoot", Object);
        // Set for each launch, since a cast does nothing while this is 0. playBossSkill_placeBall
        // is passed by, and with it its limit on the count.
        SkillToLay = MonsterSkill.MissileStrikes;
        CastSkillToLay();
    }

    public void anim_event_skill_21_end() => isAttacking = false;

    private static void Vanish(SceneObject missile) => UltimatePool.despawn(missile);

    /// <summary>
    /// Side 1 is right and -1 left. The pairs widen with the group: 0.2 from the middle for group
    /// 0, 0.35 for 1 and 0.5 for 2.
    /// </summary>
    private Vector2 LaunchPoint(int group, int side) =>
        Middle.Position + new Vector2(side * (0.2f + 0.15f * group), 0.6f);

    /// <summary>
    /// The missile climbs 5 units in RiseSeconds and is then handed to atTheTop, which has to get
    /// rid of it.
    /// </summary>
    private void Launch(SceneObject? template, Vector2 from, Action<SceneObject> atTheTop)
    {
        if (Bursts.Play(template, from) is { } missile)
            World.Tweens.Move(missile, from + new Vector2(0, 5), RiseSeconds).Then(() => atTheTop(missile));
    }

    private void StrikeWithMissile(Vector2 place, DamageObj? damage)
    {
        const float lockSeconds = 1,
            fallSeconds = 0.4f;
        Bursts.Play(Registry.FallingMissileMark, place);
        // The hero is told of the blast 1.4 s ahead: 1 s of the mark and 0.4 s of the fall.
        // Without a collider to give the radius, the missile falls unannounced.
        if (Registry.FallingMissileBlast?.Find<Collider>() is { } blast)
            Registry.Hero.Threats.Expect(
                this,
                StruckGround.Circle(place, blast.Radius),
                lockSeconds + fallSeconds,
                isOnItsWay: true
            );
        Audio_Util.Play("dao_dan_suo_ding", Object);
        After(
            lockSeconds,
            () =>
            {
                Audio_Util.Play("dao_dan_fly", Object);
                if (Bursts.Play(Registry.FallingMissile, place + Sky, NoseDown) is { } missile)
                    Land(missile, place, fallSeconds, Registry.FallingMissileBlast, damage);
            }
        );
    }

    /// <summary>
    /// The blast is laid at the place given, not where the missile is, so it hits where the mark
    /// was shown.
    /// </summary>
    private void Land(SceneObject missile, Vector2 at, float seconds, SceneObject? blast, DamageObj? damage) =>
        Glide(missile, at, seconds)
            .Then(() =>
            {
                Vanish(missile);
                LayFlat(blast, at, damage);
                Shake(ShakeKind.Blast);
                Audio_Util.Play("fire_ball_bone", Object);
            });
}
