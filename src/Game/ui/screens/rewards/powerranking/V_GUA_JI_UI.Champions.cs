using System.Text.Json;

namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    private const int Champions = ChampionStage.Champions;

    [Count(Champions)]
    public SceneObject[] uiRankVornArr,
        uiRankVornPlayerArr;

    [Count(Champions)]
    public Label[] uiRankVornName,
        uiRankVornPower;

    [Count(Champions)]
    public AttachedTween[] uiRankVornNameTween;

    [Count(Champions)]
    public UI_Loop_Anim[] uiRankVornNumShineArr;

    /// <summary>The images of each champion: four pieces of gear, and the body below them.</summary>
    [Count(ChampionStage.Pictures)]
    public Image[] uiRankVornClothesArr1,
        uiRankVornClothesArr2,
        uiRankVornClothesArr3,
        uiRankVornClothesArr4,
        uiRankVornClothesArr5;
    public ServerListNote championNote;

    private List<RankDataForOnePlayer> _champions = [];

    private ChampionStage Hall =>
        new(
            uiRankVornArr,
            uiRankVornName,
            uiRankVornNameTween,
            uiRankVornPower,
            uiRankVornNumShineArr,
            [
                uiRankVornClothesArr1,
                uiRankVornClothesArr2,
                uiRankVornClothesArr3,
                uiRankVornClothesArr4,
                uiRankVornClothesArr5,
            ]
        );

    private void AskForChampions()
    {
        tab_1_title_txt.Text = "跨区英雄堂";
        _champions = [];
        Hall.Show([], _ => "");
        championNote.Ask(
            (hear, fail) => MyHttpUtil.getVornRank(hear, RankingOfAllZones, Champions, fail),
            getForBg3Succ
        );
    }

    public void getForBg3Succ(JsonElement reply)
    {
        _champions = Ranked.Players(reply);
        Hall.Show(_champions, champion => NameWithZone(champion, between: "\n"));
        if (_champions.Count == 0)
            championNote.Say("榜上还没有人");
    }

    /// <summary>
    /// Returns the player's name with his zone. In rankings that span all zones, the server sends the zone's number in
    /// place of the likes.
    /// </summary>
    private static string NameWithZone(RankDataForOnePlayer champion, string between = "") =>
        $"{ShownName.Of(champion.displayName, otherwise: "神秘组织")}{between}（{champion.like}区）";

    /// <param name="place">From 0.</param>
    public void uiRankVornPlayerClick(int place)
    {
        Audio_Util.Play("ui_click");
        if (_champions.ElementAtOrDefault(place) is not { } champion)
            return;
        Registry.ShelterWindows.AskForPlayer(
            champion.userid,
            isAwaited: () => uiRankVornArr[place].ActiveInHierarchy,
            data => RankedRow.ShowCard(data, RankedRow.NoValue, NameWithZone(champion))
        );
    }

    private void WireChampions()
    {
        for (int i = 0; i < Champions; i++)
        {
            int place = i;
            uiRankVornPlayerArr[i].OnClick(_ => uiRankVornPlayerClick(place));
            uiRankVornName[i]
                .OnClick(_ => ShownName.Read(_champions.ElementAtOrDefault(place)?.nameFlag).Explain());
        }
    }
}
