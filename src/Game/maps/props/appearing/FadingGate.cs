/*
 * Fades the gate's pictures in when it is switched on. When it is switched off its own pictures
 * vanish with it, so OnDisable leaves a copy of each in the parent, which fades out and destroys
 * itself.
 */
namespace EmberWilds;

/// <summary>A gate shuts and opens at once, for whoever would pass; what one sees of it comes and goes in a moment.</summary>
public sealed class FadingGate : Component
{
    private const float Seconds = 0.25f;

    protected override void OnEnable()
    {
        foreach (var picture in Object.AllBelow<WideSprite>())
        {
            picture.Tint = Colour.White.Fade(0);
            World.Tweens.Fade(picture, 1, Seconds);
        }
    }

    protected override void OnDisable()
    {
        // When the whole area is switched off or the gate is no longer alive, no copies are left
        // behind.
        if (!IsAlive || Object.Parent is not { ActiveInHierarchy: true } area)
            return;
        foreach (var picture in Object.AllBelow<WideSprite>())
            LeaveTrace(picture, area);
    }

    private void LeaveTrace(WideSprite picture, SceneObject area)
    {
        var trace = new SceneObject(World, "opened gate", area) { Position = picture.Position };
        var copy = trace.Add(
            new WideSprite
            {
                Art = picture.Art,
                UnitsInOne = picture.UnitsInOne,
                Layer = picture.Layer,
                Order = picture.Order,
            }
        );
        World.Tweens.Fade(copy, 0, Seconds).Then(trace.Destroy);
    }
}
