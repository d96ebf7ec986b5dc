/*
 * Points an arrow from the hero towards the current target. showWayArrow and hideWayArrow switch
 * it on and off, while updateWayArrowDir keeps its position, angle and paleness up to date as long
 * as isShowArrow is set. Concealing works through the alpha alone, so the arrow goes on following
 * its target unseen.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject way_arrow_img;

    public ref SceneObject WayArrow => ref way_arrow_img;

    /// <summary>False while a story hides the arrow.</summary>
    public bool isShowArrow;

    private bool _isWayArrowConcealed;

    public void showWayArrow()
    {
        if (!WantsWayArrow || Registry.WayArrowPointsAt == null)
            return;
        isShowArrow = true;
        ConcealWayArrow(isConcealed: false);
        // The object stays off while the guide leads, yet isShowArrow is already true, so the
        // direction is still updated.
        WayArrow.Active = !Guide.Leads(Registry.InControl);
    }

    public void ConcealWayArrow(bool isConcealed)
    {
        _isWayArrowConcealed = isConcealed;
        ShadeWayArrow();
    }

    /// <summary>Makes the arrow pale in a fight.</summary>
    private void ShadeWayArrow()
    {
        const float inFight = 0.25f;
        WayArrow.Get<Widget>().Alpha =
            _isWayArrowConcealed ? 0
            : IsFoeInReach ? inFight
            : 1;
    }

    public void hideWayArrow() => WayArrow.Active = isShowArrow = false;

    private void updateWayArrowDir()
    {
        if (!isShowArrow)
            return;
        // The target may be unset or gone by now; then the arrow is not turned, and the point is
        // cleared.
        if (Registry.WayArrowPointsAt is not { Exists: true } target)
        {
            M_Way_Arrow_Point.Clear();
            return;
        }
        // The hero's place in the world is converted to a pixel and then to the interface, where
        // the arrow lives.
        WayArrow.Position = World.Interface.FromPixel(
            World.Camera.ToScreen(Registry.Hero.Middle.Position + Registry.Hero.Object.DrawOffset)
        );
        WayArrow.LocalAngle = Bursts.Degrees(target.Position - Registry.Hero.Middle.Position);
        // Repeated here because a foe can come into reach or leave it without any call to this
        // code.
        ShadeWayArrow();
    }
}
