/*
 * Starts a run through the headquarters, on the floor above the record or on one from the floor
 * list, and asks for confirmation of a sweep. Both ways in meet in goToMiJingBNow, which checks
 * top floor, map and stamina in that order. EnterHeadquarters then pays, saves, sets up the fight
 * and moves to the map.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public void mi_jing_B_next_go_btn_click(SceneObject? btn) =>
        goToMiJingBNow(Registry.Account.HeadquartersFloorsPassed + 1);

    /// <summary>Asks whether to sweep the highest cleared floor: the first row of the floor list.</summary>
    public void mi_jing_B_go_floor_btn_1_click(SceneObject? btn)
    {
        if (HeadquartersMapsOwned < 1)
            Announce.Toast("总部地图不足，无法快速探索", seconds: 3);
        else if (DemandRealmStamina())
            Registry.Hud.Confirm(ConfirmKind.SweepHeadquarters);
    }

    /// <param name="row">The row of the floor list, counted from 0 without the top row, which is for a sweep.</param>
    public void mi_jing_B_go_floor(int row)
    {
        // Checked before the list closes, so that a player without a map gets the toast and keeps
        // the list open.
        if (HeadquartersMapsOwned < 1)
        {
            Announce.Toast("总部地图不足，无法进入", seconds: 3);
            return;
        }
        mi_jing_B_close_choose_floor_btn_click();
        // Row 0 is the record itself. With a record of 20, row 2 gives 20 - 2 * 3 = 14.
        goToMiJingBNow(Registry.Account.HeadquartersFloorsPassed - row * FloorsBetweenListed);
    }

    public void goToMiJingBNow(int goToFloor)
    {
        if (goToFloor > Consts.const_MiJing_B_max_level)
            Announce.Toast("暂未开放", seconds: 3);
        else if (HeadquartersMapsOwned < 1)
            Announce.Toast("总部地图不足，无法进入", seconds: 3);
        else if (DemandRealmStamina() && Registry.Player.Bag.Spend(ItemKey.HeadquartersMap, count: 1))
            EnterHeadquarters(Registry.Account, goToFloor);
    }

    private void EnterHeadquarters(SysObj account, int floor)
    {
        Stamina.Spend(RealmCost);
        account.TotalHeadquartersFights++;
        // Written before SaveRealms, so that the save includes the new fight and its floor.
        account.HeadquartersFloorInFight = floor;
        SaveUtil.SaveRealms();
        miJingCloseBtnClick();

        Registry.IsInSecretRealm = Registry.IsInHeadquarters = true;
        // The hazards depend on the highest floor passed, not on the one entered: with 20 passed,
        // floor 14 has the same odds as floor 21. Drawn before the HUD's event text is updated.
        Registry.HeadquartersHazards = RealmHazards.Draw(account.HeadquartersFloorsPassed);
        var hud = Registry.Hud;
        hud.updateMiJingBEventTxt();
        hud.ModeSecondsLeft = HeadquartersSeconds;
        hud.MapClock.Tint = HeadquartersClock;
        hud.ShowMapClock();
        // The text names 6 minutes itself, so it must change together with HeadquartersSeconds,
        // which is 360.
        hud.ShowStatusLine(LangUtil.getStr("剩余战斗时长: 6分钟！"), hidesAfterSeconds: 8);
        // Proficiency and chance choose the map; the floor has no part in it.
        hud.goToMap(DrawRealm(account.MeetingProficiency), Player_in_area_id.area0);

        CountForEvents(EventQuestKind.Headquarters);
        MyHttpUtil.updateLog(LogKind.Headquarters, "讨伐总部挑战1次");
        Registry.Player.OwnRank.CountDeed(RankRule.Headquarters);
    }
}
