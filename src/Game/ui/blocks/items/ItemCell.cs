namespace EmberWilds;

/// <summary>A cell of a list that shows one item and can be chosen. Its widgets come from the part ListCell.</summary>
public abstract class ItemCell : Component, IChoosable, ITouched
{
    public CollectObj collectObj;

    public ref CollectObj Item => ref collectObj;
    public Image rairty_img,
        item_icon,
        choose_img;

    /// <summary>The rarity whose frame pictures the cell shows.</summary>
    public int lastRarity;

    /// <summary>Draws the item as it is now.</summary>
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

    /// <summary>Puts an item into the cell.</summary>
    public void init(CollectObj item)
    {
        Item = item;
        updateInfo();
    }

    public void showChooseBg() => choose_img.Object.Active = true;

    /// <summary>Takes away the frame of the chosen cell.</summary>
    public void hideChooseBg() => choose_img.Object.Active = false;

    public abstract void OnClick();
}
