namespace EmberWilds;

public abstract partial class RankedRow
{
    /// <summary>The number of places, from the first one on, whose players can be liked.</summary>
    public const int PlacesWithLikes = 10;

    /// <summary>Null when the ranking's players can't be liked.</summary>
    protected abstract LikeBoard? Likes { get; }

    /// <param name="place">From 1.</param>
    protected void OfferLike(int place)
    {
        bool hasLikes = place <= PlacesWithLikes && Likes != null;
        like_num_txt.Object.Active = hasLikes && !IsNobody;
        like_num_txt.Text = $"{like_num}";
        likeBtn.Object.Active = hasLikes && Likes!.Offers(player_id);
        likeBtn.Usable = true;
    }

    public void clickLikeBtn(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!DemandProfile() || Likes is not { } likes)
            return;
        likeBtn.Usable = false;
        string player = player_id;
        likes.Give(player, () => ShowLiked(likes, player), failed: () => likeBtn.Usable = true);
    }

    /// <summary>
    /// Shows a like that was given. When the server answers, the row may already show another player or ranking.
    /// </summary>
    private void ShowLiked(LikeBoard board, string player)
    {
        if (player_id == player && Likes?.Key == board.Key)
        {
            hideLikeBtn();
            like_num_txt.Text = $"{++like_num}";
        }
        LikeIsGiven(board);
    }

    /// <summary>
    /// Called when a like was given, so that the window can hide the other buttons when no like is left.
    /// </summary>
    protected virtual void LikeIsGiven(LikeBoard board) { }

    public void hideLikeBtn() => likeBtn.Object.Active = false;
}
