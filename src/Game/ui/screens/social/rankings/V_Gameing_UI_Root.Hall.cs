using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

// The hall of champions: the five strongest in their gear
public partial class V_Gameing_UI_Root
{
    private const int Champions = ChampionStage.Champions,
        GearPictures = 4;

    /// <summary>The hall of champions.</summary>
    public SceneObject uiRankVornBg;

    /// <summary>The champions on their blocks, from the first place on.</summary>
    [Count(Champions)]
    public SceneObject[] uiRankVornArr;

    [Count(Champions)]
    public SceneObject[] uiRankVornPlayerArr;

    /// <summary>A red dot on each champion who can be liked.</summary>
    [Count(Champions)]
    public SceneObject[] uiRankVornLikeAlertPointArr;

    /// <summary>Likes this champion.</summary>
    [Count(Champions)]
    public SceneObject[] uiRankVornLikeBtnArr;

    [Count(Champions)]
    public UI_Loop_Anim[] uiRankVornNumShineArr;

    /// <summary>Four pieces of gear, and the body below them.</summary>
    [Count(GearPictures + 1)]
    public Image[] uiRankVornClothesArr1,
        uiRankVornClothesArr2,
        uiRankVornClothesArr3,
        uiRankVornClothesArr4,
        uiRankVornClothesArr5;

    /// <summary>The champions' names.</summary>
    [Count(Champions)]
    public Label[] uiRankVornName;

    [Count(Champions)]
    public Label[] uiRankVornPower,
        uiRankVornLike;

    /// <summary>Tells that no like is left today.</summary>
    public Label hallLikesNote;

    [Count(Champions)]
    public AttachedTween[] uiRankVornNameTween;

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
            int place = i;
            uiRankVornPlayerArr[i].OnClick(_ => uiRankVornPlayerClick(place));
            uiRankVornLikeBtnArr[i].OnClick(_ => uiRankVornLikeBtnClick(place));
            uiRankVornLikeBtnArr[i].RefusesWhile(() => RefusalToLike(place) != null, redraw: ShowHallLikes);
            uiRankVornName[i]
                .OnClick(_ => ShownName.Read(_champions.ElementAtOrDefault(place)?.nameFlag).Explain());
        }
    }

    /// <summary>Shows the hall of champions.</summary>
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
        // The list of visitors, which pays for some of them, can be opened from this tab, too
        RewardedVisitorsLeft = SaveUtil.loadDailyVisitByRewardNum();
        if (Util.rndInt(1, 100) <= PercentThatSendTitles)
            Timeline.Plan(seconds: 1, MyHttpUtil.updatePlayerTitle);
    }

    private void ShowHall(JsonElement reply)
    {
        _champions.Clear();
        _champions.AddRange(Ranked.Players(reply).Take(Champions));
        uiRankVornBg.Active = _champions.Count > 0;
        if (_champions.Count == 0)
            uiRankNetTxt.Say("榜上还没有人");
        Hall.Show(_champions, champion => ShownName.Of(champion.displayName, otherwise: "神秘组织"));
        ShowHallLikes();
    }

    /// <summary>False when his gear is damaged.</summary>
    /// <param name="clothes">Four pieces of gear, and the body.</param>
    public bool TryDress(Image[] clothes, string? gear, string? items, string? skin)
    {
        _ = int.TryParse(skin, CultureInfo.InvariantCulture, out int worn);
        try
        {
            updateRankVornOne(clothes, gear ?? "", items ?? "", worn);
            return true;
        }
        catch (Exception damage) when (damage is FormatException or KeyNotFoundException or ArgumentException)
        {
            Log.Warn($"a player's gear can't be shown: {damage.Message}");
            return false;
        }
    }

    /// <summary>As <see cref="TryDress"/>, but damaged gear is only left off.</summary>
    public void Dress(Image[] clothes, string? gear, string? items, string? skin)
    {
        if (!TryDress(clothes, gear, items, skin))
            updateRankVornOne(clothes, wornGear: "", items: "", skinId: 0);
    }

    /// <summary>Dresses a figure in what another player's profile says.</summary>
    /// <param name="clothes">Four pieces of gear, and the body.</param>
    public void updateRankVornOne(Image[] clothes, string wornGear, string items, int skinId)
    {
        string[] records = items.Split('|');
        var gear = wornGear
            .Split('|')
            .Take(GearPictures)
            .Select(worn => OtherPlayersItem.Rebuild(worn, records))
            .Select(piece => piece?.Record.type == ItemKind.Equipment ? piece : null); // only these can be worn
        new Doll(clothes[GearPictures], clothes[..GearPictures]).Show(skinId, [.. gear]);
    }

    private void ShowHallLikes()
    {
        var likes = LikeBoard.Of(RankType.Hall)!;
        hallLikesNote.Object.Active = likes.Remaining < 1;
        foreach (var (i, champion) in _champions.Index())
        {
            uiRankVornLikeAlertPointArr[i].Active = likes.Offers(champion.userid);
            uiRankVornLike[i].Text = likes.IsLiked(champion.userid) ? $"已赞 {champion.like}" : champion.like;
        }
    }

    private string? RefusalToLike(int placeFromZero)
    {
        if (_champions.ElementAtOrDefault(placeFromZero) is not { } champion)
            return null;
        var likes = LikeBoard.Of(RankType.Hall)!;
        return likes.Remaining < 1 ? "今日点赞次数不足"
            : likes.IsLiked(champion.userid) ? "已点赞过该玩家"
            : null;
    }

    public void uiRankVornPlayerClick(int place)
    {
        Audio_Util.Play("ui_click");
        if (_champions.ElementAtOrDefault(place) is not { } champion)
            return;
        string name = ShownName.Of(champion.displayName, otherwise: "神秘组织");
        ShelterWindows.AskForPlayer(
            champion.userid,
            isAwaited: () => uiRankVornBg.ActiveInHierarchy,
            data => RankedRow.ShowCard(data, RankedRow.NoValue, name)
        );
    }

    /// <summary>Likes a champion.</summary>
    public void uiRankVornLikeBtnClick(int placeFromZero)
    {
        Audio_Util.Play("ui_click");
        if (_champions.ElementAtOrDefault(placeFromZero) is not { } champion)
            return;
        if (RefusalToLike(placeFromZero) is { } refusal)
            Announce.Toast(refusal);
        else
            LikeBoard.Of(RankType.Hall)!.Give(champion.userid, () => ShowLikedChampion(champion));
    }

    /// <summary>By then the hall may have been asked for anew.</summary>
    private void ShowLikedChampion(RankDataForOnePlayer champion)
    {
        champion.like = $"{Ranked.Number(champion.like) + 1}";
        ShowHallLikes();
        if (Registry.Account.HallLikesLeft < 1)
            updateRankTabAlertPoint();
    }
}
