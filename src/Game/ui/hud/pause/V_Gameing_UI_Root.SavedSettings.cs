/*
 * Saves the settings of the pause menu, loads them and puts them into effect. LoadSettings fills
 * the fields and then calls ApplySettings, which passes them to the audio, the Registry and the
 * buttons. Switch runs ApplySettings again after a change and then saveCurPauseSet, which writes
 * all eight settings at once.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void saveCurPauseSet() =>
        SaveUtil.saveGameSet(
            isOpenMusic,
            isOpenSoundEffect,
            curFpsSet,
            IsStickFixed,
            curLocalPushSet,
            curDamageShowSet,
            curEfxShowSet,
            WantsWayArrow
        );

    private void LoadSettings()
    {
        string[] saved = SaveUtil.loadGameSet();
        // The settings stand in the order of SaveUtil.saveGameSet
        bool IsOn(int place) => saved.ElementAtOrDefault(place) == Noted.Yes;

        // A place that the saved array lacks reads as null and counts as off: with three entries,
        // places 3 to 7 are off. The frame rate falls back to UsualRateNumber instead.
        isOpenMusic = IsOn(0);
        isOpenSoundEffect = IsOn(1);
        curFpsSet = saved.ElementAtOrDefault(2).ToWhole(otherwise: UsualRateNumber);
        IsStickFixed = IsOn(3);
        curLocalPushSet = IsOn(4);
        curDamageShowSet = IsOn(5);
        curEfxShowSet = IsOn(6);
        WantsWayArrow = IsOn(7);
        ApplySettings();
        ApplyFrameRate();
        // ApplySettings only sets the arrow's two buttons, so the arrow itself has to be hidden
        // here.
        if (!WantsWayArrow)
            Announce.To(hideWayArrow);
    }

    private void ApplySettings()
    {
        Audio_Util.Switch(isOpenMusic, isOpenSoundEffect);
        Registry.is_open_local_push = curLocalPushSet;
        Registry.ShowsDamage = curDamageShowSet;
        Registry.ShowsEffects = curEfxShowSet;
        ShowSwitch(isOpenMusic, uiPauseMusicCloseBtn, uiPauseMusicOpenBtn);
        ShowSwitch(isOpenSoundEffect, uiPauseEffectCloseBtn, uiPauseEffectOpenBtn);
        ShowSwitch(WantsWayArrow, uiPauseArrowCloseBtn, uiPauseArrowOpenBtn);
        // ShowSwitch uses both buttons without a null check.
        if (uiPauseLocalPushCloseBtn != null && uiPauseLocalPushOpenBtn != null)
            ShowSwitch(curLocalPushSet, uiPauseLocalPushCloseBtn, uiPauseLocalPushOpenBtn);
        ShowSwitch(curDamageShowSet, uiPauseDamageCloseBtn, uiPauseDamageOpenBtn);
        ShowSwitch(curEfxShowSet, uiPauseEfxCloseBtn, uiPauseEfxOpenBtn);
        ShowSwitch(IsStickFixed, uiPauseTenCloseBtn, uiPauseTenOpenBtn);
    }

    private static void ShowSwitch(bool isOn, Button closeKey, Button openKey)
    {
        closeKey.Object.Active = isOn;
        openKey.Object.Active = !isOn;
    }
}
