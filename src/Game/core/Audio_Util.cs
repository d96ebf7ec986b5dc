namespace EmberWilds;

/// <summary>Plays sounds by name.</summary>
public static partial class Audio_Util
{
    public static void Play(string audio_str) => NotBuilt.Yet();
}
