namespace EmberWilds;

// His first visit opens camp and shelter
public partial class V_MapService_Main
{
    /// <summary>The mark in the save that he has been to the shelter.</summary>
    public const string ShelterSeen = "is_view_baseCity";

    /// <summary>Whoever stands in it has a shelter, whatever his save has lost. A guest stands in somebody else's.</summary>
    private static bool OpensShelter()
    {
        if (Registry.Player.getCurMapId() != MapId.Shelter || Registry.IsVisiting)
            return false;
        bool isFirstVisit = Util.MarkFirstTime(ShelterSeen);
        if (!isFirstVisit)
            OpenCamp(); // the way here has led through it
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

    /// <summary>It lies in the dispatch room. Who quits between the first boss's death and the exit begins behind that room.</summary>
    private static void BringDiary()
    {
        if (SaveUtil.IsFacilityOpen(System_Name_All.diary))
            return;
        StoryCues.SaveWhatItOpens(StoryId.Diary);
        Announce.To(() => Registry.RewardWindows?.ShowDiaryKey());
    }

    /// <summary>The journey has laid them out for somebody who hadn't come so far yet.</summary>
    private static void ShowKeysOfHub()
    {
        int map = Registry.Player.getCurMapId();
        Registry.Hud.ShowHubKeys(map);
        Registry.Hud.ShowEventKeys(map);
        Registry.Hud.LayOutKeys();
    }
}
