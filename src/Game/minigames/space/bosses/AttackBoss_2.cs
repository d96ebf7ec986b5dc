/*
 * Alternates between walking and shooting. While canMove is set, Update steps towards
 * _targetPosition; within half a unit of it, StopAndShoot picks the next target and starts the
 * volley, and the spawner's Finished event sets canMove again through onShotFinish.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The boss of the second stage, a punch clock.</summary>
public sealed class AttackBoss_2 : AttackBoss
{
    private const float Speed = 3,
        Near = 0.5f;

    public M_Scale_PingPong? m_Scale_Ping;
    /// <summary>
    /// Starts as (0, 0), so the first walk after the entry leads to the origin.
    /// </summary>
    private Vector2 _targetPosition;

    protected override void Start()
    {
        base.Start();
        m_Scale_Ping ??= Object.Find<M_Scale_PingPong>();
        if (bulletSpawner != null)
            bulletSpawner.Finished += onShotFinish;
        GlideTo(Field.mainController.getRandomPos(), arrive: static () => { });
    }

    public void onShotFinish()
    {
        // A volley that ends after the boss's death must not set it moving again.
        if (isDead)
            return;
        bulletSpawner?.StopShotRoutine();
        canMove = true;
    }

    protected override void Update()
    {
        if (Field.isPause)
            return;
        if (m_Scale_Ping != null)
            m_Scale_Ping.Enabled = canMove;
        if (!canMove)
            return;
        Object.LocalPosition = PlaneUtil.StepTowards(
            Object.LocalPosition,
            _targetPosition,
            Speed * Clock.Delta
        );
        if (Vector2.Distance(Position, _targetPosition) < Near)
            StopAndShoot();
    }

    private void StopAndShoot()
    {
        // The ship's place is taken before the volley, so the boss later walks to where the ship
        // was then.
        _targetPosition = Field.Player is { Exists: true } ship
            ? ship.Position
            : Field.mainController.getRandomPos();
        canMove = false;
        bulletSpawner?.StartShotRoutine();
    }
}
