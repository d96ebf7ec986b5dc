/*
 * Rolls and throws volleys of elemental balls and light swords for a fighter. RollVolley draws a
 * count for each element and, after a short delay, sends it through playSkill_cast_ball, which is
 * also the way in for swords. From there ThrowAll picks template, damage and bonus once for the
 * volley and sets one timer per projectile, and Throw casts and launches each. The timers read
 * skill_fly_ball_arr when they fire, so the array must stay filled until the volley is over.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private const int MostBallsOfHero = 8;
    private const float VolleyChance = 0.05f,
        VolleyDelaySeconds = 0.1f,
        FirstBallSeconds = 0.01f,
        BallGapSeconds = 0.1f,
        BallFlightSeconds = 3,
        SwordRestSeconds = 0.6f;

    /// <summary>Points round the fighter. Each ball starts at his middle, and flies away from one of them.</summary>
    public SceneObject[] skill_fly_ball_arr = [];

    /// <summary>Game time from which light swords may be thrown again.</summary>
    public float next_guang_jian_cast;

    /// <summary>Throws balls of each element if chance allows.</summary>
    public bool RollVolley(int mostLightning, int mostFire, int mostIce, float chance = VolleyChance)
    {
        // The three elements share one budget, served in the order below. If a hero rolls 5
        // lightning and 4 fire balls, left goes from 8 to 3, fire is cut to 3, and ice gets none.
        int most = IsHero ? MostBallsOfHero : int.MaxValue,
            left = most;
        left -= RollBalls(BallKind.Lightning, mostLightning, left, chance);
        left -= RollBalls(BallKind.Fire, mostFire, left, chance);
        left -= RollBalls(BallKind.Ice, mostIce, left, chance);
        // True as soon as one ball is planned; none has been thrown yet at this point.
        return left < most;
    }

    /// <param name="ballKind">The <see cref="BallKind"/>.</param>
    /// <param name="ballCount">The number of balls.</param>
    public void playSkill_cast_ball(int ballKind, int ballCount = 0)
    {
        // Swords ignore the ballCount passed in and draw their own; only they are held back by the
        // rest time.
        if (BallKind.IsSword(ballKind))
        {
            if (Clock.Now < next_guang_jian_cast)
                return;
            // One rest serves all kinds of sword: after a throw at 10.0, calls before 10.6 do
            // nothing.
            next_guang_jian_cast = Clock.Now + SwordRestSeconds;
            ballCount = SwordsToThrow(ballKind);
        }
        else if (ballKind == BallKind.Lightning)
            Audio_Util.Play("dian_cast_light_ball", Object);
        ThrowAll(ballKind, ballCount);
    }

    private static int SwordsToThrow(int kind) =>
        kind switch
        {
            BallKind.WhiteSword => Util.rndInt(4, 6),
            BallKind.YellowSword => 3,
            _ => Util.rndInt(3, 5),
        };

    private int RollBalls(int ballKind, int mostOfElement, int most, float chance)
    {
        int count = Math.Min(most, Util.rndFireCount(mostOfElement, chance));
        if (count > 0)
            ThrowSoon(ballKind, count);
        return count;
    }

    /// <summary>
    /// Goes through playSkill_cast_ball and not straight to ThrowAll, so that lightning gets its
    /// sound.
    /// </summary>
    private void ThrowSoon(int ballKind, int count) =>
        After(VolleyDelaySeconds, () => playSkill_cast_ball(ballKind, count));

    private void ThrowAll(int ballKind, int count)
    {
        var hero = Registry.Hero;
        // The bonus is null when there are no Cores, and counts as 0 below.
        var (template, id, share, bonus) = ballKind switch
        {
            BallKind.Lightning => (
                hero.player_light_ball_pb,
                AllyBox.LightningBall,
                0.5f,
                Cores?.skill_light_ball_damage_up_rate
            ),
            BallKind.Fire => (
                hero.player_fire_ball_pb,
                AllyBox.FireBall,
                0.5f,
                Cores?.skill_red_ball_damage_up_rate
            ),
            BallKind.Ice => (
                hero.player_ice_ball_pb,
                AllyBox.IceBall,
                0.5f,
                Cores?.skill_ice_ball_damage_up_rate
            ),
            BallKind.WhiteSword => (hero.bulletGuangJian, AllyBox.WhiteSword, 0.8f, 0),
            BallKind.YellowSword => (hero.bulletGuangJian_yellow, AllyBox.YellowSword, 0.5f, 0),
            BallKind.RedSword => (hero.bulletGuangJian_red, AllyBox.SplittingBlade, 0.8f, 0),
            _ => (hero.player_light_ball_pb, AllyBox.Plain, 0.5f, 0),
        };
        var damage = SkillCasts.DamageOfShare(share, getCurAtk());
        damage.damage = RoundUp.WithBonus(damage.damage, bonus ?? 0);
        float delay = FirstBallSeconds;
        foreach (int point in ClacUtil.DrawDifferent(count, least: 0, most: skill_fly_ball_arr.Length - 1))
        {
            // The delay is passed by value and point is new in each round, so the timers do not
            // disturb one another: they fire after 0.01, 0.11, 0.21 seconds and so on.
            After(delay, () => Throw(template, id, damage, skill_fly_ball_arr[point]));
            delay += BallGapSeconds;
        }
    }

    private void Throw(SceneObject template, int does, DamageObj damage, SceneObject behind)
    {
        if (SkillCasts.Cast(template, Middle.Position, caster: OwnId, damage, does) is not { } ball)
            return;
        // The way leads from the point through the middle: a point to the left sends the ball to
        // the right.
        var way = Bursts.DirectionFromTo(behind.Position, Middle.Position);
        ball.Object.Angle = Bursts.Degrees(way);
        SkillCasts.Fly(ball.Object, way, BallFlightSeconds);
        if (does == AllyBox.YellowSword)
            ReturningSword.Plan(ball, damage);
    }
}
