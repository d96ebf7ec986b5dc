namespace EmberWilds;

public partial class V_Monster
{
    private const float StaggerSeconds = 0.41f,
        SteadyInArcherySeconds = 4,
        KnockBackSeconds = 0.3f,
        KnockBack = 0.15f,
        CrampedKnockBack = 0.03f;

    /// <summary>Game time at which the monster stops staggering; 0 while it doesn't stagger.</summary>
    private float _staggerEnds;

    /// <summary>Game time until which no hit staggers the monster again, in the archery challenge.</summary>
    private float _steadyUntil;

    /// <summary>Whether a hit can stagger the monster.</summary>
    private bool CanStagger =>
        Flinches
        && !isDead
        && !IsBossOrElite()
        && !_isBurrowing
        && !_isSplitting
        && !IsOnItsWay
        && Figure.State != MonsterState.Enter
        && Clock.Now >= _steadyUntil;

    private void Stagger()
    {
        (isAttacking, IsStaggering) = (false, true);
        CloseWeapons();
        Figure.Play(MonsterState.Hurt, from: 0);
        Figure.Speed = 0;
        pathAgent.Suspended = true;
        _staggerEnds = Clock.Now + StaggerSeconds;
        if (Registry.IsInArchery)
            _steadyUntil = Clock.Now + SteadyInArcherySeconds;
    }

    private void CheckStagger()
    {
        if (_staggerEnds == 0 || Clock.Now < _staggerEnds)
            return;
        _staggerEnds = 0;
        if (isDead)
            return;
        IsStaggering = pathAgent.Suspended = false;
        // the monster mustn't turn to where it was pushed
        lastX = NoLastPlace;
        if (!IsFrozenOrDizzy && Figure.State == MonsterState.Hurt)
            Figure.Speed = 1;
    }

    private void KnockBackFrom(Vector2 origin)
    {
        if (
            NeverWalks
            || _isHopping
            || IsOnItsWay
            || Registry.Player.getCurAreaType() == Player_in_area_type.map_1_big_pit
        )
            return;
        bool isCramped = Registry.IsFloorNarrow || Registry.PlayersRoom != null;
        var way = Bursts.DirectionFromTo(origin, Middle.Position) * (isCramped ? CrampedKnockBack : KnockBack);
        var goal = World.Paths.LastWalkable(Position, Position + way);
        // Moves in the parent's space, so that the monster stays on a train that moves meanwhile
        World
            .Tweens.MoveLocal(Object, Object.Parent?.ToLocal(goal) ?? goal, KnockBackSeconds)
            .Ease(Ease.OutSine);
    }
}
