/*
 * Sends an avatar after the nearest monster; without one he goes back to the hero, or rests if he
 * fights on his own. An attack or death stops him before a target is chosen.
 */
namespace EmberWilds;

/// <summary>Leads another player's avatar, who goes for monsters only.</summary>
public sealed class OtherPlayerFollow : FighterFollow<V_OtherPlayer>
{
    private const float SpeedOfBonus = 2,
        FurtherAgainstWorldBoss = 50; // in world units

    protected override TaskStatus OnUpdate()
    {
        if (Me.isAttacking || Me.isDead)
        {
            Stop();
            return TaskStatus.Running;
        }
        float bonus = SpeedOfBonus * Me.Fighter.curMoveSpeedUpRate;
        UpdateSpeed(Me.is_move_slowing ? speed * SpeedShareWhenSlowed : speed + bonus);
        // When all must rest the target is cleared, so the code below ends in Rest.
        Choose(MustAllRest ? null : AllyTargets.NearestMonster(Me.Feet.Position));
        if (Me.Target is { } target)
            return Chase(target, Me.attackRange + (Registry.IsInWorldBossFight ? FurtherAgainstWorldBoss : 0));
        if (!Me.FightsOnHisOwn && !MustAllRest)
            return GoBack(stopsWithin: 1, startsBeyond: 2.9f);
        Rest();
        return TaskStatus.Running;
    }
}
