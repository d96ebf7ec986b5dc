using System.Text.Json;

namespace EmberWilds;

/// <summary>An event of the server with login gifts, gifts for purchases, quests, and offers for the event's money.</summary>
public abstract partial class ShopEvent : ServerEvent
{
    /// <summary>On this day of a new server, an event opens only if it lasts at least one more day.</summary>
    private const int BusyServerDay = 4;

    protected const int PaidPage = 0,
        QuestPage = 1;

    public abstract IReadOnlyList<LoginGift> LoginGifts { get; }
    protected abstract IReadOnlyList<PaidPack> PaidPacks { get; }
    protected abstract IReadOnlyList<ServerEventQuest> EventQuests { get; }
    protected abstract IEnumerable<ExchangeOffer> Offers { get; }

    public abstract int Score { get; }

    /// <summary>Whether a red dot is needed, since something can be taken.</summary>
    /// <param name="dot">An <see cref="EventDot"/>.</param>
    /// <param name="recounts">Whether to look anew at what can be taken.</param>
    public abstract bool GetRodDotBuyType(int dot, bool recounts);

    /// <inheritdoc cref="GetRodDotBuyType"/>
    public bool HasRedDot(int dot, bool recounts) => GetRodDotBuyType(dot, recounts);

    protected abstract void BuildLists(JsonElement config);
    protected abstract void SavePacks();
    protected abstract string SavedPacks { get; }
    protected abstract void SaveQuests();
    protected abstract void SaveOffers();

    protected abstract string OffersRenewed { get; set; }

    /// <param name="page"><see cref="PaidPage"/> or <see cref="QuestPage"/>.</param>
    protected abstract void UpdatePanel(int page);

    protected override bool CanOpen(JsonElement config) =>
        Registry.ServerDay != BusyServerDay || (EndTime - curServerTime).Days > 0;

    protected override void Build(JsonElement config)
    {
        RewardsByPlace = [];
        BuildLists(config);
        if (config.Has("rank"))
            initRankReward(config.GetProperty("rank"));
        var now = Registry.LastServerTime;
        // After the clock was set back, the saved day may lie in the future
        var renewed = new SavedRecord("day of the offers", OffersRenewed).Time(0);
        if (SavedWaits.CutToLatest(ref renewed, latest: now))
            OffersRenewed = ClacUtil.timeToStr(renewed);
        if (renewed.Date == now.Date)
            return;
        initNeedRefreshDailyChangeData();
        OffersRenewed = ClacUtil.timeToStr(now);
    }

    public void initNeedRefreshDailyChangeData()
    {
        foreach (var offer in Offers)
            offer.ResetTimes();
        SaveOffers();
    }

    protected void RestoreGifts(string saved, Action saveIfNew)
    {
        Restore(
            LoginGifts,
            g => g.data.key,
            saved,
            '_',
            (gift, record) => (gift.hasGet, gift.canGet) = (record.Amount(1), record.Amount(2)),
            saveIfNew
        );
        foreach (var gift in LoginGifts)
            gift.NoteIfReached();
    }

    protected void RestorePacks() => ReadPacks(PaidPacks, SavePacks);

    private void ReadPacks(IEnumerable<PaidPack> packs, Action saveIfNew) =>
        Restore(
            packs,
            p => p.data.key,
            SavedPacks,
            '_',
            (pack, record) => (pack.CountedPurchases, pack.TakenGifts) = (record.Amount(1), record.Amount(2)),
            saveIfNew
        );

    protected override IEnumerable<List<CollectObj>> Owed(JsonElement old)
    {
        var packs = old.List<HolidayRechargeGiftData>("recharges")
            .ConvertAll(d => new HolidayRechargeGiftObj { data = d });
        ReadPacks(packs, saveIfNew: () => { });
        return packs.SelectMany(p =>
            Enumerable.Range(0, Math.Max(0, p.CountedPurchases - p.TakenGifts)).Select(_ => GoodsOf(p.data))
        );
    }

    /// <summary>Returns the items of a gift. The caller gives them to the player.</summary>
    protected static List<CollectObj> GoodsOf(ServerReward gift) =>
        gift.rewards.ConvertAll(HolidayDataClass.GetCollect);

    protected void RestoreQuests(string saved) =>
        Restore(
            EventQuests,
            q => $"{q.Record.num}",
            saved,
            '_',
            (quest, record) =>
            {
                (quest.curProgress, quest.RewardTaken) = (record.Amount(1), record.Amount(2));
                quest.EndIfDone();
            },
            SaveQuests
        );

    protected static void RestoreOffers(IEnumerable<ExchangeOffer> offers, string saved, Action saveIfNew) =>
        Restore(
            offers,
            o => o.data.key,
            saved,
            ',',
            (offer, record) => offer.get_times = record.Amount(1),
            saveIfNew
        );

    /// <summary>
    /// Returns the records of the quests that the server has chosen. Quests that this version of the game doesn't know
    /// are left out.
    /// </summary>
    protected IEnumerable<GDEHolidayQuestRootData> QuestRows(JsonElement config)
    {
        foreach (
            string number in config
                .GetProperty("tasks")
                .Text("tasks")
                .Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
        )
        {
            if (GdeRootUtil.getRootData<GDEHolidayQuestRootData>("holiday_quest_" + number) is { } row)
                yield return row;
            else
                Log.Warn($"{Names.Name} {Id}: there is no quest {number}");
        }
    }
}
