namespace EmberWilds;

public partial class EnterAreaSetNormal
{
    /// <summary>Where the player gets into an area: where he boards a train or a lift, or else the point at which he arrives.</summary>
    private SceneObject? WayInto(int area) =>
        Object.Parent!.Child($"area{area - 1}/boards") ?? Object.Parent.Child($"area{area}/relivePoint");

    /// <summary>Lets the arrow lead on.</summary>
    private void ShowWay()
    {
        if (!Registry.IsInChapter)
            return;
        if (Number > 0)
            WayAhead.StopLeadingTo(WayInto(Number));
        if (Registry.Player.getCurAreaSavePointId() != SavePoint.StartOfArea)
            return;
        if (Number != 0 && WayInto(Number + 1) != null)
            return;
        if (Object.Child($"by_{Number}") is { } sight)
            WayAhead.LeadTo(sight);
        else
            LeadOn();
    }

    public void LeadOn()
    {
        if (!Registry.IsInChapter)
            return;
        var map = Object.Parent!.Parent!;
        if (WayInto(Number + 1) is { } way)
            WayAhead.LeadThrough(map, way);
        else
            WayAhead.LeadTo(map.FindBelow<Map_Area_Boss_Service>()?.Lair ?? V_Go_Next_Map.OfMap);
    }
}
