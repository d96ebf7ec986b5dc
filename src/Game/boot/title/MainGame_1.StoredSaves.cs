/*
 * Lists older saves that the player can take back, both those stored on this machine and those the
 * server kept, and puts the chosen one in place of the present save. The reply with the copies
 * fills _keptOnServer first, and the button to this list appears only if there is something in it.
 * A row leads to AskToTake, and a yes runs MoveIn for a stored save or Fetch for a server copy.
 * Both continue with NoteTaken only when the save is in place.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class MainGame_1
{
    public SceneObject storedSavesMain,
        storedSavePb;
    public Button storedSavesBtn,
        storedSavesCloseBtn;
    public ScrollView storedSavesScroll;
    public Grid storedSavesGrid;

    public Label saveFolderTxt;

    private readonly List<UI_StoredSave> _storedRows = [];

    /// <summary>The stored saves of this zone, and those that the player can't reach by choosing another zone.</summary>
    private StoredSave[] StoredHere =>
        [
            .. StoredSaves
                .All.Where(save =>
                    save.Home?.Is(SlotHome.Now) == true || save.IsFromElsewhere(SlotHome.Now, OpenZones)
                )
                .OrderByDescending(save => save.PlayedAt),
        ];

    /// <summary>Older saves that the server has kept, because another machine saved over them without having loaded them.</summary>
    private List<BigDataObj> _keptOnServer = [];

    /// <summary>
    /// Drops the kept copies whose time equals that of a stored save, so that the same save isn't
    /// listed twice. A reply without "kept" empties the list, so nothing remains from an earlier
    /// reply.
    /// </summary>
    private void NoteKeptCopies(JsonElement reply)
    {
        long[] here = [.. StoredSaves.All.Select(save => save.PlayedAt)];
        _keptOnServer = reply.Has("kept") ? reply.List<BigDataObj>("kept") : [];
        _keptOnServer.RemoveAll(copy => here.Contains(copy.updatedat));
        _keptOnServer.ForEach(copy => copy.isKept = true);
    }

    private void ShowWhereSavesAre()
    {
        Show(storedSavesBtn, StoredHere.Length + _keptOnServer.Count > 0);
        string files = Deployment.HasOwnServer
            ? "单人游戏的备份也在这台电脑上。换电脑时，请退出游戏，带走整个存档文件夹："
            : "备份在服务器上。换电脑时，请退出游戏，带走player.db和server-keys.txt：";
        saveFolderTxt.Text =
            $"下载会替换本机进度（原进度会保留在本机），每周的次数有限。\n{files}\n{World.Setup.SaveFolder}";
    }

    private void OpenStoredSaves(SceneObject? button)
    {
        // Rows stay in the grid when the window closes, so those of the last opening are removed
        // here.
        foreach (var row in _storedRows)
            Remove(row);
        _storedRows.Clear();
        // Stored saves come first, newest on top; the server's copies follow in the order of its
        // reply.
        foreach (var save in StoredHere)
            AddRow(GameOf(save), () => AskToTake(GameOf(save), taken => MoveIn(save, taken)));
        foreach (var copy in _keptOnServer)
            AddRow(GameOf(copy), () => AskToTake(GameOf(copy), taken => Fetch(copy, taken)));
        storedSavesMain.Active = true;
        storedSavesGrid.Reposition();
        storedSavesScroll.ScrollToStart();
        OpenWindows.Add(CloseStoredSaves);
    }

    private void CloseStoredSaves(SceneObject? button = null)
    {
        storedSavesMain.Active = false;
        OpenWindows.Remove(CloseStoredSaves);
    }

    private void AddRow(SavedGame game, Action take)
    {
        var row = storedSavePb.Clone(storedSavesGrid.Object).Get<UI_StoredSave>();
        row.Show(game, take);
        _storedRows.Add(row);
    }

    private static SavedGame GameOf(BigDataObj copy) =>
        new(
            Deployment.HasOwnServer ? "自动备份" : "服务器保留的进度",
            copy.level,
            $"\n{ClacUtil.intToTime(copy.updatedat):yyyy-MM-dd HH:mm}",
            copy,
            copy.displayName
        );

    /// <summary>
    /// LookInto gives null both for a copy without readable records and for one that MayReplaceSave
    /// refuses. Either way the player sees the message of a failed download, and taken isn't
    /// called.
    /// </summary>
    private void Fetch(BigDataObj copy, Action taken) =>
        LookInto(
            copy,
            found =>
            {
                if (found != null)
                    Restore(found, taken);
                else
                    CopyIsOutOfReach();
            },
            CopyIsOutOfReach
        );

    /// <summary>Asks whether the player wants a stored save back.</summary>
    private void AskToTake(SavedGame game, Action<Action> take)
    {
        // Both windows close before the question opens, and they leave OpenWindows with it.
        CloseStoredSaves();
        uiSaveCloseBtnClick();
        // A slot that was never played has no progress to show, so the card for "no" shows a new
        // game.
        var here = SaveUtil.HasBeenPlayed ? GameHere : SavedGame.New;
        Ask(
            new(
                "要取回这份进度吗？现在的进度会留在[存档管理]中。",
                new("取回", () => take(NoteTaken), game),
                new("不取回", () => { }, here)
            )
            {
                // With null, Ask suggests neither button.
                Recommended = null,
            }
        );

        void NoteTaken()
        {
            NoteChosenSave();
            loadingTxt.Text = "已取回，请进入游戏";
        }
    }

    /// <summary>
    /// Records that the player has settled on the save now in the slot. With the known copy equal
    /// to NewestCopyAt, ChooseSave no longer fetches that copy to ask about it on the way into the
    /// game.
    /// </summary>
    private void NoteChosenSave()
    {
        SaveSlots.NoteKnownCopy(Registry.SavePrefix, NewestCopyAt);
        StoredSaves.LeaveFormer();
    }
}
