namespace EmberWilds;

/// <summary>Points the HUD's arrow at a place, or switches it off.</summary>
public class M_Way_Arrow_Point : PlayerZone
{
    public SceneObject? tarPoint;

    /// <summary>With a place, it switches off only an arrow that points there.</summary>
    public bool isClose;

    public static void Clear()
    {
        MyGameGolbal.wayArrowTarget = null;
        Hud.hideWayArrow();
    }

    public void setWayArrow()
    {
        MyGameGolbal.wayArrowTarget = tarPoint;
        Hud.showWayArrow();
    }

    protected override void PlayerEnters()
    {
        if (!isClose)
            setWayArrow();
        else if (tarPoint == null || tarPoint == MyGameGolbal.wayArrowTarget)
            Clear();
    }
}
