/*
 * showMapNameTxt chooses the name of a chapter, a safe place or an abyss floor and shows it on a
 * banner that runs on real time. While that banner is up, PlaceMapName moves it clear of speech,
 * enemies and the hero, and may cut its time short. The private helpers look up the chapter's row
 * and put its name together.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <param name="whichName"><see cref="NameOfPlace"/> or <see cref="NameOfAbyssFloor"/>.</param>
    public void showMapNameTxt(int whichName)
    {
        int map = Registry.Player.getCurMapId();
        if (map is MapId.BusStop or MapId.DispatchRoom || Registry.IsVisiting || ModeTraits.HidesPlaceName)
            return;
        mapNameTxt.Text = whichName == NameOfAbyssFloor ? NameOfFloor() : NameOfChapter(map);
        // A map without a chapter row gives an empty name, and then no banner comes.
        if (mapNameTxt.Text.Length > 0)
            mapNameBg.Show(seconds: map is MapId.Camp or MapId.Shelter ? 3 : 4, onRealTime: true);
    }

    /// <summary>
    /// The black cover counts as well, even before a name is shown.
    /// </summary>
    public static bool IsPlaceBeingNamed =>
        Registry.BlackCover is { Object.ActiveInHierarchy: true }
        || Registry.Hud is { mapNameBg.Object.ActiveInHierarchy: true };

    private void PlaceMapName()
    {
        const float below = -112,
            above = 150,
            overSpeech = 22,
            halfWidth = 200,
            halfHeight = 26;
        if (!mapNameBg.Object.Active)
            return;
        // A spoken line of two rows reaches up to the usual place
        bool isSpeaking = SpeechText.Object.ActiveInHierarchy;
        // Speech can only push the name up: if foot and height came to -120, the name would go to
        // -98 instead of -112.
        float usual = isSpeaking ? Math.Max(below, SpeechFoot + storyTxtBg1.Height + overSpeech) : below;
        // Asks about the usual place even while the name is above; asking about its present place
        // would make it jump to and fro.
        bool isInTheWay = IsFoeInReach || HidesHero(usual, halfWidth, halfHeight);
        Put(mapNameBg.Object, new(0, isInTheWay ? above : usual));
        if (IsFoeInReach)
            mapNameBg.GoOnceSeenFor(seconds: 1); // enemies also come from above, so the name mustn't stay long
        // 0 seconds are reached at once, so the name starts to fade as soon as it would share the
        // upper place with a large banner.
        if (isInTheWay && largeBanners.IsShowing)
            mapNameBg.GoOnceSeenFor(seconds: 0);
    }

    private static string NameOfFloor() =>
        Registry.AbyssDifficulty == Difficulty.Normal
            ? LangUtil.getStr("无尽深渊第{0}层", $"{Registry.Player.NextAbyssFloor}")
            : LangUtil.getStr("噩梦深渊第{0}层", $"{Registry.Player.NextNightmareAbyssFloor}");

    /// <summary>
    /// The camp and the shelter have one row each; other maps have one per difficulty, such as
    /// chapter_2_5 for map 5 at difficulty 2.
    /// </summary>
    private static GDEChapterRootData? Chapter(int map) =>
        GdeRootUtil.getRootData<GDEChapterRootData>(
            map is MapId.Camp or MapId.Shelter
                ? $"chapter_{map}"
                : $"chapter_{Registry.Player.getCurDifficult()}_{map}"
        );

    private static string NumberOf(GDEChapterRootData chapter) =>
        MapId.IsChapter(chapter.chapter_id) ? LangUtil.getStr("第{0}章", $"{chapter.chapter_id}") + " " : "";

    private static string NameOfChapter(int map)
    {
        if (Chapter(map) is not { } chapter)
            return "";
        // The hint at what the chapter leads to disappears once the player has it.
        string goal = chapter.chapter_id switch
        {
            MapId.BrokenBridge when !Registry.Player.KnowsCamp => "（通关本章抵达营地）",
            MapId.MinePit when !Registry.Player.OwnsShelter => "（通关本章抵达避难所）",
            _ => "",
        };
        return NumberOf(chapter) + chapter.name + LangUtil.getStr(goal);
    }
}
