/*
 * Requests a target in Start, then compares the target's position with this object's own on each
 * call of CheckEventStatus. The check reads the target stored in findTargetData and does not
 * search again; while none is stored, it does nothing.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Happens when the target has come near, or has gone away.</summary>
public sealed class DistanceEvent : KorruAIEvent
{
    public UseDimensions useDimensions;
    public Vector2 distance;
    public DistanceOperator distanceOperator;
    public FindTargetData findTargetData = new();
    public FindTargetMethods findTargetMethods = null!;

    public override EventType GetEventType() => EventType.Distance;

    protected override void Awake() => findTargetMethods = Object.Add<FindTargetMethods>();

    protected override void Start()
    {
        findTargetData.Clear();
        findTargetMethods.GetTarget(findTargetData);
    }

    public override void CheckEventStatus()
    {
        if (
            findTargetData.Target is { } target
            && Nearness.Holds(Position, target.Position, distance, useDimensions, distanceOperator)
        )
            OnEventActivated();
    }
}
