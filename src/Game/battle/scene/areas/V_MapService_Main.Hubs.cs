namespace EmberWilds;

// What becomes open when the player visits the camp or the shelter for the first time
public partial class V_MapService_Main
{
    /// <summary>The mark in the save that the player has been to the shelter.</summary>
    public const string ShelterSeen = "is_view_baseCity";

    /// <summary>
    /// A player who stands in a shelter and isn't a guest owns it, even if his save has lost the note about that.
    /// </summary>
    private static bool OpensShelter()
    {
        if (Registry.Player.getCurMapId() != MapId.Shelter || Registry.IsVisiting)
            return false;
        bool isFirstVisit = Util.MarkFirstTime(ShelterSeen);
        if (!isFirstVisit)
            OpenCamp(); // the way here has led through the camp
        if (Registry.Player.OwnsShelter && !isFirstVisit)
            return false;
        Registry.Player.OpenShelter();
        Registry.Hud.openBaseCityAbout();
        ShowKeysOfHub();
        return true;
    }

    private static bool OpensCamp() => Registry.Player.getCurMapId() == MapId.Camp && OpenCamp();

    private static bool OpenCamp()
    {
        if (Registry.Player.KnowsCamp)
            return false;
        SaveUtil.OpenFacility(System_Name_All.camp);
        Registry.Player.KnowsCamp = true;
        Registry.Player.OwnRank.CheckForPromotion();
        BringDiary();
        Registry.Hud.initCampAbout();
        ShowKeysOfHub();
        return true;
    }

    /// <summary>A player misses the diary if he quits after the first boss's death, so he gets it here.</summary>
    private static void BringDiary()
    {
        if (SaveUtil.IsFacilityOpen(System_Name_All.diary))
            return;
        StoryCues.SaveWhatItOpens(StoryId.Diary);
        Announce.To(() => Registry.RewardWindows?.ShowDiaryKey());
    }

    private static void ShowKeysOfHub()
    {
        int map = Registry.Player.getCurMapId();
        Registry.Hud.ShowHubKeys(map);
        Registry.Hud.ShowEventKeys(map);
        Registry.Hud.LayOutKeys();
    }
}
