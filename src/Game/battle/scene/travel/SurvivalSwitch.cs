using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>Into the survival mode and out of it: there the player has other weapons, another bag and no skills.</summary>
public static class SurvivalSwitch
{
    private static PlayerObj Player => playerObj!;
    private static V_Gameing_UI_Root Hud => vGameingUIRoot!;

    /// <summary>Past the pier, where the islands are chosen.</summary>
    public static bool IsOnIsland => isInLivePlaying && cur_in_live_chapter > 0;

    public static void To(int map)
    {
        if (MapId.IsSurvival(map))
            Enter(map);
        else if (isInLivePlaying)
            Leave();
    }

    private static void Enter(int map)
    {
        var hero = playerViewJs!;
        bool comesFromOutside = !isInLivePlaying;
        isInLivePlaying = true; // first, or he would hold the blade from home
        if (comesFromOutside)
        {
            TakeBlade();
            Hud.btnReload.Object.Active = false;
            Hud.updateQBtnForLive();
        }
        cur_in_live_chapter = map - MapId.SurvivalBase;
        Hud.ShowForSurvival(true);
        Announce.To(vGameingUIRoot2!.hideAchieveMini);
        Announce.To(vGameingUIRoot2.hideMailMini);
        Announce.To(() => vGameingUIRoot3?.hideMiniN());
        hero.hideFollowerFight();
        Recover();
        Player.buffListObj.clearAllBuff();
        hero.closeSkillBlockEffect();
        hero.hasChangeJiJiaLeftTimes = 0;
        if (!IsOnIsland)
            sysObj!.checkSkipLiveSeason();
    }

    /// <summary>At the pier. Open windows still show what the last season has left behind.</summary>
    public static void BeginSeason()
    {
        UIManager.CloseUI(PopUp_Live_Bag_UI.UIInfo());
        UIManager.CloseUI(PopUp_Live_Chapter_UI.UIInfo());
        vNpcQuestUI?.npcQuestCloseBtnClick(null); // its rewards have just gone out by mail
        TakeBlade();
        Recover();
    }

    private static void TakeBlade()
    {
        Player.liveWeaponListObj.curNum = playerViewJs!.v_playerInput.lastLiveWeaponNum = 0;
        Player.liveWeaponListObj.LiveWeaponInitView(0);
    }

    private static void Leave()
    {
        isInLivePlaying = false;
        Player.normalWeaponListObj.curNum = playerViewJs!.v_playerInput.lastNormalWeaponNum = 0;
        Player.normalWeaponListObj.weaponInitView(0);
        Hud.ShowForSurvival(false);
        Player.initQItemView();
        sysObj!.checkSkipLiveSeason();
        Recover();
        sysObj.updateBaseCityBase(); // it may have grown meanwhile, and out there research didn't make it cheaper
    }

    private static void Recover()
    {
        Player.updateAllCur();
        Player.curHNew = Player.maxHp;
        Hud.updateBar(0, 0, false);
    }
}
