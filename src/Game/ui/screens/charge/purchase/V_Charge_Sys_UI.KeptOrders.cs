using System.Text.Json;
using System.Text.Json.Nodes;

namespace EmberWilds;

// Kept orders are those whose goods the player hasn't got yet
public partial class V_Charge_Sys_UI
{
    /// <summary>
    /// Two questions about one order can be on their way at once; only the first answer hands out the goods.
    /// </summary>
    /// <param name="keptOrder">The order as <see cref="SaveUtil.addChargeOrderId"/> has kept it.</param>
    public void getChargeOverSucc(JsonElement reply, string[] keptOrder)
    {
        bool isPaid = reply.IsOn("ok");
        string order = keptOrder[SaveUtil.IdInOrder];
        if (isPaid && (reply.Text("orderNo") != order || !SaveUtil.IsChargeOrderOpen(order)))
            return;
        if (isPaid)
        {
            var record = new JsonObject
            {
                ["orderNo"] = order,
                ["price"] = keptOrder[2],
                ["func"] = keptOrder[3],
                ["sub_func"] = keptOrder[4],
                ["shown"] = keptOrder.ElementAtOrDefault(5) ?? "",
            };
            chargeSuccess(JsonSerializer.SerializeToElement(record), byVouchers: false);
        }
        Registry.Hud.hideUiLoadingAnim();
    }

    public void reChargeOrderBtnClick(SceneObject? btn)
    {
        Announce.Toast("自助补单检查中", seconds: 0.5f);
        int orders = SaveUtil.getAllChargeOrderId().Split('|', StringSplitOptions.RemoveEmptyEntries).Length;
        if (orders == 0)
            return;
        // The newest order stands first, and is asked about next
        MyHttpUtil.chargeCheckOrderIdx = 0;
        front_Time.chargeCheckTip = SecondsPerRecheckedOrder;
        Registry.Hud.showUiLoadingAnim(RecheckSeconds);
        Timeline.Plan(
            (orders + 1) * SecondsPerRecheckedOrder,
            () =>
            {
                front_Time.chargeCheckTip = 1;
                Registry.Hud.hideUiLoadingAnim();
            },
            ignoreTimeScale: true
        );
    }
}
