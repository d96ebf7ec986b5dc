/*
 * Selects one of the six tabs and offers only those the player can use. openGoldQuest calls
 * checkTabShow and then OfferTabs. Group.Tab and the tab bar count from 1, while tab_arr and
 * checkTabShow count from 0.
 */
namespace EmberWilds;

public sealed partial class V_Gold_Quest_About
{
    public SceneObject tab_grid;

    [Count(6)]
    public SceneObject[] tab_arr;
    public SceneObject tab_1,
        tab_2,
        tab_3,
        tab_4,
        tab_5,
        tab_6,
        tab_1_choose,
        tab_2_choose,
        tab_3_choose,
        tab_4_choose,
        tab_5_choose,
        tab_6_choose;

    /// <summary>The pictures of the groups, in the order of <see cref="Groups"/>.</summary>
    [Count(8)]
    public SceneObject[] group_scene_arr;

    private TabBar Tabs =>
        new(
            [tab_1, tab_2, tab_3, tab_4, tab_5, tab_6],
            [tab_1_choose, tab_2_choose, tab_3_choose, tab_4_choose, tab_5_choose, tab_6_choose]
        )
        {
            List = goldQuestGrid,
        };

    /// <param name="tab">From 0. Any other number has no effect.</param>
    public void checkTabShow(int tab)
    {
        // A group without a tab comes in as 0 - 1 = -1 and leaves the selection alone.
        if (tab >= 0 && tab < tab_arr.Length)
            Tabs.Show(tab + 1);
    }

    private void OfferTabs()
    {
        var player = Registry.Player;
        // In the order of the tabs, not of Groups: gems have tab 4 and read entry 3, the gems'
        // level.
        ReadOnlySpan<bool> areOpen =
        [
            true,
            player.OwnsShelter,
            player.OwnsShelter,
            player.curLevel >= Consts.GemsOpenAt,
            Registry.IsKitUpdateOut && player.curLevel >= Consts.KitsOpenAt,
            Registry.IsCoreUpdateOut && player.curLevel >= Consts.CoresOpenAt,
        ];
        foreach (var group in Groups)
            if (group.Tab > 0)
                tab_arr[group.Tab - 1].Active = areOpen[group.Tab - 1] && HasWork(group.Number);
    }
}
