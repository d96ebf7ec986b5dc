using System.Text.Json;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>Shows the refusals that stop the player whatever he asked for: an expired login, maintenance, a forced update.</summary>
public static class Refusals
{
    private const string Expired = "登录已过期，请您重新进入游戏登录。";
    private const string Restricted = "您的账号已被限制登录";

    /// <summary>A refusal with this number is ignored: neither the player nor the sender of the request learns of it.</summary>
    private const string Silent = "-994";

    /// <summary>
    /// Tells the player why the server has refused a request. Returns false when the refusal concerns only the one
    /// request, or when no scene can show it.
    /// </summary>
    public static bool Show(string code, JsonElement reply)
    {
        if (code == Silent)
            return true;
        if (Registry.Hud is { } hud)
            return ShowInGame(code, reply, hud);
        return Registry.TitleScene is { } title && ShowOnTitle(code, reply, title);
    }

    private static bool ShowInGame(string code, JsonElement reply, V_Gameing_UI_Root hud)
    {
        switch (code)
        {
            case RefusalCode.LoginExpired when reply.Text("msg").Length > 0:
                hud.Confirm(ConfirmKind.OtherDevice);
                return true;
            case "-981" or "-995" or "-993" or RefusalCode.LoginExpired or RefusalCode.LoginBarred:
                hud.Confirm(ConfirmKind.LoginOver);
                return true;
            case RefusalCode.Closed or RefusalCode.NotOpenYet:
                hud.Confirm(ConfirmKind.ServerNotice, text: ClosedText(code, reply));
                return true;
            case "-992" or "-991" or "-990" or RefusalCode.ZoneFull:
                hud.Confirm(ConfirmKind.ServerNotice); // the message box has no text: it only stops the game
                return true;
            case RefusalCode.GameTooOld:
                Registry.UpdateAddress = reply.GetProperty("msg").ToString();
                hud.openChoose(ChooseKind.NewVersion);
                return true;
            default:
                return false;
        }
    }

    private static bool ShowOnTitle(string code, JsonElement reply, MainGame_1 title)
    {
        switch (code)
        {
            case "-981":
                return true;
            case "-995" or RefusalCode.LoginExpired:
                string ended = reply.Text("msg") is { Length: > 0 } why ? why : Expired;
                Stop(title, LangUtil.getStr(ended), title.EnterKey, title.mainServerBtn);
                return true;
            case "-993":
                Stop(title, LangUtil.getStr(Expired), title.EnterKey);
                return true;
            case RefusalCode.LoginBarred:
                Stop(title, LangUtil.getStr(Restricted), title.EnterKey, title.mainServerBtn);
                // The text that the player sends to the support: his account, and his id on the server between "pq" and "q"
                title.idTxt.Text =
                    $"id:{Registry.ChannelNumber}-{Registry.PlatformAccountId}    td:m31r10pq{Registry.UserId}q1101";
                title.idTxt.Object.Active = true;
                return true;
            case RefusalCode.Closed or RefusalCode.NotOpenYet:
                Stop(title, ClosedText(code, reply), title.EnterKey, title.mainServerBtn);
                return true;
            case "-992" or "-991" or "-990" or RefusalCode.ZoneFull:
                Stop(
                    title,
                    LangUtil.getStr(Expired),
                    title.EnterKey,
                    title.AccountMenuKey,
                    title.mainServerBtn
                );
                return true;
            case RefusalCode.GameTooOld:
                Registry.UpdateAddress = reply.GetProperty("msg").ToString();
                title.openUpdateAlert();
                title.mainServerBtn.Object.Active = false;
                return true;
            default:
                return false;
        }
    }

    private static void Stop(MainGame_1 title, string text, params Button[] noLonger)
    {
        title.loadingTxt.Text = text;
        foreach (var button in noLonger)
            button.Object.Active = false;
    }

    private static string ClosedText(string code, JsonElement reply) =>
        reply.Text("msg") is { Length: > 0 } text ? text
        : code == RefusalCode.Closed ? Registry.MaintenanceNotice
        : Registry.open_ready_txt;
}
