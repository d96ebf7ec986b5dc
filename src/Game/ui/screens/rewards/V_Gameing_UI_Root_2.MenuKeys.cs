namespace EmberWilds;

// The buttons of achievements, collection book, diaries and pets, in the bar that folds out. The buttons of diaries
// and pets stay hidden, together with their parent, until the player has use for them
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The button that opens the achievements.</summary>
    public SceneObject UI_ACHIEVE_BTN_J;

    /// <summary>The button that opens the collection book.</summary>
    public SceneObject ui_honor_btn;
    public SceneObject btnDiary;

    public ref SceneObject DiaryKey => ref btnDiary;

    /// <summary>Shows the button that leads to the diaries when the player has found the first one.</summary>
    public void ShowDiaryKey()
    {
        if (!Registry.AreDiariesOpen)
            return;
        DiaryKey.Parent!.Active = true;
        Registry.Hud?.ArrangeMenuBar();
    }

    /// <summary>Shows the button that leads to the diaries if the player has found one.</summary>
    private void OfferDiaryKey()
    {
        DiaryKey.Parent!.Active = Registry.AreDiariesOpen && SaveUtil.IsFacilityOpen(System_Name_All.diary);
        if (Registry.AreDiariesOpen)
            Announce.To(initDiary);
    }

    /// <summary>Shows the button that leads to the pets when the player has one or knows the camp.</summary>
    private void OfferPetKey() =>
        PetKey.Object.Parent!.Active =
            SaveUtil.IsFacilityOpen(System_Name_All.pet) || Registry.Player.KnowsCamp;
}
