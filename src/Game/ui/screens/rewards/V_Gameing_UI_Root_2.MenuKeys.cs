namespace EmberWilds;

// The buttons of diaries and pets stay hidden, together with their parent, until the player has use for them
public partial class V_Gameing_UI_Root_2
{
    public SceneObject UI_ACHIEVE_BTN_J;

    /// <summary>The button that opens the collection book.</summary>
    public SceneObject ui_honor_btn;
    public SceneObject btnDiary;

    public ref SceneObject DiaryKey => ref btnDiary;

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
