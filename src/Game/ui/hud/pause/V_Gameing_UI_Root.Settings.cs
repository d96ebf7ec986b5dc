/*
 * Holds the on/off settings of the pause menu and the pairs of buttons that change them.
 * WireSettings ties the buttons to their handlers, and the on/off handlers go through Switch,
 * which sets the field, applies and saves the settings and shows a toast. The handlers for the way
 * arrow and for notices have a further step of their own. A field that is set without Switch is
 * neither applied nor saved until something else does it.
 */
namespace EmberWilds;

// The switches of the pause menu.
public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// False until LoadSettings has run. UnmuteAfterAdvert reads both, so that a sound the player
    /// switched off stays muted after an advert.
    /// </summary>
    public bool isOpenMusic,
        isOpenSoundEffect;

    public bool curLocalPushSet;

    /// <summary>
    /// ApplySettings copies these two to Registry.ShowsDamage and Registry.ShowsEffects, so code
    /// that reads the Registry sees a change only after that call.
    /// </summary>
    public bool curDamageShowSet;
    public bool curEfxShowSet;

    public bool curArrowSet;

    /// <summary>
    /// A second name for the same field, not a copy. Because it returns a ref, handlers can pass it
    /// to Switch and the field itself changes.
    /// </summary>
    public ref bool WantsWayArrow => ref curArrowSet;

    /// <summary>
    /// Whether the on-screen stick has a fixed place. Otherwise it appears where the thumb touches the screen.
    /// </summary>
    public bool curTenBtnSet;

    public ref bool IsStickFixed => ref curTenBtnSet;

    /// <summary>A "close" button switches its setting off, so it is shown while the setting is on.</summary>
    public Button uiPauseMusicCloseBtn,
        uiPauseMusicOpenBtn,
        uiPauseEffectCloseBtn,
        uiPauseEffectOpenBtn,
        uiPauseArrowCloseBtn,
        uiPauseArrowOpenBtn,
        uiPauseDamageCloseBtn,
        uiPauseDamageOpenBtn,
        uiPauseEfxCloseBtn,
        uiPauseEfxOpenBtn,
        uiPauseTenCloseBtn,
        uiPauseTenOpenBtn;

    /// <summary>Null on a desktop, which shows no notices while the game is closed.</summary>
    public Button? uiPauseLocalPushCloseBtn,
        uiPauseLocalPushOpenBtn;

    public void closeMusic(SceneObject? btn) => Switch(ref isOpenMusic, isOn: false, "背景音乐已关闭");

    public void openMusic(SceneObject? btn) => Switch(ref isOpenMusic, isOn: true, "背景音乐已打开");

    public void closeSoundEffect(SceneObject? btn) =>
        Switch(ref isOpenSoundEffect, isOn: false, "游戏音效已关闭");

    public void openSoundEffect(SceneObject? btn) =>
        Switch(ref isOpenSoundEffect, isOn: true, "游戏音效已打开");

    public void closeArrow(SceneObject? btn)
    {
        Switch(ref WantsWayArrow, isOn: false, "路径指引箭头已关闭");
        // Switch only records the choice and swaps the buttons; the arrow needs this call to
        // disappear.
        hideWayArrow();
    }

    public void openArrow(SceneObject? btn)
    {
        // The setting goes on in both cases. Without a target the toast also says that this area
        // has no guidance, and stays for 3 seconds instead of 1.
        if (Registry.WayArrowPointsAt != null)
            Switch(ref WantsWayArrow, isOn: true, "路径指引箭头已打开");
        else
            Switch(ref WantsWayArrow, isOn: true, "路径指引箭头已打开（当前区域无指引）", toastSeconds: 3);
        showWayArrow();
    }

    public void closeLocalPush(SceneObject? btn) => Switch(ref curLocalPushSet, isOn: false, "通知已关闭");

    public void openLocalPush(SceneObject? btn)
    {
        Switch(
            ref curLocalPushSet,
            isOn: true,
            "升级、研发、怪物入侵等通知已打开（若无法收到，请到手机设置中打开该APP通知权限）"
        );
        // The setting is already on and saved here, whatever the phone allows. SetNotification is
        // called only if the SDK answers with the exact text "false".
        if (VornSdk.Instance.GetSDKData("Notification") == "false")
            VornSdk.Instance.ExecuteSDK("SetNotification", param: "");
    }

    public void uiPauseDamageCloseBtnClick(SceneObject? btn) =>
        Switch(ref curDamageShowSet, isOn: false, "已关闭伤害数字显示");

    public void uiPauseDamageOpenBtnClick(SceneObject? btn) =>
        Switch(ref curDamageShowSet, isOn: true, "已打开伤害数字显示");

    public void uiPauseEfxCloseBtnClick(SceneObject? btn) =>
        Switch(ref curEfxShowSet, isOn: false, "已关闭特效（若战斗卡顿建议关闭特效）");

    public void uiPauseEfxOpenBtnClick(SceneObject? btn) =>
        Switch(ref curEfxShowSet, isOn: true, "已打开特效");

    /// <summary>
    /// Off is the free stick here, so this "close" button is the one on show while the stick is
    /// fixed.
    /// </summary>
    public void closeTen(SceneObject? btn) => Switch(ref IsStickFixed, isOn: false, "摇杆-自由模式");

    public void openTen(SceneObject? btn) => Switch(ref IsStickFixed, isOn: true, "摇杆-固定模式");

    /// <summary>
    /// A new switch needs its two buttons wired here, a ShowSwitch call in ApplySettings, and the
    /// same place in saveCurPauseSet and LoadSettings. Without that place its value is lost at the
    /// next load.
    /// </summary>
    private void WireSettings()
    {
        uiPauseMusicCloseBtn.OnClick(closeMusic);
        uiPauseMusicOpenBtn.OnClick(openMusic);
        uiPauseEffectCloseBtn.OnClick(closeSoundEffect);
        uiPauseEffectOpenBtn.OnClick(openSoundEffect);
        uiPauseArrowCloseBtn.OnClick(closeArrow);
        uiPauseArrowOpenBtn.OnClick(openArrow);
        uiPauseLocalPushCloseBtn?.OnClick(closeLocalPush);
        uiPauseLocalPushOpenBtn?.OnClick(openLocalPush);
        uiPauseDamageCloseBtn.OnClick(uiPauseDamageCloseBtnClick);
        uiPauseDamageOpenBtn.OnClick(uiPauseDamageOpenBtnClick);
        uiPauseEfxCloseBtn.OnClick(uiPauseEfxCloseBtnClick);
        uiPauseEfxOpenBtn.OnClick(uiPauseEfxOpenBtnClick);
        uiPauseTenCloseBtn.OnClick(closeTen);
        uiPauseTenOpenBtn.OnClick(openTen);
        uiPauseFpsBtn.OnClick(changeFpsVal);
    }

    private void Switch(ref bool setting, bool isOn, string toast, float toastSeconds = 1)
    {
        // The field must be set first, because ApplySettings and saveCurPauseSet read the fields.
        // For closeMusic, isOpenMusic becomes false, the audio is switched, the "open" button
        // replaces the "close" button, and then the settings are saved.
        setting = isOn;
        ApplySettings();
        // Comes after ApplySettings, so Audio_Util has the new sound setting before it is asked
        // for the click.
        Audio_Util.Play("ui_click");
        saveCurPauseSet();
        showAlertTxt(LangUtil.getStr(toast), toastSeconds);
    }
}
