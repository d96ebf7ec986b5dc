namespace EmberWilds;

/// <summary>One way to a feature: the map and point where it lives, and how its window opens.</summary>
public sealed partial class FeatureJump(V_Gameing_UI_Root hud, PlayerObj player)
{
    private const float TravelSeconds = 1,
        ToastSeconds = 2;

    /// <param name="Landing">Tells the map that is entered where to put the player; 0 = at its entrance.</param>
    /// <param name="Point">Where to go when the player is on the map already; -1 = nowhere.</param>
    /// <param name="Level">Who hasn't reached it doesn't set out.</param>
    private sealed record Stop(int Map, int Landing, int Point, Action Open, int Level = 0);

    /// <summary>What takes the player there; null for a code that names nothing.</summary>
    public Action? Way(int code, bool isLowOne) =>
        Find(code) is { } stop ? () => GoTo(stop) : Here(code) ?? Growth(code, isLowOne);

    private bool IsAt(int map) => player.getCurMapId() == map;

    private void GoTo(Stop stop)
    {
        if (IsAt(stop.Map))
        {
            if (stop.Point >= 0)
                Registry.curVMapService_Main?.goToPoint(stop.Point);
            stop.Open();
            return;
        }
        if (!Reaches(stop.Level))
            return;
        if (stop.Landing != 0)
            Registry.map_exit_to_point_type = stop.Landing;
        if (stop.Map is MapId.Shelter or MapId.Camp)
            hud.goToBaseCity(stop.Map == MapId.Camp ? 2 : 1, isMust: false);
        else
            hud.goToMap(stop.Map, Player_in_area_id.area0);
        Timeline.Plan(TravelSeconds, stop.Open);
    }

    /// <summary>Whether the player's level is high enough; says so when it isn't.</summary>
    private bool Reaches(int level)
    {
        if (player.curLevel >= level)
            return true;
        Say($"{level}" + LangUtil.getStr("级开启"));
        return false;
    }

    private void Say(string text) => hud.showAlertTxt(text, ToastSeconds);

    // ---- windows that open under a condition

    private Action From(int level, Action open) =>
        () =>
        {
            if (Reaches(level))
                open();
        };

    private Action Quietly(int level, Action open) =>
        () =>
        {
            if (player.curLevel >= level)
                open();
        };

    private static Action If(System_Name_All system, Action open) =>
        () =>
        {
            if (SaveUtil.GetOneSysIsOpen(system))
                open();
        };
}
