/*
 * Warns of a shot during the wind-up, both on screen and to the hero's Threats. WarnOfShot
 * measures the time left until enableShootAttack and lets the effects last that long;
 * KeepSightLineOnTarget then moves the aimed end of the warning along with the target.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    private Playing _warning;

    private void WarnOfShot()
    {
        float seconds = SecondsTo(nameof(enableShootAttack));
        // Without a bullet, with a fan ready or with no time left, nothing is shown or reported.
        if (monster_bullet == null || IsVolleyReady || seconds <= 0)
            return;
        EventSounds.AnnounceShot(Kind, Object);
        ExpectShot(seconds);
        if (Kind == Kind.tank)
        {
            GlintAtAllGuns(seconds);
            return;
        }
        _warning = World.Effects.Play(
            FollowsAttackOrder ? "danger_sight" : "shot_glint",
            Muzzle(number: 1),
            on: shootPoint ?? Middle,
            target: TargetMiddle?.Position,
            seconds: seconds,
            important: true
        );
    }

    /// <summary>Tells the hero's <see cref="Threats"/> about a shot that is aimed at him.</summary>
    private void ExpectShot(float seconds)
    {
        const float anyDistance = 20;
        if (!GoesForHero)
            return;
        var hero = Registry.Hero;
        float flight = V_Monster_Bullet.SecondsUntilItArrives(Kind, Vector2.Distance(Position, hero.Position));
        // The hit is expected after wind-up and flight together: 0.6 and 0.4 seconds give 1.0.
        hero.Threats.Expect(this, StruckGround.Around(Position, anyDistance), seconds + flight);
    }

    private void GlintAtAllGuns(float seconds)
    {
        foreach (var gun in new[] { shootPoint1, shootPoint2, shootPoint3, shootPoint4 })
            World.Effects.Play("shot_glint", on: gun, seconds: seconds, important: true);
    }

    private void KeepSightLineOnTarget()
    {
        // A warning without a target, such as the glint of a lunge, is left alone.
        if (_warning.Effect is { Target: not null } line)
            line.Target = TargetMiddle?.Position;
    }
}
