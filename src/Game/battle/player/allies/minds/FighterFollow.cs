namespace EmberWilds;

/// <summary>A fighter goes for the nearest target, and back to the player when there is none. It ends when he can strike.</summary>
public abstract class FighterFollow<TFighter> : MonsterFollow<TFighter>
    where TFighter : FightingAlly
{
    protected const float WalkingSpeed = 1.8f;

    /// <summary>What is left of his speed while he is slowed.</summary>
    protected const float SpeedShareWhenSlowed = 0.25f;

    /// <summary>Beyond where the crowd lets him stand.</summary>
    private const float Elbowroom = 0.08f;

    /// <summary>He had a target when he last looked.</summary>
    private bool _hadTarget;

    protected FighterFollow() => speed = WalkingSpeed;

    /// <summary>From now on he goes for this target; null = for none.</summary>
    protected void Choose(SortLiveUtil? target)
    {
        _hadTarget = Me.Target != null;
        Me.Target = target;
    }

    /// <summary>Walks up to the target, and succeeds within reach of it.</summary>
    protected TaskStatus Chase(SortLiveUtil target, float reach)
    {
        var goal = AllyTargets.PlaceOf(target);
        // A bulky monster keeps everybody further from its feet than an axe's reach
        if (target.vMonster is { } monster)
            reach = Math.Max(reach, monster.pathAgent.AvoidRadius + pathAgent.AvoidRadius + Elbowroom);
        if (DistanceTo(goal) <= reach)
        {
            pathAgent.Suspended = true;
            return TaskStatus.Success;
        }
        WalkTo(goal);
        // What he did last has ended where he stands
        if (!HasPath())
            Me.playIdleAnimForAi();
        return TaskStatus.Running;
    }

    /// <summary>Returns to the player, once he is further away than the second distance.</summary>
    protected TaskStatus GoBack(float stopsWithin, float startsBeyond)
    {
        KeepUp(HerosFeet, stopsWithin, startsBeyond, wasBusy: _hadTarget);
        return TaskStatus.Running;
    }
}
