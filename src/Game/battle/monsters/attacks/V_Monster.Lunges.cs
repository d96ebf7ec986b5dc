namespace EmberWilds;

// How its body goes with a blow
public partial class V_Monster
{
    /// <summary>How its body goes forward and back with the present blow; null while it doesn't.</summary>
    private Lunge? _lunge;
    private Vector2 _wayToTarget;

    private bool Lunges =>
        attackType == Melee && !Charges && !NeverWalks && !NeverTurns && nearWeaponBox != null && !HasSpikes;

    private void BeginLunge()
    {
        if (!Lunges || SecondsUntilHit <= 0)
            return;
        var (low, high) = Figure.Bounds;
        (_lunge, _wayToTarget) = (new(Clock.Now, Clock.Now + SecondsUntilHit, high.Y - low.Y), ToTarget);
        if (!FollowsAttackOrder)
            WarnOfBlow();
    }

    /// <summary>In a crowd nobody sees an arm go up: it glints like the gun of a shooter.</summary>
    private void WarnOfBlow() =>
        _warning = World.Effects.Play("blow_glint", on: Middle, seconds: SecondsUntilHit, important: true);

    private Vector2 ToTarget =>
        TargetMiddle is { } target ? (target.Parent ?? target).Position - Position : default;

    private void TickLunge()
    {
        if (_lunge is not { } lunge)
            return;
        if (!isAttacking || isDead || lunge.IsOver(Clock.Now))
        {
            ReturnFromLunge();
            return;
        }
        FollowTarget(lunge);
        Figure.DrawnAside = lunge.AsideAt(Clock.Now, _wayToTarget);
    }

    private void ReturnFromLunge()
    {
        const float backSpeed = 2;
        float left = Figure.DrawnAside.Length(),
            step = backSpeed * Clock.Delta;
        Figure.DrawnAside = left > step ? Figure.DrawnAside * (1 - step / left) : default;
        if (Figure.DrawnAside == default)
            _lunge = null;
    }

    /// <summary>An ordinary monster hits whoever is near when the blow lands, and so turns with him until then. A boss strikes where he has aimed.</summary>
    private void FollowTarget(Lunge lunge)
    {
        const float settledSeconds = 0.12f,
            leastToTurn = 0.1f;
        if (FollowsAttackOrder || Clock.Now > lunge.LandsAt)
            return;
        _wayToTarget = ToTarget;
        if (MathF.Abs(_wayToTarget.X) > leastToTurn && Clock.Now < lunge.LandsAt - settledSeconds)
            FaceTarget();
    }
}
