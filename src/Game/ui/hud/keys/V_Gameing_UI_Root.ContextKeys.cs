/*
 * Shows and hides the buttons for nearby objects and turns clicks into flags in Registry.
 * WireContextKeys connects the clicks, and each handler goes through Raise, which drops the click
 * while the player can't act. Search, water, pest control and detonate have a flag of their own,
 * which is cleared when the button is hidden. Drive, music and talk share IsUsePressed.
 */
namespace EmberWilds;

/// <summary>What the talk button does: talk to people, read notes, use facilities, or repair wrecked ones.</summary>
public enum TalkKeyUse
{
    /// <summary>
    /// The values are indexes into talkKeyUses, so both must keep the same order.
    /// </summary>
    Talk,
    Read,
    Use,
    Repair,
}

// The buttons for the object at which the player stands. A button only sets a flag, and the object itself reads that
// flag
public partial class V_Gameing_UI_Root
{
    public SceneObject btnSearch,
        btnGrowWater,
        btnGrowBug,
        btnDriveCar,
        btnBoom,
        btnMusic,
        btnTalk;

    public ref SceneObject TalkKey => ref btnTalk;

    public ref SceneObject DriveKey => ref btnDriveCar;

    public ref SceneObject DetonateKey => ref btnBoom;

    public ref SceneObject SearchKey => ref btnSearch;

    public ref SceneObject MusicKey => ref btnMusic;

    public Label btnDriveCar_txt;

    [Count(4)]
    public SceneObject[] talkKeyUses = [];

    /// <summary>
    /// Detonate gives way to search and drive, while showBtnBoom hides drive in turn, so of drive
    /// and detonate the one shown last stays.
    /// </summary>
    public void showBtnSearch() => (SearchKey.Active, DetonateKey.Active) = (true, false);

    /// <summary>
    /// The flag is cleared together with the button, so a press that nothing has read yet can't
    /// take effect later at another object.
    /// </summary>
    public void hideBtnSearch() => SearchKey.Active = Registry.IsSearchPressed = false;

    public void btnSearchForMobile(SceneObject? btn) => Raise(ref Registry.IsSearchPressed, clicks: false);

    public void showBtnGrowWater() => btnGrowWater.Active = true;

    public void hideBtnGrowWater() => btnGrowWater.Active = Registry.IsWaterPressed = false;

    public void btnGrowWaterForMobile(SceneObject? btn) => Raise(ref Registry.IsWaterPressed, clicks: false);

    public void showBtnGrowBug() => btnGrowBug.Active = true;

    public void hideBtnGrowBug() => btnGrowBug.Active = Registry.IsPestControlPressed = false;

    public void btnGrowBugForMobile(SceneObject? btn) =>
        Raise(ref Registry.IsPestControlPressed, clicks: false);

    public void showBtnDriveCar()
    {
        (DriveKey.Active, DetonateKey.Active) = (true, false);
        // The text is chosen only at this moment, so the method has to be called again after the
        // player gets in or out.
        btnDriveCar_txt.Text = LangUtil.getStr(Registry.IsDriving ? "下车" : "驾驶");
    }

    /// <summary>
    /// Leaves IsUsePressed as it is; the music and talk buttons raise the same flag.
    /// </summary>
    public void hideBtnDriveCar() => DriveKey.Active = false;

    public void btnDriveCarForMobile(SceneObject? btn) => Raise(ref Registry.IsUsePressed, clicks: true);

    public void showBtnBoom() => (DetonateKey.Active, DriveKey.Active) = (true, false);

    public void hideBtnBoom() => DetonateKey.Active = Registry.IsDetonatePressed = false;

    public void btnBoomForMobileClick(SceneObject? btn) => Raise(ref Registry.IsDetonatePressed, clicks: true);

    public void showBtnMusic() => MusicKey.Active = true;

    public void hideBtnMusic() => MusicKey.Active = false;

    public void btnMusicForMobile(SceneObject? btn) => Raise(ref Registry.IsUsePressed, clicks: true);

    public void showBtnTalk() => TalkKey.Active = true;

    public void NameTalkKey(TalkKeyUse use)
    {
        // With four signs, Repair (3) turns on the last and turns the others off.
        for (int i = 0; i < talkKeyUses.Length; i++)
            talkKeyUses[i].Active = i == (int)use;
    }

    public void hideBtnTalk() => TalkKey.Active = false;

    public void btnTalkForMobile(SceneObject? btn) => Raise(ref Registry.IsUsePressed, clicks: true);

    private void WireContextKeys()
    {
        SearchKey.OnClick(btnSearchForMobile);
        btnGrowWater.OnClick(btnGrowWaterForMobile);
        btnGrowBug.OnClick(btnGrowBugForMobile);
        DriveKey.OnClick(btnDriveCarForMobile);
        DetonateKey.OnClick(btnBoomForMobileClick);
        MusicKey.OnClick(btnMusicForMobile);
        TalkKey.OnClick(btnTalkForMobile);
    }

    private static void Raise(ref bool flag, bool clicks)
    {
        if (IsUnableToAct)
            return;
        if (clicks)
            Audio_Util.Play("ui_click");
        flag = true;
    }
}
