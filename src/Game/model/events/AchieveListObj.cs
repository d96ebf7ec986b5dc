/*
 * Keeps the current level of each kind of achievement in curAchieveDict and saves it after a
 * change. The constructor reads the content records, takes the kinds from them, and then matches
 * the saved groups to those kinds by position. getNewAchieve moves a chain on to its next level,
 * and getAchieveReward pays out a level that was passed; both save at the end.
 * updateShowAchieveList sorts the levels into the display lists, which stay as they are until it
 * is called again.
 */
namespace EmberWilds;

/// <summary>The player's achievements: long goals in chains of levels, one chain for each kind.</summary>
public partial class AchieveListObj
{
    public const int PointsOfLevel = 10;

    private const string SaveKey = "Player_Achieve_cur_status";

    /// <summary>Empty places at the end of the save. A kind that is added later begins there at its first level.</summary>
    private const string RoomForMore = "tmp,1,0|tmp,1,0|tmp,1,0|tmp,1,0|tmp,1,0|tmp,1,0";

    /// <summary>The kinds in the order of the content's records, which is also the order of the save.</summary>
    public List<int> achieveTypeArr;
    public List<GDEAchieveRootData> allAchieveList;

    public Dictionary<int, AchieveCurInfo> curAchieveDict = [];

    public List<AchieveObj> progressAchieveList = [];

    public List<AchieveObj> overAchieveList = [];

    public List<AchieveObj> newAchieveList = [];

    public AchieveListObj()
    {
        allAchieveList = GdeRootUtil.getRootDataAll<GDEAchieveRootData>();
        achieveTypeArr = [.. allAchieveList.Select(row => row.type).Distinct()];
        SaveUtil.loadAchieveCountAbout();
        var saved = new SavedRecord("achievements", SaveUtil.ReadRecord(SaveKey));
        for (int i = 0; i < achieveTypeArr.Count; i++)
        {
            // The group is found by its position alone. Its first field isn't read here, which is
            // why the spare groups can hold "tmp" there; field 1 is the level and field 2 the
            // claimed levels.
            var record = saved.Group(i, separator: ',');
            int type = achieveTypeArr[i],
                level = Math.Max(1, record.Amount(1, otherwise: 1));
            // Without a record for the saved level, the kind's last record is used and caps the
            // level: a saved 6 in a chain that ends at 5 becomes 5.
            var row = Row(type, level) ?? LastRow(type);
            curAchieveDict[type] = new AchieveCurInfo(
                type,
                Math.Min(level, row.level),
                row,
                claimedLevels: record.Text(2)
            );
        }
    }

    private static GDEAchieveRootData? Row(int achieveKind, int level) =>
        GdeRootUtil.getRootData<GDEAchieveRootData>($"achieve{achieveKind}_{level}");

    private GDEAchieveRootData LastRow(int achieveKind) =>
        allAchieveList.FindLast(row => row.type == achieveKind)!;

    public AchieveCurInfo getAchieveCurInfoByType(int achieveKind) => curAchieveDict[achieveKind];

    public void saveAchieveCurStatus() =>
        SaveUtil.WriteRecord(
            SaveKey,
            string.Concat(achieveTypeArr.Select(type => curAchieveDict[type].printSaveKey() + "|"))
                + RoomForMore
        );

    /// <summary>
    /// The passed levels are 1 to curLevel - 1. At level 4 with 1 and 3 claimed, level 2 remains,
    /// so this is true; at level 1 the range is empty.
    /// </summary>
    public bool HasReward =>
        curAchieveDict.Values.Any(info =>
            Enumerable.Range(1, info.curLevel - 1).Except(info.hasGetRewardList).Any()
        );

    /// <summary>The caller must check that the reward can be claimed.</summary>
    public void getAchieveReward(GDEAchieveRootData row)
    {
        string[] rewards = [row.reward_str_1, row.reward_str_2, row.reward_str_3];
        for (int i = 0; i < rewards.Length; i++)
        {
            if (rewards[i] != Noted.NoReward && Util.ToItemObj(rewards[i]) is { } reward)
                Registry.Player.Bag.Gain(reward, $"领取成就奖励道具{i + 1}", goesToFrontOfBag: true);
        }
        curAchieveDict[row.type].getOneReward(row.level);
        saveAchieveCurStatus();
    }

    public void updateShowAchieveList()
    {
        progressAchieveList.Clear();
        overAchieveList.Clear();
        newAchieveList.Clear();
        foreach (var row in allAchieveList)
        {
            var info = curAchieveDict[row.type];
            // With isNew set and curLevel 3, level 1 goes to the over list, level 2 to the new
            // list and level 3 to the progress list; level 4 is in none. Clearing the flag moves
            // level 2 to the over list on the next call.
            if (info.isNew && info.curLevel == row.level + 1)
            {
                info.isNew = false;
                newAchieveList.Add(new AchieveObj(row, isOver: true));
            }
            else if (row.level < info.curLevel)
            {
                overAchieveList.Add(new AchieveObj(row, isOver: true));
            }
            else if (row.level == info.curLevel && !info.IsComplete)
            {
                progressAchieveList.Add(new AchieveObj(row, isOver: false));
            }
        }
    }

    public void getNewAchieve(int achieveKind, int curLevel)
    {
        // Without this test, a level gained in the chain that counts achievements would start
        // another count of achievements.
        if (achieveKind != AchieveKind.Achievements)
            check_Achieve_get_count();
        var info = curAchieveDict[achieveKind];
        // Held in a local because updateCurInfo may put the next level's record into info, while
        // the announcement is about the level just reached. It also stays as the record when the
        // chain has no next level.
        var reached = info.Record;
        Announce.To(() => Registry.Hud?.showGetNewAchieve(reached));
        info.updateCurInfo(curLevel + 1, Row(achieveKind, curLevel + 1) ?? reached);
        saveAchieveCurStatus();
    }
}
