/*
 * Makes a monster run from the hero for the flee_time of its profile, by setting a goal beyond its
 * feet on the line that leads away from the hero and renewing it at each update. OnStart fixes the
 * end time; OnUpdate ends through Halt, which suspends the path agent and reports success, so that
 * the sequence around this task can begin its next round.
 */
namespace EmberWilds;

/// <summary>Lets a monster flee from the player.</summary>
public sealed class MonsterFlee : PathAgentMovement
{
    private V_Monster vMonster = null!;
    private float _fleesUntil;

    protected override void OnAwake()
    {
        base.OnAwake();
        vMonster = Object.Get<V_Monster>();
    }

    protected override void OnStart()
    {
        // Set before the base's OnStart, which hands this speed to the path agent.
        speed = vMonster.getMoveSpeed(variation: 0);
        base.OnStart();
        pathAgent.Suspended = vMonster.IsStaggering;
        _fleesUntil = Clock.Now + vMonster.KindProfile!.flee_time;
    }

    protected override TaskStatus OnUpdate()
    {
        if (vMonster.StormsShelter || vMonster.IsHeldOutsideRoom || Clock.Now >= _fleesUntil)
            return Halt();
        if (vMonster.IsBusy || vMonster.isDead)
            return TaskStatus.Running;
        // An elite ends its flight here, while an ordinary monster with a raised shield only
        // stands idle until its time is up.
        if (vMonster.IsElite && (vMonster.IsShieldUp || !vMonster.IsOnScreen))
            return Halt();
        if (vMonster.IsShieldUp)
        {
            pathAgent.ClearPath();
            vMonster.playIdleAnim();
            return TaskStatus.Running;
        }
        var feet = vMonster.getFootPos();
        var away = Bursts.DirectionFromTo(Registry.Hero.Feet.Position, feet);
        if (away == Vector2.Zero)
            return Halt();
        SetDestination(feet + away);
        if (Velocity() != Vector2.Zero)
            vMonster.playMoveAnim();
        else if (!HasPath())
        {
            if (vMonster.IsElite)
                return Halt();
            vMonster.playIdleAnim();
        }
        return TaskStatus.Running;
    }

    private TaskStatus Halt()
    {
        pathAgent.Suspended = true;
        return TaskStatus.Success;
    }
}
