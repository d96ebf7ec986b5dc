namespace EmberWilds;

/// <summary>Leads a fighter to the nearest target, and back to the player when there is none.</summary>
public abstract class FighterFollow<TFighter> : MonsterFollow<TFighter>
    where TFighter : FightingAlly
{
    protected const float WalkingSpeed = 1.8f;

    protected const float SpeedShareWhenSlowed = 0.25f;

    /// <summary>The gap across which a fighter can still strike a bulky monster, in world units.</summary>
    private const float Elbowroom = 0.08f;

    private bool _hadTarget;

    protected FighterFollow() => speed = WalkingSpeed;

    protected void Choose(SortLiveUtil? target)
    {
        _hadTarget = Me.Target != null;
        Me.Target = target;
    }

    /// <summary>Leads the fighter to a target.</summary>
    protected TaskStatus Chase(SortLiveUtil target, float reach)
    {
        var goal = AllyTargets.PlaceOf(target);
        if (target.vMonster is { } monster)
            reach = Math.Max(reach, monster.pathAgent.AvoidRadius + pathAgent.AvoidRadius + Elbowroom);
        if (DistanceTo(goal) <= reach)
        {
            pathAgent.Suspended = true;
            return TaskStatus.Success;
        }
        WalkTo(goal);
        if (!HasPath())
            Me.playIdleAnimForAi();
        return TaskStatus.Running;
    }

    protected TaskStatus GoBack(float stopsWithin, float startsBeyond)
    {
        KeepUp(HerosFeet, stopsWithin, startsBeyond, wasBusy: _hadTarget);
        return TaskStatus.Running;
    }
}
