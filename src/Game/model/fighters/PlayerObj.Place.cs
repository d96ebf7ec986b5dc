namespace EmberWilds;

public partial class PlayerObj
{
    private const string EndReached = "is_last_chapter_won";

    public void setCurAreaType(Player_in_area_type type) => cur_area_type = type;

    public Player_in_area_type getCurAreaType() => cur_area_type;

    /// <param name="isSaveNow">Whether to save the place now; otherwise the caller does.</param>
    public void setCurAreaId(Player_in_area_id id, bool isSaveNow)
    {
        cur_area_id = id;
        SavePlace(isSaveNow);
    }

    public Player_in_area_id getCurAreaId() => cur_area_id;

    public void setCurAreaSavePointId(int id, bool isSaveNow = true)
    {
        cur_area_save_point_id = id;
        SavePlace(isSaveNow);
    }

    public int getCurAreaSavePointId() => cur_area_save_point_id;

    public void setCurMapId(int id, bool isSaveNow = false)
    {
        cur_map_id = id;
        SavePlace(isSaveNow);
    }

    /// <summary>
    /// The map on which the player is (<see cref="MapId"/>). Once a chapter's boss is dead, it is the map to which he
    /// goes next.
    /// </summary>
    public int getCurMapId() => cur_map_id;

    public void setCurDifficult(int number, bool isSaveNow = false)
    {
        curDifficult = number;
        SavePlace(isSaveNow);
    }

    public int getCurDifficult() => curDifficult;

    public int getCurDifficultProcessId() => HighestOpenDifficulty;

    public Reached Reached => new(KnowsCamp, OwnsShelter, HighestOpenDifficulty, NextChapter);

    /// <summary>Whether the player can be sent home.</summary>
    public bool HasHome => KnowsCamp || OwnsShelter;

    public void OpenShelter()
    {
        SaveUtil.OpenFacility(System_Name_All.baseCity);
        if (OwnsShelter)
            return;
        OwnsShelter = true;
        OwnRank.CheckForPromotion();
    }

    private static void SavePlace(bool isSaveNow)
    {
        if (isSaveNow)
            SaveUtil.SavePlaceAndProgress();
    }

    /// <summary>
    /// Progress moves one chapter at a time, and on the highest difficulty only. The caller saves the place.
    /// </summary>
    /// <param name="upTo">The last chapter that can open now.</param>
    public void OpenNextChapter(int upTo) => setChapterProcessId(upTo);

    public void setChapterProcessId(int upTo)
    {
        if (NextChapter >= upTo || curDifficult != HighestOpenDifficulty)
            return;
        int finished = NextChapter++;
        int difficulty = curDifficult;
        MyHttpUtil.updateChapterRank(difficulty, finished);
        MyHttpUtil.ReportStep($"map#chapter#{difficulty}_{finished}");
        OwnRank?.CheckForPromotion();

        int open = Util.ChaptersOn(difficulty);
        if (NextChapter <= open)
            return;
        NextChapter = open;
        bool isLast = difficulty == Consts.LastDifficulty;
        if (isLast && !Util.MarkFirstTime(EndReached))
            return;
        if (isLast)
            Registry.Hud?.ShowEndReached();
        MyHttpUtil.TellEveryone(thing: null, NoticeKind.DifficultyCleared, $"{difficulty}");
        OpenDifficulty(HighestOpenDifficulty + 1, isEarned: true);
    }

    /// <param name="isEarned">Whether the player has won the difficulty before it.</param>
    public void setCurDifficultProcessId(int id, bool isEarned)
    {
        if (HighestOpenDifficulty >= id || id > Consts.LastDifficulty)
            return;
        (HighestOpenDifficulty, NextChapter) = (id, 1);
        SaveUtil.SavePlaceAndProgress();
        if (isEarned)
        {
            Registry.Hud?.TellOfNewDifficulty();
            Achievements.check_difficult_clear();
        }
        Titles.NoteChange(TitleKind.DifficultiesCleared);
    }

    public void OpenDifficulty(int id, bool isEarned) => setCurDifficultProcessId(id, isEarned);

    /// <summary>Whether the player has reached the end of the story.</summary>
    public static bool HasReachedEnd => !Util.HasNeverHappened(EndReached);

    /// <summary>The hardest chapter that the player has won, as the chapters' ranking counts it; chapter 0 = none.</summary>
    public (int Difficulty, int Chapter) HardestWon =>
        HasReachedEnd ? (HighestOpenDifficulty, NextChapter)
        : NextChapter > 1 ? (HighestOpenDifficulty, Reached.LastWon)
        : (HighestOpenDifficulty - 1, Reached.LastWon);

    /// <summary>
    /// Returns the furthest open chapter of a difficulty; 0 if the difficulty isn't open. If
    /// <paramref name="difficult"/> is 0, the highest open one counts.
    /// </summary>
    public int getChapterProcessId(int difficult = 0)
    {
        if (difficult == 0 || difficult == HighestOpenDifficulty)
            return NextChapter;
        return difficult < HighestOpenDifficulty ? Util.ChaptersOn(difficult) : 0;
    }

    /// <summary>Chooses <see cref="MyGameGolbal.AreaRecord"/>, which says which monsters and things the area has.</summary>
    public void updateCurAreaBaseSet(int areaKind)
    {
        string? key = areaKind switch
        {
            AreaKind.Chapter => $"hard1_map{cur_map_id}_{cur_area_id}_area_set",
            AreaKind.Abyss => "deep_hole_1000_area_set",
            AreaKind.Shelter => "hard1_map999_area0_area_set",
            AreaKind.Camp => "hard1_map998_area0_area_set",
            AreaKind.SpecialQuest => $"map{cur_map_id}_area_set",
            AreaKind.BrokenUpMeeting => "map500_mi_jing_a_area_set",
            AreaKind.Headquarters => "map500_mi_jing_b_area_set",
            AreaKind.LimitChallenge => "map700_ji_xian_area_set",
            AreaKind.Mine => "kuang_dong_1000_area_set",
            AreaKind.Forest or AreaKind.Other => "drop_null_area_set",
            AreaKind.Rescue => "map1300_ying_jiu_area_set",
            AreaKind.Graveyard => "map3600_mu_di_area_set",
            AreaKind.HuntArena or AreaKind.MeleeArena or AreaKind.GunArena => $"map{areaKind}_area_set",
            _ => null,
        };
        if (key == null)
            return;
        if (GdeRootUtil.getRootData<GDECurAreaSetRootData>(key) is { } area)
            Registry.AreaRecord = area;
        else
            Log.Error($"no area {key}: monsters and drops stay those of the last one");
    }

    public void ChooseAreaRecord(int areaKind) => updateCurAreaBaseSet(areaKind);

    public bool HasLeftFirstMap =>
        getCurMapId() > MapId.FirstChapter || getCurDifficultProcessId() > Difficulty.Normal;
}
