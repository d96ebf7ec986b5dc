namespace EmberWilds;

// The time until the next free draw
public partial class V_Core_Sys_UI
{
    /// <summary>Lit while the next draw is free.</summary>
    public SceneObject Core_gacha_free_tip;

    /// <summary>How long it takes until a draw is free again.</summary>
    public Label Core_gacha_free_time;

    /// <summary>
    /// Once a second, the open window shows prices and gold anew, since the player can buy gold in a window above it.
    /// </summary>
    private Beat _secondBeat = new(realSeconds: 1);

    public void checkUpdateFreeTime()
    {
        if (Core_gacha_main.Active)
            _draw.Tick();
    }

    private void TickCoreDraws()
    {
        if (_secondBeat.IsDue(Clock))
            checkUpdateFreeTime();
    }
}
