using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

// The keys of the offers, at the top of the HUD
public partial class V_First_Charge_UI
{
    /// <summary>An offer that is paid and waits to be taken, and one that is over.</summary>
    private const int Paid = 1,
        Taken = 2;

    public SceneObject first_charge_main_btn,
        first_charge_main_btn_alert_point,
        pet_first_charge_main_btn,
        pet_first_charge_main_btn_alert_point,
        eq_group_charge_main_btn_alert_point,
        sp_sell_main_btn_alert_point,
        sp_sell_main_btn_alert_point_2;

    /// <summary>Whenever a map begins. The survival mode sells nothing.</summary>
    public void ShowKeys()
    {
        var account = sysObj!;
        bool sells = !isInLivePlaying;

        int[] firstGifts = [account.playerFirstChargeGet1, account.playerFirstChargeGet2];
        int bought = account.playerHasBuyFirstCharge;
        first_charge_main_btn.Active = sells && (bought == 0 ? playerObj!.HasLeftFirstMap : firstGifts.Contains(0));
        first_charge_main_btn_alert_point.Active = firstGifts.Take(bought).Contains(0);

        int[] petGifts =
        [
            account.playerPetFirstChargeGet1,
            account.playerPetFirstChargeGet2,
            account.playerPetFirstChargeGet3,
        ];
        int petsBought = account.playerHasBuyPetFirstCharge;
        pet_first_charge_main_btn.Active = sells && (petsBought == 0 || petGifts.Contains(0));
        pet_first_charge_main_btn_alert_point.Active = petGifts.Take(petsBought).Skip(1).Contains(0);

        int[] sets = [account.eqGroupSellType1, account.eqGroupSellType2];
        eq_group_charge_main_btn_alert_point.Active = sets.Contains(Paid);
        eq_group_charge_main_btn.Object.Active =
            sells
            && (
                sets.Contains(Paid)
                || (account.eqGroupSellEndTime > gb_server_time && sets.Contains(0))
                || account.isGenNewEqGroupSell()
            );

        ShowSale(sp_sell_main_btn, sp_sell_main_btn_alert_point, account.spSellGetType, account.spSellEndTime);
        ShowSale(sp_sell_main_btn_2, sp_sell_main_btn_alert_point_2, account.spSellGetType2, account.spSellEndTime2);
    }

    private static void ShowSale(Button key, SceneObject dot, int state, DateTime end)
    {
        key.Object.Active = !isInLivePlaying && (state == Paid || (state != Taken && end > gb_server_time));
        dot.Active = state == Paid;
    }
}
