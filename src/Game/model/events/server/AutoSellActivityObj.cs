/*
 * Keeps the vending machine's score, quest progress and red dots while the event runs. Gift items
 * and plain amounts both end in AddScore, which saves and uploads the new total. The red dots are
 * stored flags: checkAutoSellActivityRedDot works them all out, progress in a quest can set one
 * directly, and GetRodDotBuyType answers from them.
 */
namespace EmberWilds;

/// <summary>The lottery of the vending machine. Coupons are the event's money, and also its score.</summary>
public partial class AutoSellActivityObj : ShopEvent
{
    /// <summary>
    /// Three such tickets in one gift add 300 to the score.
    /// </summary>
    private const int ScoreOfAdvancedTicket = 100;

    public bool curAutoSellActivityOpenState
    {
        get => IsOpen;
        set => IsOpen = value;
    }
    public string curAutoSellActivityName => Title;
    public string curAutoSellActivityId => Id;
    public DateTime curAutoSellActivityStartTime => StartTime;
    public DateTime curAutoSellActivityEndTime => EndTime;

    public int curAutoSellScore;

    public override int Score => curAutoSellScore;
    public bool autoSellGiftBagRedDot,
        autoSellQuestRedDot,
        autoSellFeedBackRedDot,
        autoSellDrawRedDot;

    public void check_AutoSell_one_quest_progress(int questKind, int count)
    {
        if (!CountQuests(questKind, count))
            return;
        autoSellQuestRedDot = true;
        Announce.To(() => UpdatePanel(QuestPage));
    }

    public List<AutoSellQuestObj> getQuestObjListByType(int type) =>
        AutoSellQuestListObj.FindAll(q => q.Record.type == type);

    public bool checkDoCharge(string yuan) => CountPurchase(yuan);

    public void AddScore(int score)
    {
        // The field changes first, because the save call is given no value and the upload sends
        // the total: 250 plus 100 sends 350.
        curAutoSellScore += score;
        SaveUtil.saveAutoSellScore();
        UploadScore(curAutoSellScore);
    }

    /// <summary>Called for each item of a gift: advanced coupons add to the score, any other item is ignored.</summary>
    public void AddScore(CollectObj collectObj)
    {
        if (
            IsOpen && collectObj.Record is { type: ItemKind.Spendable, pb_key: ItemKey.AdvancedExchangeTicket }
        )
            AddScore(collectObj.count * ScoreOfAdvancedTicket);
    }

    /// <summary>
    /// Read from the save at each use, so there is no copy that could fall behind.
    /// </summary>
    public static int Draws => SaveUtil.loadAutoSellDrawMachineTime().ToWhole();

    public void checkAutoSellActivityRedDot()
    {
        autoSellGiftBagRedDot = HasGift;
        autoSellQuestRedDot = HasQuestReward;
        autoSellFeedBackRedDot = AutoSellFeedbackListObj.Exists(IsWaiting);
        autoSellDrawRedDot = Registry.Player.Bag.getItemCount(ItemKey.LotteryTicket) > 0;
    }

    public override bool GetRodDotBuyType(int dot, bool recounts)
    {
        // Without a recount the answer comes from the flags as last set, which may be older than
        // the bag or the gifts.
        if (recounts)
            checkAutoSellActivityRedDot();
        return dot switch
        {
            EventDot.Anywhere => autoSellGiftBagRedDot
                || autoSellQuestRedDot
                || autoSellFeedBackRedDot
                || autoSellDrawRedDot,
            EventDot.Gifts => autoSellGiftBagRedDot,
            EventDot.Quests => autoSellQuestRedDot,
            EventDot.DrawRewards => autoSellFeedBackRedDot,
            EventDot.VendingMachineDraw => autoSellDrawRedDot,
            _ => false,
        };
    }
}
