/*
 * Polls whether a controller looks towards this object's X. That controller is either one assigned
 * from outside or the first player's, which is looked up on Enable and again when a check finds it
 * missing or switched off.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Happens when the target looks towards the object that has this event, or when it looks away.</summary>
public sealed class TargetFacingEvent : KorruAIEvent
{
    public enum TargetType
    {
        Player,
        Controller,
    }

    public enum RequireFacing
    {
        TowardsThis,
        AwayFromThis,
    }

    public KorruController? targetController;
    public TargetType targetType;
    public RequireFacing requireFacing;

    public override EventType GetEventType() => EventType.TargetFacing;

    public override void Enable()
    {
        base.Enable();
        FindPlayer();
    }

    private void FindPlayer()
    {
        // For TargetType.Controller nothing happens, so an assigned controller is not replaced.
        if (targetType == TargetType.Player)
            targetController = GameManager.Instance.players.FirstOrDefault()?.slots.controller;
    }

    public override void CheckEventStatus()
    {
        if (targetController is not { IsSwitchedOn: true })
            FindPlayer();
        if (targetController is not { } target || KorruSceneManager.Instance.isLoadingNewScene)
            return;
        bool isTowards = Nearness.Faces(target, target.Position.X, Position.X);
        // One comparison serves both settings: with AwayFromThis the right side is false, so a
        // target that looks away, also false, activates the event.
        if (isTowards == (requireFacing == RequireFacing.TowardsThis))
            OnEventActivated();
    }
}
