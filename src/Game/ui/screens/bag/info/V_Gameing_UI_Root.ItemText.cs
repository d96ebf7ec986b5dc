/*
 * Fills the descriptive part of the item card according to the item's kind. showItemInfo calls
 * FillItemCard between itemCard.Begin and itemCard.Finish, so the texts here can replace what
 * Begin wrote. Pets have their own method because their card also depends on which pet list is
 * open.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private void FillItemCard(CollectObj item, ItemView view)
    {
        var record = item.Record;
        // Applies to pink stones and gems before the switch, whatever their case writes later.
        if (record is { type: ItemKind.Stone or ItemKind.Gem, rarity: Rarity.Pink })
            itemCard.shine.ShowRedShine(alsoBehind: true);
        switch (record.type)
        {
            // Has to stand above the plain gear case, which takes the same kinds. Wings aren't
            // listed, so they go straight to the next case.
            case ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart when item.IsUnidentified:
                itemCard.ShowQuality("未鉴定");
                itemCard.Describe(LangUtil.getStr("鉴定后显示品相与属性。"), Colour.White);
                break;
            case ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart or ItemKind.Wing:
                WriteGearLines(item, record: null, InfoType.Owned, item.IsInUse);
                // Outside the wing list a wing shows no level. Blanking it after WriteGearLines
                // makes sure the empty text stays.
                if (record.type == ItemKind.Wing && !view.IsWingList)
                    itemCard.ShowLevel(text: "", Colour.White);
                break;
            case ItemKind.Pet:
                FillPetCard(item, view);
                break;
            case ItemKind.BodyTool or ItemKind.Kit:
                WriteToolLines(item, record: null, InfoType.Owned);
                itemCard.ShowLevel(ItemTitles.Level(item), Colour.White);
                break;
            case ItemKind.Core:
                // Cores of Pink rarity and above get no description, only their lines.
                if (record.rarity < Rarity.Pink)
                    itemCard.Describe(ItemTitles.Description(item), Util.getColor32ByRarity(record.rarity));
                itemCard.ShowHome(item);
                WriteCoreLines(item, record: null, InfoType.Owned);
                showCore8P(item);
                break;
            case ItemKind.Stone:
                itemCard.Describe(ItemTitles.Description(item), Colour.White);
                itemCard.ShowHome(item);
                showStone8P(item);
                break;
            case ItemKind.Gem:
                string text = ItemTitles.Description(item);
                // With gems opening at level 30, say, a level 29 player sees the coloured note
                // with the opening level, and a level 30 player the plain text.
                if (view.PlayerLevel < Consts.GemsOpenAt)
                    text = $"[78FF84]{text}（{Consts.GemsOpenAt}级开启晶石镶嵌功能）[-]";
                itemCard.Describe(text, Colour.White);
                itemCard.ShowHome(item);
                itemCard.Write(ItemLines.Gem(record));
                break;
            default:
                var colour =
                    record.type == ItemKind.Box ? Util.getColor32ByRarity(record.rarity) : Colour.White;
                itemCard.Describe(ItemTitles.Description(item), colour);
                itemCard.ShowHome(item);
                if (record.type is ItemKind.Healing or ItemKind.Food or ItemKind.Water or ItemKind.StaminaMeal)
                    itemCard.Write(ItemLines.Supply(record));
                break;
        }
    }

    private void FillPetCard(CollectObj pet, ItemView view)
    {
        // Only these three stats have a trait caption; for any other the trait line is left out.
        string? trait = pet.Record.valueType1 switch
        {
            StatKind.Attack => "特性:攻击+",
            StatKind.Defence => "特性:防御+",
            StatKind.Health => "特性:生命+",
            _ => null,
        };
        if (trait != null)
            itemCard.ShowTrait($"{LangUtil.getStr(trait)}{ValueText(PerCent, pet.Record.value1)}%");
        itemCard.pinkPetTip.Active = pet.Record.rarity == Rarity.Pink;
        WritePetLines(pet, record: null, InfoType.Owned);
        // Only the loadout list replaces the count with stars; elsewhere the count from Begin
        // stays.
        if (view.PetList != ItemView.PetLoadout)
            return;
        itemCard.count.Text = "";
        itemCard.ShowStars(pet.PetStars);
        // The level comes from the pet's slot, so it needs a pet that is worn.
        if (view.HasShelter && pet.IsWorn)
            itemCard.ShowLevel(Registry.Player.Pets.getPetLvByItem(pet) + "级", Colour.White);
    }
}
