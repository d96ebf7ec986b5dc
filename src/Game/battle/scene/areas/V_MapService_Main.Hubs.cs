namespace EmberWilds;

// What becomes open when the player visits the camp or the shelter for the first time
public partial class V_MapService_Main
{
    /// <summary>The mark in the save that the player has been to the shelter.</summary>
    public const string ShelterSeen = "is_view_baseCity";

    /// <summary>Gives the player the shelter in which he stands, unless he is a guest.</summary>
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

    /// <summary>Gives the diary to a player who has missed it, because he quit after the first boss's death.</summary>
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
