namespace EmberWilds;

// A boss's ring of balls, and the two balls that a slam sets free
public partial class V_Monster
{
    /// <summary>How many balls the last ring had.</summary>
    public int skill_5_ball_count;

    private Vector2 BelowMiddle => Middle.Position - Vector2.UnitY;

    /// <summary>The radius of the slam, at whose rim the balls start.</summary>
    private float SlamRadius => skill_4_box!.Get<Collider>().Radius;

    /// <summary>Begins <see cref="MonsterSkill.BallRing"/>.</summary>
    public void playSkill_5()
    {
        const int largest = 13;
        TurnAndAct("skill_5");
        skill_5_ball_count += skill_5_ball_count >= largest ? -1 : 1;
        _ballWays = SkillPlaces.Draw(RingBallWays, skill_5_ball_count);
        WarnOfBalls(BelowMiddle, SecondsTo(nameof(anim_event_skill_5_1)));
    }

    public void anim_event_skill_5_1()
    {
        After(seconds: 0.6f, () => Audio_Util.Play("dian_cast_light_ball", Object));
        foreach (var way in _ballWays)
        {
            if (Lay(Registry.LightningBall, BelowMiddle, CopyDamage()) is { } ball)
                Glide(ball, BelowMiddle + way, seconds: 4);
        }
    }

    public void anim_event_skill_5_end() => isAttacking = false;

    public void playSkill_6()
    {
        if (_ballWays.Length == 0)
            return;
        foreach (var way in _ballWays)
            Throw(Registry.ThrownLightningBall, BelowMiddle + way * SlamRadius, way, seconds: 3, CopyDamage());
        Audio_Util.Play("dian_shandianlian", Object);
    }

    private void ReadySlamBalls(Vector2 landing, float seconds)
    {
        const double wounded = 0.6;
        _ballWays = HealthShare > wounded ? [] : SkillPlaces.Draw(SlamBallWays, count: 2);
        WarnOfBalls(landing + BelowMiddle - Position, seconds);
    }
}
