namespace EmberWilds;

// Stamina, which comes back by the server's clock
public partial class V_Gameing_UI_Root
{
    public UI_0_Heal_Service UI_HEAL;

    public void openHealBar()
    {
        if (
            MapId.IsHub(Player.getCurMapId())
            && Player.getCurMapId() != MapId.NewYear
            && !Registry.is_in_other_baseCity
        )
            UI_HEAL.showMy();
    }

    public void closeHealBar() => UI_HEAL.hideMy();

    public void checkHeal()
    {
        double overdue = (Registry.gb_server_time - Registry.sysObj!.nextAddHealTime).TotalSeconds;
        if (Registry.cur_player_heal < Consts.const_player_max_heal && overdue >= 0)
            checkHealNextTimeSucc(overdue);
    }

    /// <param name="skipSecond">By so much the next step is overdue.</param>
    public void checkHealNextTimeSucc(double skipSecond)
    {
        (Registry.cur_player_heal, long secondsToNext) = Stamina.Regrown(Registry.cur_player_heal, (long)skipSecond);
        Registry.sysObj!.nextAddHealTime = Registry.gb_server_time.AddSeconds(secondsToNext);
        SaveUtil.savePlayerHealTime(Registry.sysObj.nextAddHealTime);
        SaveUtil.savePlayerHeal();
    }
}
