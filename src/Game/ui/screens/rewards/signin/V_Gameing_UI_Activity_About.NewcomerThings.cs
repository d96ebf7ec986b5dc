/*
 * Holds the pictures and labels of the gift's three slots, and previews the thing in a clicked
 * slot.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Activity_About
{
    [Count(Things)]
    public Image[] newBieRewardIconArr,
        newBieRewardRarityArr;

    [Count(Things)]
    public Label[] newBieRewardCountArr,
        newBieRewardNameArr;

    public void viewItemInfo(int itemIndex)
    {
        // After the last gift newBieRewardList stays empty, so the index is checked before it is
        // used.
        if (!is_Run_777_ing && itemIndex < newBieRewardList.Count)
            ItemSlot.Preview(newBieRewardList[itemIndex]);
    }

    public void newbieRewardClick1(SceneObject? btn) => viewItemInfo(itemIndex: 0);

    public void newbieRewardClick2(SceneObject? btn) => viewItemInfo(itemIndex: 1);

    public void newbieRewardClick3(SceneObject? btn) => viewItemInfo(itemIndex: 2);
}
