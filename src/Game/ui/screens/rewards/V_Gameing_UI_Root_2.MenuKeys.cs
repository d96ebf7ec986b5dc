namespace EmberWilds;

// Its keys in the bar that folds out. Those that come with time are shown and hidden by their parents
public partial class V_Gameing_UI_Root_2
{
    public SceneObject UI_ACHIEVE_BTN_J,
        ui_honor_btn,
        btnDiary;

    public void ShowDiaryKey()
    {
        if (!Registry.AreDiariesOpen)
            return;
        DiaryKey.Parent!.Active = true;
        Registry.Hud?.ArrangeMenuBar();
    }

    private void OfferDiaryKey()
    {
        DiaryKey.Parent!.Active = Registry.AreDiariesOpen && SaveUtil.IsFacilityOpen(System_Name_All.diary);
        if (Registry.AreDiariesOpen)
            Announce.To(initDiary);
    }

    private void OfferPetKey() =>
        PetKey.Object.Parent!.Active =
            SaveUtil.IsFacilityOpen(System_Name_All.pet) || Registry.Player.KnowsCamp;
}
