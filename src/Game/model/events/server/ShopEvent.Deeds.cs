/*
 * Counts what the player does towards an event's quests and paid packs, and tells whether
 * something can be taken. Quest progress and purchases are changed in memory first and then saved.
 * GoodsFor and CountPurchase select packs by the same rule, so the goods of a purchase must be
 * read before it is counted: counting may use up a pack's last place.
 */
namespace EmberWilds;

public abstract partial class ShopEvent
{
    protected bool CountQuests(int questKind, int count)
    {
        if (!IsOpen)
            return false;
        bool isAnyChanged = false,
            isAnyOver = false;
        foreach (var quest in EventQuests)
        {
            if (quest.Record.type != questKind || quest.IsReached)
                continue;
            quest.curProgress += count;
            isAnyChanged = true;
            // The operator |= calls EndIfDone for each counted quest, even after an earlier one
            // has ended.
            isAnyOver |= quest.EndIfDone();
        }
        if (isAnyChanged)
            SaveQuests();
        return isAnyOver;
    }

    public IEnumerable<CollectObj> GoodsFor(string price) =>
        PacksFor(price).SelectMany(pack => GoodsOf(pack.data));

    private List<PaidPack> PacksFor(string price) =>
        IsOpen ? [.. PaidPacks.Where(p => p.data.charge == price && p.CanCharge())] : [];

    /// <summary>Returns false if no gift comes with a purchase of that price.</summary>
    protected bool CountPurchase(string price)
    {
        var packs = PacksFor(price);
        if (packs.Count == 0)
            return false;
        // With maxCount 2 and one purchase counted, this makes 2, and CanCharge then refuses a
        // third.
        packs.ForEach(p => p.CountedPurchases++);
        SavePacks();
        Announce.To(() => UpdatePanel(PaidPage));
        return true;
    }

    protected bool HasGift => LoginGifts.Any(g => g.CanReceive()) || PaidPacks.Any(p => p.CanReceive());
    protected bool HasQuestReward => EventQuests.Any(q => q.canGetReward());
}
