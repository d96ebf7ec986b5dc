namespace EmberWilds;

// The players who were liked, and the marks for likes and visits that are left today
public partial class V_Gameing_UI_Root
{
    /// <summary>The red dots on the tabs of the champions, the shelters and the neighbours, in this order.</summary>
    [Count(3)]
    public SceneObject[] uiRankTabAlertPointArr;

    /// <summary>The index of the shelters' dot in <see cref="uiRankTabAlertPointArr"/>.</summary>
    public const int SheltersDot = 1;

    /// <summary>The user ids of those who were liked since the game began, a list for each ranking.</summary>
    public List<string> curBaseCityRankHasLikeUserArr = [],
        curPassRankHasLikeUserArr = [],
        hasLikeVornList = [],
        curKuangDongRankHasLikeUserArr = [],
        curDeepHoleRankHasLikeUserArr = [],
        curAdventureRankHasLikeUserArr = [],
        curChapterRankHasLikeUserArr = [];

    /// <summary>The likes that the server hasn't answered yet.</summary>
    public HashSet<(string Board, string Player)> likesUnderWay = [];

    /// <summary>
    /// Hides the buttons for likes in the window with the shelter's rankings, since no like is left today.
    /// </summary>
    public void hideAllLikeBtn() => uiRankItemJsList.ForEach(row => row.hideLikeBtn());

    /// <summary>Darkens the buttons that lead to other shelters, since no visit is left today.</summary>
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
