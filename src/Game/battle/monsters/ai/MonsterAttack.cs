namespace EmberWilds;

/// <summary>Starts one attack of a monster and waits for its end.</summary>
public sealed class MonsterAttack : TreeTask
{
    private V_Monster vMonster = null!;

    protected override void OnAwake() => vMonster = Object.Get<V_Monster>();

    /// <summary>Whether so many others are about to hit the hero that the player couldn't see who it was. Then an ordinary monster follows him on instead of striking.</summary>
    private bool LeavesItToOthers =>
        LateFight.IsOn
        && !vMonster.IsBossOrElite()
        && !vMonster.IsItsTurnToCome
        && vMonster.GoesForHero
        && Registry.Hero.HitTimes.AreFull;

    protected override void OnStart()
    {
        if (!LeavesItToOthers)
            vMonster.attackNow();
    }

    protected override TaskStatus OnUpdate() => vMonster.IsBusy ? TaskStatus.Running : TaskStatus.Success;
}
