namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    public SceneObject Core_gacha_free_tip;
    public Label Core_gacha_free_time;

    /// <summary>Once a second, the open window shows prices and gold anew.</summary>
    private Beat _secondBeat = new(realSeconds: 1);

    public void checkUpdateFreeTime()
    {
        if (Core_gacha_main.Active)
            _draw.Tick();
    }

    private void TickCoreDraws()
    {
        if (_secondBeat.Tick(Clock))
            checkUpdateFreeTime();
    }
}
