/*
 * Links the six slots of the window to the pack in rewardList: slot n previews entry n - 1, and
 * ShowPack fills the list.
 */
namespace EmberWilds;

public abstract partial class SupplyWindow
{
    private const int Slots = 6;

    [Count(Slots)]
    public Image[] iconArr,
        rarityArr;

    [Count(Slots)]
    public Label[] countArr,
        nameArr;

    [Count(Slots)]
    public SceneObject[] getTipArr;

    public List<CollectObj> rewardList = [];

    public void showItemInfo(int itemIndex)
    {
        // TakePack empties the list while the icons stay on screen, so a click on a slot then
        // previews nothing instead of reading past the end.
        if (itemIndex < rewardList.Count)
            ItemSlot.Preview(rewardList[itemIndex]);
    }

    public void showItemInfo1(SceneObject? btn) => showItemInfo(itemIndex: 0);

    public void showItemInfo2(SceneObject? btn) => showItemInfo(itemIndex: 1);

    public void showItemInfo3(SceneObject? btn) => showItemInfo(itemIndex: 2);

    public void showItemInfo4(SceneObject? btn) => showItemInfo(itemIndex: 3);

    public void showItemInfo5(SceneObject? btn) => showItemInfo(itemIndex: 4);

    public void showItemInfo6(SceneObject? btn) => showItemInfo(itemIndex: 5);
}
