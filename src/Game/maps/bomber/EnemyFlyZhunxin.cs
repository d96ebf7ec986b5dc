namespace EmberWilds;

/// <summary>A crosshair of the bomber, which flickers once it has been shown for a moment.</summary>
public class EnemyFlyZhunxin : Component
{
    private const float Dimmed = 0.65f;

    public Drawable sp;

    /// <summary>Counts down by one time step (0.02 s) in each frame; at 0 the crosshair begins to flicker.</summary>
    public float hideTip = 0.5f;
    public bool isHide;

    protected override void Update()
    {
        if ((hideTip -= Clock.StepSeconds) > 0)
            return;
        isHide = !isHide;
        sp.Tint = sp.Tint with { A = isHide ? Dimmed : 1 };
    }
}
