/*
 * Draws one cell of the sweep's loot grid: init sets the item, and updateInfo must be called again
 * after its count changes.
 */
namespace EmberWilds;

public class UI_RushOverItem : Component
{
    public CollectObj? collectObj;

    public ref CollectObj? Item => ref collectObj;
    public Image rarity,
        icon;
    public Label name_txt,
        count_txt;

    public void init(CollectObj item)
    {
        Item = item;
        updateInfo();
    }

    public void updateInfo()
    {
        ItemSlot.Show(rarity, icon, count_txt, Item!);
        ItemSlot.Name(name_txt, Item!);
    }
}
