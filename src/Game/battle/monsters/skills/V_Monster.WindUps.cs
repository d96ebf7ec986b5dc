namespace EmberWilds;

// How a boss winds up for an attack, so that it can be dodged
public partial class V_Monster
{
    /// <summary>The motion of a skill that has none of its own. It lets the skill go, and hurts only who leans on the boss at that moment.</summary>
    private string CastState => Figure.HasState(MonsterState.Cast) ? MonsterState.Cast : MonsterState.Attack;

    /// <summary>It strikes or shoots, and casts no skill with a state of its own.</summary>
    private bool IsStriking => Figure.State is MonsterState.Attack or MonsterState.SecondAttack;

    /// <summary>Until the moment at which the blow lands, the shot falls or a readied skill goes off.</summary>
    private float SecondsUntilHit =>
        Figure.SecondsUntil(nameof(castNow)) / Figure.Speed
        ?? Figure.SecondsUntil(nameof(enableNearAttackBox)) / Figure.Speed
        ?? SecondsTo(nameof(enableShootAttack));

    private void TurnAndAct(string state)
    {
        FaceTarget();
        WindUp(state);
    }

    /// <summary>
    /// Plays a state, and slows it down when its blow or shot would come too soon to be dodged.
    /// Elites are heavier than their kin, but each keeps the rhythm of its kind.
    /// </summary>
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
    }

    /// <summary>What gathers on its body tells which skill is coming.</summary>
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

    /// <summary>At the speed at which its motion plays; 0 when the motion has no such call. <see cref="Figure.SecondsUntil"/> counts at speed 1, and gives null.</summary>
    private float SecondsTo(string call) => Figure.SecondsUntil(call) / Figure.Speed ?? 0;
}
