namespace EmberWilds.KorruEngine;

/// <summary>
/// Changes the settings of a body, and gives it a push. Each group of settings counts only when its own "change"
/// switch is on.
/// </summary>
public sealed class ChangePhysicsAction : KorruAIAction
{
    public sealed class EnableSettings
    {
        public bool changeEnabled,
            isEnabled;
    }

    public sealed class IgnoreTerrainSettings
    {
        public bool changeIgnoreTerrain,
            ignoreTerrain;
    }

    public sealed class GravitySettings
    {
        public bool changeGravity,
            usesGravity;
        public float gravity;
    }

    public sealed class FreezeMovementSettings
    {
        public bool changeFreezeMovement,
            freezeXMovement,
            freezeYMovement;
    }

    public sealed class SetMovementSettings
    {
        public bool changeSetMovement,
            changeVelocityX,
            changeVelocityY;
        public float velocityX,
            velocityY;
        public bool changeAccelerationX,
            changeAccelerationY;

        /// <summary>
        /// How much the velocity changes at each time step (0.02 s). The same number is the velocity at which the
        /// change ends.
        /// </summary>
        public float accelerationX,
            accelerationY;
        public bool changeDecelerationX,
            changeDecelerationY;
        public float decelerationX,
            decelerationY;

        /// <summary>Whether a positive X leads ahead of the actor; otherwise it leads to the right.</summary>
        public bool useRelativeX;
    }

    /// <summary>
    /// Stops all movement. This counts only together with <see cref="SetMovementSettings.changeSetMovement"/>.
    /// </summary>
    public sealed class StopAllMovementSettings
    {
        public bool changeStopAllMovement,
            stopAllMovement;
    }

    public EnableSettings enableSettings = new();
    public IgnoreTerrainSettings ignoreTerrainSettings = new();
    public GravitySettings gravitySettings = new();
    public FreezeMovementSettings freezeMovementSettings = new();
    public SetMovementSettings setMovementSettings = new();
    public StopAllMovementSettings stopAllMovementSettings = new();

    /// <summary>Null = the body of the AI's actor.</summary>
    public KorruPhysics? physicsObject;

    public override ActionType GetActionType() => ActionType.ChangePhysics;

    public override void Begin()
    {
        physicsObject ??= Controller?.slots.physicsObject;
        if (physicsObject is { } body)
            Change(body);
        End();
    }

    private void Change(KorruPhysics body)
    {
        if (enableSettings.changeEnabled)
            body.isEnabled = enableSettings.isEnabled;
        if (gravitySettings.changeGravity)
            (body.gravitySettings.usesGravity, body.gravitySettings.gravity) = (
                gravitySettings.usesGravity,
                gravitySettings.gravity
            );
        if (ignoreTerrainSettings.changeIgnoreTerrain)
            body.willIgnoreTerrain = ignoreTerrainSettings.ignoreTerrain;
        if (freezeMovementSettings.changeFreezeMovement)
            (body.freezeMovementX, body.freezeMovementY) = (
                freezeMovementSettings.freezeXMovement,
                freezeMovementSettings.freezeYMovement
            );
        if (!setMovementSettings.changeSetMovement)
            return;
        Push(body, setMovementSettings);
        if (stopAllMovementSettings is { changeStopAllMovement: true, stopAllMovement: true })
            body.StopAllMovement();
    }

    private void Push(KorruPhysics body, SetMovementSettings way)
    {
        var now = body.properties;
        bool isMirrored = way.useRelativeX && Controller?.direction.horizontal == Direction.Horizontal.Left;
        int ahead = isMirrored ? -1 : 1;
        if (way.changeVelocityX)
            body.SetVelocityX(way.velocityX * ahead);
        if (way.changeVelocityY)
            body.SetVelocityY(way.velocityY);
        if (way.changeAccelerationX)
            body.StopAcceleratingAtX(now.acceleration.X = way.accelerationX * ahead);
        if (way.changeAccelerationY)
            body.StopAcceleratingAtY(now.acceleration.Y = way.accelerationY);
        if (way.changeDecelerationX)
            now.deceleration.X = way.decelerationX;
        if (way.changeDecelerationY)
            now.deceleration.Y = way.decelerationY;
    }
}
