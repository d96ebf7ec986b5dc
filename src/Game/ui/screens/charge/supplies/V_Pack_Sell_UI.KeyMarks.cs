/*
 * Decides which supply buttons can be seen for one kind of pack, and which of them carry a mark.
 * The count of packs bought today drives both, so this runs again once a purchase uses up the
 * day's packs.
 */
namespace EmberWilds;

public partial class V_Pack_Sell_UI
{
    /// <summary>The marks on the buttons for packs.</summary>
    public SceneObject btn_for_type_new_1,
        btn_for_type_new_2,
        btn_for_type_new_3,
        btn_for_type_new_5,
        btn_for_type_new_6,
        btn_for_type_new_7;

    public void checkShowBtn(int pack)
    {
        const int FirstDayOfMarks = 2;
        // Comes before the early return below, so marks lit for another kind go out even when none
        // are lit now.
        hideNew();
        int bought = SaveUtil.loadPackSellCount(pack);
        bool isOffered = bought < PacksADay && (pack != FoodPacks || Registry.Player.KnowsCamp);
        foreach (var (kind, key, _) in PackKeys)
            key?.Active = isOffered && kind == pack;
        // Marks appear only until the first pack of this kind is bought that day, and not before
        // player day 2.
        if (!isOffered || bought > 0 || Registry.PlayerDay < FirstDayOfMarks)
            return;
        SceneObject[] marks = pack switch
        {
            ShelterPacks => [btn_for_type_new_1, btn_for_type_new_3],
            SciencePacks => [btn_for_type_new_2],
            DrillPacks => [btn_for_type_new_5],
            _ => [],
        };
        foreach (var mark in marks)
            mark.Active = true;
    }

    public void hideNew()
    {
        btn_for_type_new_1.Active = btn_for_type_new_2.Active = btn_for_type_new_3.Active = false;
        btn_for_type_new_5.Active = btn_for_type_new_6.Active = btn_for_type_new_7.Active = false;
    }
}
