/*
 * Swaps the controller that moves an actor and the AI routine that steers him, and uses the same
 * swap when he enters or leaves water. SetController shuts the old controller down, starts the new
 * one facing the same way, fits the collision box to it and then reports the change. Water
 * contacts are counted, because several bodies of water can be touched at once, and only the last
 * exit brings back the land controller.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Changes the way in which an actor moves: hurt, in water, with wings.</summary>
public partial class KorruActor
{
    public void SetController(KorruController now)
    {
        // The actor must already have a controller, since the old one is shut down and its
        // direction is read further on.
        var before = slots.controller!;
        before.EndAllStates();
        before.isEnabled = false;
        before.Object.Active = false;
        before.WantedWay = default;

        now.Object.Active = true;
        now.isEnabled = true;
        now.SetStateToDefault(
            canInterruptSelf: true,
            disallowFallingState: false,
            allowTransitionFromDeath: true
        );
        // A turn left over from the last time this controller was in use would otherwise keep
        // isTurning set.
        now.CancelTurn();
        now.direction = before.direction;
        now.AnimateEnable();
        now.WantedWay = default;

        // The AI routine holds its own reference to the controller, so it has to be moved along
        // with the actor's.
        if (slots.aiRoutine is { } mind)
        {
            mind.Disable();
            mind.slots.controller = now;
        }
        if (now.slots.startingAIRoutine is { } first)
            SetAIRoutine(first);
        slots.controller = now;
        TakeSizeOf(now);
        // Zero means that the controller sets no limit of its own, and the body keeps the one it
        // has.
        if (now.overrideMaxFallSpeed != 0 && slots.physicsObject is { } body)
            body.gravitySettings.maxFallSpeed = now.overrideMaxFallSpeed;
        OnControllerChanged(now, before);
    }

    /// <summary>
    /// Gives the actor the size of the collision box that belongs to a controller. His feet stay where they were.
    /// </summary>
    private void TakeSizeOf(KorruController controller)
    {
        if (
            slots.collider == null
            || controller.Object.Find<Collider>() is not { } wanted
            || wanted == slots.collider
        )
            return;
        if (Object.Find<Collider>() is not { } own)
            return;
        // Shrinking a box about its centre lifts its bottom edge, so the actor is lowered by half
        // the lost height. From height 2 to 1.2, lost is 0.8 and he moves down 0.4; a taller box
        // gives a negative loss and moves him up.
        float lost = own.Size.Y - wanted.Size.Y;
        own.Size = wanted.Size;
        Position += new Vector2(0, lost * -0.5f);
        // The body keeps a position of its own, which must follow.
        if (slots.physicsObject is { } body)
            body.properties.position = Position;
    }

    public void SetAIRoutine(KorruAIRoutine routine)
    {
        var before = slots.aiRoutine;
        before?.Disable();
        routine.Object.Active = true;
        slots.aiRoutine = routine;
        routine.slots.controller = slots.controller;
        routine.Enable();
        OnAIRoutineChanged(routine, before);
    }

    // ---- water

    public virtual void NotifyOfWaterlineContact(CollisionType type)
    {
        if (type == CollisionType.Exit)
            LeaveWater();
        else
        {
            waterProperties.waterBodiesTouched++;
            OnEnterWater();
            if (waterProperties is { willChangeControllerInWater: true, waterController: { } swimming })
                SetController(swimming);
        }
        waterProperties.isInWater = waterProperties.waterBodiesTouched > 0;
    }

    private void LeaveWater()
    {
        // With two bodies touched, the first exit leaves 1 and he stays in the water; the second
        // leaves 0 and he comes out.
        if (--waterProperties.waterBodiesTouched > 0)
            return;
        // An exit without a matching entry would leave -1 here, and the next entry would then
        // count as 0.
        waterProperties.waterBodiesTouched = 0;
        OnExitWater();
        if (waterProperties is not { willChangeControllerInWater: true, landController: { } walking })
            return;
        SetController(walking);
        // The jump must follow SetController, which puts the land controller into its default
        // state and would replace a jump begun earlier.
        walking.Object.Get<JumpState>().ForceBegin();
    }

    public void EnableCollisionWithSceneBoundaries()
    {
        slots.physicsObject?.AddToCollisions(Layer_name.SceneBoundary);
        VanishesBeyondEdges = false;
    }
}
