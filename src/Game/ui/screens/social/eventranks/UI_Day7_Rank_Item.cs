namespace EmberWilds;

/// <summary>The row of a player in the ranking of the event for new servers.</summary>
public sealed class UI_Day7_Rank_Item : EventRankedRow
{
    private const int DaysOfFirstRanking = 7;

    private static bool IsFirstWeek => Registry.ServerDay <= DaysOfFirstRanking;

    protected override LikeBoard? Likes =>
        new(
            Key: IsFirstWeek ? "new_server_score" : "new_server_score_2",
            Name: IsFirstWeek ? "新服积分榜" : "半月积分榜",
            Left: _ => ref Registry.Player.NewServerEvent!.LikesLeft,
            Liked: [] // liked players aren't remembered: the same player can be liked again
        )
        {
            ToastSeconds = LikeBoard.NoToast,
            Save = Registry.Player.NewServerEvent!.SaveStatus,
        };

    /// <param name="placeFromZero">From 0.</param>
    public void init(int placeFromZero, RankDataForOnePlayer onePlayer)
    {
        Take(onePlayer);
        updateInfo(placeFromZero);
    }

    /// <param name="placeFromZero">From 0.</param>
    public void updateInfo(int placeFromZero)
    {
        Draw(placeFromZero + 1, numberWithoutMedal: placeFromZero + 1);
        lv_txt.Text = Filled(IsFirstWeek ? "新服积分: {0}" : "半月积分: {0}", rankVal);
    }

    protected override void LikeIsGiven(LikeBoard board)
    {
        if (board.Left(Registry.Account) < 1)
            Announce.To(() => Registry.Hud?.NewServerWindow.hideAllLikeBtn());
        Registry.Player.NewServerEvent!.RefreshMarks();
    }
}
