namespace EmberWilds;

// The machine: a light runs round twelve slots and stops at the prize. A ticket is taken when the prize drops, so a run that is cut short costs nothing
public partial class V_Activity_AutoSell_UI
{
    private const int Five = 5,
        FirstFeatured = 0,
        SecondFeatured = 6,
        ChanceOfFeatured = 6;
    private const float RestBeforeDrop = 0.05f,
        ShortSeconds = 1;

    [Count(LightRun.Slots)]
    public Image[] draw_raritys,
        draw_icons;

    [Count(LightRun.Slots)]
    public Label[] draw_counts;

    /// <summary>The running light.</summary>
    [Count(LightRun.Slots)]
    public SceneObject[] draw_selects;

    /// <summary>The glow of what was won.</summary>
    [Count(LightRun.Slots)]
    public SceneObject[] draw_select_alphas;

    /// <summary>Draws one prize for a ticket, or five for five.</summary>
    public Button btnOneTicket,
        btnFiveTicket;

    public Label oneTicketPrice,
        fiveTicketPrice;
    public SceneObject btnOneRodDot,
        btnFiveRodDot;
    public VendingBody machineBody;
    public PrizeTray prizeTray;

    /// <summary>Where the light stands; -1 before it has run.</summary>
    public int newBieRewardSelectIdx = -1;

    private bool _isDrawing;

    /// <summary>A fallen player gets his prize all the same: he must see what he fights when he stands up again.</summary>
    protected override bool IsBusy => _isDrawing && !Registry.IsPlayerDead;

    private static int Tickets => Purse.Held(ItemKey.LotteryTicket);

    /// <summary>Shows what the machine holds.</summary>
    public void showCurDrawMachine()
    {
        foreach (
            var (slot, prize) in Registry.VendingMachineEvent!.AutoSellDrawListObj.Take(LightRun.Slots).Index()
        )
        {
            var item = prize.Items[0];
            ItemSlot.Show(draw_raritys[slot], draw_icons[slot], draw_counts[slot], item);
            ItemSlot.PreviewOnTap(draw_icons[slot], item);
        }
        btnOneTicket.Text = LangUtil.getStr("抽{0}次", "1");
        btnFiveTicket.Text = LangUtil.getStr("抽{0}次", $"{Five}");
        if (_isDrawing)
            return;
        resetSelectStatus();
        SetTicketButtonState(areUsable: true);
        MarkTickets();
    }

    public void resetSelectStatus()
    {
        for (int slot = 0; slot < LightRun.Slots; slot++)
            draw_selects[slot].Active = draw_select_alphas[slot].Active = false;
        prizeTray.Clear();
    }

    public void OnTicketOne_Click(SceneObject? btn)
    {
        if (Begin(tickets: 1))
            MoveToTarget(PickSlot());
    }

    public void OnTicketFive_Click(SceneObject? btn)
    {
        if (Begin(Five))
            MoveToFiveTarget2(PickFive());
    }

    public void MoveToTarget(int targetIndex)
    {
        machineBody.Hum(isRunning: true);
        RunLight(new(LightRun.Rests(newBieRewardSelectIdx, targetIndex)), targetIndex);
    }

    public void MoveToFiveTarget2(List<int> slots)
    {
        foreach (int slot in slots)
            draw_selects[slot].Active = draw_select_alphas[slot].Active = true;
        Audio_Util.Play("ui_click");
        After(seconds: 0, () => endFiveDrawMachine(slots));
    }

    /// <summary>For patches: the light goes round once for each slot, and makes it glow on its way. It pays nothing.</summary>
    public void MoveToFiveTarget(int[] slots) => Parade(slots, step: 0);

    private void Parade(int[] slots, int step)
    {
        const float StepSeconds = 0.1f,
            SecondsAtSlot = 0.3f;
        if (step == LightRun.Slots * slots.Length)
        {
            SetTicketButtonState(areUsable: true);
            return;
        }
        selectNext();
        bool isThere = newBieRewardSelectIdx == slots[step / LightRun.Slots];
        if (isThere)
        {
            Audio_Util.Play("ui_click");
            draw_select_alphas[newBieRewardSelectIdx].Active = true;
        }
        After(isThere ? StepSeconds + SecondsAtSlot : StepSeconds, () => Parade(slots, step + 1));
    }

    public void selectNext()
    {
        newBieRewardSelectIdx = (newBieRewardSelectIdx + 1) % LightRun.Slots;
        for (int slot = 0; slot < LightRun.Slots; slot++)
            draw_selects[slot].Active = slot == newBieRewardSelectIdx;
        Audio_Util.Play("ui_pao_ma_deng");
    }

    public void endOneDrawMachine(int slot) => HandOut([slot]);

    public void endFiveDrawMachine(List<int> slots) => HandOut(slots);

    /// <summary>Whether the two keys can be pressed.</summary>
    public void SetTicketButtonState(bool areUsable) => btnOneTicket.Usable = btnFiveTicket.Usable = areUsable;

    /// <summary>The first featured slot and the one across from it come up a little more often than the others.</summary>
    public static int PickSlot()
    {
        int slot = Util.rndInt(0, LightRun.Slots);
        return Util.rndInt(0, 100) < ChanceOfFeatured ? PickFeatured() : slot;
    }

    /// <summary>Four ordinary slots, and a featured one last.</summary>
    public static List<int> PickFive() =>
        [
            .. ClacUtil
                .DrawDifferent(Five - 1, least: 1, most: LightRun.Slots - 2) // numbered without the featured ones
                .Select(slot => slot < SecondFeatured ? slot : slot + 1),
            PickFeatured(),
        ];

    private static int PickFeatured() => Util.rndInt(0, 2) == 0 ? FirstFeatured : SecondFeatured;

    private bool Begin(int tickets)
    {
        if (_isDrawing)
            return false;
        if (Tickets < tickets)
        {
            Announce.Toast("摇奖券不足", ShortSeconds);
            return false;
        }
        _isDrawing = true;
        SetTicketButtonState(areUsable: false);
        resetSelectStatus();
        return true;
    }

    private void RunLight(Queue<float> rests, int target)
    {
        if (rests.TryDequeue(out float rest))
        {
            selectNext();
            After(rest, () => RunLight(rests, target));
            return;
        }
        After(
            RestBeforeDrop,
            () =>
            {
                Audio_Util.Play("ui_click");
                draw_select_alphas[newBieRewardSelectIdx].Active = true;
                endOneDrawMachine(target);
            }
        );
    }

    /// <summary>Tickets, prizes and the number of draws change together; then the machine drops what it has paid out already.</summary>
    private void HandOut(List<int> slots)
    {
        _isDrawing = false;
        List<CollectObj> prizes = [];
        SaveUtil.AllOrNothing(() => prizes.AddRange(slots.Select(PayOut).OfType<CollectObj>()));
        machineBody.Hum(isRunning: false);
        machineBody.Drop(prizes);
        prizeTray.Show(prizes);
        // the other offers and the dots may have changed with what he has
        ItemCallBack();
        SetTicketButtonState(areUsable: true);
        MarkTickets();
    }

    /// <summary>Null when the slot is empty, or the ticket is gone.</summary>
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
        bag.Gain(prize, sourceInServerLog: "售卖机抽奖", isTold: false); // the tray tells
        return prize;
    }

    private void MarkTickets()
    {
        btnOneTicket.RefusesWhile(() => Tickets < 1, redraw: ShowTicketPrices);
        btnFiveTicket.RefusesWhile(() => Tickets < Five, redraw: ShowTicketPrices);
        ShowTicketPrices();
        btnOneRodDot.Active = Tickets >= 1;
        btnFiveRodDot.Active = Tickets >= Five;
    }

    private void ShowTicketPrices()
    {
        oneTicketPrice.Text = Purse.PriceIn(ItemKey.LotteryTicket, amount: 1);
        fiveTicketPrice.Text = Purse.PriceIn(ItemKey.LotteryTicket, Five);
    }
}
