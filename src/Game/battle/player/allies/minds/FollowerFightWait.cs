/*
 * Holds a follower idle for a random 0.3 to 0.9 seconds, drawn anew at each start, before his tree
 * begins its next round.
 */
namespace EmberWilds;

/// <summary>Lets a follower rest between two attacks.</summary>
public sealed class FollowerFightWait : TreeTask
{
    private const float LeastSeconds = 0.3f,
        MostSeconds = 0.9f;

    private V_FollowerFight vFollowerFight = null!;
    private float _endsAt;

    protected override void OnAwake() => vFollowerFight = Object.Get<V_FollowerFight>();

    protected override void OnStart()
    {
        _endsAt = Clock.Now + Util.rndFloat(LeastSeconds, MostSeconds);
        vFollowerFight.playIdleAnimForAi();
    }

    /// <summary>
    /// The time alone is not enough: an attack still running keeps the task waiting.
    /// </summary>
    protected override TaskStatus OnUpdate() =>
        Clock.Now <= _endsAt || vFollowerFight.isAttacking ? TaskStatus.Running : TaskStatus.Success;
}
