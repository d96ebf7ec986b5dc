namespace EmberWilds;

// Adverts, the store and the platform
public static partial class Util
{
    /// <summary><paramref name="callback"/> hears whether the player has earned the reward.</summary>
    public static void playAdNow(Action<bool> callback, int ad_type) => NotBuilt.Yet();

    public static void QuitApp() => NotBuilt.Yet();
    public static void OpenTapTapReview() => NotBuilt.Yet();
    public static void OpenTapTapUpdate(string url) => NotBuilt.Yet();
    public static bool IsAppInstalled(string packageName) => NotBuilt.Yet<bool>();

    public static void Log(string info, string group) => NotBuilt.Yet();
}
