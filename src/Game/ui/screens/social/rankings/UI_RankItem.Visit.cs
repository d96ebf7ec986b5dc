/*
 * Lets the player visit others from a ranking row: OfferVisit sets up the button and its alert
 * icon, and clickVisitBtn sends the visit. Both depend on the player's level and share the state
 * of visitBtn.
 */
namespace EmberWilds;

public partial class UI_RankItem
{
    public Button visitBtn;

    private void OfferVisit(int place)
    {
        bool isOffered =
            rankType is RankType.ShelterLevel or RankType.ClosestInLevel
            && place <= PlacesToVisit
            && !IsNobody
            && !IsOwn
            && player_id != "";
        visitBtn.Object.Active = isOffered;
        bool wasVisited = Registry.Hud.curTypeRankHasVisitUserArr.Contains(player_id);
        visitBtn.Usable = Registry.Hud.curTypeRankVisitCount > 0 && !wasVisited;
        visitBtn.Refuses = !MayVisit;
        // The order matters: the level comes first, then a visit already made, and only then
        // whether any visits are left.
        visitBtn.Text =
            !MayVisit ? $"{Consts.VisitsOpenAt}级"
            : wasVisited ? "已拜访"
            : visitBtn.Usable ? "拜访"
            : "明日再访";
        visitBtnAlertIcon.Active = isOffered && visitBtn.IsLit;
    }

    private static bool MayVisit => Registry.Player.curLevel >= Consts.VisitsOpenAt;

    /// <summary>
    /// Disables the button and hides its alert icon; the button itself stays visible.
    /// </summary>
    public void hideVisitBtn()
    {
        visitBtn.Usable = false;
        visitBtnAlertIcon.Active = false;
    }

    public void clickVisitBtn(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (!MayVisit)
        {
            Announce.Toast(LangUtil.getStr("{0}级开启拜访他人避难所", $"{Consts.VisitsOpenAt}"), seconds: 3);
            return;
        }
        if (!DemandProfile())
            return;
        Registry.Hud.showUiLoadingAnim();
        hideVisitBtn();
        // By the time a failure arrives the row may show another player. Comparing with this copy
        // re-enables the button only for the one asked, and |= never disables it.
        string asked = player_id;
        Registry.Hud.VisitFromRanking(rankType, asked, failed: () => visitBtn.Usable |= player_id == asked);
    }
}
