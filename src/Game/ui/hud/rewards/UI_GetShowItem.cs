/*
 * Fills one card of the reward list: init keeps the item, and updateInfo, which needs it, takes
 * the pictures, count and name from it, with the rarity deciding card, frame and colour.
 */
namespace EmberWilds;

public class UI_GetShowItem : Component
{
    public CollectObj? item;
    public Image card,
        rairty_img,
        item_icon;
    public Label countLabel,
        itemName;

    public void init(CollectObj item)
    {
        this.item = item;
        updateInfo();
    }

    public void updateInfo()
    {
        var record = item!.Record;
        card.Art = ItemPictures.Card(record.rarity);
        rairty_img.Art = ItemPictures.BagFrame(record.rarity);
        item_icon.Art = ItemPictures.Icon(item);
        countLabel.Text = $"x{item.count}";
        itemName.Text = item.ShownName;
        itemName.Tint = Util.getColor32ByRarity(record.rarity);
    }
}
