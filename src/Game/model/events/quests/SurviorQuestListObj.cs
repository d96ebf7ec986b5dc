/*
 * Owns the missions and sorts them by state into four lists for display. Missions is the full set;
 * the other lists are views that updateShowSurviorQuestList rebuilds from it. Missions come from
 * the save through refreshList or are newly offered by genNewSurviorQuestList.
 * checkSurviorQuestOverTime passes the time check to the running ones, and a mission that ends
 * there has the views rebuilt.
 */
namespace EmberWilds;

/// <summary>The missions on which the shelter's free survivors are sent.</summary>
public partial class SurviorQuestListObj
{
    private const string FirstMission = "survior_quest_2";

    public List<SurviorQuestObj> allSurviorQuestList = [];

    public ref List<SurviorQuestObj> Missions => ref allSurviorQuestList;

    public List<SurviorQuestObj> progressQuestList = [],
        unuseQuestList = [],
        rewardQuestList = [],
        overQuestList = [];

    public ref List<SurviorQuestObj> Offered => ref unuseQuestList;

    public int refreshCount = 3;

    public SurviorQuestListObj() => refreshList();

    public void refreshList()
    {
        Missions.Clear();
        foreach (string entry in SaveUtil.loadSurviorQuestAbout().Split('|'))
        {
            // Missions are split by '|' and their fields by ','. Empty entries and the mark for
            // none are skipped, so an empty save gives an empty list.
            if (entry is not ("" or Noted.None))
                Load(new SavedRecord("mission", entry, separator: ','));
        }
        updateShowSurviorQuestList();
    }

    /// <summary>
    /// The fields are key, state, rewards, end and advert mark, in this order. A key without a data
    /// row is logged and skipped, so the other missions still load.
    /// </summary>
    private void Load(SavedRecord saved)
    {
        if (GdeRootUtil.getRootData<GDEQuestRootData>(saved.Text(0)) is { } row)
            Missions.Add(
                new SurviorQuestObj(
                    row,
                    state: saved.Amount(1, SurviorQuestObj.Offered),
                    rewards: saved.Text(2),
                    end: saved.Text(3),
                    advertSeen: saved.Text(4)
                )
            );
        else
            Log.Warn($"mission: the save names \"{saved.Text(0)}\", which doesn't exist");
    }

    /// <summary>Shortens missions that would last longer than their hours: the computer's clock was wrong when they began.</summary>
    public void CutEndsToLatest()
    {
        bool isAnyChanged = false;
        // The latest end is the last server time plus the mission's hours: at 10:00 a mission of 4
        // hours may end at 14:00 at the latest.
        foreach (var mission in progressQuestList)
            isAnyChanged |= SavedWaits.CutToLatest(
                ref mission.EndsAt,
                latest: Registry.LastServerTime.AddHours(mission.Hours)
            );
        if (isAnyChanged)
            SaveUtil.SaveMissions();
    }

    public void updateShowSurviorQuestList()
    {
        // All four are emptied together because addObjToList only appends; without this, each
        // rebuild would list the missions twice.
        foreach (
            var list in (List<SurviorQuestObj>[])[Offered, progressQuestList, rewardQuestList, overQuestList]
        )
            list.Clear();
        foreach (var mission in Missions)
            addObjToList(mission);
        Registry.HasMissionReward = rewardQuestList.Count > 0;
    }

    public void ForgetClaimed()
    {
        Missions.RemoveAll(mission => mission.State == SurviorQuestObj.Claimed);
        updateShowSurviorQuestList();
    }

    /// <summary>
    /// Returns true only for a finished mission, whose reward is waiting. A state outside the four
    /// cases goes into no list.
    /// </summary>
    public bool addObjToList(SurviorQuestObj surviorQuestObj)
    {
        switch (surviorQuestObj.State)
        {
            case SurviorQuestObj.Offered:
                Offered.Add(surviorQuestObj);
                break;
            case SurviorQuestObj.Running:
                progressQuestList.Add(surviorQuestObj);
                break;
            case SurviorQuestObj.Finished:
                rewardQuestList.Add(surviorQuestObj);
                return true;
            case SurviorQuestObj.Claimed:
                overQuestList.Add(surviorQuestObj);
                break;
        }
        return false;
    }

    public void genNewSurviorQuestList(bool isFirstEver)
    {
        // Only missions still on offer are replaced; running, finished and claimed ones stay.
        Missions.RemoveAll(m => m.State == SurviorQuestObj.Offered);
        Offered.Clear();
        for (int i = 0; i < refreshCount; i++)
        {
            // The very first offer starts with a fixed mission and takes no roll for it: with a
            // refreshCount of 3, only the other two are rolled.
            string key = i == 0 && isFirstEver ? FirstMission : SaveUtil.NextRolled(RolledAhead.Mission);
            var mission = new SurviorQuestObj(
                GdeRootUtil.Needed<GDEQuestRootData>(key),
                SurviorQuestObj.Offered,
                rewards: Noted.None, // the mission rolls its own rewards
                end: Noted.None,
                advertSeen: Noted.No
            );
            // Added to both lists, since the views aren't rebuilt here.
            Missions.Add(mission);
            Offered.Add(mission);
        }
        SaveUtil.SaveMissions();
    }

    public void checkSurviorQuestOverTime(bool settlesOverdue, GetTimeResultData? answer)
    {
        // Goes through Missions and not progressQuestList: with an answer at hand a mission can
        // end during the loop, which clears and refills progressQuestList, and changing a list
        // while it is enumerated throws.
        foreach (var mission in Missions)
        {
            if (mission.State == SurviorQuestObj.Running)
                mission.checkOverTime(settlesOverdue, answer);
        }
    }
}
