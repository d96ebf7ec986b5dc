namespace EmberWilds;

public partial class V_Activity_AutoSell_UI
{
    /// <summary>Draws the slot of a prize.</summary>
    public static int PickSlot()
    {
        int slot = Util.rndInt(0, LightRun.Slots);
        return Util.rndInt(0, 100) < ChanceOfFeatured ? PickFeatured() : slot;
    }

    /// <summary>Draws five slots: four ordinary ones, and a featured one last.</summary>
    public static List<int> PickFive() =>
        [
            .. ClacUtil
                .DrawDifferent(Five - 1, least: 1, most: LightRun.Slots - 2) // the ten ordinary slots, numbered without the featured ones
                .Select(slot => slot < SecondFeatured ? slot : slot + 1),
            PickFeatured(),
        ];

    private static int PickFeatured() => Util.rndInt(0, 2) == 0 ? FirstFeatured : SecondFeatured;

    /// <summary>
    /// Saves the tickets, the prizes and the number of draws together, before the machine shows the prizes.
    /// </summary>
    private void HandOut(List<int> slots)
    {
        _isDrawing = false;
        List<CollectObj> prizes = [];
        SaveUtil.AllOrNothing(() => prizes.AddRange(slots.Select(PayOut).OfType<CollectObj>()));
        machineBody.Hum(isRunning: false);
        machineBody.Drop(prizes);
        prizeTray.Show(prizes);
        ItemCallBack();
        SetTicketButtonState(areUsable: true);
        MarkTickets();
    }

    /// <summary>
    /// Takes a ticket and gives the slot's prize. Returns null when the slot is empty, or the ticket is gone.
    /// </summary>
    private static CollectObj? PayOut(int slot)
    {
        var bag = Registry.Player.Bag;
        if (
            slot >= Registry.VendingMachineEvent!.AutoSellDrawListObj.Count
            || !bag.Spend(ItemKey.LotteryTicket, 1)
        )
            return null;
        var prize = HolidayDataClass.GetCollect(
            Registry.VendingMachineEvent!.AutoSellDrawListObj[slot].rewards[0]
        );
        SaveUtil.saveAutoSellDrawMachineTime($"{AutoSellActivityObj.Draws + 1}");
        bag.Gain(prize, sourceInServerLog: "售卖机抽奖", isTold: false);
        return prize;
    }
}
