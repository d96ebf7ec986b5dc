namespace EmberWilds;

// Stamina, which comes back by the server's clock
public partial class V_Gameing_UI_Root
{
    private const int StaminaAStep = 3;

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
        long period = (long)Consts.const_player_heal_time_long;
        var (steps, rest) = Math.DivRem((long)skipSecond, period);
        Registry.cur_player_heal = (int)
            Math.Min(Consts.const_player_max_heal, Registry.cur_player_heal + (steps + 1) * StaminaAStep);
        Registry.sysObj!.nextAddHealTime = Registry.gb_server_time.AddSeconds(period - rest);
        SaveUtil.savePlayerHealTime(Registry.sysObj.nextAddHealTime);
        SaveUtil.savePlayerHeal();
    }
}
