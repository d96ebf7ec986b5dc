namespace EmberWilds;

/// <summary>The row of a player in the windows of rankings.</summary>
public partial class UI_RankItem : RankedRow
{
    private const int PlacesToVisit = 20;

    public SceneObject visitBtnAlertIcon;

    /// <summary>The line that shows the player's level in the season, with a stop for every ten levels; null in rows that never show it.</summary>
    public SceneObject? seasonRoad;
    public Image[] stops = [];

    /// <summary>A <see cref="RankType"/>.</summary>
    public int rankType;

    /// <summary>The player's second value, in rankings that have one: see <see cref="RankDataForOnePlayer.rankValue2"/>.</summary>
    public int rankVal2;

    protected override LikeBoard? Likes => LikeBoard.Of(rankType);

    protected override string NameOnCard => RankType.TellsZones(rankType) ? WithZone(playerName) : playerName;

    /// <param name="place">From 1.</param>
    public void init(int place, int rankType, RankDataForOnePlayer onePlayer)
    {
        Take(onePlayer);
        (this.rankType, rankVal2) = (rankType, onePlayer.rankValue2);
        visitBtn.OnClick(clickVisitBtn);
        updateInfo(place);
    }

    public void updateInfo(int place)
    {
        bool isNearby = rankType == RankType.ClosestInLevel;
        DrawPlace(medal: isNearby ? 0 : place, isNearby ? place : rankNum);
        DrawName(
            rankType == RankType.ChapterTime ? LangUtil.getOneEnName(place % LangUtil.nameArr.Length) : Nobody,
            Worded
        );
        (lv_txt.Text, lv_txt.Tint) = (
            RankedValue.Text(rankType, rankVal, rankVal2),
            RankedValue.Tint(rankType, rankVal)
        );
        seasonRoad?.Active = rankType == RankType.SeasonLevel;
        Tally.Show(stops, rankVal, SeasonLevel.Last);
        OfferLike(place);
        OfferVisit(place);
    }

    private string Worded(string name) =>
        rankType == RankType.ShelterLevel ? LangUtil.getStr("{0}的避难所", name)
        : RankType.TellsZones(rankType) ? WithZone(name)
        : name;

    /// <summary>
    /// Returns the name with the player's zone. In rankings that span all zones, the server sends the zone's number in
    /// place of the likes.
    /// </summary>
    private string WithZone(string name) => $"{name}（{like_num}区）";

    protected override void LikeIsGiven(LikeBoard board)
    {
        Registry.Hud.updateAdentureRankAlertPoint();
        if (rankType == RankType.SeasonLevel)
            Announce.To(Registry.Hud.SeasonPassWindow.checkPassAlert);
        if (board.Left(Registry.Account) > 0)
            return;
        if (rankType == RankType.SeasonLevel)
            Registry.Hud.SeasonPassWindow.hideAllLikeBtn2();
        if (LikeBoard.Of(Registry.Hud.ShownRanking)?.Key == board.Key)
        {
            Registry.Hud.hideAllLikeBtn();
            Registry.Hud.hideNormalAllLikeBtn();
        }
        Registry.Hud.updateRankTabAlertPoint();
    }
}
