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
        After(GuardSeconds, LowerGuard);
        if (Kind == Kind.fort)
            Audio_Util.Play("fort_def", Object);
        return true;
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
        if (IsInvulnerable && !isDead)
            Act(MonsterState.GuardEnd);
    }
}
