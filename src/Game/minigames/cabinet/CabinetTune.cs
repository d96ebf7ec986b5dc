namespace EmberWilds;

/// <summary>The tune that the machines of the arcade share.</summary>
public static class CabinetTune
{
    public static void Begin() => Audio_Util.PlayMusic("mini_game_bg");

    public static void End() => Audio_Util.ReturnToAreaMusic();
}
