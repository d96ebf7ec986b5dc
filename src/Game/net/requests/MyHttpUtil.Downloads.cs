using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    private const string DownloadFailed = "下载失败，没有存档记录或发生其它错误";

    /// <summary>
    /// Downloads a copy of the save. <paramref name="resultCallback"/> gets it as "bigdata" and puts it in the place of
    /// the save: see <see cref="CloudSave.Restore"/>.
    /// </summary>
    /// <param name="levelOfCopy">The player's level in the copy. Above <see
    /// cref="CloudSave.FreeDownloadLevel"/>, the download counts as one of the week's downloads. With 0 it is
    /// always free.</param>
    public static void getAllPlayerData(
        bool isByHand,
        int levelOfCopy,
        Action<JsonElement> resultCallback,
        Action? failed = null
    ) =>
        ServerService
            .request("user.getPlayerBigData", Fields(("keys", CopyName(isByHand))))
            .Then(
                data => PutCopy(data, levelOfCopy, resultCallback, goOn: null, failed),
                error => DownloadHasFailed("下载失败2  error =  ", error, failed)
            )
            .Unreached(() => DownloadHasFailed("下载失败2  error =  ", NobodyAnswered, failed));

    public static void PutCopy(
        JsonElement data,
        int levelOfCopy,
        Action<JsonElement> resultCallback,
        Action? goOn,
        Action? failed
    )
    {
        try
        {
            if (!data.Has("bigdata"))
                throw new InvalidDataException("there is no copy");
            int paid = Math.Max(0, (int)(data.Has("totalAmount") ? data.Number("totalAmount") : 0));
            SaveUtil.AllOrNothing(() =>
            {
                resultCallback(data);
                if (paid > 0)
                    ReturnPayments(paid);
                if (data.Has("orders"))
                    KeepOrders(data.GetProperty("orders"));
            });
            AfterDownload(paid, levelOfCopy);
        }
        catch (Exception error)
        {
            DownloadHasFailed("下载失败1  error =  ", error, failed);
            return;
        }
        goOn?.Invoke();
    }

    /// <summary>Notes purchases that the replaced save has begun, so that their goods still come once they are paid.</summary>
    private static void KeepOrders(JsonElement orders)
    {
        foreach (var order in orders.EnumerateArray())
            if (!SaveUtil.IsChargeOrderOpen(order.Text("orderNo")))
                SaveUtil.addChargeOrderId(
                    order.Text("orderNo"),
                    order.Text("amount"),
                    (int)order.Number("func"),
                    order.Text("sub_func")
                );
    }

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
