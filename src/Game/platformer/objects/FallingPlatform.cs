namespace EmberWilds.KorruEngine;

/// <summary>A board that carries somebody only once: a while after he first stands on it, it falls and takes him along.</summary>
public sealed class FallingPlatform : PhysicsMover
{
    public float fallSpeed = 10,
        durationBeforeFall;
    public KorruPhysics? physicsObject;
    public string fallSound = "";
    public bool hasPlayerOnTop, // stays true once somebody has stood on the board
        isFalling;

    private bool _isWaiting;

    protected override void Awake() => physicsObject ??= Object.Find<KorruPhysics>();

    public override void NotifyOfObjectOnTop(KorruPhysics body) => hasPlayerOnTop = true;

    public override void MovePhysics(KorruPhysics body) => Carry(physicsObject, body);

    protected internal override void StepMovement()
    {
        if (isFalling)
            MoveVertical();
        else if (hasPlayerOnTop && !_isWaiting)
        {
            _isWaiting = true;
            PhysicsManager.Instance.Routines.Run(this, Fall());
        }
    }

    private IEnumerator<float> Fall()
    {
        yield return durationBeforeFall;
        PlaySound(fallSound);
        isFalling = true;
    }

    /// <summary>Moves the board down, even while gravity is turned over.</summary>
    public void MoveVertical()
    {
        if (fallSpeed != 0)
            physicsObject?.SetVelocityY(-fallSpeed);
    }
}
