/*
 * Brings gained items into the bag and sets off what depends on them. Gain and pickItem wrap
 * addItem with the message, the count of cells and the server's log. addItem first offers the item
 * to RefuseLatePoints and TakeGain, then splits or stacks what is left, and FollowUp branches on
 * its type. The stack must have its new count before FollowUp runs, since TakeMoney copies that
 * count.
 */
namespace EmberWilds;

public partial class PlayerItemListObj
{
    public const string NotInServerLog = "no_log";

    /// <param name="sourceInServerLog">What the server's log says about the gain; <see cref="NotInServerLog"/> if it needn't be logged.</param>
    /// <param name="goesToFrontOfBag">Whether an open bag shows the item before all others, and not after them.</param>
    public void Gain(
        CollectObj item,
        string sourceInServerLog,
        bool isTold = true,
        bool goesToFrontOfBag = false
    ) => pickItem(item, isTold, isSaveNow: true, goesToFrontOfBag, sourceInServerLog);

    /// <summary>As <see cref="Gain"/>. With <paramref name="isSaveNow"/> false, the bag is saved later.</summary>
    public void pickItem(
        CollectObj item,
        bool isTold,
        bool isSaveNow,
        bool goesToFrontOfBag,
        string sourceInServerLog
    )
    {
        addItem(item, isSaveNow, goesToFrontOfBag);
        if (isTold)
            Announce.To(() => Registry.Hud?.showGetItemTxt(item));
        // addItem changes Items without counting the cells, so code that calls it directly has to
        // call this itself.
        CountCells();
        if (sourceInServerLog != NotInServerLog)
            MyHttpUtil.updateItemLog(item, sourceInServerLog, ItemFlow.Gained);
    }

    /// <summary>As <see cref="Gain"/>, but without a message to the player and without the server's log.</summary>
    /// <remarks>Callers may pass the same object several times. So the bag makes copies.</remarks>
    public void addItem(CollectObj item, bool isSaveNow = true, bool goesToFrontOfBag = false)
    {
        // True from either one means that the item is dealt with and nothing goes into the bag.
        if (RefuseLatePoints(item) || TakeGain(item))
            return;
        // Pink stones get an entry each, even if the item is stackable.
        bool isStacked = item.IsStackable && item.Record is not { type: ItemKind.Stone, rarity: Rarity.Pink };
        if (!isStacked && item.count > 1)
        {
            // Three pink stones in one object become three calls with a count of 1, which can't
            // split again. Each call saves and follows up for itself, and the outer one returns
            // before it counts anything.
            for (int i = 0; i < item.count; i++)
                addItem(new CollectObj(item.Key, 1), isSaveNow, goesToFrontOfBag);
            return;
        }
        if (item.Record.type == ItemKind.Wing)
            Registry.Player.GrowthQuests?.CountDeed(GoldQuestKind.GetWing);

        var stack = isStacked ? getItem(item.Key) : null;
        // The sum below is made as a long, so that a full stack stops at the limit: 2,147,483,600
        // + 100 gives 2,147,483,647 and not a negative number.
        if (stack == null)
        {
            // A stack grows in place later, so it must not be the caller's object. A single item
            // is copied only if the bag already contains it.
            if (isStacked || Items.Contains(item))
                item = new CollectObj(item.Key, item.count);
            item.genPetSkill();
            // New entries go to the front, so getItem, which returns the first match, finds the
            // newest of several with the same key.
            Items.Insert(0, item);
        }
        else
            stack.count = (int)Math.Min((long)stack.count + item.count, int.MaxValue);

        // With 30 coins in the bag and 20 gained, item.count is 20 and held.count is 50. Without
        // an earlier stack both are the same object.
        var held = stack ?? item;
        FollowUp(item, held);
        if (isSaveNow)
            SaveUtil.SavePlayerItemList();
        if (item.Record is { type: ItemKind.Pet or ItemKind.Gem or ItemKind.Stone, rarity: > Rarity.Gold })
            Registry.Player.OwnRank?.CountDeed(RankRule.BagHasChanged); // this looks through the whole bag, so the item must be there already
        Announce.To(() => Registry.Hud?.ShowBagChange(held, goesToFrontOfBag));
    }

    /// <param name="held">The stack that the item has joined; the item itself if there was none.</param>
    private void FollowUp(CollectObj item, CollectObj held)
    {
        var player = Registry.Player;
        switch (item.Record.type)
        {
            case ItemKind.Healing:
                // Gets held, as do food and water, because after a gain onto a stack, item isn't
                // the object that lies in the bag.
                player.checkQByAddItem(held);
                PassProgress(PassQuestKind.GetHealingItem);
                break;
            case ItemKind.Food:
                player.checkFoodByAddItem(held);
                PassProgress(PassQuestKind.GetFood);
                break;
            case ItemKind.Water:
                player.checkWaterByAddItem(held);
                PassProgress(PassQuestKind.GetWater);
                break;
            case ItemKind.Weapon:
                player.UsualWeapons.pickWeapon(item);
                player.Achievements?.check_Achieve_pick_up_weapon_count();
                GearProgress(item);
                break;
            case ItemKind.Equipment:
                player.UsualGear.pickEquip(item);
                GearProgress(item);
                break;
            case ItemKind.Bullets:
                // Passes the item and not the stack, so its count is only what was gained.
                player.UsualWeapons.addSomeButtle(item);
                break;
            case ItemKind.Spendable:
                TakeMoney(item, held.count);
                break;
            case ItemKind.Box:
                SaveUtil.NoteUnseen(Unseen.BoxOf(item.Key), isThere: true);
                Announce.To(() => Registry.Hud?.MarkBagForBox());
                break;
            case ItemKind.Pet:
                WelcomePet(item);
                break;
            case ItemKind.Stone:
                if (item.Record.rarity == Rarity.Orange)
                    PassProgress(PassQuestKind.GetOrangeStone);
                player.CollectionBook?.NoteStone(item);
                break;
            case ItemKind.Core:
                player.CollectionBook?.NoteCore(item);
                break;
            case ItemKind.MusicRecord:
                player.Achievements?.CountPageOrRecord(item.Record.pb_key);
                HeroWords.RemarkOn(HeroMoment.FoundMusicRecord);
                break;
        }
    }

    /// <summary>
    /// Gold and coins are set to the new total of the stack, while the event scores are raised by
    /// the gained amount alone. Candy and tickets gained while their event is closed stay in the
    /// bag but give no score.
    /// </summary>
    private void TakeMoney(CollectObj item, int total)
    {
        switch (item.Record.pb_key)
        {
            case ItemKey.Gold:
                goldCount = total;
                break;
            case ItemKey.Coins:
                CoinsHeld = total;
                break;
            case ItemKey.Candy when Registry.HolidayEvent is { IsOpen: true } holiday:
                holiday.AddCandyScore(item.count);
                break;
            case ItemKey.ExchangeTicket when Registry.VendingMachineEvent is { IsOpen: true } machine:
                machine.AddScore(item.count);
                break;
        }
    }
}
