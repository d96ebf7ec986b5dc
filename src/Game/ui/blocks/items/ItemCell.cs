/*
 * Draws one item in a list cell: init stores the item and calls updateInfo, which subclasses can
 * extend, while the list switches the chosen frame on and off.
 */
namespace EmberWilds;

/// <summary>A cell of a list that shows one item and can be chosen.</summary>
public abstract class ItemCell : Component, IChoosable, ITouched
{
    public CollectObj collectObj;

    /// <summary>
    /// Returns a reference to the field, so assigning to Item in init changes collectObj itself.
    /// </summary>
    public ref CollectObj Item => ref collectObj;
    public Image rairty_img,
        item_icon,
        choose_img;

    /// <summary>
    /// Remembers the rarity last drawn, so both frames are replaced only when it changes.
    /// </summary>
    public int lastRarity;

    public virtual void updateInfo()
    {
        var record = Item.Record;
        if (lastRarity != record.rarity)
        {
            lastRarity = record.rarity;
            rairty_img.Art = ItemPictures.BagFrame(lastRarity);
            choose_img.Art = ItemPictures.ChosenFrame(lastRarity);
        }
        item_icon.Art = ItemPictures.Icon(Item);
    }

    public void init(CollectObj item)
    {
        Item = item;
        updateInfo();
    }

    public void showChooseBg() => choose_img.Object.Active = true;

    public void hideChooseBg() => choose_img.Object.Active = false;

    public abstract void OnClick();
}
