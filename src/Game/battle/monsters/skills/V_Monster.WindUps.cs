namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>The state in which the boss casts a skill that has no motion of its own.</summary>
    private string CastState => Figure.HasState(MonsterState.Cast) ? MonsterState.Cast : MonsterState.Attack;
    private bool IsStriking => Figure.State is MonsterState.Attack or MonsterState.SecondAttack;

    private float SecondsUntilHit =>
        Figure.SecondsUntil(nameof(castNow)) / Figure.Speed
        ?? Figure.SecondsUntil(nameof(enableNearAttackBox)) / Figure.Speed
        ?? SecondsTo(nameof(enableShootAttack));

    private void TurnAndAct(string state)
    {
        FaceTarget();
        WindUp(state);
    }

    /// <summary>Plays a state, and slows it down when its blow or shot would come too soon to be dodged.</summary>
    private void WindUp(string state)
    {
        const float ofBlow = 1.75f,
            ofSkill = 1.35f;
        Act(state);
        float own = SecondsUntilHit;
        if (own <= 0)
            return;
        float heavier = own * (state == MonsterState.Cast ? ofSkill : ofBlow);
        float most = IsElite ? Math.Max(own, MostWarningSeconds) : own;
        Figure.Speed = own / Math.Max(LeastWarningSeconds, Math.Min(heavier, most));
        HoldBackBlow();
    }

    /// <summary>Slows the wind-up if the hero would be hit by somebody else at nearly the same time.</summary>
    private void HoldBackBlow()
    {
        float own = SecondsUntilHit;
        if (own <= 0 || Figure.Speed == 0)
            return;
        float flight =
            attackType == Ranged
                ? V_Monster_Bullet.SecondsUntilItArrives(
                    Kind,
                    Vector2.Distance(Position, Registry.Hero.Position)
                )
                : 0;
        Figure.Speed *= own / (own + SecondsToHoldBack(own + flight));
    }

    /// <param name="seconds">When the blow would hit the hero by itself.</param>
    private float SecondsToHoldBack(float seconds) =>
        LateFight.IsOn && GoesForHero ? Registry.Hero.HitTimes.Add(this, seconds) : 0;

    private void ShowSign(int skill)
    {
        const float least = 0.7f,
            most = 1.7f;
        float seconds = SecondsUntilHit > 0 ? SecondsUntilHit : SecondsToLaunch;
        if (!isAttacking || seconds <= 0 || SkillSigns.Of(skill) is not { } sign)
            return;
        var (low, high) = Figure.Bounds;
        _skillSign = World.Effects.Play(
            sign,
            on: Object,
            scale: Math.Clamp(high.Y - low.Y, least, most),
            seconds: seconds / SkillSigns.GoesOffAt,
            important: true
        );
    }

    /// <summary>
    /// Seconds until the clip calls a method, at the clip's present speed; 0 when it never calls the method.
    /// </summary>
    private float SecondsTo(string call) => Figure.SecondsUntil(call) / Figure.Speed ?? 0;
}
