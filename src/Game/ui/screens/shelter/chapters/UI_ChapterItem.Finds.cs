/*
 * Shows what can be found in a chapter as pictures on its row. updateInfo calls ShowFinds on each
 * refresh, which hides the cells with nothing to show.
 */
namespace EmberWilds;

public partial class UI_ChapterItem
{
    private const int ExplainedFinds = 3;

    [Count(5)]
    public Image[] item_icons;

    public void clickShowItemBaseInfo(string key) => ItemSlot.Preview(new CollectObj(key, count: 0));

    private void ShowFinds()
    {
        string[] finds =
        [
            Chapter.s_item_1,
            Chapter.s_item_2,
            Chapter.s_item_3,
            Chapter.s_item_4,
            Chapter.s_item_5,
        ];
        // The pictures set the number of rounds, so item_icons may hold no more entries than
        // finds.
        foreach (var (i, icon) in item_icons.Index())
        {
            string key = finds[i].Split('|')[0]; // the number of items found stands behind the "|"
            var cell = icon.Object.Parent!;
            cell.Active =
                key is not (Noted.None or "") && (key != ItemKey.Experience || !Registry.Player.IsAtTopLevel);
            if (!cell.Active)
                continue;
            icon.Art = ItemPictures.OnFloor(GdeRootUtil.Needed<GDEItemRootData>(key).imgId);
            // Pictures 0, 1 and 2 open a preview; later ones get no click here.
            if (i < ExplainedFinds)
                icon.OnClick(_ => clickShowItemBaseInfo(key));
        }
    }
}
