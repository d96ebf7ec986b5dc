using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private static readonly int[] BoardsWithScenes =
    [
        RankType.ShelterLevel,
        RankType.SeasonLevel,
        RankType.ClosestInLevel,
        RankType.Attack,
        RankType.Defence,
        RankType.Health,
    ];

    /// <summary>The pictures of what the rankings compare, in the order of <see cref="BoardsWithScenes"/>.</summary>
    [Count(6)]
    public SceneObject[] rankScenes;
    public Image uiRankBadge;

    /// <param name="key">The server's name for the ranking.</param>
    private static Action<Action<JsonElement>, Action> RankingRequest(string key, int places) =>
        (hear, fail) => MyHttpUtil.getRank(hear, key, places, fail);

    /// <param name="tab">From 0.</param>
    public void checkRankTabShow(int tab)
    {
        RankTabs.Show(tab + 1);
        isMuliServerPropRank = tab + 1 == TabOfAllZones;
    }

    private void ShowBoard(int tab, int rankType, string title, Action<Action<JsonElement>, Action> ask)
    {
        checkRankTabShow(tab - 1);
        propRankBtns.Active = false;
        AskForRanking(rankType, title, ask);
    }

    /// <summary>Clears the rows of the old ranking at once, since they would stand under the wrong title.</summary>
    private void AskForRanking(int rankType, string title, Action<Action<JsonElement>, Action> ask)
    {
        ShownRanking = rankType;
        uiRankBadge.Art = RankBadge.Of(rankType);
        foreach (var (i, scene) in rankScenes.Index())
            scene.Active = BoardsWithScenes[i] == RankType.InOneZone(rankType);
        uiRankTitle.Text = LangUtil.getStr(title);
        Audio_Util.Play("ui_open_achieve");
        RankRows.Clear();
        uiRankMyBar.Active = false;
        uiRank1Bg.Active = rankType != RankType.Hall;
        uiRankVornBg.Active = false;
        uiRankNetTxt.Ask(ask, getRankSucc);
    }
}
