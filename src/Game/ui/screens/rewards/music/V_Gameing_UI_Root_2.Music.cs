namespace EmberWilds;

// The window of the jukebox
public partial class V_Gameing_UI_Root_2
{
    public SceneObject uiMp3Main,
        uiMp3Grid,
        mp3ItemPb,
        mp3_null_tip,
        mp3_close_btn,
        jukeboxRests,
        jukeboxPlays;
    public ScrollView mp3ScrollView;
    public Grid mp3Grid;
    public Image jukeboxRecord;

    public List<UI_Mp3_Item> uiMp3ItemList = [];

    /// <summary>
    /// The window opens right after the question about the player's music records, so it skips the usual pause
    /// between two windows.
    /// </summary>
    private WindowDoor MusicDoor =>
        new(
            uiMp3Main,
            mp3CloseClick,
            Door.OpensWhileNoneIsOpen & ~Door.NotRightAfterWindowChange,
            Sound: "ui_open_achieve"
        );

    private RowList<UI_Mp3_Item> RecordRows =>
        field ??= new(mp3ItemPb, mp3Grid, uiMp3ItemList) { Empty = mp3_null_tip };

    [PictureName]
    private static string RecordPicture([CheckedWith("1..7")] int track) =>
        $"Res_Texture/music/record_{track}";

    public void initMp3() => mp3_close_btn.OnClick(mp3CloseClick);

    /// <param name="offersBagRecords">
    /// True to ask the player first whether the music records from his bag go into the jukebox.
    /// </param>
    public void openMp3(SceneObject? btn, bool offersBagRecords)
    {
        if (offersBagRecords && Registry.Player.Bag.checkHasItemByType(ItemKind.MusicRecord))
        {
            Registry.Hud.Confirm(ConfirmKind.PutRecordsIntoJukebox);
            return;
        }
        if (!MusicDoor.Open())
            return;
        var records = new SavedRecord("records of the jukebox", SaveUtil.getMp3Info()).Rows<GDEItemRootData>();
        RecordRows.Fill(records, (row, record) => row.init(record));
        ShowOnJukebox(uiMp3ItemList.Find(row => Audio_Util.IsPlaying(row.Track)));
    }

    /// <inheritdoc cref="openMp3"/>
    public void OpenJukebox(SceneObject? btn, bool offersBagRecords) => openMp3(btn, offersBagRecords);

    /// <param name="playing">The row whose music record plays; null when the jukebox is silent.</param>
    public void ShowOnJukebox(UI_Mp3_Item? playing)
    {
        foreach (var row in uiMp3ItemList)
            row.ShowWhetherPlaying(row.Track == playing?.Track); // so all copies of the playing record are marked
        (jukeboxRests.Active, jukeboxPlays.Active) = (playing == null, playing != null);
        if (playing != null)
            jukeboxRecord.Art = RecordPicture(playing.mp3_base.subType);
    }

    public void mp3CloseClick(SceneObject? btn)
    {
        if (MusicDoor.Close(btn))
            RecordRows.Clear();
    }
}
