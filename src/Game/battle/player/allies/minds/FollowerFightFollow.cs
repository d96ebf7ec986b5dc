/*
 * Chooses the target anew on each update, then chases it or goes back to the hero. Only Chase can
 * return Success, once the target is within reach, and this lets the follower's tree go on to
 * AllyAttack.
 */
namespace EmberWilds;

/// <summary>Leads a follower to monsters or, when none is near, to things that can be broken.</summary>
public sealed class FollowerFightFollow : FighterFollow<V_FollowerFight>
{
    private const float ChasingSpeed = 2.6f,
        RunUpOfCharge = 3;

    private static bool IsAtHome => Registry.Player.getCurMapId() == MapId.Shelter && !Registry.IsVisiting;

    protected override TaskStatus OnUpdate()
    {
        if (Me.isDead || MustAllRest)
        {
            Rest();
            return TaskStatus.Running;
        }
        var feet = Me.Feet.Position;
        Choose(IsAtHome ? null : AllyTargets.NearestMonster(feet) ?? AllyTargets.NearestBreakable(feet));
        if (Me.Target is { } target)
        {
            UpdateSpeed(Pace(ChasingSpeed));
            // A ready charge lets him stop further off: an attack range of 1 becomes 4.
            return Chase(target, Me.attackRange + (Me.IsChargeReady ? RunUpOfCharge : 0));
        }
        UpdateSpeed(Pace(WalkingSpeed));
        return Me.isFollower2
            ? GoBack(stopsWithin: 1.2f, startsBeyond: 2.5f)
            : GoBack(stopsWithin: 0.7f, startsBeyond: 2.2f);
    }

    /// <summary>
    /// Slowing cancels the bonus: 2.6 becomes 0.65, while a bonus of 0.1 gives 2.86.
    /// </summary>
    private float Pace(float usual) =>
        Me.is_move_slowing ? usual * SpeedShareWhenSlowed : usual * (1 + Me.Fighter.curMoveSpeedUpRate);
}
