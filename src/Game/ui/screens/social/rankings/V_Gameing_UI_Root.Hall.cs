/*
 * Runs the tab of the hall of champions. A click on the tab asks for the ranking through
 * ShowBoard, and getRankSucc hands the reply to ShowHall, which stores the players in _champions
 * and draws them. All clicks then look up their champion in that list by a place counted from 0,
 * so the list and the arrays of the scene must keep the same order.
 */
using System.Text.Json;

namespace EmberWilds;

// The hall of champions: the five strongest players in their gear
public partial class V_Gameing_UI_Root
{
    private const int Champions = ChampionStage.Champions,
        GearPictures = 4;

    public SceneObject uiRankVornBg;

    [Count(Champions)]
    public SceneObject[] uiRankVornArr;

    [Count(Champions)]
    public SceneObject[] uiRankVornPlayerArr;

    [Count(Champions)]
    public UI_Loop_Anim[] uiRankVornNumShineArr;

    [Count(Champions)]
    public Label[] uiRankVornName;

    [Count(Champions)]
    public Label[] uiRankVornPower,
        uiRankVornLike;

    [Count(Champions)]
    public AttachedTween[] uiRankVornNameTween;

    /// <summary>
    /// Holds the players of the last reply, the strongest first as the server sent them, and may be
    /// shorter than the stage. Readers use ElementAtOrDefault, which gives null for a place that
    /// nobody holds.
    /// </summary>
    private readonly List<RankDataForOnePlayer> _champions = [];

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

    private void WireHall()
    {
        for (int i = 0; i < Champions; i++)
        {
            // Each handler needs its own copy: the loop has a single i, which would equal
            // Champions by the time of a click.
            int place = i;
            uiRankVornPlayerArr[i].OnClick(_ => uiRankVornPlayerClick(place));
            uiRankVornLikeBtnArr[i].OnClick(_ => uiRankVornLikeBtnClick(place));
            uiRankVornLikeBtnArr[i].RefusesWhile(() => RefusalToLike(place) != null, redraw: ShowHallLikes);
            uiRankVornName[i]
                .OnClick(_ => ShownName.Read(_champions.ElementAtOrDefault(place)?.nameFlag).Explain());
        }
    }

    public void uiRankTabBtn3Click(SceneObject? btn = null)
    {
        const int PercentThatSendTitles = 29;
        ShowBoard(
            HallTab,
            RankType.Hall,
            "超级英雄堂",
            (hear, fail) =>
                MyHttpUtil.getVornRank(hear, $"power_rank_{ClacUtil.CurrentPowerSeason()}", Champions, fail)
        );
        // The list of visitors can be opened from this tab, too, and needs this number to pay coins for them
        RewardedVisitorsLeft = SaveUtil.loadDailyVisitByRewardNum();
        // The draw keeps most openings of the tab from asking for new titles; the rest ask one
        // second later.
        if (Util.rndInt(1, 100) <= PercentThatSendTitles)
            Timeline.Plan(seconds: 1, MyHttpUtil.updatePlayerTitle);
    }

    private void ShowHall(JsonElement reply)
    {
        // Clearing first keeps champions of an earlier reply from staying behind when the new one
        // is shorter.
        _champions.Clear();
        _champions.AddRange(Ranked.Players(reply).Take(Champions));
        uiRankVornBg.Active = _champions.Count > 0;
        if (_champions.Count == 0)
            uiRankNetTxt.Say("榜上还没有人");
        // ShowHallLikes comes after the list is filled, since it goes through _champions to write
        // the number of likes and set the dots.
        Hall.Show(_champions, champion => ShownName.Of(champion.displayName, otherwise: "神秘组织"));
        ShowHallLikes();
    }

    public void uiRankVornPlayerClick(int place)
    {
        Audio_Util.Play("ui_click");
        if (_champions.ElementAtOrDefault(place) is not { } champion)
            return;
        string name = ShownName.Of(champion.displayName, otherwise: "神秘组织");
        // The answer arrives later, so isAwaited checks that the hall is still visible, counting
        // its parents too. The card gets the name as the hall shows it, with the same words in
        // place of a missing one.
        ShelterWindows.AskForPlayer(
            champion.userid,
            isAwaited: () => uiRankVornBg.ActiveInHierarchy,
            data => RankedRow.ShowCard(data, RankedRow.NoValue, name)
        );
    }
}
