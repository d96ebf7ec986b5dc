namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class V_Gameing_UI_Root_2
{
    public ref Button PetKey => ref UI_PET_BTN;

    public ref SceneObject DiaryKey => ref btnDiary;

    /// <summary>Small keys beside the bag's, each there only while something waits.</summary>
    public ref Grid NewsKeys => ref UI_MINI_Btn_Grid;

    public ref SceneObject PetWindow => ref uiPetListMain;

    /// <inheritdoc cref="surviorQuestMain"/>
    public ref SceneObject MissionWindow => ref surviorQuestMain;

    /// <inheritdoc cref="mapQuestMain"/>
    public ref SceneObject MapQuestPanel => ref mapQuestMain;

    /// <summary>The panel with the map's quests isn't folded away.</summary>
    public ref bool IsMapQuestShown => ref isMapQuestCurOpen;

    /// <summary>No other window is open below the next list, so it is the one for which the HUD steps aside.</summary>
    public ref bool IsNextRewardListAlone => ref isShoeGetRewardWin;

    /// <summary>After a death, a window shows one of the things that would help.</summary>
    public void SuggestPackOrGuide() => openDeadFllowerAlert();

    /// <inheritdoc cref="is_rush_deep_hole_1000_repair_ing"/>
    public ref bool IsAbyssBeingSwept => ref is_rush_deep_hole_1000_repair_ing;

    /// <inheritdoc cref="resetMapQuest"/>
    public void ShowMapQuests() => resetMapQuest();

    /// <inheritdoc cref="showAchieveMini"/>
    public void ShowAchievementKey() => showAchieveMini();

    /// <inheritdoc cref="openDeepHole1000"/>
    public void OpenOrCloseAbyss() => openDeepHole1000();

    /// <inheritdoc cref="openMp3"/>
    public void OpenJukebox(SceneObject? btn, bool offersBagRecords) => openMp3(btn, offersBagRecords);
}
