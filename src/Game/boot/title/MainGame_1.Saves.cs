/*
 * Handles the title's window of server copies: it lists them, uploads the save, and restores a
 * copy in its place. Opening the window logs in to the server first when needed; the reply then
 * fills saveDataArr, whose indices match the rows of the window's arrays. A click on a download
 * stores its slot and asks for confirmation, and Download reads that stored slot. Downloads that
 * the server orders at login share the success callback with the player's own, and CopyToRestore
 * tells the two apart.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class MainGame_1
{
    /// <summary>While the loading line contains one of these words, no server can be asked.</summary>
    private static readonly string[] Blocked = ["重新进入", "退出游戏", "服务器", "限制"];

    /// <summary>
    /// The copies on show, at most one for each row: index 0 belongs to the first download button,
    /// index 1 to the second.
    /// </summary>
    public List<BigDataObj> saveDataArr = [];

    public int curDownloadIdx;

    public bool isByHandDownloadNow;

    public SceneObject uiSaveMain;

    public SceneObject noSaves;
    public Button uiSaveCloseBtn;

    public Button update_data_btn;

    [Count(2)]
    public SceneObject[] uiDataArr;

    [Count(2)]
    public CopyCarrier[] uiDataCarriers;

    [Count(2)]
    public Label[] uiDataNameArr,
        uiDataLevelArr,
        uiDataTimeTxtArr;

    [Count(2)]
    public Button[] uiDownloadBtnArr;
    public Label downloadingTxt,
        null_data_tip_txt;

    public ref Label MustDownloadTip => ref null_data_tip_txt;

    /// <summary>When the server got the newest copy; 0 when it has none.</summary>
    private long NewestCopyAt { get; set; }

    public void uiPauseSaveBtnClick(SceneObject? button)
    {
        // Matches a word anywhere in the line. The line "请先选择区服，再进入游戏！" has none of them, so the
        // click goes through to loginToServer, which then asks for a server.
        if (Blocked.Any(loadingTxt.Text.Contains))
            return;
        if (IsServerLoggedIn)
        {
            MyHttpUtil.AskForSaves(isLoginPage: true, getDataArrCallback);
            return;
        }
        // Must be set before the login: loginToServer picks its hint by it, and the reply leads to
        // the copies instead of the game because of it.
        login_server_type = ForSaves;
        loginToServer();
    }

    public void getDataArrCallback(JsonElement reply)
    {
        hideUiLoadingAnim();
        // A late reply must not open the window over a game that the player has already entered.
        if (!AreServersListed || HasLeft)
            return;
        saveDataArr = [.. reply.List<BigDataObj>("list").Take(uiDataArr.Length)];
        // The appended 0 keeps Max from throwing on an empty list, and is the value that stands
        // for no copy.
        NewestCopyAt = saveDataArr.Select(copy => copy.updatedat).Append(0).Max();
        uiSaveMain.Active = true;
        Show(MustDownloadTip, isShown: false);
        // Must come before ShowWhereSavesAre, which counts the kept copies to decide whether its
        // button is shown.
        NoteKeptCopies(reply);
        ShowWhereSavesAre();
        noSaves.Active = saveDataArr.Count == 0;
        downloadingTxt.Text = saveDataArr.Count == 0 ? "未发现存档" : "";
        if (saveDataArr.Count == 0)
            SaveCopies[selectServerId] = HasNoCopy;
        CopyLabel.ShowAll(
            saveDataArr,
            uiDataArr,
            uiDataNameArr,
            uiDataLevelArr,
            uiDataTimeTxtArr,
            uiDataCarriers
        );
        OpenWindows.Add(uiSaveCloseBtnClick);
    }

    public void uiSaveCloseBtnClick(SceneObject? button = null)
    {
        uiSaveMain.Active = false;
        OpenWindows.Remove(uiSaveCloseBtnClick);
    }

    /// <summary>
    /// Uploads the save. An empty save isn't sent, because it would replace the player's good copy on the server.
    /// </summary>
    public void update_data_btn_click(SceneObject? button)
    {
        if (!SaveUtil.HasBeenPlayed)
            downloadingTxt.Text = "本机没有可以上传的存档";
        else
        {
            downloadingTxt.Text = "上传中…"; // takes up to two minutes on a slow line
            // Asking for the list again redraws the rows with the new copy, and the callback
            // replaces the upload message.
            MyHttpUtil.UploadSave(() => MyHttpUtil.AskForSaves(isLoginPage: true, getDataArrCallback));
        }
    }

    // ---- downloads

    public void uiDownload1Click(SceneObject? button) => AskDownload(slot: 0);

    public void uiDownload2Click(SceneObject? button) => AskDownload(slot: 1);

    /// <summary>
    /// Download takes no arguments, so the slot and the kind of copy are stored here before the
    /// question opens.
    /// </summary>
    private void AskDownload(int slot)
    {
        curDownloadIdx = slot;
        isByHandDownloadNow = CopyLabel.IsByHand(saveDataArr[slot]);
        openTwiceOk(DownloadQuestion);
    }

    private void Download()
    {
        downloadingTxt.Text = "下载中…";
        // A level that isn't a whole number becomes 0 instead of stopping the download.
        int.TryParse(saveDataArr[curDownloadIdx].level, out int level);
        showUiLoadingAnim();
        MyHttpUtil.getAllPlayerData(isByHandDownloadNow, level, downloadAllDataSucc, hideUiLoadingAnim);
    }

    /// <summary>
    /// Sets CopyToRestore before the request, so that the callback goes on with the login by
    /// itself. The key is hidden meanwhile; downloadAllDataErr brings it back.
    /// </summary>
    private void RestoreAsOrdered(bool isByHand)
    {
        CopyToRestore = isByHand ? CopyByHand : AutomaticCopy;
        Show(EnterKey, isShown: false);
        loadingTxt.Text = Entering;
        // downloads ordered by the server don't count towards the week's limit
        MyHttpUtil.getAllPlayerData(isByHand, levelOfCopy: 0, downloadAllDataSucc, downloadAllDataErr);
    }

    public void downloadAllDataSucc(JsonElement reply)
    {
        // The running game would overwrite parts of the copy
        if (HasLeft)
            throw new InvalidOperationException("the player has entered the game meanwhile");
        hideUiLoadingAnim();
        CloudSave.RestoreDownload(reply.Text("bigdata"));
        // Comes after the restore, so that a copy which fails to unpack isn't noted as the
        // player's choice.
        NoteChosenSave();
        SaveCopies[selectServerId] = HasNoCopy;
        if (CopyToRestore == 0)
            downloadingTxt.Text = "下载成功！请关闭窗口进入游戏";
        // Read before the reset below, which keeps a later download by the player from being taken
        // for an ordered one.
        bool isOrdered = CopyToRestore > 0;
        CopyToRestore = 0;
        if (isOrdered)
            GoOnAfterLogin();
    }

    /// <summary>
    /// Ends an ordered download that failed: the marker is cleared and the key returns, so the
    /// player can try again.
    /// </summary>
    public void downloadAllDataErr()
    {
        CopyToRestore = 0;
        Show(EnterKey, isShown: true);
        loadingTxt.Text = "";
    }
}
