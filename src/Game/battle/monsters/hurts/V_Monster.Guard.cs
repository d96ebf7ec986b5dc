/*
 * Lets some kinds of monster raise a guard, which makes them invulnerable, and step in front of
 * another monster. checkDefNow raises it and sets LowerGuard to run after GuardSeconds; that
 * starts the closing act, and def_back_over clears the flags. _guardLoweredAt is compared with
 * lastAttackAt, so an elite or boss whose guard has run its time strikes next without a pause.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    private const int MostGuards = 2;
    private const float GuardPercent = 30,
        GuardSeconds = 3;

    public int hasDefCount;
    public ref int TimesGuarded => ref hasDefCount;

    /// <summary>The <see cref="V_Monster_Def_Hurt_Box"/> that is there while the monster guards.</summary>
    public SceneObject? defHurtBox;

    /// <summary>
    /// The lowest value stands for no guard lowered yet, so it never counts as later than an
    /// attack.
    /// </summary>
    private float _guardLoweredAt = float.MinValue;

    /// <summary>Orders the elites that wait for their turn: the lowest value goes first.</summary>
    public float RestsSince => _guardLoweredAt > lastAttackAt ? float.MinValue : lastAttackAt;

    /// <summary>Whether the elite or boss attacks without a pause.</summary>
    public bool StrikesAtOnce
    {
        get
        {
            // With the last attack at 10 s and _thinksSince at 12 s, the long rest is over just
            // after 16.3 s.
            const float longRest = 4.3f;
            return IsBossOrElite()
                && (
                    _guardLoweredAt > lastAttackAt
                    || Clock.Now > Math.Max(lastAttackAt, _thinksSince) + longRest
                );
        }
    }

    public bool GuardsNext => FollowsAttackOrder && MonsterSkill.Of(PresentAttack()) == MonsterSkill.Guard;

    public static bool Guards(Kind kind) =>
        kind
            is Kind.bug_ci
                or Kind.shield_monster
                or Kind.crab
                or Kind.fort
                or Kind.boss9_for_spawn
                or Kind.crab_for_spawn
                or Kind.kuang_green_near_1
                or Kind.niao_ren
                or Kind.di_jing
                or Kind.di_jing_for_spawn;

    /// <summary>Lets the monster raise its guard, if it may. Returns true while it guards.</summary>
    /// <param name="isOwnSkill">Whether a skill asks for the guard.</param>
    public bool checkDefNow(bool isOwnSkill = false)
    {
        // Kinds that can't guard also lose IsInvulnerable here, so the call is more than a
        // question.
        if (!Guards(Kind))
            return IsInvulnerable = false;
        if (IsInvulnerable)
            return true;
        // The limit of two guards holds for skills as well. Without a skill, elites don't guard
        // and others do so in 30 of 100 cases.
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

    /// <summary>
    /// Picks the nearest living monster within 2.5 and steps to a place 0.55 from it on the hero's
    /// side. Monsters nearer than 1.1 to the hero are passed over, since the gap would be too small
    /// to stand in. Elites and bosses only make room for the hero.
    /// </summary>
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

    /// <summary>
    /// A monster 0.3 from the hero moves out along the same line until it is 0.8 away.
    /// </summary>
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
        // Any blocked stretch cancels the whole step, and the monster guards where it is.
        if (World.Paths.BlockedLength(Position, place) > 0)
            return;
        _looksAheadFrom = Clock.Now + stepSeconds + FacingCheckSeconds;
        // The tween works in the parent's coordinates; without a parent the place can be used as
        // it is.
        World.Tweens.MoveLocal(Object, Object.Parent?.ToLocal(place) ?? place, stepSeconds).Ease(Ease.Linear);
    }

    public void BreakGuard() => def_back_over();

    /// <summary>Called at the end of the guard's clip, and when something breaks the guard.</summary>
    public void def_back_over()
    {
        defHurtBox?.Active = false;
        // A dead monster keeps its flags, so a late end of the clip can't make it act again.
        if (!isDead)
            IsInvulnerable = IsStaggering = isAttacking = false;
    }

    private void LowerGuard()
    {
        // The guard may have been broken before its time was up.
        if (!IsInvulnerable || isDead)
            return;
        // BreakGuard doesn't set this time, so a broken guard earns no immediate strike. The
        // monster stays invulnerable until def_back_over.
        _guardLoweredAt = Clock.Now;
        Act(MonsterState.GuardEnd);
    }
}
