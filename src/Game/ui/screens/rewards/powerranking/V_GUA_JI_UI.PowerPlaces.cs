using System.Text.Json;

namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    private const float RowHeight = 92;

    public ScrollView powerRankScroll,
        allRankScroll;

    /// <summary>The player's last known places in the two rankings; 0 for none.</summary>
    public int myZoneRankNo,
        allZoneRankNo;

    private static void ShowPlace(Label label, JsonElement reply, ref int known)
    {
        if (RankRewards.PlaceIn(reply) is not { } place)
        {
            label.Text = "我的排名: 未上榜";
            return;
        }
        known = place;
        label.Text = LangUtil.getStr("我的排名: {0}", $"{place}");
    }

    public void tab_1_my_posion_btn_click(SceneObject? btn) => ScrollToPlace(powerRankScroll, myZoneRankNo);

    public void tab_2_my_posion_btn_click(SceneObject? btn) => ScrollToPlace(allRankScroll, allZoneRankNo);

    /// <summary>Scrolls to the player's row, or to the list's end when his place isn't listed.</summary>
    /// <param name="place">The place, from 1; 0 for none.</param>
    public static void ScrollToPlace(ScrollView list, int place)
    {
        if (place < 1)
            Announce.Toast("你还没有上榜", seconds: 1);
        else
            // The row above the player's own stands on top
            Util.scroll(
                list,
                firstCell: Math.Clamp(place - 1, 1, ShownPlaces),
                RowHeight,
                ScrollDirection.vertical
            );
    }
}
