using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// It guards instead of attacking
public partial class V_Monster
{
    /// <summary>How often it has guarded in this life.</summary>
    public int hasDefCount;

    /// <inheritdoc cref="hasDefCount"/>
    public ref int TimesGuarded => ref hasDefCount;

    /// <summary>A <see cref="V_Monster_Def_Hurt_Box"/> that is there while it guards.</summary>
    public SceneObject? defHurtBox;

    private float _guardLoweredAt = float.MinValue;

    /// <summary>Among those who wait for their turn, who has struck longest ago goes first, and before them who has stood behind its guard.</summary>
    public float RestsSince => _guardLoweredAt > lastAttackAt ? float.MinValue : lastAttackAt;

    /// <summary>An elite or a boss leaves him no longer rest: it has stood behind its guard, or hasn't struck for long.</summary>
    public bool StrikesAtOnce
    {
        get
        {
            const float longRest = 4.3f;
            return IsBossOrElite()
                && (
                    _guardLoweredAt > lastAttackAt
                    || Clock.Now > Math.Max(lastAttackAt, _thinksSince) + longRest
                );
        }
    }

    /// <summary>Nobody has to wait for a guard, which strikes nobody.</summary>
    public bool GuardsNext => FollowsAttackOrder && MonsterSkill.Of(PresentAttack()) == MonsterSkill.Guard;

    /// <summary>True when it guards now.</summary>
    /// <param name="isOwnSkill">A skill asks for it.</param>
    public bool checkDefNow(bool isOwnSkill = false)
    {
        if (!Guards(Kind))
            return IsInvulnerable = false;
        if (IsInvulnerable)
            return true;
        if (TimesGuarded >= MostGuards || (!isOwnSkill && (IsElite || !World.Chance.Percent(GuardPercent))))
            return false;
        TimesGuarded++;
        FaceTarget();
        Act(MonsterState.Guard);
        IsInvulnerable = true;
        defHurtBox?.Active = true;
        ShieldNext();
        After(GuardSeconds, LowerGuard);
        if (Kind == Kind.fort)
            Audio_Util.Play("fort_def", Object);
        return true;
    }

    /// <summary>It steps between the player and whoever is behind it: shots at that one end at its guard, until he goes round it.</summary>
    private void ShieldNext()
    {
        const float furthest = 2.5f,
            before = 0.55f;
        if (NeverWalks)
            return;
        if (IsBossOrElite())
        {
            StepOutOfHero();
            return;
        }
        var hero = Registry.Hero.Position;
        V_Monster? next = null;
        foreach (var other in Registry.Monsters)
        {
            if (other == this || other.isDead || Vector2.Distance(other.Position, hero) < 2 * before)
                continue;
            float distance = Vector2.Distance(Position, other.Position);
            if (distance < furthest && (next == null || distance < Vector2.Distance(Position, next.Position)))
                next = other;
        }
        if (next != null)
            StepTo(next.Position + Bursts.DirectionFromTo(next.Position, hero) * before);
    }

    /// <summary>Its run or leap has ended in him, where nobody would see that it guards, or what it does next.</summary>
    private void StepOutOfHero()
    {
        const float clear = 0.8f;
        var hero = Registry.Hero.Position;
        if (Vector2.Distance(Position, hero) < clear)
            StepTo(hero + Bursts.DirectionFromTo(hero, Position) * clear);
    }

    private void StepTo(Vector2 place)
    {
        const float stepSeconds = 0.35f;
        if (World.Paths.BlockedLength(Position, place) > 0)
            return;
        _looksAheadFrom = Clock.Now + stepSeconds + FacingCheckSeconds;
        World.Tweens.MoveLocal(Object, Object.Parent?.ToLocal(place) ?? place, stepSeconds).Ease(Ease.Linear);
    }

    /// <inheritdoc cref="def_back_over"/>
    public void BreakGuard() => def_back_over();

    /// <summary>Called by the end of its state, and by whoever breaks the guard.</summary>
    public void def_back_over()
    {
        defHurtBox?.Active = false;
        if (!isDead)
            IsInvulnerable = IsStaggering = isAttacking = false;
    }

    private void LowerGuard()
    {
        if (!IsInvulnerable || isDead)
            return;
        _guardLoweredAt = Clock.Now;
        Act(MonsterState.GuardEnd);
    }
}
