/*
 * Fills the holiday event's lists from the server's config and lays the player's saved progress
 * over them. BuildLists reads the charge type first, because BuildGifts uses it to choose between
 * gifts for single purchases and rewards for their total; the score, gifts, offers and quests
 * follow. The overrides pass these lists and their save calls to the base class. Owed repeats the
 * part for totals with an old event's config, in a list of its own, to find rewards that can still
 * be received.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class HolidayActivityObj
{
    public List<HolidayLoginGiftObj> holidayLoginGiftListObj = [];

    /// <summary>Gifts that come with purchases; none if the server rewards the total of all purchases.</summary>
    public List<HolidayRechargeGiftObj> holidayRechargeGiftListObj = [];

    public List<HolidayTotalChargeObj> holidayTotalChargeObj = [];

    public List<HolidayQuestObj> holidayQuestListObj = [];

    /// <summary>Offers that are paid for with the game's usual money.</summary>
    public List<HolidayExchangeObj> holidayShopChangeListObj = [];

    /// <summary>Offers that are paid for with the event's own money.</summary>
    public List<HolidayExchangeObj> holidayExChangeListObj = [];
    public List<GDESellRootData> listRankReward = [];

    protected override void BuildLists(JsonElement config)
    {
        if (config.Has("charge_type"))
            chargeType = config.Text("charge_type").ToWhole();
        ReadScore();
        BuildGifts(config);
        BuildOffers(config);
        holidayQuestListObj = config.Has("tasks")
            ? [.. QuestRows(config).Select(row => new HolidayQuestObj(row))]
            : [];
        RestoreQuests(SaveUtil.loadHolidayQuestAbout());
    }

    /// <summary>
    /// Gifts count only if the server sends both lists, the one for logins and the one for purchases.
    /// </summary>
    private void BuildGifts(JsonElement config)
    {
        bool hasGifts = config.Has("gifts") && config.Has("recharges");
        holidayLoginGiftListObj = hasGifts
            ? [.. config.List<HolidayLoginGiftData>("gifts").Select(d => new HolidayLoginGiftObj { data = d })]
            : [];
        // For single purchases both conditions must hold; any other charge type leaves this empty,
        // -1 included.
        holidayRechargeGiftListObj =
            hasGifts && chargeType == PaidGifts
                ?
                [
                    .. config
                        .List<HolidayRechargeGiftData>("recharges")
                        .Select(d => new HolidayRechargeGiftObj { data = d }),
                ]
                : [];
        // Doesn't ask for hasGifts: a config with accumulate but no gifts still gets its totals.
        holidayTotalChargeObj =
            chargeType == TotalOfPurchases
                ?
                [
                    .. config
                        .List<HolidayRechargeGiftData>("accumulate")
                        .Select(d => new HolidayTotalChargeObj(d)),
                ]
                : [];

        RestoreGifts(SaveUtil.loadHolidayLoginGiftAbout(), SaveUtil.saveHolidayLoginGiftAbout);
        RestorePacks();
        RestoreTotals(holidayTotalChargeObj, SaveUtil.saveHolidayAccumulateAbout);
    }

    /// <summary>
    /// A record of 350_68 gives 350 candy and 68 yuan paid. SavedScore takes the candy from the
    /// same first field.
    /// </summary>
    private void ReadScore()
    {
        var saved = new SavedRecord("candy", SaveUtil.loadHolidayCandyChargeData(), separator: '_');
        (CandyScore, YuanPaid) = (saved.Amount(0), saved.Amount(1));
    }

    /// <summary>
    /// A total saves two marks, not one: field 1 goes to canGet and field 2 to RewardTaken, so the
    /// order of the fields matters.
    /// </summary>
    private static void RestoreTotals(IEnumerable<HolidayTotalChargeObj> totals, Action save) =>
        Restore(
            totals,
            r => r.data.key,
            SaveUtil.loadHolidayAccumulateAbout(),
            '_',
            (reward, record) => (reward.canGet, reward.RewardTaken) = (record.Amount(1), record.Amount(2)),
            save
        );

    protected override IEnumerable<List<CollectObj>> Owed(JsonElement old)
    {
        // Puts the saved candy and payments in their fields before the totals are checked below.
        ReadScore();
        var totals = old.List<HolidayRechargeGiftData>("accumulate")
            .ConvertAll(d => new HolidayTotalChargeObj(d));
        RestoreTotals(totals, save: () => { });
        // Must come after the restore, which sets canGet from the save, and before CanReceive
        // picks the totals to pay out.
        totals.ForEach(total => total.NoteIfReached());
        return base.Owed(old)
            .Concat(totals.FindAll(total => total.CanReceive()).Select(total => GoodsOf(total.data)));
    }

    private void BuildOffers(JsonElement config)
    {
        // An event with only one of the two lists gets no offers.
        bool hasOffers = config.Has("shop") && config.Has("exchange");
        holidayShopChangeListObj = hasOffers ? Make("shop") : [];
        holidayExChangeListObj = hasOffers ? Make("exchange") : [];
        // One text holds the counts of both lists. It is loaded once, so a save during the first
        // restore can't change what the second one reads.
        string saved = SaveUtil.loadHolidayChangeAbout();
        RestoreOffers(holidayShopChangeListObj, saved, SaveOffers);
        RestoreOffers(holidayExChangeListObj, saved, SaveOffers);

        List<HolidayExchangeObj> Make(string list) =>
            [.. config.List<HolidayExchangeData>(list).Select(d => new HolidayExchangeObj { data = d })];
    }

    public override IReadOnlyList<LoginGift> LoginGifts => holidayLoginGiftListObj;
    protected override IReadOnlyList<PaidPack> PaidPacks => holidayRechargeGiftListObj;
    protected override IReadOnlyList<ServerEventQuest> EventQuests => holidayQuestListObj;
    protected override IEnumerable<ExchangeOffer> Offers =>
        holidayShopChangeListObj.Concat(holidayExChangeListObj);
    public override List<GDESellRootData> RewardsByPlace
    {
        get => listRankReward;
        protected set => listRankReward = value;
    }

    protected override string SavedPacks => SaveUtil.loadHolidayRechargeGiftAbout();

    protected override void SavePacks() => SaveUtil.saveHolidayRechargeGiftAbout();

    protected override void SaveQuests() => SaveUtil.saveHolidayQuestAbout();

    /// <summary>
    /// Covers shop and exchange in one call, as they share a saved text.
    /// </summary>
    protected override void SaveOffers() => SaveUtil.saveHolidayChangeItemList();

    protected override string OffersRenewed
    {
        get => SaveUtil.loadHolidayShopOrChangeRefreshTime();
        set => SaveUtil.saveHolidayShopOrChangeRefreshTime(value);
    }
}
