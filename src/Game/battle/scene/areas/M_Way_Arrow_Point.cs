namespace EmberWilds;

/// <summary>A zone that points the head-up display's arrow at a place, or switches it off.</summary>
public class M_Way_Arrow_Point : PlayerZone
{
    public SceneObject? tarPoint;

    /// <summary>Whether the zone switches the arrow off.</summary>
    public bool isClose;

    public static void Clear()
    {
        Registry.WayArrowPointsAt = null;
        Registry.Hud?.hideWayArrow();
    }

    public static void PointTo(SceneObject? place)
    {
        Registry.WayArrowPointsAt = place;
        Registry.Hud?.showWayArrow(); // a map can be shown without an account, and so without a head-up display
    }

    public void setWayArrow() => WayAhead.LeadTo(tarPoint);

    protected override void PlayerEnters()
    {
        if (Registry.IsInChapter && Registry.IsChapterWonOrBossEntering)
            return;
        if (!isClose)
            setWayArrow();
        else if (tarPoint == null || tarPoint == WayAhead.LeadsTo)
        {
            Clear();
            Object.Parent?.Find<EnterAreaSetNormal>()?.LeadOn();
        }
    }
}
