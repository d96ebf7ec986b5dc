/*
 * Holds the vending machine event's lists and ties them to the server's config and to the save.
 * BuildLists turns the config into new objects, then the Restore calls put the player's saved
 * progress on them, so the lists must be built first. The overrides hand the same lists and save
 * calls to the base class, which works on them without needing this event's own types. Owed builds
 * rebates from an old config in the same way, but in a list of its own.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class AutoSellActivityObj
{
    public List<AutoSellLoginGiftObj> AutoSellLoginGiftListObj = [];

    public List<AutoSellRechargeGiftObj> AutoSellRechargeGiftListObj = [];

    public List<AutoSellDrawData> AutoSellDrawListObj = [];

    public List<AutoSellFeedbackObj> AutoSellFeedbackListObj = [];

    public List<AutoSellQuestObj> AutoSellQuestListObj = [];

    /// <summary>Offers that are paid for with the event's own money.</summary>
    public List<AutoSellExchangeObj> AutoSellExChangeListObj = [];

    /// <summary>Offers that are paid for with the game's usual money.</summary>
    public List<AutoSellExchangeObj> AutoSellShopListObj = [];
    public List<GDESellRootData> listRankReward = [];

    protected override void BuildLists(JsonElement config)
    {
        curAutoSellScore = SaveUtil.loadAutoSellScore().ToWhole();
        BuildGifts(config);
        AutoSellDrawListObj = config.List<AutoSellDrawData>("equipmentes");
        AutoSellQuestListObj = config.Has("tasks")
            ? [.. QuestRows(config).Select(row => new AutoSellQuestObj(row))]
            : [];
        AutoSellExChangeListObj = Make("exchange");
        AutoSellShopListObj = Make("shop");
        RestoreQuests(SaveUtil.loadAutoSellQuestAbout());
        // Exchange and shop each have a saved text and a save call of their own; crossing them
        // would give one list the other's counts.
        RestoreOffers(
            AutoSellExChangeListObj,
            SaveUtil.loadAutoSellChangeAbout(),
            SaveUtil.saveAutoSellChangeItemList
        );
        RestoreOffers(
            AutoSellShopListObj,
            SaveUtil.loadAutoSellShopAbout(),
            SaveUtil.saveAutoSellShopItemList
        );

        List<AutoSellExchangeObj> Make(string list) =>
            [.. config.List<HolidayExchangeData>(list).Select(d => new AutoSellExchangeObj { data = d })];
    }

    private void BuildGifts(JsonElement config)
    {
        // Both lists must be in the config: with gifts but no recharges, both results stay empty.
        // Rebates don't depend on this.
        bool hasGifts = config.Has("gifts") && config.Has("recharges");
        AutoSellLoginGiftListObj = hasGifts
            ?
            [
                .. config
                    .List<HolidayLoginGiftData>("gifts")
                    .Select(d => new AutoSellLoginGiftObj { data = d }),
            ]
            : [];
        AutoSellRechargeGiftListObj = hasGifts
            ?
            [
                .. config
                    .List<HolidayRechargeGiftData>("recharges")
                    .Select(d => new AutoSellRechargeGiftObj { data = d }),
            ]
            : [];
        AutoSellFeedbackListObj = RebatesOf(config);

        RestoreGifts(SaveUtil.loadAutoSellLoginGiftAbout(), SaveUtil.saveAutoSellLoginGiftAbout);
        RestorePacks();
        RestoreRebates(AutoSellFeedbackListObj, SaveUtil.saveAutoSellFeedbackAbout);
    }

    private static List<AutoSellFeedbackObj> RebatesOf(JsonElement config) =>
        config.List<AutoSellFeedBackData>("rebates").ConvertAll(d => new AutoSellFeedbackObj(d));

    /// <summary>
    /// Field 1 of a saved record is the taken mark, and HasReceive accepts just 1 as taken. The
    /// caller chooses the save, because Owed must not write while it reads an old event.
    /// </summary>
    private static void RestoreRebates(List<AutoSellFeedbackObj> rebates, Action save) =>
        Restore(
            rebates,
            f => f.data.key,
            SaveUtil.loadAutoSellFeedbackAbout(),
            '_',
            (reward, record) => reward.RewardTaken = record.Amount(1),
            save
        );

    protected override IEnumerable<List<CollectObj>> Owed(JsonElement old)
    {
        var rebates = RebatesOf(old);
        RestoreRebates(rebates, save: () => { });
        // FindAll picks the waiting rebates now, while GoodsOf runs only as the caller goes
        // through the result. Each rebate gives a list of its own.
        return base.Owed(old).Concat(rebates.FindAll(IsWaiting).Select(rebate => GoodsOf(rebate.data)));
    }

    /// <summary>
    /// With 50 draws needed, the reward waits from the 50th draw until it is taken; at 49 it
    /// doesn't.
    /// </summary>
    private static bool IsWaiting(AutoSellFeedbackObj rebate) =>
        !rebate.HasReceive() && rebate.data.DrawsNeeded <= Draws;

    public override IReadOnlyList<LoginGift> LoginGifts => AutoSellLoginGiftListObj;
    protected override IReadOnlyList<PaidPack> PaidPacks => AutoSellRechargeGiftListObj;
    protected override IReadOnlyList<ServerEventQuest> EventQuests => AutoSellQuestListObj;
    /// <summary>
    /// Joined anew from the current lists at each read, exchange first, so it stays right after
    /// BuildLists replaces them.
    /// </summary>
    protected override IEnumerable<ExchangeOffer> Offers =>
        AutoSellExChangeListObj.Concat(AutoSellShopListObj);
    public override List<GDESellRootData> RewardsByPlace
    {
        get => listRankReward;
        protected set => listRankReward = value;
    }

    protected override string SavedPacks => SaveUtil.loadAutoSellRechargeGiftAbout();

    protected override void SavePacks() => SaveUtil.saveAutoSellRechargeGiftAbout();

    protected override void SaveQuests() => SaveUtil.saveAutoSellQuestAbout();

    protected override void SaveOffers()
    {
        SaveUtil.saveAutoSellChangeItemList();
        SaveUtil.saveAutoSellShopItemList();
    }

    protected override string OffersRenewed
    {
        get => SaveUtil.loadAutoSellShopOrChangeRefreshTime();
        set => SaveUtil.saveAutoSellShopOrChangeRefreshTime(value);
    }
}
