namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private bool _foodAndWaterStandAbove,
        _areFoodAndWaterAbove;

    /// <summary>Lays the bars of food and water over an open window, where the player sees what eating does.</summary>
    public void resetLeftBarPos(bool isRaised) => _foodAndWaterStandAbove = isRaised;

    /// <summary>Moves the bars of food and water up or down. This is done only once a frame.</summary>
    private void PlaceFoodAndWater()
    {
        if (_foodAndWaterStandAbove == _areFoodAndWaterAbove)
            return;
        _areFoodAndWaterAbove = _foodAndWaterStandAbove;
        foreach (var gauge in (ReadOnlySpan<Widget>)[UI_FOOD, UI_WATER])
            gauge.Object.Get<Fades>().FadeToNewPlace();
        PlaceFoodAndWater(_areFoodAndWaterAbove);
    }

    private void PlaceFoodAndWater(bool isAboveWindow)
    {
        const int AboveWindows = 4000;
        foreach (
            var (gauge, leftOverWindow, topOnMap) in (ReadOnlySpan<(Widget, float, float)>)
                [(UI_FOOD, 94, 74), (UI_WATER, 242, 94)]
        )
        {
            gauge.Place = gauge.Place! with
            {
                Left = isAboveWindow ? leftOverWindow : 15,
                Top = isAboveWindow ? 2 : topOnMap,
            };
            gauge.Object.Get<Panel>().Depth = isAboveWindow ? AboveWindows : 1;
            gauge.Arrange();
        }
        UI_HEALTH.Object.Get<Panel>().Depth = AboveWindows;
        UI_HEALTH.Object.Active = isAboveWindow && !IsSafeAtHome;
    }

    private static bool IsSafeAtHome =>
        MapId.IsHub(Registry.Player.getCurMapId()) && Registry.ShelterRaid is not { is_battle_ing: true };
}
