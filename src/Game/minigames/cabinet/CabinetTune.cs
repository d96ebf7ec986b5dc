namespace EmberWilds;

/// <summary>The tune that the machines of the arcade share. It plays while one of them is in use.</summary>
public static class CabinetTune
{
    public static void Begin() => Audio_Util.PlayMusic("mini_game_bg", 1);

    /// <summary>Back to the music of the place.</summary>
    public static void End()
    {
        string music = MyGameGolbal.lastArea?.Find<EnterAreaSetNormal>()?.music_key ?? "";
        if (music.Length > 0)
            Audio_Util.PlayMusic(music, 1);
        else
            Audio_Util.StopMusic(1);
    }
}
