/*
 * Decides what happens when an item is used from the bag. useOneBagItem checks count and wait,
 * then passes the item to the method for its kind; the result tells the calling cell whether to go
 * on with its own refresh. RefusalToUse answers for the card, without changing anything, why a use
 * would fail, so a new condition in one usually belongs in the other. UseUpOne, ShowWaitOn and
 * Refuse are the shared steps of those methods.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The cell of the item that was last used from the bag.</summary>
    public UI_BagItem? curBagUseItemJs;

    /// <summary>Returns true when the item was used, and also for kinds of items that can't be used.</summary>
    /// <param name="withoutBagsWait">Whether the item can be used during the bag's wait between two uses.</param>
    public bool useOneBagItem(CollectObj? collectObj, UI_BagItem? cell, bool withoutBagsWait)
    {
        // The wait is over only below zero: at exactly 0 the item is still held back.
        if (collectObj is not { count: > 0 } item || (!withoutBagsWait && timeCanBagUseCdTip >= 0))
            return false;
        // While the store room is open, a use moves the item instead, whatever its kind.
        if (RewardWindows.is_view_sotre_room_now)
        {
            RewardWindows.MoveBetweenBagAndStore(item, cell);
            return false;
        }
        return item.Record.type switch
        {
            ItemKind.Healing or ItemKind.Food or ItemKind.Water => ConsumeFrom(cell, item, withoutBagsWait),
            ItemKind.Weapon or ItemKind.Equipment => Wear(item, cell),
            ItemKind.BodyTool => FitBodyTool(item, cell),
            ItemKind.Kit => FitKit(item, cell),
            ItemKind.Box => OpenBox(item, cell),
            ItemKind.Pet => OfferAsMaterial(item),
            ItemKind.TalentResetTicket => AskToResetTalents(item),
            ItemKind.ExperienceCard => DoubleExperience(item),
            ItemKind.SeasonToken => RedeemToken(item),
            ItemKind.StaminaMeal => DrinkStamina(item),
            ItemKind.SeasonTicket => GoToPassPurchase(),
            _ => true,
        };
    }

    /// <summary>
    /// Null means no objection. The order counts: an unidentified piece passes before its level is
    /// looked at, because using it only identifies it. With a double experience card, a running
    /// buff is named before the top level.
    /// </summary>
    private string? RefusalToUse(CollectObj item) =>
        RewardWindows.is_view_sotre_room_now ? V_Gameing_UI_Root_2.RefusalToMove(item)
        : item.IsUnidentified ? null
        : item.Record.type switch
        {
            ItemKind.Healing or ItemKind.Food or ItemKind.Water => RefusalToConsume(item.Record.type),
            ItemKind.Weapon or ItemKind.Equipment => RefusalToWear(item),
            ItemKind.ExperienceCard when HasDoubleExperience => "已有同类物品在使用中",
            ItemKind.ExperienceCard when Registry.Player.IsAtTopLevel => AtTopLevel,
            ItemKind.SeasonToken when IsOutOfSeason(item) => "需要在指定赛季中使用",
            ItemKind.StaminaMeal when IsRested => "体力已满",
            ItemKind.TalentResetTicket => RefusalToReset(item),
            ItemKind.Pet => RefusalToOffer(item),
            ItemKind.Core when !item.IsCoreFitted => CoreWindows.ShownSlots.RefusalToFit(item),
            _ => null,
        };

    /// <summary>Uses the item on the card.</summary>
    private void UseShownItem(int times)
    {
        // Needs an item on the card.
        var item = Registry.ItemOnCard!;
        // The cell may hold another item by now, so it is used only if it still has the one on the
        // card.
        if (Registry.ChosenCell is { } cell && cell.Item == item)
        {
            // Stops when the stack runs out: 5 uses of a stack of 3 end after 3. The bag's wait is
            // ignored only if more than one use was asked for.
            for (int i = 0; i < times && item.count > 0; i++)
                cell.useThisItem(isOneOfSeveral: times > 1);
        }
        else if (item.Record.type == ItemKind.Core)
            itemInfoUseCoreBtnClick();
        else if (item is { Record.type: ItemKind.Pet, IsLocked: true })
            Announce.Toast(V_PET_SYS_UI.LockedPet);
        else if (item.Record.type == ItemKind.Pet)
            useOneBagItem(item, cell: null, withoutBagsWait: true);
    }

    private static void DeployShownPet() => Registry.ChosenPet?.useThisPet();

    /// <summary>
    /// The wait is shown only after the item was really consumed.
    /// </summary>
    private bool ConsumeFrom(UI_BagItem? cell, CollectObj item, bool withoutBagsWait)
    {
        if (!Consume(item, withoutBagsWait))
            return false;
        ShowWaitOn(cell);
        return true;
    }

    private void ShowWaitOn(UI_BagItem? cell)
    {
        // Only one cell shows the wait, so the former one is reset first, unless it has been
        // destroyed. A null cell just ends the old display.
        if (curBagUseItemJs is { Exists: true } before)
            before.UI_CD.Value = 0;
        curBagUseItemJs = cell;
    }

    /// <summary>
    /// The count is lowered first, so the save holds the new number. The caller must have made sure
    /// that it is above 0.
    /// </summary>
    private static void UseUpOne(CollectObj item)
    {
        item.count--;
        Registry.Player.ApplyAndSaveUseOf(item);
    }

    /// <summary>
    /// Always returns false, so a caller can show the reason and report failure in one statement.
    /// </summary>
    private bool Refuse(string reason, float seconds)
    {
        showErrTxt(LangUtil.getStr(reason), seconds);
        return false;
    }
}
