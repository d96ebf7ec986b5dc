using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

// The keys of the offers, at the top of the HUD, and how long each offer lasts
public partial class V_First_Charge_UI
{
    /// <summary>Seconds until the times are written again.</summary>
    private float timeTip;

    public SceneObject first_charge_main_btn,
        first_charge_main_btn_alert_point,
        pet_first_charge_main_btn,
        pet_first_charge_main_btn_alert_point,
        eq_group_charge_main_btn_alert_point,
        sp_sell_main_btn_alert_point,
        sp_sell_main_btn_alert_point_2;
    public Label eq_group_charge_main_btn_time,
        sp_sell_main_btn_time,
        sp_sell_main_btn_time_2;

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

        // Midnight opens the next day's gifts, also under the player's eyes
        ShowSwordPack();
        ShowSecondSwordPack();
        ShowPetPack();

        if (sells && !IsSetOffered)
            account.isGenNewEqGroupSell();
        ShowSetKey();
        ShowSaleKeys();
    }

    /// <summary>An offer's key goes with its end, but not while something that was paid for waits behind it.</summary>
    public void ShowSaleKeys()
    {
        ShowSaleKey(1, sp_sell_main_btn, sp_sell_main_btn_alert_point);
        ShowSaleKey(2, sp_sell_main_btn_2, sp_sell_main_btn_alert_point_2);
        Hud.btnTopBarResetPos();
    }

    public void ShowSetKey()
    {
        eq_group_charge_main_btn_alert_point.Active = IsSetWaiting;
        eq_group_charge_main_btn.Object.Active = !isInLivePlaying && (IsSetWaiting || IsSetOffered);
        Hud.btnTopBarResetPos();
    }

    protected override void Update()
    {
        timeTip -= Clock.RealDelta;
        if (timeTip > 0 || sysObj == null || vGameingUIRoot == null)
            return;
        timeTip = 1;
        TickSale(1, sp_sell_main_btn, sp_sell_main_btn_time);
        TickSale(2, sp_sell_main_btn_2, sp_sell_main_btn_time_2);
        TickSets();
    }

    private static void ShowSaleKey(int place, Button key, SceneObject dot)
    {
        var sale = sysObj!.SaleAt(place);
        dot.Active = sale.Taken == SpecialSale.Bought;
        key.Object.Active = !isInLivePlaying && (dot.Active || sale.IsOffered(gb_server_time_front));
    }

    /// <summary>Tells how long an offer lasts, on its key and, while that is open, in its window.</summary>
    private static void TellTime(DateTime end, Label onKey, Label? inWindow)
    {
        double left = ClacUtil.twoTimeSkipSecond(end, gb_server_time_front);
        string time = left > 0 ? ClacUtil.getTimeStrBySecond(left, false) : "";
        onKey.Text = time;
        inWindow?.Text = left > 0 ? $"剩余时间: {time}后消失" : "活动即将结束";
    }

    /// <summary>An offer that ends while its player looks at it takes leave, unless he has just paid for it.</summary>
    private static bool HasToLeave(bool isOver, int yuan, int kind, string detail) =>
        isOver && SaveUtil.FindOrder(yuan, kind, detail) == null;

    private static void TakeLeave(V_Close_Win_Manager.ActionFuncDele close)
    {
        close(null);
        Announce.Toast("这份礼包已下架", 3);
    }
}
