/*
 * Plays the platform's part on a desktop by answering the game's requests itself. ExecuteSDK picks
 * the action by name, and most actions reply through Answer, which plans the call to
 * VornSdkCallBack on the timeline. Pay takes a longer way: LookAtPayment plans itself again and
 * again until ConfirmPayment reports the order as paid or the looks run out. Replies that carry
 * several values are built by Json. GetSDKData is the exception, since it returns its value at
 * once.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace EmberWilds;

/// <summary>Stands in for the platform on a desktop: one account for each save folder, and purchases that cost nothing.</summary>
public sealed class VornSdkDesktop : VornSdk
{
    /// <summary>
    /// Real seconds between two looks at a payment, as the timeline ignores the time scale and so
    /// goes on while the game is paused.
    /// </summary>
    private const float LookAgainSeconds = 0.05f;
    /// <summary>
    /// How often the server is asked about one order. With 40 questions the refusal comes at the
    /// 41st look, so after 41 * 0.05 = 2.05 seconds at the earliest, and later if the server is
    /// slow to reply.
    /// </summary>
    private const int PaymentLooks = 40;
    private const string Age = "33";

    /// <summary>Tells the game's own server that a player's order is paid.</summary>
    public static Func<long, string, Task<bool>>? ConfirmPayment;

    /// <summary>
    /// Loaded while the object is constructed, so World.Current needs its setup and preferences
    /// before VornSdk.Instance is first read.
    /// </summary>
    private readonly DesktopAccount _account = DesktopAccount.Load(
        World.Current.Setup.SaveFolder,
        World.Current.Preferences
    );

    public override string PriceNote => "\n（本机游戏，不会真的扣钱）";

    /// <summary>
    /// Has to agree with the first test in Help, which opens a page only if this is true.
    /// </summary>
    public override bool HasHelp => Deployment.HelpPage.Length > 0;
    public override string ShareNote => "电脑上不能直接分享，\n图片会存进存档文件夹";

    public override void ExecuteSDK(string func, string param)
    {
        // A name without a case is only logged. The game then gets no callback, so a new request
        // that expects an answer needs its own case here.
        switch (func)
        {
            case "InitSDK":
                Answer(hearer => hearer.InitCallBack("True"));
                break;
            case "Login":
                Answer(hearer => hearer.LoginCallBack(Login()));
                break;
            case "AccountCenter":
                TellAccount();
                break;
            case "URealNameInfo":
                Answer(hearer => hearer.AdultCallBack(Json(("isRealname", "true"), ("age", Age))));
                break;
            case "Pay":
                Pay(param);
                break;
            case "Quit":
                Answer(hearer => hearer.QuitCallBack(""));
                break;
            case "ShowURL":
                WebPage.Open(param);
                break;
            case "Helper":
                Help();
                break;
            case "Share1" or "Share2" or "Share3":
                Announce.Toast(
                    "电脑上无法直接分享，图片已存入存档文件夹: " + Path.GetFileName(param),
                    seconds: 4
                );
                // The game gets back the same path that it passed in, while the message above
                // shows only the file name.
                Answer(hearer => hearer.ShareCallBack(param));
                break;
            // Desktops have no provider of adverts
            case "ChannelAd" or "OfficialAd":
                Answer(hearer => hearer.SDKAdPlayCallBack(SDK_CallBack.AdvertHasFailed));
                break;
            default:
                Log.Note($"this platform has no \"{func}\"");
                break;
        }
    }

    /// <summary>Shows the player which account he has.</summary>
    private static void TellAccount()
    {
        string account = $"本机账号 {Registry.PlatformAccountId}，随存档自动登录";
        if (Registry.TitleScene is { } title)
            title.saveTipTxt.Text = account;
        else
            Announce.Toast(account, seconds: 4);
    }

    /// <summary>Answers the game a moment later, and never before the caller has returned.</summary>
    private static void Answer(Action<VornSdkCallBack> answer) =>
        Timeline.Plan(seconds: 0, () => answer(VornSdkCallBack.Init()), ignoreTimeScale: true);

    /// <summary>
    /// The account's id serves as user id, name and SDK user id alike; only the token differs.
    /// </summary>
    private string Login() =>
        Json(
            ("u8uid", _account.Id),
            ("u8name", _account.Id),
            ("token", _account.Secret),
            ("sdkUserID", _account.Id),
            ("needRealName", Noted.No),
            ("age", Age)
        );

    private static void Pay(string param)
    {
        // Without a server that can confirm orders no purchase can succeed, so the game is told at
        // once instead of after all the looks.
        if (ConfirmPayment == null)
        {
            Answer(hearer =>
                hearer.PayCallBack(Json(("status", Noted.No), ("reason", "当前服务器不支持购买")))
            );
            return;
        }
        var purchase = JsonSerializer.Deserialize<JsonElement>(param);
        // The finished task with the result false stands for "not paid yet". It makes the first
        // look ask the server, as there is no earlier answer to wait for.
        LookAtPayment(
            purchase.Number("roleID"),
            purchase.Text("cpOrderId"),
            confirmed: Task.FromResult(false),
            PaymentLooks
        );
    }

    /// <summary>Waits until the server has marked the order as paid, and then tells the game.</summary>
    private static void LookAtPayment(long player, string order, Task<bool> confirmed, int looksLeft) =>
        Timeline.Plan(
            LookAgainSeconds,
            () =>
            {
                // A question still on its way costs no look and isn't asked a second time. A
                // failed or cancelled one counts as "not paid" and is asked again while looks are
                // left. ConfirmPayment is tested again because it can be cleared between two
                // looks.
                if (!confirmed.IsCompleted)
                    LookAtPayment(player, order, confirmed, looksLeft);
                else if (confirmed is { IsCompletedSuccessfully: true, Result: true })
                    VornSdkCallBack.Init().PayCallBack(Json(("status", Noted.Yes)));
                else if (looksLeft == 0 || ConfirmPayment == null)
                    VornSdkCallBack.Init().PayCallBack(Json(("status", Noted.No)));
                else
                    LookAtPayment(player, order, ConfirmPayment(player, order), looksLeft - 1);
            },
            ignoreTimeScale: true
        );

    private static void Help()
    {
        // Without a help page the player gets a message instead, on the title screen if there is
        // one and otherwise on the HUD, if that exists.
        if (Deployment.HelpPage.Length > 0)
            WebPage.Open(Deployment.HelpPage);
        else if (Registry.TitleScene is { } title)
            title.loadingTxt.Text = "客服暂未开放";
        else
            Registry.Hud?.showErrTxt("客服暂未开放");
    }

    /// <summary>
    /// Unknown names give an empty text instead of an error, so callers can't tell them from a
    /// value that is empty.
    /// </summary>
    public override string GetSDKData(string param) =>
        param switch
        {
            "ChannelNo" => ShopChannel.Own,
            "Media" => Registry.NoMedia,
            "Notification" => "true",
            "GetLanguage" => "cn",
            _ => "",
        };

    public override void EventReport(string eventKey, string eventValue) { }

    /// <summary>
    /// Writes each value as a JSON string, even numbers and truth values: ("age", "33") becomes
    /// {"age":"33"}. Readers have to parse them from text. If a name occurs twice, the later value
    /// wins.
    /// </summary>
    private static string Json(params ReadOnlySpan<(string Name, string Value)> members)
    {
        var all = new JsonObject();
        foreach (var (name, value) in members)
            all[name] = value;
        return all.ToJsonString();
    }
}
