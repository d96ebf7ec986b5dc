namespace EmberWilds;

public partial class UI_SkinItem
{
    /// <summary>The tickets that would pay for the skin's next form.</summary>
    public CollectObj? curUseFreeItem;

    public CollectObj? checkHasFreeQuan() =>
        SkinRules.TicketOf(Record.rarity) is { } key
        && Registry.Player.Bag.getItem(key) is { } tickets
        && tickets.count >= SkinRules.TicketsFor(skinItemObj)
            ? tickets
            : null;

    /// <summary>Returns false when the player is only asked whether to use tickets.</summary>
    public bool makeThisItem()
    {
        curUseFreeItem = checkHasFreeQuan();
        if (curUseFreeItem is { } tickets)
        {
            Registry.Hud.Confirm(
                ConfirmKind.MakeSkinWithTickets,
                text: Util.getItemNameTxt2(tickets.Record),
                about: this
            );
            return false;
        }
        SaveUtil.AllOrNothing(() =>
        {
            if (
                !IsLocked
                && SkinRules.NextStep(skinItemObj) is { } step
                && SkinRules.MaterialsFor(step).Take()
            )
                makeSkinSucc(paysWithTickets: false);
        });
        return true;
    }

    /// <summary>Gives the player the skin's next form. Tickets are taken here, but the caller has to take materials.</summary>
    public void makeSkinSucc(bool paysWithTickets) =>
        SaveUtil.AllOrNothing(() =>
        {
            if (SkinRules.NextStep(skinItemObj) == null || (paysWithTickets && !TakeTickets()))
                return;
            Acquire("制作成功");
            Registry.Player.GrowthQuests.CountDeed(GoldQuestKind.MakeSkin);
            Announce.To(() => Registry.Hud?.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Skins));
        });

    private bool TakeTickets()
    {
        var tickets = curUseFreeItem;
        curUseFreeItem = null;
        return tickets != null && new Materials([new(tickets.Key, SkinRules.TicketsFor(skinItemObj))]).Take();
    }
}
