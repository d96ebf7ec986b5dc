/*
 * Opens one box from the bag: the box is used up, its content drawn, counted for event quests, put
 * in the bag and handed to boxFinds for display. useOneBagItem calls it after checking count and
 * wait.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public BoxFinds boxFinds;

    private bool OpenBox(CollectObj box, UI_BagItem? cell)
    {
        int number = box.Record.subType;
        ShowWaitOn(cell);
        // Starts the bag's wait; a use of several at once passes over it.
        timeCanBagUseCdTip = Consts.const_delay_use_item_default_cd;
        UseUpOne(box);
        var content = DropUtil.openBox(number);
        // The sub-type picks the quest: anything from BluePet to RedPet counts as a pet box, while
        // a number outside both ranges gives null and counts for nothing.
        int? quest = number switch
        {
            >= BoxKind.BluePet and <= BoxKind.RedPet => EventQuestKind.OpenPetBox,
            >= BoxKind.BlueStone and <= BoxKind.RedStone => EventQuestKind.OpenStoneBox,
            _ => null,
        };
        if (quest is { } kind)
        {
            Registry.Player.NewServerEvent?.CountDeed(kind, count: 1, number);
            Registry.Player.ThemeDays?.CountDeed(kind, count: 1, number);
        }
        // The quality is rolled first, since the next call saves the piece with the bag
        if (content.Record is { type: ItemKind.Weapon or ItemKind.Equipment, rarity: Rarity.Orange })
            content.RollQuality(
                box.Record.rarity == Rarity.Orange ? OrangeSource.FromOrangeBox : OrangeSource.FromBox
            );
        Registry.Player.Bag.Gain(content, sourceInServerLog: "开箱子", goesToFrontOfBag: true);
        // boxFinds gathers what is added before its next update, so boxes opened together are
        // shown together.
        boxFinds.Add(content);
        return true;
    }
}
