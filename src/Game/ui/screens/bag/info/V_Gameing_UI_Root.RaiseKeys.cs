/*
 * Sets the caption and the refusing state of the item card's buttons from the item's current
 * condition. The raise buttons are walked through CardKeys: each key is matched to a kind of
 * growth, and finished growth or a closed gate makes its button refuse. The rebuild and dismantle
 * buttons have methods of their own, since their state depends on the offer and on the item's
 * lock.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private void ShowRebuildKey(CollectObj item, ItemOffer offer)
    {
        // RebuildRefusal is asked only when the offer holds the rebuild key. Without that key
        // refusal stays null, so the button shows RebuildsLeft.
        var refusal = offer.Keys.Contains(CardKey.Rebuild) ? RebuildRefusal(item) : null;
        itemInfoEqMakeBtn.Refuses = refusal != null;
        itemInfoEqMakeBtnLastCount.Text = refusal?.OnKey ?? offer.RebuildsLeft;
        itemInfoEqMakeBtnAlertPoint.Active = refusal == null && offer.IsRebuildDue;
    }

    /// <summary>Greys out the buttons for growth that the item has completed.</summary>
    private void ShowRaiseKeys(CollectObj item, BreakRecord? slot)
    {
        // A null slot fails the pattern, so an item without a break record counts as not yet at
        // its last step.
        bool isRaised = FullGrowth.HasLastLevel(item),
            hasLastStep = slot is { isMaxLevel: true },
            hasAllStars = FullGrowth.HasAllStars(item);
        foreach (var (key, button, _) in CardKeys)
        {
            (bool isDone, string caption)? shown = key switch
            {
                CardKey.RaiseMechPart
                or CardKey.RaiseFittedMechPart
                or CardKey.RaiseWing
                or CardKey.RaiseKit
                or CardKey.RaiseBodyTool
                or CardKey.RaisePet => (isRaised, isRaised ? FullyRaised : "升级"),
                CardKey.BreakGear or CardKey.BreakPet => (hasLastStep, hasLastStep ? "已满阶" : "进阶"),
                CardKey.StarPet or CardKey.BreakStone or CardKey.BreakCore => (
                    hasAllStars,
                    hasAllStars ? "已满星" : "升星"
                ),
                CardKey.BreakFirstStone => OfStone(item.FirstStone, "配件1"),
                CardKey.BreakSecondStone => OfStone(item.SecondStone, "配件2"),
                _ => null,
            };
            // Keys without an arm above give null, and their buttons keep the state and text they
            // already have.
            if (shown is not var (isDone, caption))
                continue;
            // The caption depends only on completed growth. A button refused because of the
            // player's level therefore still reads "升级", while a finished one reads as full.
            button.Refuses = isDone || CardGates.Refusal(key, Registry.Player.curLevel) != null;
            button.Text = LangUtil.getStr(caption);
        }

        static (bool, string) OfStone(CollectObj? stone, string place) =>
            FullGrowth.HasAllStars(stone) ? (true, place + "满星") : (false, place + "升星");
    }

    private void ShowDismantleKey(CollectObj item)
    {
        // A locked item can't be dismantled; the caption then tells the player to unlock it first.
        itemInfoDelBtn.Refuses = item.IsLocked;
        itemInfoDelBtn.Text = LangUtil.getStr(item.IsLocked ? "解锁后分解" : "分解");
    }
}
