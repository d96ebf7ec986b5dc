using System.Text.Json;

namespace EmberWilds;

// The way back: the list of copies, and the one that the player takes
public static partial class MyHttpUtil
{
    private const string DownloadFailed = "下载失败，没有存档记录或发生其它错误";

    /// <summary>Asks which copies of the save the server keeps.</summary>
    public static void AskForSaves(bool isLoginPage, Action<JsonElement> resultCallback) =>
        getPlayerAllDataList(isLoginPage, resultCallback);

    public static void getPlayerAllDataList(bool isLoginPage, Action<JsonElement> resultCallback)
    {
        if (!isLoginPage)
        {
            AskWithSpinner("user.getPlayerBigDataList", fields: null, resultCallback, ShowNetworkError);
            return;
        }
        Registry.TitleScene?.showUiLoadingAnim();
        Ask(
                "user.getPlayerBigDataList",
                fields: null,
                data =>
                {
                    Registry.TitleScene?.hideUiLoadingAnim();
                    resultCallback(data);
                },
                _ => Registry.TitleScene?.hideUiLoadingAnim()
            )
            .Unreached(() => Registry.TitleScene?.hideUiLoadingAnim());
    }

    /// <summary><paramref name="resultCallback"/> puts the copy ("bigdata") in the place of the save: see <see cref="CloudSave.Restore"/>.</summary>
    /// <param name="levelOfCopy">Above <see cref="CloudSave.FreeDownloadLevel"/> it uses up one of the week's downloads; 0 never does.</param>
    public static void getAllPlayerData(
        bool isByHand,
        int levelOfCopy,
        Action<JsonElement> resultCallback,
        Action? failed = null
    ) =>
        ServerService
            .request("user.getPlayerBigData", Fields(("keys", CopyName(isByHand))))
            .Then(
                data =>
                {
                    try
                    {
                        if (!data.Has("bigdata"))
                            throw new InvalidDataException("there is no copy");
                        int paid = Math.Max(
                            0,
                            (int)(data.Has("totalAmount") ? data.Number("totalAmount") : 0)
                        );
                        SaveUtil.AllOrNothing(() =>
                        {
                            resultCallback(data);
                            if (paid > 0)
                                ReturnPayments(paid);
                        });
                        AfterDownload(paid, levelOfCopy);
                    }
                    catch (Exception error)
                    {
                        DownloadHasFailed("下载失败1  error =  ", error, failed);
                    }
                },
                error => DownloadHasFailed("下载失败2  error =  ", error, failed)
            )
            .Unreached(() => DownloadHasFailed("下载失败2  error =  ", NobodyAnswered, failed));

    /// <summary>The server hears again what it knows from newer days.</summary>
    private static void AfterDownload(int paid, int levelOfCopy)
    {
        if (paid > 0)
            updateGoldLog(change: 0, "下载存档返还珍贵的代币x" + Text(paid));
        if (levelOfCopy > CloudSave.FreeDownloadLevel)
        {
            Registry.CloudDownloadsLeft = Math.Max(0, Registry.CloudDownloadsLeft - 1);
            SendProfile("download_last_count", Text(Registry.CloudDownloadsLeft));
        }
        var bag = SaveUtil.LoadPlayerItemList();
        int CountOf(string key) => bag.Find(item => item.Key == key)?.count ?? 0;
        string? points =
            Registry.ServerDay <= ServerWeek.First.LastDay ? ItemKey.FirstWeekScore
            : Registry.ServerDay <= ServerWeek.Second.LastDay ? ItemKey.HalfMonthScore
            : null;
        if (points != null && CountOf(points) is > 0 and var score)
            SendNewServerScore(score);
        if (CountOf(ItemKey.Gold) is > 0 and var gold)
            updateGoldLog(gold, sourceInServerLog: "下载存档", tellsGoldHeld: false);
    }

    /// <summary>The copy may be old: what was paid since then comes back with it, even if the game ends right after.</summary>
    private static void ReturnPayments(int paid) =>
        SendMail(
            "珍贵的代币！",
            "您刚刚下载了一份历史存档，由于上传该存档之后您有过充值记录，所以现将这部分充值金额以代币方式等值返还给您，请查收。\n\n"
                + VoucherHelp,
            ItemKey.ChargeVoucher,
            paid
        );

    private static void DownloadHasFailed(string label, Exception error, Action? tell)
    {
        LogFailure(label, error);
        if (Registry.Hud is { } hud)
        {
            hud.HideStick();
            HideSpinner();
            hud.showErrTxt(DownloadFailed);
        }
        else if (Registry.TitleScene is { } title)
        {
            title.downloadingTxt.Text = DownloadFailed;
            tell?.Invoke();
        }
    }
}
