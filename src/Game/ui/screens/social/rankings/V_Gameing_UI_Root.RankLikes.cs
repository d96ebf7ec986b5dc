namespace EmberWilds;

// Likes and visits: who has got one, and where some are left today
public partial class V_Gameing_UI_Root
{
    /// <summary>Marks the hall, the shelters and the neighbours, in this order.</summary>
    [Count(3)]
    public SceneObject[] uiRankTabAlertPointArr;

    /// <summary>The place of the shelters among them.</summary>
    public const int SheltersDot = 1;

    /// <summary>Who has been liked since the game began, by ranking.</summary>
    public List<string> curBaseCityRankHasLikeUserArr = [],
        curPassRankHasLikeUserArr = [],
        hasLikeVornList = [],
        curKuangDongRankHasLikeUserArr = [],
        curDeepHoleRankHasLikeUserArr = [],
        curAdventureRankHasLikeUserArr = [],
        curChapterRankHasLikeUserArr = [];

    /// <summary>Likes that the server hasn't answered yet.</summary>
    public HashSet<(string Board, string Player)> likesUnderWay = [];

    /// <summary>No like is left today: takes the keys from the rankings of the shelter.</summary>
    public void hideAllLikeBtn() => uiRankItemJsList.ForEach(row => row.hideLikeBtn());

    /// <summary>No visit is left today: darkens the keys that lead to other shelters.</summary>
    public void hideAllVisitBtn() => uiRankItemJsList.ForEach(row => row.hideVisitBtn());

    /// <summary>Marks the tabs on which likes or visits are left today.</summary>
    public void updateRankTabAlertPoint()
    {
        MarkVisitsAndInvitations();
        bool visits = Registry.Player.curLevel >= Consts.VisitsOpenAt;
        int[] visitsLeft = [.. SaveUtil.LoadVisitsLeft()];
        bool visitsShelters = visits && visitsLeft[0] > 0,
            visitsNeighbours = visits && visitsLeft[1] > 0;
        uiRankTabAlertPointArr[0].Active = Registry.Account.HallLikesLeft > 0;
        uiRankTabAlertPointArr[SheltersDot].Active =
            NewVisitsDot.Active || Registry.Account.ShelterLikesLeft > 0 || visitsShelters;
        uiRankTabAlertPointArr[2].Active = visitsNeighbours;
    }
}
