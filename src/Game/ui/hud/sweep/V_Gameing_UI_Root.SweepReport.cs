/*
 * Pays out a started sweep bit by bit and settles one that an earlier session left unfinished.
 * Each tick draws a few encounters, pays them, saves the bag with the rest of the list and redraws
 * the report. The tick that finds the list empty finishes the sweep. The first tick of all also
 * looks for a saved sweep and pays it in one go, without the window.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int SweepLinesAFrame = 4;
    private const float SettledToastSeconds = 3;

    public ScrollView uiRushChapterResultScrollView;

    private readonly SweepLog _sweepLog = new();

    private bool _hasSettledSweep;

    private bool IsSweeping =>
        is_rush_chapter_ing
        || is_rush_deep_hope_1000_ing
        || is_rush_monster_wave_ing
        || is_rush_miJingA_ing
        || is_rush_miJingB_ing
        || is_rush_kuang_dong_1000_ing
        || is_rush_ing;

    public void checkRushChapterResltTxt()
    {
        if (!IsSweeping)
            return;
        var payout = new SweepPayout(lastRushType, _sweepLog, ShowSweptItem);
        if (cur_rush_chapter_enemy_list.Count == 0)
            FinishSweep(payout);
        else
        {
            // Only encounters that wrote something count towards the limit, so silent ones are
            // passed over in the same call. One with several items counts once.
            for (int lines = 0; lines < SweepLinesAFrame && cur_rush_chapter_enemy_list.Count > 0; )
            {
                int encounter = TakeEncounter();
                if (
                    payout.Pay(
                        encounter,
                        SweepEvent.Of(encounter, lastRushType, curRushChapterBase, curRushAreaSet)
                    )
                )
                    lines++;
            }
            // Saved after the whole batch, so that the stored list no longer holds encounters
            // whose loot is in the bag.
            SaveSweep();
        }
        uiRushChapterResultLabel.Text = _sweepLog.Text;
        uiRushChapterResultScrollView.ScrollToStart();
    }

    public void closeRushBtnClick(SceneObject? btn = null)
    {
        // Does nothing if the report is already closed.
        if (!SweepResultWindow.Active)
            return;
        SweepResultWindow.Active = false;
        // Has to be checked before lastRushType is reset below.
        if (lastRushType is SweepKind.BrokenUpMeeting or SweepKind.Headquarters)
            Announce.To(() => Registry.RewardWindows?.updateMiJingView());
        lastRushType = SweepKind.NoneOpen;
        OpenWindows.Remove(closeRushBtnClick);
    }

    private void TickSweep()
    {
        if (!_hasSettledSweep)
            SettleUnfinishedSweep();
        checkRushChapterResltTxt();
    }

    /// <summary>
    /// Saves the loot and the remaining encounters together, so that the sweep can go on if the game ends now.
    /// </summary>
    private void SaveSweep()
    {
        SaveUtil.SavePlayerItemList();
        SaveUtil.SaveUnfinishedSweep(
            lastRushType,
            curRushChapterBase?.Key,
            curRushAreaSet?.Key,
            cur_rush_chapter_enemy_list
        );
    }

    private void SettleUnfinishedSweep()
    {
        _hasSettledSweep = true;
        var saved = SaveUtil.LoadUnfinishedSweep(); // the fields are in the order of SaveUtil.SaveUnfinishedSweep
        // If a new sweep has already started, its SaveSweep has replaced the old record, so there
        // is nothing left to settle.
        if (!saved.Has(0) || IsSweeping)
            return;
        SaveUtil.ForgetSweep(); // a damaged sweep must not come back at every start
        int kind = saved.Int(0);
        var chapter = GdeRootUtil.getRootData<GDEChapterRootData>(saved.Key(1));
        var drops = GdeRootUtil.getRootData<GDECurAreaSetRootData>(saved.Key(2));
        // Becomes null if no active quest has the saved key.
        Registry.ChosenSpecialQuest = ActiveQuestObj
            .All()
            .FirstOrDefault(quest => quest.Record.Key == saved.Text(4));
        // The log is thrown away and nothing is shown, since no report is open; the player sees
        // just the toast.
        var payout = new SweepPayout(kind, new(), _ => { });
        foreach (
            int encounter in new SavedRecord("encounters of a sweep", saved.Text(3), separator: ',').Amounts()
        )
            payout.Pay(encounter, SweepEvent.Of(encounter, kind, chapter, drops));
        payout.Finish();
        Announce.Toast("探索完成", SettledToastSeconds);
    }

    /// <summary>
    /// Draws the next encounter. The last one in the list is kept until the end, because it may be the boss or the
    /// loot.
    /// </summary>
    private int TakeEncounter()
    {
        var left = cur_rush_chapter_enemy_list;
        // With three left, this draws index 0 or 1, and index 2 waits.
        int encounter = left[left.Count == 1 ? 0 : Util.rndInt(0, left.Count - 1)];
        // Removes the first equal number, which may stand before the drawn one. Equal numbers are
        // alike, and the last entry keeps its place.
        left.Remove(encounter);
        return encounter;
    }

    private void FinishSweep(SweepPayout payout)
    {
        // If a flag stayed up, the next tick would find the empty list again and pay the end
        // rewards twice.
        is_rush_chapter_ing = is_rush_deep_hope_1000_ing = is_rush_monster_wave_ing = is_rush_ing = false;
        is_rush_miJingA_ing = is_rush_miJingB_ing = is_rush_kuang_dong_1000_ing = false;
        RewardWindows.IsAbyssBeingSwept = false;
        SweepResultCloseKey.Usable = true;
        OpenWindows.Add(closeRushBtnClick);
        SaveUtil.AllOrNothing(payout.Finish);
        // Forgotten only after Finish has run, so until then the record is there for the next
        // start to settle.
        SaveUtil.ForgetSweep();
    }
}
