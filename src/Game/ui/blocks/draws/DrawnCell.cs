namespace EmberWilds;

/// <summary>The card of an item that was drawn in a lottery.</summary>
public abstract class DrawnCell : ItemCell
{
    public Image card,
        glow;
    public Label item_name;

    public UI_Loop_Anim item_rarity_8_anim_up;

    public override void updateInfo()
    {
        base.updateInfo();
        int rarity = Item.Record.rarity;
        card.Art = ItemPictures.Card(rarity);
        glow.Tint = Util.getColor32ByRarity(rarity);
        item_rarity_8_anim_up.ShowRedShine();
        item_rarity_8_anim_up.Object.Active = rarity >= Rarity.Red;
        ItemSlot.Name(item_name, Item);
    }

    public void Land()
    {
        glow.Object.Active = Item.Record.rarity >= Rarity.Gold;
        if (glow.Object.Active)
            Cheer.Flash(Object.Get<Widget>());
    }

    public override void OnClick() => ItemSlot.Preview(Item);
}

public class UI_GachaCoreItem : DrawnCell;

public class UI_GachaStoneItem : DrawnCell;

/// <summary>The card of an item that was drawn in the lottery for pets.</summary>
public class UI_GachaPetItem : DrawnCell
{
    public Label item_count;

    public override void updateInfo()
    {
        base.updateInfo();
        item_count.Text = ItemSlot.Times(Item.count);
    }
}
