/*
 * Draws the buttons of the two daily gifts from the taken flag and the day on which each gift last
 * opened. It changes nothing in the account, so checkJoinFreeRefresh has to open due gifts first.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public Button join_charge_free_get_btn_1,
        join_charge_free_get_btn_2;
    public SceneObject join_charge_free_get_btn_1_alert_point,
        join_charge_free_get_btn_2_alert_point;

    private void ShowFreeGifts()
    {
        ShowFreeGift(
            join_charge_free_get_btn_1,
            join_charge_free_get_btn_1_alert_point,
            waits: Registry.Account.FirstDailyGiftTaken == 0,
            Registry.Account.FirstDailyGiftOpenedOn,
            NoonGiftHour
        );
        ShowFreeGift(
            join_charge_free_get_btn_2,
            join_charge_free_get_btn_2_alert_point,
            waits: Registry.Account.SecondDailyGiftTaken == 0,
            Registry.Account.SecondDailyGiftOpenedOn,
            EveningGiftHour
        );
    }

    /// <summary>Shows the button of a daily gift.</summary>
    private static void ShowFreeGift(Button key, SceneObject dot, bool waits, int dayOpened, int hour)
    {
        // A taken gift that opened on an earlier day has yet to open today; one that opened today
        // is finished until tomorrow.
        bool isStillToCome = !waits && dayOpened < Registry.PlayerDay;
        dot.Active = waits;
        // The button stays usable before the hour, and TakeFreeGift answers such a tap with the
        // time.
        key.Usable = waits || isStillToCome;
        key.Refuses = isStillToCome;
        key.Text =
            waits ? "领取"
            : isStillToCome ? $"{hour}:00"
            : "已领取";
    }
}
