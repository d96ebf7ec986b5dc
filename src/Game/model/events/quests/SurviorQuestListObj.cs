namespace EmberWilds;

/// <summary>Missions on which the shelter's free survivors are sent.</summary>
public partial class SurviorQuestListObj
{
    /// <summary>The player's very first mission.</summary>
    private const string FirstMission = "survior_quest_2";

    /// <summary>All, in the order in which they came.</summary>
    public List<SurviorQuestObj> allSurviorQuestList = [];

    /// <inheritdoc cref="allSurviorQuestList"/>
    public ref List<SurviorQuestObj> Missions => ref allSurviorQuestList;

    /// <summary>By state, as of the last <see cref="updateShowSurviorQuestList"/>.</summary>
    public List<SurviorQuestObj> progressQuestList = [],
        unuseQuestList = [],
        rewardQuestList = [],
        overQuestList = [];

    /// <inheritdoc cref="unuseQuestList"/>
    public ref List<SurviorQuestObj> Offered => ref unuseQuestList;

    /// <summary>Missions offered at a time.</summary>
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

    /// <summary>No mission lasts longer than it says, even if the machine's clock was wrong when they set out.</summary>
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

    /// <summary>Sorts the missions by state, and notes whether a reward waits.</summary>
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

    /// <summary>What was paid out isn't saved either.</summary>
    public void ForgetClaimed()
    {
        Missions.RemoveAll(mission => mission.State == SurviorQuestObj.Claimed);
        updateShowSurviorQuestList();
    }

    /// <summary>True when the mission's reward waits.</summary>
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

    /// <summary>Offers other missions in place of those that nobody was sent on.</summary>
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
                rewards: Noted.None, // it rolls its own
                end: Noted.None,
                advertSeen: Noted.No
            );
            Missions.Add(mission);
            Offered.Add(mission);
        }
        SaveUtil.SaveMissions();
    }

    /// <summary>Looks who is back: <see cref="SurviorQuestObj.checkOverTime"/> for all that are on the way.</summary>
    public void checkSurviorQuestOverTime(bool settlesOverdue, GetTimeResultData? answer)
    {
        foreach (var mission in Missions)
        {
            if (mission.State == SurviorQuestObj.Running)
                mission.checkOverTime(settlesOverdue, answer);
        }
    }
}
