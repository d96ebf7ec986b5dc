namespace EmberWilds;

/// <summary>Starts one attack of a monster and waits for its end.</summary>
public sealed class MonsterAttack : TreeTask
{
    private V_Monster vMonster = null!;

    protected override void OnAwake() => vMonster = Object.Get<V_Monster>();

    protected override void OnStart() => vMonster.attackNow();

    protected override TaskStatus OnUpdate() => vMonster.IsBusy ? TaskStatus.Running : TaskStatus.Success;
}
