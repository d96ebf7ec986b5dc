/*
 * Ties each tab of the ranking window to its ranking. A click gives ShowBoard the tab, type, title
 * and request; ShowBoard lights the tab, clears the old rows and asks the server, and getRankSucc
 * takes the reply. The strength tabs go through ShowStrength instead, and the third tab's click
 * belongs to the hall.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The tabs, in this order: shelters, season, champions, neighbours, strength, strength in all zones.</summary>
    public SceneObject uiRankTabBtn1,
        uiRankTabBtn2,
        uiRankTabBtn3,
        uiRankTabBtn4,
        uiRankTabBtn5,
        uiRankTabBtn6;
    public SceneObject uiRankTabChooseBtn1,
        uiRankTabChooseBtn2,
        uiRankTabChooseBtn3,
        uiRankTabChooseBtn4,
        uiRankTabChooseBtn5,
        uiRankTabChooseBtn6;

    /// <summary>
    /// Tab numbers count from 1 along these arrays, so both must keep the same order.
    /// </summary>
    private TabBar RankTabs =>
        new(
            [uiRankTabBtn1, uiRankTabBtn2, uiRankTabBtn3, uiRankTabBtn4, uiRankTabBtn5, uiRankTabBtn6],
            [
                uiRankTabChooseBtn1,
                uiRankTabChooseBtn2,
                uiRankTabChooseBtn3,
                uiRankTabChooseBtn4,
                uiRankTabChooseBtn5,
                uiRankTabChooseBtn6,
            ]
        )
        {
            List = uiRankGrid,
        };

    public void uiRankTabBtn1Click(SceneObject? btn = null) =>
        ShowBoard(
            tab: 1,
            RankType.ShelterLevel,
            "避难所等级榜",
            RankingRequest("base_city_level", places: 100)
        );

    /// <summary>
    /// The season is part of the key: season 4 asks for "season_level_4".
    /// </summary>
    public void uiRankTabBtn2Click(SceneObject? btn) =>
        ShowBoard(
            tab: 2,
            RankType.SeasonLevel,
            "赛季排名",
            RankingRequest($"season_level_{Registry.Account.SeasonNumber}", places: 100)
        );

    /// <summary>
    /// Neighbours have a request of their own, with no key or number of places.
    /// </summary>
    public void uiRankTabBtn4Click(SceneObject? btn = null) =>
        ShowBoard(tab: 4, RankType.ClosestInLevel, "附近避难所", MyHttpUtil.getNearPlayer);

    public void uiRankTabBtn5Click(SceneObject? btn) => ShowStrength(tab: 5);

    public void uiRankTabBtn6Click(SceneObject? btn) => ShowStrength(TabOfAllZones);
}
