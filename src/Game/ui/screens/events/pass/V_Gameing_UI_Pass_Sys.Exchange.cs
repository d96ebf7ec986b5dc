/*
 * Shows the page where season points are exchanged. openChange fills the rows when the page opens,
 * and updatePointTxt renews the balance and every row after the points change.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Pass_Sys
{
    public SceneObject passChangeItemPb;
    public Grid changeGrid;
    public ScrollView changeScrollView;
    public Label cur_point_txt;
    public List<UI_PointChangeItem> uiPointChangeItemJsList = [];

    private RowList<UI_PointChangeItem> OfferRows =>
        field ??= new(passChangeItemPb, changeGrid, uiPointChangeItemJsList);

    /// <summary>
    /// An empty list gives null, which fails the pattern, so the answer is false. A price equal to
    /// the balance is enough.
    /// </summary>
    private static bool CanTakeFirstOffer =>
        Registry.Account.SeasonRewards.passChangeItemList.FirstOrDefault() is { TimesLeft: > 0 } offer
        && offer.Record.price_point <= Registry.Account.SeasonPoints;

    /// <summary>Returns false when the offers were shown already.</summary>
    public bool openChange()
    {
        // Leaves the page untouched when it is already open, so the rows aren't filled twice.
        if (pass_change_main.Active)
            return false;
        pass_change_main.Active = true;
        OfferRows.Fill(Registry.Account.SeasonRewards.passChangeItemList, (row, offer) => row.init(offer));
        updatePointTxt();
        return true;
    }

    public void updatePointTxt()
    {
        cur_point_txt.Text = LangUtil.getStr("点数:") + Registry.Account.SeasonPoints;
        // The balance decides which offers are refused, so all rows are redrawn and not just the
        // one that was used.
        uiPointChangeItemJsList.ForEach(row => row.updateInfo());
    }
}
