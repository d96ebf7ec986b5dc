namespace EmberWilds;

// Its keys in the bar that folds out. Those that come with time are shown and hidden by their parents
public partial class V_Gameing_UI_Root_2
{
    /// <summary>Opens the achievements.</summary>
    public SceneObject UI_ACHIEVE_BTN_J;

    /// <summary>Opens the collection book.</summary>
    public SceneObject ui_honor_btn;
    public SceneObject btnDiary;

    public ref SceneObject DiaryKey => ref btnDiary;

    /// <summary>Shows the key to the diaries once he has found one.</summary>
    public void ShowDiaryKey()
    {
        if (!Registry.AreDiariesOpen)
            return;
        DiaryKey.Parent!.Active = true;
        Registry.Hud?.ArrangeMenuBar();
    }

    /// <summary>Shows the key to the diaries if he has found one.</summary>
    private void OfferDiaryKey()
    {
        DiaryKey.Parent!.Active = Registry.AreDiariesOpen && SaveUtil.IsFacilityOpen(System_Name_All.diary);
        if (Registry.AreDiariesOpen)
            Announce.To(initDiary);
    }

    /// <summary>Shows the pets' key once he has one, or knows the camp.</summary>
    private void OfferPetKey() =>
        PetKey.Object.Parent!.Active =
            SaveUtil.IsFacilityOpen(System_Name_All.pet) || Registry.Player.KnowsCamp;
}
