/*
 * Sells single and tenfold draws of a lottery and hands out what they yield. AskForOne and
 * AskForTen first pass DemandDraw, then pay with the free draw or with tickets; missing tickets
 * end in a question with a price instead of a draw. Payment and result run together inside
 * SaveUtil.AllOrNothing. Hand puts the items into the bag, saves, counts them towards the day's
 * limit and shows the cards. JudgeFreeDraw has to come before ShowPrices and Tick, which rely on
 * the free time it reads.
 */
namespace EmberWilds;

/// <summary>Sells the draws of a lottery in its window.</summary>
public sealed class Draw(Lottery lottery, DrawnCards cards, Label freeTime)
{
    public const int one_price = 110;

    /// <summary>Not used for a purchase: each missing ticket costs <see cref="one_price" />.</summary>
    public const int ten_price = 1100;

    public const int MostADay = 500;

    private readonly Countdown _untilFree = new(freeTime, "{0}后免费");
    private DateTime _freeFrom;

    public required DrawKey One { get; init; }
    public required DrawKey Ten { get; init; }
    /// <summary>
    /// Made on first use, because One and Ten are set by the object initialiser, after the
    /// constructor has run.
    /// </summary>
    private AnswerKeys Keys => field ??= new(Ten.Key.Get<Button>(), One.Key.Get<Button>());
    public required Label GoldHeld { get; init; }

    public required SceneObject FreeTip { get; init; }

    /// <summary>Says that one draw a day is free, or why the player can't draw.</summary>
    public required Label Note { get; init; }

    /// <summary>
    /// Whether the next single draw is free. This becomes true only when the window opens.
    /// </summary>
    public bool isFreeGacha { get; private set; }

    public bool isGachaIng => cards.AreShown;

    private bool IsUsedUp => lottery.DrawnToday >= MostADay;
    private int Tickets => Purse.Held(lottery.Ticket);

    /// <summary>Asks the server for the time, and then opens the window.</summary>
    public static void AskClock(Action<GetTimeResultData> open) =>
        MyHttpUtil.getServerTime(OnSameMap.Call(open), _ => ErrorLine.NoConnection());

    public void JudgeFreeDraw(DateTime serverTime)
    {
        _freeFrom = ClacUtil.strToTime(lottery.FreeFrom);
        isFreeGacha = serverTime >= _freeFrom;
    }

    public void ShowPrices(bool isFree)
    {
        Purse.Show(GoldHeld, Currency.Gold);
        // On a used-up day the free draw is hidden, but isFreeGacha itself stays as it was.
        isFree &= !IsUsedUp;
        One.Show(need: 1, Tickets, one_price, isFree, IsUsedUp);
        Ten.Show(Lottery.Ten, Tickets, ten_price, isFree: false, IsUsedUp);
        // With some tickets, but fewer than Lottery.Ten, only single draws can be paid, so that
        // key is suggested. With none, or enough for ten, it is the other key, unless a single
        // draw is free.
        bool isOneForTickets = Tickets is > 0 and < Lottery.Ten;
        Keys.Suggest((isFree || isOneForTickets ? One : Ten).Key.Get<Button>());
        Note.Text = LangUtil.getStr(IsUsedUp ? "今天已抽满{0}次" : "每天可免费单抽一次", $"{MostADay}");
        FreeTip.Active = isFree;
        freeTime.Object.Active = !isFree;
        _untilFree.Show(_freeFrom);
    }

    /// <summary>Call this every second, since the player may buy gold in a window that lies over this one.</summary>
    public void Tick() => ShowPrices(isFreeGacha);

    public void AskForOne()
    {
        if (!DemandDraw())
            return;
        if (isFreeGacha)
            SaveUtil.AllOrNothing(DrawForFree);
        else
            DrawByTickets(need: 1, lottery.Questions.One, "单抽", DrawOne);
    }

    public void AskForTen()
    {
        if (DemandDraw())
            DrawByTickets(Lottery.Ten, lottery.Questions.Ten, "十连", DrawTen);
    }

    /// <summary>
    /// Takes no payment: DrawForFree and DrawByTickets settle that before they call it.
    /// </summary>
    public void DrawOne()
    {
        Audio_Util.Play("ui_talent_level_up");
        Hand(lottery.genGachaResult(isTen: false));
    }

    public void DrawTen() => Hand(ClacUtil.ListRandomItem(lottery.genGachaResult(isTen: true)));

    /// <summary>Also call this when the window closes while cards are falling.</summary>
    public void Dismiss()
    {
        cards.Dismiss();
        ItemSlot.ClosePreview();
    }

    /// <summary>
    /// Refuses silently while cards are shown, and with a toast once the limit is reached.
    /// </summary>
    private bool DemandDraw()
    {
        if (isGachaIng)
            return false;
        if (IsUsedUp)
            Announce.Toast($"今日{lottery.Noun}抽奖已达上限", seconds: 1);
        return !IsUsedUp;
    }

    private void DrawForFree()
    {
        // Cleared before DrawOne, because Hand ends by showing the prices with this flag and would
        // offer the free draw again.
        isFreeGacha = false;
        // The next free draw comes a full day after the last known server time, not at midnight.
        _freeFrom = Registry.LastServerTime.AddDays(1);
        lottery.FreeFrom = ClacUtil.timeToStr(_freeFrom);
        MyHttpUtil.updateLog(LogKind.Draws, "每日免费_单抽" + lottery.Noun);
        DrawOne();
    }

    private void DrawByTickets(int need, int question, string word, Action draw)
    {
        // held is read before the tickets are spent, so that the log can give the count before and
        // after. With 3 held and 10 needed, 7 are missing and the question names a price of 770.
        int held = Tickets,
            missing = need - held;
        if (missing > 0)
        {
            Registry.Hud.Confirm(question, one_price * missing, missing);
            return;
        }
        SaveUtil.AllOrNothing(() =>
        {
            // If the tickets can't be spent, nothing is drawn or logged.
            if (!Registry.Player.Bag.Spend(lottery.Ticket, need))
                return;
            draw();
            if (need > 1 || lottery.LogsSingleTickets)
                MyHttpUtil.updateLog(LogKind.Draws, $"券{held}_剩余{Tickets}_用券{word}{lottery.Noun}");
        });
    }

    private void Hand(List<CollectObj> items)
    {
        var player = Registry.Player;
        foreach (var item in items)
        {
            // Saving is put off for each item, as the list is saved once after the loop.
            player.Bag.pickItem(
                item,
                isTold: false,
                isSaveNow: false,
                goesToFrontOfBag: false,
                lottery.Source
            );
            if (item.Record.rarity > Rarity.Gold)
                MyHttpUtil.TellEveryone(item, NoticeKind.ItemGained, $"在{lottery.Noun}抽奖抽得");
        }
        SaveUtil.SavePlayerItemList();
        EventQuests.Count(lottery.Quest, items.Count);
        // Counts items, not purchases, and comes before ShowPrices, which checks the limit.
        lottery.DrawnToday += items.Count;
        SaveUtil.saveGachaAllInfo();
        cards.Show(items);
        ShowPrices(isFreeGacha);
    }
}
