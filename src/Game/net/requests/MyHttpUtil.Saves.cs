/*
 * Uploads copies of the save, lists the copies on the server and reads one without installing it.
 * Uploads start in updateAllPlayerData, which runs Upload only when no change to the preferences
 * is half done; Upload then checks whether the save may be sent at all. CopyName decides under
 * which key a copy is stored and found again. Messages go to the title scene or the HUD, each of
 * which may be missing.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    private const string UploadFailed = "上传失败，请稍后再试";

    /// <summary>
    /// Uploading and LookIntoCopy both take the key from here, so a copy made by hand and an
    /// automatic one are kept apart and are read under the names they were sent with.
    /// </summary>
    private static string CopyName(bool isByHand) => isByHand ? "playerAllDataByHand" : "playerAllData";

    /// <summary>Uploads a copy of the save.</summary>
    public static void UploadSave(Action? resultCallback = null, bool isByHand = false) =>
        updateAllPlayerData(resultCallback, isByHand);

    /// <summary>
    /// The save is packed inside this call, so the copy can't contain only one half of a change
    /// that belongs together.
    /// </summary>
    public static void updateAllPlayerData(Action? resultCallback = null, bool isByHand = false) =>
        World.Current.Preferences.WhenNoChangeIsHalfDone(() => Upload(resultCallback, isByHand));

    private static void Upload(Action? resultCallback, bool isByHand)
    {
        // Another device has taken over the login, or it has expired: the server would refuse the copy
        if (Registry.OpenConfirmation is ConfirmKind.OtherDevice or ConfirmKind.LoginOver)
            return;
        // While the player has yet to choose how to go on with a damaged save, it isn't uploaded,
        // as it could take the place of a good copy. resultCallback isn't called then.
        if (SaveDamage.AwaitsChoice(Registry.SavePrefix))
        {
            Registry.TitleScene?.downloadingTxt.Text = "存档曾经损坏，请先进入游戏选择如何继续";
            return;
        }
        // Kept before the request, because another save may be in use when the answer arrives, and
        // the copy's time must be noted for the slot that was uploaded.
        string slot = Registry.SavePrefix;
        // The server takes this as the role's level. At the title no player is loaded yet, so the save's level is sent.
        string level = Text(Registry.Player?.curLevel ?? SaveUtil.getPlayerLevel());
        string copy = CopyName(isByHand);
        // "keys" lists the names of the two other fields: for a copy made by hand it is
        // "playerAllDataByHand|level".
        Ask(
                "user.savePlayerBigData",
                Fields(("keys", copy + "|level"), (copy, CloudSave.Pack()), ("level", level)),
                data =>
                {
                    // Noted before the callback runs, so that the callback already finds this copy
                    // among the known ones.
                    SaveSlots.NoteKnownCopy(slot, data.Number("time"));
                    resultCallback?.Invoke();
                },
                error =>
                {
                    TellOfUpload(isByHand);
                    LogFailure("updateAllMyData error = ", error);
                }
            )
            .Unreached(() => TellOfUpload(isByHand));
    }

    private static void TellOfUpload(bool isByHand)
    {
        // In the game only an upload by hand reports its failure, since the player is waiting for
        // that one. The title scene, if there is one, shows the message for both kinds.
        if (isByHand && Registry.Hud is { } hud)
        {
            HideSpinner();
            hud.showErrTxt(UploadFailed);
        }
        if (Registry.TitleScene is not { } title)
            return;
        title.hideUiLoadingAnim();
        title.downloadingTxt.Text = UploadFailed;
    }

    /// <summary>Reads a copy of the save without putting it in the save's place. This doesn't count as one of the week's downloads.</summary>
    /// <param name="found">Gets the copy ("bigdata"), for <see cref="PutCopy"/>.</param>
    public static void LookIntoCopy(BigDataObj copy, Action<JsonElement> found, Action failed) =>
        Ask(
                "user.getPlayerBigData",
                Fields(
                    ("keys", copy.isKept ? "keptData" : CopyName(CopyLabel.IsByHand(copy))),
                    ("made", $"{copy.updatedat}")
                ),
                found,
                error =>
                {
                    LogFailure("no copy of the save can be looked into: ", error);
                    failed();
                }
            )
            .Unreached(failed);

    public static void AskForSaves(
        bool isLoginPage,
        Action<JsonElement> resultCallback,
        Action? failed = null
    ) => getPlayerAllDataList(isLoginPage, resultCallback, failed);

    public static void getPlayerAllDataList(
        bool isLoginPage,
        Action<JsonElement> resultCallback,
        Action? failed = null
    )
    {
        if (!isLoginPage)
        {
            // In the game the general spinner covers the wait; the title scene has its own loading
            // animation, which both outcomes below must hide again.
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
                _ => Fail()
            )
            .Unreached(Fail);

        void Fail()
        {
            Registry.TitleScene?.hideUiLoadingAnim();
            // The player may have left the title before the failure is known; failed is called
            // only while that scene still exists.
            if (Registry.TitleScene != null)
                failed?.Invoke();
        }
    }
}
