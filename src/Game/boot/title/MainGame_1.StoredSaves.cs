namespace EmberWilds;

// Saves of this machine that nobody plays now, and what to take along to another machine
public partial class MainGame_1
{
    public SceneObject storedSavesMain,
        storedSavePb;
    public Button storedSavesBtn,
        storedSavesCloseBtn;
    public ScrollView storedSavesScroll;
    public Grid storedSavesGrid;

    /// <summary>Where the save lies, and which files go along to another machine.</summary>
    public Label saveFolderTxt;

    private readonly List<UI_StoredSave> _storedRows = [];

    /// <summary>Those that can go on at this place, and those that can go on nowhere else.</summary>
    private StoredSave[] StoredHere =>
        [
            .. StoredSaves
                .All.Where(save =>
                    save.Home?.Is(SlotHome.Now) == true
                    || save.IsFromElsewhere(SlotHome.Now, serverList.Select(zone => zone.id))
                )
                .OrderByDescending(save => save.PlayedAt),
        ];

    private void ShowWhereSavesAre()
    {
        Show(storedSavesBtn, StoredHere.Length > 0);
        string files = Deployment.HasOwnServer
            ? "单人游戏的备份也在这台电脑上。换电脑时，请退出游戏，带走整个存档文件夹："
            : "备份在服务器上。换电脑时，请退出游戏，带走player.db和server-keys.txt：";
        saveFolderTxt.Text =
            $"下载会替换本机进度（原进度会保留在本机），每周的次数有限。\n{files}\n{World.Setup.SaveFolder}";
    }

    private void OpenStoredSaves(SceneObject? button)
    {
        foreach (var row in _storedRows)
            Remove(row);
        _storedRows.Clear();
        foreach (var save in StoredHere)
        {
            var row = storedSavePb.Clone(storedSavesGrid.Object).Get<UI_StoredSave>();
            row.Show(GameOf(save), () => AskToTake(save));
            _storedRows.Add(row);
        }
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

    private void AskToTake(StoredSave save)
    {
        CloseStoredSaves();
        uiSaveCloseBtnClick();
        var here = SaveUtil.HasBeenPlayed ? GameHere : SavedGame.New;
        Ask(
            new(
                "要取回这份进度吗？现在的进度会留在[存档管理]中。",
                new("取回", () => MoveIn(save, () => loadingTxt.Text = "已取回，请进入游戏"), GameOf(save)),
                new("不取回", () => { }, here)
            )
            {
                Recommended = null,
            }
        );
    }
}
