namespace EmberWilds;

/// <summary>A slip of paper that shows an item won at the blessing.</summary>
public sealed class UI_BlessingCoreItem : ItemCell
{
    public Label item_name,
        item_count;
    public UI_Loop_Anim item_rarity_8_anim_up;

    public override void updateInfo()
    {
        base.updateInfo();
        item_rarity_8_anim_up.ShowRedShine();
        ItemSlot.Name(item_name, Item);
        item_count.Text = ItemSlot.Times(Item.count);
    }

    public override void OnClick() => ItemSlot.Preview(Item);
}
