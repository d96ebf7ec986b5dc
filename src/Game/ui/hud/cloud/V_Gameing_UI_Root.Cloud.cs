/*
 * Lets the player send the save to the server and fetch one of the two newest rows of copies
 * offered there. For a download, getDataArrCallback fills the list, AskForCopy notes the chosen
 * row and asks, DownloadChosenCopy requests the copy, and downloadAllDataSucc puts it in place.
 * The choice travels between these steps in saveDataArr, curDownloadIdx and isByHandDownloadNow,
 * so they must stay in step. Each window enters its close handler in OpenWindows when it opens and
 * removes it when it closes.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiPauseSaveMain;

    public SceneObject uiDownloadListMain;

    public SceneObject uiDownloadListEmpty;
    public Button uiPauseSaveCloseBtn,
        uiPauseSaveUpBtn;

    public Button uiPauseSaveDownBtn;

    public Button uiDownloadListCloseBtn;

    [Count(2)]
    public SceneObject[] uiDataArr;

    [Count(2)]
    public CopyCarrier[] uiDataCarriers;

    [Count(2)]
    public Label[] uiDataNameArr,
        uiDataLevelArr,
        uiDataTimeTxtArr;

    /// <summary>Each button asks whether one of the copies on the server shall replace the save.</summary>
    [Count(2)]
    public Button[] uiDownloadBtnArr;

    /// <summary>
    /// The copies in the order of the rows on screen; each reply replaces the whole list.
    /// </summary>
    public List<BigDataObj> saveDataArr = [];

    /// <summary>
    /// Index into saveDataArr, set together with isByHandDownloadNow in AskForCopy.
    /// </summary>
    public int curDownloadIdx;

    public bool isByHandDownloadNow;

    public void uiPauseSaveBtnClick(SceneObject? btn)
    {
        uiPauseSaveMain.Active = true;
        OpenWindows.Add(uiPauseSaveCloseBtnClick);
    }

    public void uiPauseSaveCloseBtnClick(SceneObject? btn)
    {
        // Keeps a second call from removing an entry that is no longer in OpenWindows.
        if (!uiPauseSaveMain.Active)
            return;
        uiPauseSaveMain.Active = false;
        OpenWindows.Remove(uiPauseSaveCloseBtnClick);
    }

    public void uiPauseSaveUpBtnClick(SceneObject? btn = null)
    {
        // Hidden again by updateAllDataSucc, which is passed on as the callback.
        showUiLoadingAnim();
        MyHttpUtil.UploadSave(updateAllDataSucc, isByHand: true);
    }

    public void updateAllDataSucc()
    {
        Announce.Toast("存档上传完成", seconds: 4);
        hideUiLoadingAnim();
    }

    public void uiPauseSaveDownBtnClick(SceneObject? btn = null) =>
        MyHttpUtil.AskForSaves(isLoginPage: false, getDataArrCallback);

    public void getDataArrCallback(JsonElement reply)
    {
        if (!uiPauseSaveMain.Active)
            return; // the player has closed the window meanwhile
        OpenWindows.Add(uiDownloadListCloseBtnClick);
        uiDownloadListMain.Active = true;
        // The reply may hold more copies than there are rows, so the surplus is dropped.
        saveDataArr = [.. reply.List<BigDataObj>("list").Take(uiDataArr.Length)];
        // Notes the highest updatedat: 100 and 250 give 250. The appended 0 gives Max a value to
        // return when the list is empty.
        SaveSlots.NoteKnownCopy(
            Registry.SavePrefix,
            saveDataArr.Select(copy => copy.updatedat).Append(0).Max()
        );
        uiDownloadListEmpty.Active = saveDataArr.Count == 0;
        CopyLabel.ShowAll(
            saveDataArr,
            uiDataArr,
            uiDataNameArr,
            uiDataLevelArr,
            uiDataTimeTxtArr,
            uiDataCarriers
        );
    }

    public void uiDownloadListCloseBtnClick(SceneObject? btn)
    {
        uiDownloadListMain.Active = false;
        OpenWindows.Remove(uiDownloadListCloseBtnClick);
    }

    public void uiDownload1Click(SceneObject? btn) => AskForCopy(row: 0);

    public void uiDownload2Click(SceneObject? btn) => AskForCopy(row: 1);

    /// <summary>
    /// An index outside the list yields null here instead of throwing.
    /// </summary>
    public int ChosenCopyLevel() => (saveDataArr.ElementAtOrDefault(curDownloadIdx)?.level).ToWhole();

    public void DownloadChosenCopy()
    {
        showUiLoadingAnim();
        MyHttpUtil.getAllPlayerData(isByHandDownloadNow, ChosenCopyLevel(), downloadAllDataSucc);
    }

    /// <summary>
    /// Ends the game once the copy has been saved, since the running game still has the old save in memory. Until then
    /// nothing more is saved, or the old save would replace the downloaded copy.
    /// </summary>
    public void downloadAllDataSucc(JsonElement reply)
    {
        hideUiLoadingAnim();
        HideStick();
        CloudSave.RestoreDownload(reply.Text("bigdata"));
        // Dispose is handed over as a callback and not called here, since the copy from
        // RestoreDownload has to be written first.
        World.Preferences.WhenWritten(World.Preferences.Dispose);
        Confirm(ConfirmKind.SaveDownloaded);
    }

    private void WireCloud()
    {
        uiPauseSaveCloseBtn.OnClick(uiPauseSaveCloseBtnClick);
        uiPauseSaveUpBtn.OnClick(uiPauseSaveUpBtnClick);
        uiPauseSaveDownBtn.OnClick(uiPauseSaveDownBtnClick);
        uiDownloadListCloseBtn.OnClick(uiDownloadListCloseBtnClick);
        // Each handler is tied to a fixed row, so a third row would need a handler of its own
        // besides larger counts on the arrays.
        uiDownloadBtnArr[0].OnClick(uiDownload1Click);
        uiDownloadBtnArr[1].OnClick(uiDownload2Click);
    }

    private void AskForCopy(int row)
    {
        curDownloadIdx = row;
        // Needs a copy in this row: with a single copy in the list, row 1 would throw.
        isByHandDownloadNow = CopyLabel.IsByHand(saveDataArr[row]);
        Confirm(ConfirmKind.DownloadSave);
    }
}
