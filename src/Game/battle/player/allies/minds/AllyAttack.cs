namespace EmberWilds;

/// <summary>Starts one attack of a follower or an avatar, and waits for its end and for a reload after it.</summary>
public sealed class AllyAttack : TreeTask
{
    private FightingAlly _fighter = null!;

    protected override void OnAwake() => _fighter = Object.Get<FightingAlly>();

    protected override void OnStart()
    {
        if (!_fighter.IsReloading)
            _fighter.attackNow();
    }

    protected override TaskStatus OnUpdate()
    {
        if (_fighter.isAttacking || _fighter.isDead)
            return TaskStatus.Running;
        if (!_fighter.IsReloading)
            return TaskStatus.Success;
        _fighter.ShowReloading();
        return TaskStatus.Running;
    }
}
