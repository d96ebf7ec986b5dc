/*
 * Turns a ChooseKind and its values into the Choice that the dialog shows. Of asks one topic after
 * another; a topic returns null for a kind it doesn't handle, and the first question found is
 * used. Texts and IsUsable are worked out when the question is built, while the answers' actions
 * run later, on a click. An action has to close the dialog itself, for which Closing, ByTicket and
 * ForStamina are the helpers.
 */
namespace EmberWilds;

/// <summary>All questions with up to three answers, one file for each topic.</summary>
public static partial class Choices
{
    private static Answer Cancel => new("取消", Close);

    /// <summary>
    /// Null when no topic has a question for the kind; openChoose then shows the text already in
    /// its label, without answers. The meaning of the values depends on the kind.
    /// </summary>
    public static Choice? Of(int kind, int value, int value2, string text) =>
        About(QuestionSubject.Journey, OfJourneys(kind, value, value2))
        ?? About(QuestionSubject.Advert, OfAdverts(kind, value))
        ?? About(QuestionSubject.Account, OfAccount(kind, value))
        ?? About(QuestionSubject.Trade, OfOffers(kind, value, value2, text));

    /// <summary>
    /// A badge set by the question itself wins: StaminaShort keeps Rest although it comes from the
    /// Trade topic. Null is passed through, which lets Of go on to the next topic.
    /// </summary>
    private static Choice? About(string badge, Choice? question) =>
        question is { Badge: "" } ? question with { Badge = badge } : question;

    private static void Close() => Registry.Hud.closeChoose();

    private static Answer Closing(string caption, Action act) =>
        new(
            caption,
            () =>
            {
                // Closing comes first because it clears the dialog's state; the other way round, a
                // question opened by the action would be closed again at once.
                Close();
                act();
            }
        );

    private static Choice? OfAccount(int kind, int minutes) =>
        kind switch
        {
            ChooseKind.Download => new(
                "请再次确认是否下载存档？"
                    + (
                        Registry.Hud.ChosenCopyLevel() <= CloudSave.FreeDownloadLevel
                            ? "\n（下载10级以下存档不消耗次数）"
                            : ""
                    ),
                Cancel,
                Closing("确认下载", Registry.Hud.DownloadChosenCopy)
            )
            {
                IsAskedInWindow = true,
            },
            ChooseKind.AccountChanged => Notice(
                "已切换账号\n请重新进入游戏登录",
                new("离开游戏", Util.QuitApp)
            ) with
            {
                Badge = QuestionSubject.Account,
                WantsAnswer = true,
            },
            ChooseKind.NewVersion => Notice(
                "发现新版本，请立即前往更新（请勿删除当前游戏，直接更新即可）",
                new("立即更新", () => WebPage.Open(Registry.UpdateAddress ?? ""))
            ) with
            {
                Badge = QuestionSubject.Account,
                WantsAnswer = true,
                Shown = Registry.Hud.hideUiLoadingAnim,
            },
            ChooseKind.GuestTimeLeft => new(
                $"您处于游客体验模式下，建议您先进行游客认证，否则到时间后将结束体验\n[72EEFF]体验时长剩余{minutes}分钟[-]",
                new("继续游戏", Close) { IsUsable = minutes != 0 },
                Verify(Close)
            )
            {
                // At 0 minutes the question can't be closed and its first button is unusable; at 5
                // minutes the player may close it or play on.
                StopsTime = true,
                IsAboveEverything = true,
                WantsAnswer = minutes == 0,
            },
            ChooseKind.GuestCantBuy => new(
                "[72EEFF]游客模式无法充值，请您先进行游客认证[-]",
                new("继续游戏", Close),
                Verify(OpenAccountCentre)
            )
            {
                IsAboveEverything = true,
            },
            ChooseKind.MinorsTimeLeft => Notice(
                $"未成年人每日累计游戏体验时长不能超过1.5小时，游戏累计时间超过限定时将强制下线休息，请合理安排游戏时间。\n\n[6AECE1]您的剩余体验时间为: {minutes}分钟[-]",
                new("知道了", Close)
            ),
            ChooseKind.MinorsNightIsNear => Notice(
                $"未成年人每日22时至次日8时禁用，请合理安排游戏时间。\n\n[6AECE1]距离22时剩余: {minutes}分钟[-]",
                new("知道了", Close)
            ),
            _ => null,
        };

    private static Choice? OfOffers(int kind, int value, int value2, string text) =>
        kind switch
        {
            ChooseKind.Dice => new(
                DiceText(isChristmas: value == ChristmasDice),
                Cancel,
                new("开始", RollDice) { IsInVain = Registry.Account.DiceGamesLeft < 1 }
            ),
            // value: the amount in yuan; value2: the PurchaseKind; text: the purchase of that kind
            ChooseKind.Vouchers => new(
                $"[BFFFC2]当前拥有珍贵的代币{Registry.Player.Bag.getItemCount(ItemKey.ChargeVoucher)}枚，可使用其中[-][72EEFF]{value}枚[-][BFFFC2]抵扣该[-][72EEFF]{value}元[-][BFFFC2]的充值[-]，无需再进行其它支付即可完成充值",
                Cancel,
                Closing("确定使用", () => Registry.Hud.PurchaseWindow.PayWithVouchers(value, value2, text))
            )
            {
                IsAboveEverything = true,
                IsAskedInWindow = true,
            },
            ChooseKind.StaminaShort => new(
                $"体力不足[72EEFF]{value}点[-]，请等待恢复，可在帐篷中快速恢复（剩余[BFFFC2]{Registry.Account.SleepsLeft}次[-]），或每日特惠中领取、购买。",
                ToTent(),
                Closing("每日特惠", () => Util.GoToFeature(FeatureKind.DailyDeals))
            )
            {
                // Read while the question is built, before openChoose registers the question
                // itself, so a count above 0 means that something else is open.
                Badge = QuestionSubject.Rest,
                IsAskedInWindow = OpenWindows.curOpenWinList.Count > 0,
            },
            _ => null,
        };

    private static Answer ToTent()
    {
        // Null means that nothing bars the way to the tent. Otherwise the obstacle's text becomes
        // the tip and the button is unusable; the tip is visible because this is the first answer,
        // which has a tip label.
        string? obstacle = Util.ObstacleTo(FeatureKind.Tent);
        return Closing("前往帐篷", () => Util.GoToFeature(FeatureKind.Tent)) with
        {
            IsUsable = obstacle == null,
            Tip = obstacle ?? "",
        };
    }

    /// <summary>
    /// The base for questions with a single button. It stops time and lies above everything, but
    /// can still be closed without an answer unless the caller adds WantsAnswer.
    /// </summary>
    private static Choice Notice(string text, Answer answer) =>
        new(text)
        {
            Only = answer,
            StopsTime = true,
            IsAboveEverything = true,
            Badge = QuestionSubject.Time,
        };

    /// <summary>
    /// Without an account centre the button stays visible as advice but is unusable.
    /// </summary>
    private static Answer Verify(Action verify) =>
        Registry.HasAccountCentre
            ? new("游客认证", verify)
            : new("建议前往\n平台认证", verify) { IsUsable = false };

    private static void OpenAccountCentre()
    {
        VornSdk.Instance.ExecuteSDK("AccountCenter", param: "");
        Close();
    }
}
