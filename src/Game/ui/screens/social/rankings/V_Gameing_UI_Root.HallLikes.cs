/*
 * Handles likes in the hall of champions. A click asks RefusalToLike first and either shows the
 * refusal or gives the like through the LikeBoard, whose callback raises the number and redraws.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    [Count(Champions)]
    public SceneObject[] uiRankVornLikeAlertPointArr;

    [Count(Champions)]
    public SceneObject[] uiRankVornLikeBtnArr;

    public Label hallLikesNote;

    private void ShowHallLikes()
    {
        var likes = LikeBoard.Of(RankType.Hall)!;
        hallLikesNote.Object.Active = likes.Remaining < 1;
        foreach (var (i, champion) in _champions.Index())
        {
            uiRankVornLikeAlertPointArr[i].Active = likes.Offers(champion.userid);
            // A champion with 12 likes reads "12", or "已赞 12" once the player has liked them.
            uiRankVornLike[i].Text = likes.IsLiked(champion.userid) ? $"已赞 {champion.like}" : champion.like;
        }
    }

    /// <summary>
    /// Null means that the like may be given, but also that the place is empty, so callers must
    /// check for a champion themselves. Having no likes left is tested first and hides the other
    /// reason.
    /// </summary>
    private string? RefusalToLike(int placeFromZero)
    {
        if (_champions.ElementAtOrDefault(placeFromZero) is not { } champion)
            return null;
        var likes = LikeBoard.Of(RankType.Hall)!;
        return likes.Remaining < 1 ? "今日点赞次数不足"
            : likes.IsLiked(champion.userid) ? "已点赞过该玩家"
            : null;
    }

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

    private void ShowLikedChampion(RankDataForOnePlayer champion)
    {
        // The number is kept as text, so "12" is parsed and stored as "13". This must precede the
        // redraw, which reads it.
        champion.like = $"{Ranked.Number(champion.like) + 1}";
        ShowHallLikes();
        if (Registry.Account.HallLikesLeft < 1)
            updateRankTabAlertPoint();
    }
}
