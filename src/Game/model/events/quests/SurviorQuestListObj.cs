namespace EmberWilds;

/// <summary>The missions on which the shelter's free survivors are sent.</summary>
public partial class SurviorQuestListObj
{
    /// <summary>The player's very first mission.</summary>
    private const string FirstMission = "survior_quest_2";

    /// <summary>All missions, in the order in which they came.</summary>
    public List<SurviorQuestObj> allSurviorQuestList = [];

    /// <inheritdoc cref="allSurviorQuestList"/>
    public ref List<SurviorQuestObj> Missions => ref allSurviorQuestList;

    /// <summary>The missions by state: running, offered, with a reward to claim, and paid. <see cref="updateShowSurviorQuestList"/> sorts them.</summary>
    public List<SurviorQuestObj> progressQuestList = [],
        unuseQuestList = [],
        rewardQuestList = [],
        overQuestList = [];

    /// <summary>The missions that are offered.</summary>
    public ref List<SurviorQuestObj> Offered => ref unuseQuestList;

    /// <summary>How many missions are offered at a time.</summary>
    public int refreshCount = 3;

    public SurviorQuestListObj() => refreshList();

    public void refreshList()
    {
        Missions.Clear();
        foreach (string entry in SaveUtil.loadSurviorQuestAbout().Split('|'))
        {
            if (entry is not ("" or Noted.None))
                Load(new SavedRecord("mission", entry, separator: ','));
        }
        updateShowSurviorQuestList();
    }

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
            Log.Warn($"mission: the save names \"{saved.Text(0)}\", which there isn't");
    }

    /// <summary>Shortens missions that would last longer than their hours: the computer's clock was wrong when they began.</summary>
    public void CutEndsToLatest()
    {
        bool isAnyChanged = false;
        foreach (var mission in progressQuestList)
            isAnyChanged |= SavedWaits.CutToLatest(
                ref mission.EndsAt,
                latest: Registry.LastServerTime.AddHours(mission.Hours)
            );
        if (isAnyChanged)
            SaveUtil.SaveMissions();
    }

    /// <summary>Sorts the missions by state, and notes whether a reward can be claimed.</summary>
    public void updateShowSurviorQuestList()
    {
        foreach (
            var list in (List<SurviorQuestObj>[])[Offered, progressQuestList, rewardQuestList, overQuestList]
        )
            list.Clear();
        foreach (var mission in Missions)
            addObjToList(mission);
        Registry.HasMissionReward = rewardQuestList.Count > 0;
    }

    /// <summary>Removes the missions that were paid. They aren't saved either.</summary>
    public void ForgetClaimed()
    {
        Missions.RemoveAll(mission => mission.State == SurviorQuestObj.Claimed);
        updateShowSurviorQuestList();
    }

    /// <summary>Puts the mission into its list. Returns whether its reward can be claimed.</summary>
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

    /// <summary>Offers new missions in place of those that weren't started.</summary>
    public void genNewSurviorQuestList(bool isFirstEver)
    {
        Missions.RemoveAll(m => m.State == SurviorQuestObj.Offered);
        Offered.Clear();
        for (int i = 0; i < refreshCount; i++)
        {
            string key = i == 0 && isFirstEver ? FirstMission : SaveUtil.NextRolled(RolledAhead.Mission);
            var mission = new SurviorQuestObj(
                GdeRootUtil.Needed<GDEQuestRootData>(key),
                SurviorQuestObj.Offered,
                rewards: Noted.None, // the mission rolls its own rewards
                end: Noted.None,
                advertSeen: Noted.No
            );
            Missions.Add(mission);
            Offered.Add(mission);
        }
        SaveUtil.SaveMissions();
    }

    /// <summary>Checks all running missions for their end: see <see cref="SurviorQuestObj.checkOverTime"/>.</summary>
    public void checkSurviorQuestOverTime(bool settlesOverdue, GetTimeResultData? answer)
    {
        foreach (var mission in Missions)
        {
            if (mission.State == SurviorQuestObj.Running)
                mission.checkOverTime(settlesOverdue, answer);
        }
    }
}
