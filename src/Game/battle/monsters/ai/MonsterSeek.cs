/*
 * Picks a target and walks the monster towards it until the next attack would reach, which ends
 * the task with success. OnStart fixes the reach, a slightly random speed and the target; OnUpdate
 * first deals with whatever holds the monster up, then tests whether it may attack, and otherwise
 * walks on through WalkTo. WatchProgress then checks whether the monster has really moved, and
 * frees, moves or removes one that is stuck. Whenever a path is cleared, _hasLostWay must be set,
 * or the next walk may not ask for a new way.
 */
namespace EmberWilds;

/// <summary>Lets a monster choose its target, and walk until its next attack reaches the target.</summary>
public sealed class MonsterSeek : PathAgentMovement
{
    /// <summary>The monster walks this much nearer to its target than its attack needs, in world units.</summary>
    private const float Margin = 0.1f;
    private const float SpeedSpread = 0.1f;
    private const float LeastToCatchUp = 3,
        FasterThanHero = 1;
    private const float BesideHero = 1.2f;
    private const float PutBackAfterSeconds = 3,
        GivenUpAfterSeconds = 13;

    public float attackRange = 2;

    private V_Monster vMonster = null!;
    private SceneObject? _target;
    private Vector2 lastPos;

    private float _seeksSince;

    private static float SpeedToCatchUp =>
        Math.Max(LeastToCatchUp, Registry.Hero.Running.Length() + FasterThanHero);

    /// <summary>
    /// Counts from the start of this task, so it begins again with each new attempt.
    /// </summary>
    private float ChaseSeconds => Clock.Now - _seeksSince;

    private float _stuckSeconds;
    private bool _hasLostWay;

    /// <summary>Whether the monster must come nearer before it attacks, because the player can't see it.</summary>
    private bool WouldHitUnseen =>
        _stuckSeconds < PutBackAfterSeconds
        && _target == Registry.Hero?.Feet
        && !Registry.IsDriving
        && !vMonster.NeverWalks
        && !vMonster.isBigBoss()
        && !(vMonster.HoldsWhomItHits ? IsPlainlySeen : vMonster.IsOnScreen);

    /// <summary>
    /// Within 1.2 units of the target the monster counts as plainly seen, even if its own test says
    /// no.
    /// </summary>
    private bool IsPlainlySeen =>
        vMonster.IsPlainlySeen || Vector2.Distance(vMonster.Position, _target!.Position) < BesideHero;

    protected override void OnAwake()
    {
        base.OnAwake();
        vMonster = Object.Get<V_Monster>();
    }

    protected override void OnStart()
    {
        attackRange = MonsterReach.OfNextAttack(vMonster);
        // Spreads the speed by a tenth either way, so that monsters of a kind don't walk in step:
        // a speed of 2 becomes 1.8 to 2.2.
        float spread = vMonster.getMoveSpeed(variation: 0) * SpeedSpread;
        speed = vMonster.getMoveSpeed(Util.rndFloat(-spread, spread));
        pathAgent.Suspended = vMonster.NeverWalks;
        (_stuckSeconds, _seeksSince) = (0, Clock.Now);
        base.OnStart();
        _target = MonsterTargets.Choose(vMonster);
    }

    protected override TaskStatus OnUpdate()
    {
        if (vMonster.IsStaggering || vMonster.IsHeldOutsideRoom)
        {
            // The path is dropped while the monster is held, and the flag makes WalkTo search anew
            // once it is free.
            pathAgent.ClearPath();
            _hasLostWay = true;
            return TaskStatus.Running;
        }
        if (vMonster.IsBusy || vMonster.isDead)
            return TaskStatus.Running;
        if (Registry.InControl == Guide.Scene)
        {
            pathAgent.ClearPath();
            _hasLostWay = true;
            vMonster.playIdleAnim();
            return TaskStatus.Running;
        }
        // Also catches a null target, as when there is no hero; the monster idles and chooses
        // again at each update.
        if (_target is not { ActiveInHierarchy: true })
        {
            _target = MonsterTargets.Choose(vMonster);
            vMonster.playIdleAnim();
            return TaskStatus.Running;
        }
        var goal = _target.Position;
        bool reaches =
            Vector2.Distance(vMonster.getFootPos(), goal) <= attackRange - Margin && !WouldHitUnseen;
        // TakeTurn stands first and so is asked at each update that gets this far, even if the
        // target is in reach. With a range of 1.5 the monster must come within 1.4.
        if (vMonster.TakeTurn(goal) || reaches || vMonster.ClosesIn(goal, ChaseSeconds))
        {
            pathAgent.Suspended = true;
            return TaskStatus.Success;
        }
        if (vMonster.NeverWalks)
            return TaskStatus.Running;
        WalkTo(goal);
        WatchProgress();
        return TaskStatus.Running;
    }

    protected override void OnEnd()
    {
        base.OnEnd();
        // WalkTo may have shrunk the radius, so it is put back for whatever task follows.
        pathAgent.AvoidRadius = vMonster.initAvoidRadius;
    }

    private void WalkTo(Vector2 goal)
    {
        if (_hasLostWay)
        {
            // Makes SetDestination ask for a new way even if the target hasn't moved
            _hasLostWay = false;
            prevDestination = vMonster.getFootPos();
        }
        bool catchesUp = vMonster.CatchesUp(goal, ChaseSeconds);
        UpdateSpeed(catchesUp ? SpeedToCatchUp : speed);
        // A monster that catches up squeezes past others with a quarter of its radius, or with
        // none while it is off the screen.
        float girth = vMonster.IsOnScreen ? 0.25f : 0;
        pathAgent.AvoidRadius = vMonster.initAvoidRadius * (catchesUp ? girth : 1);
        SetDestination(goal);
        if (HasPath())
        {
            vMonster.playMoveAnim();
            return;
        }
        vMonster.playIdleAnim();
        // No way leads to a helper or follower, so the choice is made again; the player is kept as
        // target.
        if (vMonster.TargetFighter != FighterId.Player)
            _target = MonsterTargets.Choose(vMonster);
    }

    /// <summary>Puts a stuck monster back on walkable ground. If it stays stuck, it is removed, or put beside the player if it is an elite or a boss.</summary>
    private void WatchProgress()
    {
        if (Object.Position != lastPos)
        {
            (lastPos, _stuckSeconds) = (Object.Position, 0);
            return;
        }
        // In the shelter the stuck time doesn't grow, so nobody is put back or removed there.
        if (Registry.Player.getCurMapId() == MapId.Shelter)
            return;
        CountStuckSeconds();
    }

    private void CountStuckSeconds()
    {
        float before = _stuckSeconds;
        _stuckSeconds += Clock.RealDelta;
        // True only in the update that crosses the limit, say from 2.99 to 3.01, so the monster is
        // put back once per standstill. From then on WouldHitUnseen is false too, and it may
        // attack from where the player can't see it.
        if (before < PutBackAfterSeconds && _stuckSeconds >= PutBackAfterSeconds)
        {
            pathAgent.ReturnToGround();
            _hasLostWay = true;
        }
        if (_stuckSeconds >= GivenUpAfterSeconds)
            GiveUp();
    }

    private void GiveUp()
    {
        const float behindThePlayer = 0.05f;
        if (vMonster.IsBossOrElite())
        {
            // The move also counts as progress at the next check, which sets the stuck time back
            // to zero.
            Object.Position = Registry.Hero.Feet.Position + new Vector2(0, behindThePlayer);
            return;
        }
        vMonster.isDead = true;
        vMonster.RemoveFromMap();
    }
}
