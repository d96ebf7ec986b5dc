namespace EmberWilds;

// Adverts, the store and the platform
public static partial class Util
{
    private const int Revival = 1;

    /// <summary>What an advert is watched for, as the server's records name it.</summary>
    private static readonly Dictionary<int, string> AdvertNames = new()
    {
        [Revival] = "死亡复活",
        [2] = "幸存者任务加速",
        [3] = "特殊任务翻倍",
        [6] = "避难所加速1小时",
        [7] = "摩托车扫荡加速",
        [8] = "营地电视机",
        [9] = "惊喜礼物",
        [11] = "拜访他人电视剧",
        [12] = "增加墓地次数",
        [13] = "变异生物次数",
        [14] = "伐木场增加奖励",
        [15] = "联盟工资翻倍",
        [16] = "科技加速3小时",
    };

    /// <summary><paramref name="callback"/> hears whether the player has earned the reward.</summary>
    public static void playAdNow(Action<bool> callback, int ad_type)
    {
        if (!Registry.gb_is_open_ad)
        {
            Registry.vGameingUIRoot?.ui_AD_SHOW_TMP.showAdNow(callback, ad_type == Revival);
            return;
        }
        MobileAdsTool.OnCustomAdGetReward = callback;
        if (AdvertNames.TryGetValue(ad_type, out string? name))
            MobileAdsTool.Load(Registry.ad1_code_dead ?? "", name);
        else
            Engine.Log.Warn($"no advert is known for {ad_type}");
    }

    public static void QuitApp() => VornSdk.Instance.ExecuteSDK("Quit", "");

    /// <summary>Asks for a review; nothing happens while the game has no page in a store.</summary>
    public static void OpenTapTapReview() => OpenTapTapUpdate(Build_Set.store_page);

    public static void OpenTapTapUpdate(string url)
    {
        if (url.Length > 0)
            WebPage.Open(url);
    }

    /// <summary>Phones have other apps to ask for; a desktop has none.</summary>
    public static bool IsAppInstalled(string packageName) => false;

    /// <summary>Lines for whoever looks for a fault.</summary>
    public static void Log(string info, string group)
    {
        if (Registry.isOpenTestLog)
            Engine.Log.Note($"{group} .. {info}");
    }

    // Scripts may fill these in
    public static void localPush(string text, int delaySec, int id) { }

    public static void showMapLoading(int nextMapId) { }

    public static bool IsSpecialChannel() => false;
}
