namespace EmberWilds;

// The switches of the pause menu. Each change is saved at once.
public partial class V_Gameing_UI_Root
{
    public bool isOpenMusic,
        isOpenSoundEffect;

    /// <summary>Whether the device shows the game's notices while the game is closed.</summary>
    public bool curLocalPushSet;

    /// <summary>Whether numbers show the damage of each hit.</summary>
    public bool curDamageShowSet;

    /// <summary>Whether visual effects are shown. Without them, a slow device draws a fight faster.</summary>
    public bool curEfxShowSet;

    /// <summary>Whether the arrow that shows the way is switched on.</summary>
    public bool curArrowSet;

    /// <inheritdoc cref="curArrowSet"/>
    public ref bool WantsWayArrow => ref curArrowSet;

    /// <summary>
    /// Whether the stick has a fixed place. Otherwise it appears where the thumb touches the screen.
    /// </summary>
    public bool curTenBtnSet;

    /// <inheritdoc cref="curTenBtnSet"/>
    public ref bool IsStickFixed => ref curTenBtnSet;

    /// <summary>
    /// The buttons of the settings. A "close" button switches its setting off, so it is shown while the setting is
    /// on.
    /// </summary>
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

    /// <summary>
    /// The buttons of the notices that a device shows while the game is closed. A desktop has no such notices, so its
    /// menu has no such buttons.
    /// </summary>
    public Button? uiPauseLocalPushCloseBtn,
        uiPauseLocalPushOpenBtn;

    /// <summary>
    /// Switches the music off. It goes on silently, so that it can be heard at once when it is switched on
    /// again.
    /// </summary>
    public void closeMusic(SceneObject? btn) => Switch(ref isOpenMusic, isOn: false, "背景音乐已关闭");

    public void openMusic(SceneObject? btn) => Switch(ref isOpenMusic, isOn: true, "背景音乐已打开");

    public void closeSoundEffect(SceneObject? btn) =>
        Switch(ref isOpenSoundEffect, isOn: false, "游戏音效已关闭");

    public void openSoundEffect(SceneObject? btn) =>
        Switch(ref isOpenSoundEffect, isOn: true, "游戏音效已打开");

    public void closeArrow(SceneObject? btn)
    {
        Switch(ref WantsWayArrow, isOn: false, "路径指引箭头已关闭");
        hideWayArrow();
    }

    public void openArrow(SceneObject? btn)
    {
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

    public void closeTen(SceneObject? btn) => Switch(ref IsStickFixed, isOn: false, "摇杆-自由模式");

    public void openTen(SceneObject? btn) => Switch(ref IsStickFixed, isOn: true, "摇杆-固定模式");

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
        setting = isOn;
        ApplySettings();
        Audio_Util.Play("ui_click");
        saveCurPauseSet();
        showAlertTxt(LangUtil.getStr(toast), toastSeconds);
    }
}
