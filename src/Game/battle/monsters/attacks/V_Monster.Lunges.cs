/*
 * Moves the drawn figure of a melee monster towards its target during a blow and back afterwards,
 * through Figure.DrawnAside, while Position stays as it is. BeginLunge stores the timing and the
 * way, TickLunge follows them, and _lunge stays set until ReturnFromLunge has brought the figure
 * home.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private Lunge? _lunge;
    private Vector2 _wayToTarget;

    private bool Lunges =>
        attackType == Melee && !Charges && !NeverWalks && !NeverTurns && nearWeaponBox != null && !HasSpikes;

    private void BeginLunge()
    {
        if (!Lunges || SecondsUntilHit <= 0)
            return;
        const float margin = 0.3f;
        var (low, high) = Figure.Bounds;
        (_lunge, _wayToTarget) = (new(Clock.Now, Clock.Now + SecondsUntilHit, high.Y - low.Y), ToTarget);
        // A monster with an attack order lunges too, but gets no glint and reports no threat here.
        if (FollowsAttackOrder)
            return;
        _warning = World.Effects.Play("blow_glint", on: Middle, seconds: SecondsUntilHit, important: true);
        // An attack range of 1.2 is reported as 1.5.
        var ground = StruckGround.Around(Position, KindProfile!.attack_range + margin);
        Registry.Hero.Threats.Expect(this, ground, SecondsUntilHit);
    }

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
        // With 0.5 left and a step of 0.04, the factor is 0.92 and 0.46 remains. The last step
        // snaps to zero, which also avoids dividing by a length of 0.
        Figure.DrawnAside = left > step ? Figure.DrawnAside * (1 - step / left) : default;
        if (Figure.DrawnAside == default)
            _lunge = null;
    }

    /// <summary>Keeps an ordinary monster turned towards its target until the blow lands.</summary>
    private void FollowTarget(Lunge lunge)
    {
        const float settledSeconds = 0.12f,
            leastToTurn = 0.1f;
        if (FollowsAttackOrder || Clock.Now > lunge.LandsAt)
            return;
        _wayToTarget = ToTarget;
        // For a blow landing at 5.0 it turns only until 4.88, though the way is updated until 5.0.
        // A target almost straight above or below doesn't turn it.
        if (MathF.Abs(_wayToTarget.X) > leastToTurn && Clock.Now < lunge.LandsAt - settledSeconds)
            FaceTarget();
    }
}
