/*
 * Shows and hides the stamina bar in hub maps and credits stamina that has grown back. checkHeal
 * acts once NextStamina has come and the value is below the maximum; checkHealNextTimeSucc then
 * takes the new value and the seconds until the next gain from Stamina.Regrown and saves the due
 * time and the stamina.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public UI_0_Heal_Service UI_HEAL;

    public void openHealBar()
    {
        if (
            MapId.IsHub(Registry.Player.getCurMapId())
            && Registry.Player.getCurMapId() != MapId.NewYear
            && !Registry.IsVisiting
        )
            UI_HEAL.showMy();
    }

    public void ShowStaminaInHub() => openHealBar();

    public void closeHealBar() => UI_HEAL.hideMy();

    public void HideStamina() => closeHealBar();

    public void checkHeal()
    {
        double overdue = (Registry.LastServerTime - Registry.Account.NextStamina).TotalSeconds;
        if (Registry.Stamina < Consts.MostStamina && overdue >= 0)
            checkHealNextTimeSucc(overdue);
    }

    /// <param name="skipSecond">Seconds since stamina was due to come back.</param>
    public void checkHealNextTimeSucc(double skipSecond)
    {
        (Registry.Stamina, long secondsToNext) = Stamina.Regrown(Registry.Stamina, (long)skipSecond);
        // Counts from LastServerTime, the same clock by which checkHeal measured the delay.
        Registry.Account.NextStamina = Registry.LastServerTime.AddSeconds(secondsToNext);
        SaveUtil.SaveNextStamina(Registry.Account.NextStamina);
        SaveUtil.SaveStamina();
    }
}
