namespace EmberWilds;

// The vending machine: a light runs round twelve slots and stops at the prize. A ticket is taken when the prize
// drops, so a run that is cut short costs nothing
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

    public VendingBody machineBody;
    public PrizeTray prizeTray;

    /// <summary>The slot on which the light stands; -1 before it has run.</summary>
    public int newBieRewardSelectIdx = -1;

    private bool _isDrawing;

    /// <summary>True while a prize is being drawn, which keeps the window open. A dead player's window closes all the same.</summary>
    protected override bool IsBusy => _isDrawing && !Registry.IsPlayerDead;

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

    public void endOneDrawMachine(int slot) => HandOut([slot]);

    public void endFiveDrawMachine(List<int> slots) => HandOut(slots);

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
}
