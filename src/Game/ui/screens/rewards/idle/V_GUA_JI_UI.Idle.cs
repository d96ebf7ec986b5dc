/*
 * Opens and closes the patrol window and wires its buttons. Opening goes through the server:
 * openGuaJi leads to AskForTime, and only a reply with the time leads on to openGuaJiReadySucc,
 * which shows the window and fills it. If the request fails, the window stays closed and an error
 * line appears.
 */
namespace EmberWilds;

// The window that shows the hero on patrol, where he earns items while the player is away
public partial class V_GUA_JI_UI
{
    /// <summary>True while the server is asked for the time, so that a second tap does nothing.</summary>
    private bool _awaitsTime;

    public SceneObject gua_ji_main;
    public SceneObject gua_ji_close_btn;
    public Label gua_ji_title_txt,
        gua_ji_grow_txt_1,
        gua_ji_grow_txt_2,
        gua_ji_player_power_1;

    private WindowDoor IdleDoor =>
        new(
            gua_ji_main,
            guaJiCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve",
            NewsDot: Registry.Hud.btnGuaJiAlertPoint
        );

    public void OpenIdleReward() => readyOpenGuaJi();

    /// <summary>
    /// The time in the reply is dropped here; its arrival is what lets the window open.
    /// </summary>
    public void readyOpenGuaJi() => AskForTime(OnSameMap.Call<DateTime>(_ => openGuaJiReadySucc()));

    private void AskForTime(Action<DateTime> heard)
    {
        if (_awaitsTime)
            return;
        _awaitsTime = true;
        Registry.Hud.showUiLoadingAnim();
        MyHttpUtil.getServerTime(
            reply =>
            {
                // Both outcomes must reset the flag, or no later tap could ask again. It is reset
                // before heard runs, so heard may itself ask for the time.
                _awaitsTime = false;
                heard(reply.Time);
            },
            _ =>
            {
                _awaitsTime = false;
                ErrorLine.NoConnection();
            }
        );
    }

    public void openGuaJi()
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        // The same call works as a toggle: an open window closes, and otherwise it opens unless
        // the HUD is already aside for another window.
        if (gua_ji_main.Active)
            guaJiCloseBtnClick();
        else if (!Registry.Hud.IsAsideForWindow)
            OpenIdleReward();
    }

    public void openGuaJiReadySucc()
    {
        if (!IdleDoor.Open())
            return;
        (checkBattleShowTip, pAtkMonsterCount, fAtkMonsterCount) = (0, 0, 0);
        ErrorLine.Clear();
        updateGrow();
        updateEqReward();
        TellOfAbsence();
    }

    public void guaJiCloseBtnClick(SceneObject? btn = null)
    {
        // The panel with the rewards belongs to this window and closes with it, but only if the
        // door really closed.
        if (IdleDoor.Close(btn))
            uiRewardBgCloseBtnClick();
    }

    private void WireIdle()
    {
        gua_ji_close_btn.OnClick(guaJiCloseBtnClick);
        gua_ji_reward_btn.OnClick(gua_ji_reward_btn_click);
        uiRewardBgGetBtn.OnClick(uiRewardBgGetBtnClick);
        uiRewardBgCloseBtn.OnClick(uiRewardBgCloseBtnClick);
        gua_ji_eq_rarity.OnClick(gua_ji_eq_click);
        gua_ji_f_girl.OnClick(f_girl_click);
    }
}
