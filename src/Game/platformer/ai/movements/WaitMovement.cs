/*
 * Centres the axis and stops the body's movement when it begins.
 */
namespace EmberWilds.KorruEngine;

public sealed class WaitMovement : KorruAIMovement
{
    public override void OnBegin()
    {
        base.OnBegin();
        Controller?.SetAxis(default);
        Body?.StopAllMovement();
    }
}
