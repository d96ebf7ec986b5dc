namespace EmberWilds.KorruEngine;

/// <summary>A floor that carries along those who stand on it.</summary>
public sealed class ConveyorBelt : PhysicsMover
{
    private const int StepsAfterLeaving = 2;

    /// <summary>In world units a second; below 0 to the left.</summary>
    public float moveSpeed = 1;

    /// <summary>One arrow in each cell but the last.</summary>
    public SceneObject? marks;

    protected override void Awake() => framesBeforeRemoval = StepsAfterLeaving;

    protected override void Update()
    {
        if (marks == null)
            return;
        float way = Clock.Now * moveSpeed % GlobalValues.tileSize;
        marks.LocalPosition = new(way < 0 ? way + GlobalValues.tileSize : way, 0);
    }

    public override void MovePhysics(KorruPhysics body) => body.AddToExternalVelocity(new(moveSpeed, 0));
}
