/*
 * Shows one music record and plays its track. init binds the row to its record and wires the
 * button, and updateInfo fills in texts and pictures. A tap starts the track and passes the row to
 * ShowOnJukebox, which calls ShowWhetherPlaying on the rows so that the mark moves to the new one.
 */
namespace EmberWilds;

/// <summary>The row of a music record in the window of the jukebox.</summary>
public class UI_Mp3_Item : Component
{
    public GDEItemRootData mp3_base = null!;
    public Label mp3_name,
        mp3_note,
        playBtnTxt;
    public Image item_icon,
        item_rarity;

    public SceneObject okBtn;
    public SceneObject tipTxt;
    public SceneObject playingCard;

    /// <summary>
    /// Derived from subType, so 3 gives "music_3". Copies of a record share the name, and the
    /// jukebox compares it to find the rows that play.
    /// </summary>
    public string Track => Music(mp3_base.subType);

    [SoundName]
    private static string Music([CheckedWith("1..7")] int track) => $"music_{track}";

    public void init(GDEItemRootData itemBase)
    {
        mp3_base = itemBase;
        okBtn.OnClick(clickOkBtn);
        okBtn.Get<Button>().RefusesByCaption(() => Registry.Hud.isOpenMusic ? null : "音乐已关", "播放");
        updateInfo();
    }

    public void updateInfo()
    {
        mp3_name.Text = LangUtil.getStr(mp3_base.name);
        mp3_note.Text = ItemSlot.Description(mp3_base);
        item_icon.Art = ItemPictures.OnFloor(mp3_base.imgId);
        item_rarity.Art = ItemPictures.BagFrame(mp3_base.rarity);
    }

    public void ShowWhetherPlaying(bool isPlaying)
    {
        okBtn.Active = !isPlaying;
        tipTxt.Active = playingCard.Active = isPlaying;
    }

    public void clickOkBtn(SceneObject? btn = null)
    {
        // With music off the tap ends here, before anything that is playing gets stopped.
        if (!Registry.Hud.isOpenMusic)
        {
            Announce.Toast("请在设置中打开音乐，才可以播放");
            return;
        }
        Audio_Util.Play("ui_click");
        // Silence what plays now, then load the track's bank before asking for the track.
        Audio_Util.StopAmbienceSound();
        Audio_Util.StopMusic();
        Audio_Util.MuteMusic(isMuted: false);
        EventSounds.LoadBank(Track);
        Audio_Util.PlayMusic(Track);
        Registry.ChosenRecord = this;
        Registry.RewardWindows.ShowOnJukebox(this);
    }
}
