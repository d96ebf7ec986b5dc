namespace EmberWilds;

public static partial class Util
{
    private static readonly Dictionary<int, string> AdvertNames = new()
    {
        [AdvertKind.Revival] = "死亡复活",
        [AdvertKind.HurryDispatch] = "幸存者任务加速",
        [AdvertKind.ExtraSpecialQuest] = "特殊任务翻倍",
        [AdvertKind.HurryShelter] = "避难所加速1小时",
        [AdvertKind.ExtraSweep] = "摩托车扫荡加速",
        [AdvertKind.Television] = "营地电视机",
        [AdvertKind.SupplyDrop] = "惊喜礼物",
        [AdvertKind.VisitedTelevision] = "拜访他人电视剧",
        [AdvertKind.ExtraGraveyard] = "增加墓地次数",
        [AdvertKind.ExtraCoreBattle] = "变异生物次数",
        [AdvertKind.MoreFromForest] = "伐木场增加奖励",
        [AdvertKind.ExtraSalary] = "联盟工资翻倍",
        [AdvertKind.HurryScience] = "科技加速3小时",
    };

    /// <summary><paramref name="callback"/> is told whether the player has earned the reward.</summary>
    public static void playAdNow(Action<bool> callback, int adType)
    {
        if (!Registry.HasAdvertProvider)
        {
            Registry.Hud?.AdvertScreen.showAdNow(callback, movesHudAside: adType == AdvertKind.Revival);
            return;
        }
        MobileAdsTool.OnCustomAdGetReward = callback;
        if (AdvertNames.TryGetValue(adType, out string? name))
            MobileAdsTool.Load(Registry.AdvertCode ?? "", name);
        else
            Engine.Log.Warn($"no advert is known for {adType}");
    }

    public static void QuitApp() => VornSdk.Instance.ExecuteSDK("Quit", param: "");

    /// <summary>Opens the game's page in a store, if it has one.</summary>
    public static void OpenTapTapReview() => OpenTapTapUpdate(Build_Set.store_page);

    public static void OpenTapTapUpdate(string url)
    {
        if (url.Length > 0)
            WebPage.Open(url);
    }

    /// <summary>Always false, because the game asks only for apps of phones.</summary>
    public static bool IsAppInstalled(string packageName) => false;

    public static void Log(string info, string group)
    {
        if (Registry.isOpenTestLog)
            Engine.Log.Note($"{group} .. {info}");
    }

    /// <summary>Sends nothing, unless a script replaces this method.</summary>
    public static void localPush(string text, int delaySeconds, int id) { }

    // These two do nothing, unless a script replaces them
    public static void showMapLoading(int nextMapId) { }

    public static bool IsSpecialChannel() => false;
}
