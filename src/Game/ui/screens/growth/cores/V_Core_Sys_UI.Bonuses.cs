/*
 * Shows two windows about the fitted cores: the sum of their bonuses, and the core sets with their
 * progress. Both take their figures from CoreBonuses for ShownSlots when they are opened. Rows and
 * cards are matched to bonuses and sets by index alone.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    public SceneObject coreAllInfoMain,
        coreAllInfoOpenBtn,
        coreAllInfoCloseBtn,
        Core_Epic_Main,
        Core_Epic_open_btn,
        Core_Epic_close_btn;

    /// <summary>
    /// One row for each entry of CoreBonuses.Of, in the same order. A bonus added there needs a row
    /// here too, or the index runs past the end.
    /// </summary>
    [Count(21)]
    public Label[] player_core_info_txt_title_arr,
        player_core_info_txt_val_arr;

    [Count(21)]
    public SceneObject[] player_core_info_lit_arr;

    public Image coreSumBody;

    [Count(5)]
    public Image[] coreSumClothes;
    public Label coreSumWearer;

    public Image coreSetBody;

    [Count(5)]
    public Image[] coreSetClothes;
    public Label coreSetWearer;

    /// <summary>
    /// The card at index 0 shows core_group_1, the last one core_group_18: the length of this array
    /// decides which sets are looked up.
    /// </summary>
    [Count(18)]
    public CoreSetCard[] epicTxtList;
    public Label Core_Epic_fitted,
        Core_Epic_awake;
    public Bar Core_Epic_whole;

    private WindowDoor SumDoor => new(coreAllInfoMain, coreAllInfoCloseBtnClick, Door.ClosesOnBackKey);
    private WindowDoor SetDoor => new(Core_Epic_Main, closeCoreEpic, Door.ClosesOnBackKey);

    public void openPlayerInfoClick(SceneObject? btn)
    {
        if (!SumDoor.Open())
            return;
        ShowWearer(new(coreSumBody, coreSumClothes), coreSumWearer);
        foreach (var (row, bonus) in CoreBonuses.Of(ShownSlots).Index())
        {
            // For followers, a kind that Idle.IsCoreOfHero accepts doesn't count: its row shows a
            // dash and stays dim. A kind that counts but has a rate of 0 is dim too, yet keeps its
            // number.
            bool counts = !(IsForFollowers && Idle.IsCoreOfHero(bonus.Kind));
            player_core_info_txt_title_arr[row].Text = LangUtil.getStr(bonus.Title);
            player_core_info_txt_val_arr[row].Text = counts ? "+" + ClacUtil.PercentOf(bonus.Rate) : "-";
            player_core_info_lit_arr[row].Active = counts && bonus.Rate > 0;
            player_core_info_txt_val_arr[row].Alpha = player_core_info_lit_arr[row].Active ? 1 : 0.45f;
        }
    }

    public void coreAllInfoCloseBtnClick(SceneObject? btn) => SumDoor.Close(btn);

    public void openCoreEpic(SceneObject? btn)
    {
        SetDoor.Open();
        ShowWearer(new(coreSetBody, coreSetClothes), coreSetWearer);
        // Kept in an array, because the sets are used for the cards and again for the count of
        // active ones.
        CoreSet[] sets = [.. epicTxtList.Select((_, index) => CoreBonuses.Set(ShownSlots, index + 1))];
        foreach (var (card, set) in epicTxtList.Zip(sets))
            card.Show(set);
        Core_Epic_fitted.Text = $"{ShownSlots.getCurEqCoreCount()}";
        int awake = sets.Count(set => set.IsActive);
        Core_Epic_awake.Text = $"{awake}/{sets.Length}";
        // 9 active sets of 18 fill half the bar.
        Core_Epic_whole.Value = (float)awake / sets.Length;
    }

    public void closeCoreEpic(SceneObject? btn) => SetDoor.Close(btn);

    private void WireBonuses()
    {
        coreAllInfoOpenBtn.OnClick(openPlayerInfoClick);
        coreAllInfoCloseBtn.OnClick(coreAllInfoCloseBtnClick);
        Core_Epic_open_btn.OnClick(openCoreEpic);
        Core_Epic_close_btn.OnClick(closeCoreEpic);
    }
}
