/*
 * Changes the materials of a merge. Each change edits stone_level_up_m_list first, then
 * fillStoneLevelUpM lays the bench from it and updateOverStone shows the new result.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void resetStoneLevelUp()
    {
        stone_level_up_m_list.Clear();
        stone_level_up_bench.Clear();
        OfferPinkKinds(isOffered: false);
    }

    /// <summary>
    /// The bench holds single copies while the list holds stacks, so Pieces expands them.
    /// </summary>
    public void fillStoneLevelUpM()
    {
        if (stone_level_up_m_list.Count == 0)
            resetStoneLevelUp();
        else
            stone_level_up_bench.Lay(StoneMerge.Pieces(stone_level_up_m_list));
        checkStoneMakeGuidShine();
    }

    public void clickStoneLevelUpM(int slot)
    {
        if (stone_level_up_bench.Held[slot] == null)
            openStoneList(SocketCell.ForMerge);
    }

    public void closeOneStoneM(int slot)
    {
        if (stone_level_up_bench.Held[slot] is not { } stack)
            return;
        // Removes the whole stack, so its other copies leave the bench too.
        stone_level_up_m_list.Remove(stack);
        fillStoneLevelUpM();
        updateOverStone();
    }

    public void stoneOneKeyClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        // Earlier materials are dropped even when nothing can be added afterwards.
        resetStoneLevelUp();
        stone_level_up_m_list.AddRange(Registry.Player.Bag.PickStonesToMerge());
        if (stone_level_up_m_list.Count == 0)
        {
            Announce.Toast("无任何可添加的配件", seconds: 1);
            return;
        }
        fillStoneLevelUpM();
        updateOverStone();
    }
}
