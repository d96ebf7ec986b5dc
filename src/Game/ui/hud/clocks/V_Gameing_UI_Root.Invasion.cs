/*
 * Shows the raids on the shelter: during a fight the monsters and the time left, otherwise the
 * loot that waits and the time to the next raid. openMonsterWave moves the HUD aside and enters
 * the close handler in OpenWindows, and monsterWaveCloseBtnClick undoes both.
 * refreshMonsterWaveTimeAbout fills the labels from Registry.ShelterRaid and does nothing while
 * the window is hidden.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiMonsterWaveMain;

    public SceneObject monsterWave_is_battle_ing,
        monsterWave_is_no_battle_ing,
        monsterWaveRewardBtn,
        monsterWaveRewardBtnAlertPoint,
        monsterWaveHelpBtn,
        monster_wave_close_btn;
    public Label monsterWave_battle_ing_monster_Tip,
        monsterWave_battle_ing_cd_Tip,
        monsterWaveCanGetRewardTip,
        monsterWaveNextTimeCdTip;

    public void openMonsterWave()
    {
        if (Registry.ShelterRaid is not { isInitSucc: true })
        {
            showErrTxt(LangUtil.getStr("通信失败，请确保网络通畅"));
            return;
        }
        if (!IsPastWindowChange)
            return;
        // The same button closes an open window.
        if (uiMonsterWaveMain.Active)
        {
            monsterWaveCloseBtnClick();
            return;
        }
        // MoveHudAside is tested last because it acts as well as answers; if it refuses, nothing
        // has been opened yet.
        if (IsAsideForWindow || !MoveHudAside(showsFoodAndWater: true))
            return;
        OpenWindows.Add(monsterWaveCloseBtnClick);
        uiMonsterWaveMain.Active = true;
        Audio_Util.Play("ui_open_achieve");
        // Must follow the line that makes the window active, since the refresh returns at once for
        // a hidden one.
        refreshMonsterWaveTimeAbout();
    }

    public void monsterWaveCloseBtnClick(SceneObject? btn = null)
    {
        // openMonsterWave calls this without a button, and then no click is played.
        MoveHudBack(lowersFoodAndWaterBars: true, playsClick: btn != null);
        OpenWindows.Remove(monsterWaveCloseBtnClick);
        uiMonsterWaveMain.Active = false;
    }

    /// <summary>
    /// Gives the player the loot of the raids that he has driven off. The loot is saved together with the number of
    /// raids that still have loot, so that no raid pays twice.
    /// </summary>
    public void monsterWaveGetRewardBtnClick(SceneObject? btn)
    {
        // Relies on the raid data being there; WireInvasion makes the button refuse while they are
        // null.
        var wave = Registry.ShelterRaid!;
        if (wave.WavesNotYetLooted == 0)
        {
            Announce.Toast("暂未抵御过怪物进攻潮", seconds: 3);
            return;
        }
        monsterWaveRewardBtnAlertPoint.Active = false;
        Audio_Util.Play("ui_click");
        SaveUtil.AllOrNothing(() =>
        {
            RunSweep(SweepKind.ShelterRaid);
            wave.WavesNotYetLooted = 0;
            wave.saveCurCountInfo();
        });
        wave.is_battle_ing = false;
    }

    public void monsterWaveHelpBtnClick(SceneObject? btn) => RewardWindows.ShowHelp(HelpTopic.ShelterRaid);

    public void refreshMonsterWaveTimeAbout()
    {
        if (!uiMonsterWaveMain.Active || Registry.ShelterRaid is not { } wave)
            return;
        // Seconds until the end of the wave, also between fights, when the wave meant is the
        // coming one.
        double endsIn = (wave.WaveEndsAt - Registry.ServerNow).TotalSeconds;
        monsterWave_is_battle_ing.Active = wave.is_battle_ing;
        monsterWave_is_no_battle_ing.Active = !wave.is_battle_ing;
        if (wave.is_battle_ing)
        {
            monsterWave_battle_ing_monster_Tip.Text =
                $"{LangUtil.getStr("剩余怪物数量:")} {wave.MonstersLeft}";
            monsterWave_battle_ing_cd_Tip.Text = $"{LangUtil.getStr("预计战斗时长:")} {Countdown(endsIn)}";
            return;
        }
        monsterWaveCanGetRewardTip.Text = $"{LangUtil.getStr("抵御入侵次数:")} {wave.WavesNotYetLooted}";
        monsterWaveRewardBtnAlertPoint.Active = wave.WavesNotYetLooted > 0;
        // Taking off the length of a fight turns the end of the wave into its start: with an end
        // in 900 seconds and a fight of 300, the label counts from 600.
        monsterWaveNextTimeCdTip.Text = Countdown(endsIn - Consts.const_monster_wave_battle_long);

        // Clamped, because the moment can pass before is_battle_ing changes.
        static string Countdown(double seconds) => ClacUtil.DurationText(Math.Max(0, seconds));
    }

    private void WireInvasion()
    {
        monster_wave_close_btn.OnClick(monsterWaveCloseBtnClick);
        monsterWaveRewardBtn.OnClick(monsterWaveGetRewardBtnClick);
        // The pattern fails for null as well as for a count of 0, so the button refuses in both
        // cases.
        monsterWaveRewardBtn.RefusesWhile(() => Registry.ShelterRaid is not { WavesNotYetLooted: > 0 });
        monsterWaveHelpBtn.OnClick(monsterWaveHelpBtnClick);
    }
}
