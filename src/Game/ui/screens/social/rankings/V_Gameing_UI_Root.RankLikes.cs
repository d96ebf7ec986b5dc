namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The red dots on the tabs of the champions, the shelters and the neighbours, in this order.</summary>
    [Count(3)]
    public SceneObject[] uiRankTabAlertPointArr;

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

    public void hideAllLikeBtn() => uiRankItemJsList.ForEach(row => row.hideLikeBtn());

    public void hideAllVisitBtn() => uiRankItemJsList.ForEach(row => row.hideVisitBtn());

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
