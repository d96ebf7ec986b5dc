/*
 * Starts a sweep and opens its report. openRushResult empties the window, lets BeginSweep choose
 * the chapter, the drops and the planned run, and then stores the run as a list of encounter
 * numbers. BeginSweep also raises one of the is_rush flags, and that flag makes the later ticks
 * pay out the list until FinishSweep lowers it. The kind, chapter, area set and list are shared
 * with the payout and with the saved record of the sweep.
 */
namespace EmberWilds;

// The start of a sweep: what the hero would meet, and what can drop there
public partial class V_Gameing_UI_Root
{
    /// <summary>The harder difficulty that the abyss and the mine have beside <see cref="Difficulty.Normal"/>.</summary>
    private const int NightmareTier = 2;

    /// <summary>The <see cref="SweepKind"/> of the open report.</summary>
    public int lastRushType;
    /// <summary>
    /// Gets an entry for each item shown, unmerged, while the cells of the grid add up equal keys.
    /// </summary>
    public List<CollectObj> view_over_list = [];

    /// <summary><see cref="Encounter"/>s without a line in the report yet.</summary>
    public List<int> cur_rush_chapter_enemy_list = [];

    /// <summary>
    /// Stays null for the two secret realms, special quests and the graveyard.
    /// </summary>
    public GDEChapterRootData? curRushChapterBase;

    public GDECurAreaSetRootData? curRushAreaSet;

    /// <summary>Which sort of report is being written.</summary>
    public bool is_rush_chapter_ing,
        is_rush_deep_hope_1000_ing,
        is_rush_monster_wave_ing,
        is_rush_miJingA_ing,
        is_rush_miJingB_ing,
        is_rush_kuang_dong_1000_ing,
        // the report of a special quest or the graveyard
        is_rush_ing;

    public SceneObject uiRushChapterResultMain;

    /// <summary>
    /// A ref to the field above, so both names read and write the same value.
    /// </summary>
    public ref SceneObject SweepResultWindow => ref uiRushChapterResultMain;

    public Panel uiRushChapterResultMain_Panel;
    public Label uiRushResulTitleLabel;

    public Label uiRushChapterResultLabel;

    public Button rush_chapter_result_close_btn;

    public ref Button SweepResultCloseKey => ref rush_chapter_result_close_btn;

    public Grid rushResultOverGrid;

    public Image rushResultPlace,
        rushResultMotor;

    /// <param name="sweepKind">Any number but a <see cref="SweepKind"/> opens an empty report.</param>
    public void RunSweep(int sweepKind) => openRushResult(sweepKind);

    /// <summary>
    /// The order matters: BeginSweep needs the chapter cleared before it, and ShowSweptPlace,
    /// SaveSweep and the quest report read what it has set.
    /// </summary>
    public void openRushResult(int sweepKind)
    {
        lastRushType = sweepKind;
        curRushChapterBase = null;
        view_over_list.Clear();
        ShowEmptyReport(sweepKind);
        var run = BeginSweep(sweepKind);
        ShowSweptPlace();
        // Extras stand at the end of this list. TakeEncounter relies on that when it keeps the
        // last entry, such as the boss, until the others are drawn.
        cur_rush_chapter_enemy_list = [.. run.Encounters];
        // Saved before anything is paid, so a game that ends now can still settle the whole run at
        // the next start.
        SaveSweep();
        SweepProgress.Report(sweepKind, run, curRushChapterBase?.chapter_id ?? 0);
    }

    private void WireSweep() => SweepResultCloseKey.OnClick(closeRushBtnClick);

    private void ShowSweptPlace()
    {
        // A sweep without a chapter shows the picture of chapter_999, which the shelter raid also
        // uses.
        var place = curRushChapterBase ?? GdeRootUtil.Needed<GDEChapterRootData>("chapter_999");
        rushResultPlace.Art = ChapterLooks.Large(place.img_id);
        ShelterLooks.ShowWornLook(rushResultMotor, SkinGroup.Motorcycle);
    }

    private void ShowEmptyReport(int sweepKind)
    {
        Audio_Util.Play("ui_alert");
        // The abyss, the mine and special quests share the last arm.
        var (title, depth) = sweepKind switch
        {
            SweepKind.Chapter => ("快速探索", 781),
            SweepKind.ShelterRaid => ("战利品报告", 711),
            SweepKind.BrokenUpMeeting => ("快速探索", 711),
            SweepKind.Headquarters => ("快速探索总部", 711),
            SweepKind.Graveyard => ("快速探索", 1511),
            _ => ("快速探索", 811),
        };
        uiRushResulTitleLabel.Text = LangUtil.getStr(title);
        uiRushChapterResultMain_Panel.Depth = depth;
        SweepResultWindow.Active = true;
        // The report can't be closed while encounters are being paid; FinishSweep makes the key
        // usable again.
        SweepResultCloseKey.Usable = false;
        uiRushChapterResultLabel.Text = "";
        // The log, the best find and the cells outlive a report, so they have to be emptied or the
        // last sweep would show through.
        _sweepLog.Clear();
        (_bestRarity, sweepBest.Active) = (Rarity.White, false);
        SweepCells.Clear();
        SweepCells.LayOut();
    }

    private SweptRun BeginSweep(int sweepKind)
    {
        switch (sweepKind)
        {
            case SweepKind.Chapter:
                is_rush_chapter_ing = true;
                // A chapter must have been chosen before this kind of sweep starts.
                curRushChapterBase = Registry.ChosenChapter!.chapterBase!;
                DropAsIn($"hard1_map{curRushChapterBase.chapter_id}_area0_area_set");
                return SweptRun.Chapter(curRushChapterBase);
            case SweepKind.Abyss:
                return BeginAbyssSweep();
            case SweepKind.ShelterRaid:
                is_rush_monster_wave_ing = true;
                curRushChapterBase = GdeRootUtil.Needed<GDEChapterRootData>("chapter_999");
                DropAsIn("hard1_map999_area0_area_set");
                // Waves times monsters in a wave: 3 waves of 40 give 120 monsters. With no waves
                // left the list is empty, and the next tick goes straight to the finish.
                return new()
                {
                    Monsters =
                        Registry.ShelterRaid!.WavesNotYetLooted
                        * Registry.Account.ShelterRecord!.monster_wave_count,
                };
            case SweepKind.BrokenUpMeeting:
                is_rush_miJingA_ing = true;
                DropAsIn("map500_mi_jing_a_area_set");
                return SweptRun.BrokenUpMeeting;
            case SweepKind.Headquarters:
                is_rush_miJingB_ing = true;
                DropAsIn("map500_mi_jing_b_area_set");
                return SweptRun.Headquarters;
            case SweepKind.Mine:
                return BeginMineSweep();
            // No area set is chosen here, because the encounters of these runs have fixed drop
            // keys or none.
            case SweepKind.SpecialQuest or SweepKind.Graveyard:
                is_rush_ing = true;
                return sweepKind == SweepKind.Graveyard ? SweptRun.Graveyard : SweptRun.SpecialQuest;
            default:
                return new();
        }
    }

    private SweptRun BeginAbyssSweep()
    {
        is_rush_deep_hope_1000_ing = true;
        // Stays true until FinishSweep clears it.
        RewardWindows.IsAbyssBeingSwept = true;
        curRushChapterBase = GdeRootUtil.Needed<GDEChapterRootData>("deep_hole_1000_one");
        DropAsIn("deep_hole_1000_area_set");
        int nextFloorOnNormal = Registry.Player.NextAbyssFloor;
        // The chosen difficulty decides how many floors count, while the extra elites depend on
        // the normal floor in both cases.
        int nextFloor =
            Registry.AbyssDifficulty == NightmareTier
                ? Registry.Player.NextNightmareAbyssFloor
                : nextFloorOnNormal;
        // With 151 as the next floor in both, 150 floors are cleared and count as 130 + 20 / 5 =
        // 134, and 151 - 131 = 20 elites are added.
        return SweptRun.Abyss(curRushChapterBase, nextFloor, nextFloorOnNormal);
    }

    private SweptRun BeginMineSweep()
    {
        is_rush_kuang_dong_1000_ing = true;
        curRushChapterBase = GdeRootUtil.Needed<GDEChapterRootData>("kuang_dong_1000_one");
        DropAsIn("kuang_dong_1000_area_set");
        int nextFloorOnNormal = Registry.Account.NextMineFloor;
        int nextFloor =
            Registry.MineDifficulty == NightmareTier
                ? Registry.Account.NextNightmareMineFloor
                : nextFloorOnNormal;
        // With 171 next on nightmare and 206 on normal, 170 cleared floors count as 150 + 20 / 5 =
        // 154, and 206 - 201 = 5 elites are added. Crates and search spots are left out.
        return SweptRun.Mine(curRushChapterBase, nextFloor, nextFloorOnNormal);
    }

    private void DropAsIn(string areaSet) =>
        curRushAreaSet = GdeRootUtil.Needed<GDECurAreaSetRootData>(areaSet);
}
