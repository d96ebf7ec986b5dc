/*
 * Turns a question's kind into a Confirmation: its text, its badge and what a yes or no does. Of
 * tries the topics one after another, and the first that doesn't answer null wins, so a kind
 * should belong to one topic. About then fills in the topic's badge where the question has none.
 * The HUD root shows the result and later runs its actions, so nothing here opens the window
 * itself. This part also holds the account questions, the shelter comforts and their actions.
 */
namespace EmberWilds;

/// <summary>All questions that take yes or no, one file for each topic.</summary>
public static partial class Confirmations
{
    /// <param name="kind">A <see cref="ConfirmKind"/>, on which depends what the two values and the text mean.</param>
    public static Confirmation? Of(int kind, int value, int value2, string text, Component? about) =>
        About(QuestionSubject.Account, OfAccount(kind, text))
        ?? OfComforts(kind)
        ?? About(QuestionSubject.Talent, OfThingsAndTalents(kind, about)) // a question about an item shows the item's picture instead of the talent badge
        ?? About(QuestionSubject.Journey, OfTravel(kind, value))
        ?? About(QuestionSubject.Sweep, OfSweeps(kind, value))
        ?? About(
            QuestionSubject.Trade,
            OfPurchases(kind, value, value2, text, about) ?? OfDraws(kind, value, value2)
        );

    /// <summary>
    /// Fills an empty badge and leaves a chosen one alone: ToCamp gets the journey badge, while
    /// ToShelter keeps the shelter's. Null passes through, which lets Of go on to the next topic.
    /// </summary>
    private static Confirmation? About(string badge, Confirmation? question) =>
        question is { Badge: "" } ? question with { Badge = badge } : question;

    /// <summary>
    /// The kinds made with Final stop the game and offer no answer. ServerNotice shows the caller's
    /// text unchanged, and it is the one kind here that reads that parameter.
    /// </summary>
    private static Confirmation? OfAccount(int kind, string text) =>
        kind switch
        {
            ConfirmKind.LeaveGame => new("[72EEFF]确定离开游戏吗？[-]", LeaveGame),
            ConfirmKind.Language => new("确定使用该语言吗？\n（重启后生效）"),
            ConfirmKind.DownloadSave => new(DownloadText() + "（每周一零点重置次数）", AskForDownloadAgain)
            {
                IsInVain = Registry.CloudDownloadsLeft == 0,
            },
            ConfirmKind.SaveDownloaded => Final("下载成功，请重新启动游戏"),
            ConfirmKind.OtherDevice => Final("您的账号已在其它设备上登录，请退出游戏"),
            ConfirmKind.ServerNotice => Final(text),
            ConfirmKind.LoginOver => Final("登录已过期\n请您重新进入游戏登录"),
            ConfirmKind.PlayTimeOver => Final(
                "未成年人每日累计游戏体验时长不能超过1.5小时，请您下线休息，合理安排游戏时间，做适当身体活动。",
                QuestionSubject.Time
            ),
            ConfirmKind.NightBan => Final(
                "未成年人每日22时至次日8时为禁用游戏时间，请您下线休息，合理安排游戏时间。",
                QuestionSubject.Time
            ),
            _ => null,
        };

    /// <summary>
    /// Opening a question hides the skin keys of bed and piggy bank, and Shown brings back the
    /// fitting one afterwards. The piggy bank's key stays hidden during a visit. For the jukebox, a
    /// no still opens it, but leaves the records in the bag.
    /// </summary>
    private static Confirmation? OfComforts(int kind) =>
        kind switch
        {
            ConfirmKind.Rest => new(
                LangUtil.getStr(
                    "是否立刻休息？\n（恢复[72EEFF]{0}点[-]体力，今日剩余[72EEFF]{1}次[-]）",
                    $"{Comforts.RestGain(Registry.Account.Skins)}",
                    $"{Registry.Account.SleepsLeft}"
                ),
                Registry.Hud.sleepNow
            )
            {
                Badge = QuestionSubject.Rest,
                IsInVain = Registry.Account.SleepsLeft < 1,
                Shown = () => Announce.To(() => Registry.ShelterWindows?.ShowBedSkinKey(isShown: true)),
            },
            ConfirmKind.PiggyBank => new(
                "[72EEFF]是否打开存钱罐？[-]\n（每隔一段时间可领取一些硬币）",
                Registry.Hud.openPiggyNow
            )
            {
                Badge = QuestionSubject.Savings,
                Shown = () =>
                    Announce.To(() => Registry.ShelterWindows?.ShowPiggyBankSkinKey(!Registry.IsVisiting)),
            },
            ConfirmKind.PutRecordsIntoJukebox => new("你的背包中有新的唱片，\n是否放入唱片机？", PutRecordsIn)
            {
                Badge = QuestionSubject.Music,
                No = OpenRecordPlayer,
            },
            _ => null,
        };

    /// <summary>
    /// IsFinal makes the HUD stop the clock and hide both keys, and openTwiceOk ignores later
    /// questions while this one stands.
    /// </summary>
    private static Confirmation Final(string text, string badge = "") =>
        new(text) { IsFinal = true, Badge = badge };

    private static void LeaveGame()
    {
        const float UploadSeconds = 1.5f;
        // Both keys are switched off so that a second press can't start another upload or call off
        // the exit.
        Registry.Hud.ConfirmKey.Usable = Registry.Hud.twiceCancelBtn.Usable = false;
        MyHttpUtil.UploadSave();
        // Quitting is put off by 1.5 seconds to give the upload time to go out.
        Timeline.Plan(UploadSeconds, Util.QuitApp);
    }

    /// <summary>
    /// With none left, the second text is chosen, which has its own fixed 0 and so doesn't use the
    /// second argument. With 2 left, the first text shows 2.
    /// </summary>
    private static string DownloadText() =>
        LangUtil.getStr(
            Registry.CloudDownloadsLeft != 0
                ? "是否下载备份的游戏存档，该操作将覆盖本地存档，每周限制下载{0}次（剩余{1}次），是否继续？"
                : "是否下载备份的游戏存档，该操作将覆盖本地存档，每周限制下载{0}次（剩余0次），次数不足，无法下载",
            $"{Consts.const_max_download_data_count}",
            $"{Registry.CloudDownloadsLeft}"
        );

    private static void AskForDownloadAgain()
    {
        // A yes doesn't download yet: it opens a second choice. The count is read again here,
        // since IsInVain was settled when the question was asked.
        if (Registry.CloudDownloadsLeft != 0)
            Registry.Hud.openChoose(ChooseKind.Download);
        else
            Registry.Hud.showErrTxt("本周下载次数不足，请等待下周一零点恢复次数。", seconds: 3);
    }

    private static void PutRecordsIn()
    {
        foreach (var record in Registry.Player.Bag.getItemsByType(ItemKind.MusicRecord))
        {
            // The record's key is saved before the item leaves the bag, so the jukebox has it by
            // the time it opens.
            SaveUtil.addMp3Info(record.Key);
            Registry.Player.Bag.delItem(record);
        }
        OpenRecordPlayer();
    }

    private static void OpenRecordPlayer() =>
        Announce.To(() => Registry.RewardWindows?.OpenJukebox(btn: null, offersBagRecords: false));
}
