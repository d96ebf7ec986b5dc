/*
 * Logs in to the chosen server and decides what follows. The reply must report the server as open;
 * then its data are applied, NewestCopyAt is set, and the slot is prepared before anything else
 * uses it. A restore ordered by the server comes first and skips the choice of save. Otherwise
 * login_server_type, set before the login, leads to the game through ChooseSave, or to the window
 * of copies.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class MainGame_1
{
    public bool isLoginServerOver;

    public ref bool AreServersListed => ref isLoginServerOver;

    public bool isLoginServerSucc;

    public ref bool IsServerLoggedIn => ref isLoginServerSucc;

    /// <summary>Logs in to the chosen server. Returns false when none is chosen yet.</summary>
    public bool loginToServer()
    {
        if (selectServerId.Length == 0)
        {
            loadingTxt.Text = "请先选择区服，再进入游戏！";
            Show(EnterKey, isShown: false);
            if (login_server_type == ForSaves)
                saveTipTxt.Text = "请先选择区服，再进入存档管理";
            return false;
        }
        showUiLoadingAnim(showsSpinner: false);
        // Yes needs both isRegMust and the newest server as the chosen one. Without a newest
        // server the comparison is with null and gives No.
        string force = isRegMust && selectServerId == lastNewServerInfo?.id ? Noted.Yes : Noted.No;
        MyHttpUtil.loginToServer(selectServerId, force, loginToServerSuccCallBack, loginToServerErrCallBack);
        return true;
    }

    public void loginToServerSuccCallBack(JsonElement reply)
    {
        hideUiLoadingAnim();
        // Returns with IsServerLoggedIn still false, so the next attempt logs in again.
        if (reply.Text("versionState") != "open")
        {
            loadingTxt.Text = Registry.MaintenanceNotice;
            Show(EnterKey, isShown: false);
            return;
        }
        ZoneReply.Apply(reply);
        // With 0, ChooseSave goes on without looking for a copy on the server.
        NewestCopyAt = reply.Has("saved_at") ? reply.Number("saved_at") : 0;
        StoredSaves.ClearSlotForPlayer(NewestCopyAt); // must happen before anything in the slot can be uploaded as this player's save
        testForDownLoad();
        // Only ever turns the flag on: a later reply without the mark doesn't take it back.
        Registry.isNewPlayer |= reply.Text("new_account").Equals("true", StringComparison.OrdinalIgnoreCase);
        IsServerLoggedIn = true;
        if (Registry.LoginCommand is RestoreAutomaticCopy or RestoreCopyByHand)
        {
            RestoreAsOrdered(isByHand: Registry.LoginCommand == RestoreCopyByHand);
            return;
        }
        if (login_server_type == ForGame)
            AskAboutLeap(() => ChooseSave(() => GoOnWithSave(reply)));
        else
            GoOnWithSave(reply);
    }

    /// <summary>
    /// Runs once the save is chosen. If the record were emptied earlier, a restored copy could
    /// bring it back.
    /// </summary>
    private void GoOnWithSave(JsonElement login)
    {
        if (login_server_type == ForGame)
            ZoneReply.TakeRefund(login);
        if (Registry.LoginCommand == "clear_bodo_shop")
            SaveUtil.WriteRecord("bodo_shop_item_list", "");
        GoOnAfterLogin();
    }

    private void GoOnAfterLogin()
    {
        if (login_server_type == ForSaves)
        {
            openStartBtn();
            MyHttpUtil.AskForSaves(isLoginPage: true, getDataArrCallback);
            userSdkIdTxt.Text = IdLine;
        }
        else
            checkAgeAndTime();
    }

    public void loginToServerErrCallBack(string errCode)
    {
        hideUiLoadingAnim();
        loadingTxt.Text = NoAnswer;
        Show(EnterKey, isShown: true);
    }
}
