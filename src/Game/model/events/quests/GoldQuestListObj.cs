/*
 * Loads the gold board's quests and sorts them into three lists: in progress, reward waiting, and
 * claimed. Deeds are counted on the first list only; when one finishes a quest, all three lists
 * are rebuilt and the reward flags in Registry are set again. The full list keeps the table's
 * order, which ties saved progress to its quest. The constructor loads everything, then counts the
 * account's day without saving.
 */
namespace EmberWilds;

/// <summary>The quests of the gold board: goals that never expire.</summary>
public partial class GoldQuestListObj
{
    private const int MostQuests = 100;

    public List<GoldQuestObj> allGoldQuestList = [];

    public List<GoldQuestObj> proGoldQuestList = [];

    public List<GoldQuestObj> overGoldQuestList = [];

    public List<GoldQuestObj> rewardGoldQuestList = [];

    public GoldQuestListObj()
    {
        refreshList();
        checkLoginQuest(isSaveNow: false);
    }

    public void refreshList()
    {
        allGoldQuestList.Clear();
        var saved = new SavedRecord("gold quests", SaveUtil.loadGoldQuestAbout());
        foreach (var row in GdeRootUtil.Series<GDEGoldQuestRootData>("gold_quest_", MostQuests))
        {
            // The count before adding is the row's own index, 0 for the first. Saved progress is
            // matched by position, so a row inserted in the middle of the table would shift the
            // progress of those after it.
            var entry = saved.Group(allGoldQuestList.Count, separator: '_');
            allGoldQuestList.Add(
                new GoldQuestObj(row, curProgress: entry.Amount(0), rewardTaken: entry.Amount(1))
            );
        }
        updateShowQuestList();
    }

    public void checkLoginQuest(bool isSaveNow)
    {
        // With no quest in progress, both the count and the save are skipped.
        if (proGoldQuestList.Count > 0)
            CountDeed(GoldQuestKind.DayOfAccount, Registry.PlayerDay, isSaveNow);
    }

    public void updateShowQuestList()
    {
        // These lists share their quest objects with the full list, so clearing them loses no
        // progress.
        proGoldQuestList.Clear();
        overGoldQuestList.Clear();
        rewardGoldQuestList.Clear();
        foreach (var quest in allGoldQuestList)
            addObjToList(quest);
        MarkGroups();
    }

    public bool addObjToList(GoldQuestObj goldQuestObj)
    {
        // The claimed flag is tested first, since a claimed quest that has reached its goal would
        // otherwise show up as waiting again.
        var list =
            goldQuestObj.RewardTaken == 1 ? overGoldQuestList
            : goldQuestObj.IsReached ? rewardGoldQuestList
            : proGoldQuestList;
        list.Add(goldQuestObj);
        // True only if the quest has a reward to claim.
        return list == rewardGoldQuestList;
    }

    /// <summary>Notes which groups have a reward to claim.</summary>
    private void MarkGroups()
    {
        // Reads the reward list, so it must run after the sorting. Each flag is assigned anew,
        // which also turns it off once a group's last reward is claimed.
        Registry.HasGoldRewardForSkins = HasReward(GoldQuestGroup.Skins);
        Registry.HasGoldRewardForPets = HasReward(GoldQuestGroup.Pets);
        Registry.HasGoldRewardForCraftsmen = HasReward(GoldQuestGroup.Craftsmen);
        Registry.HasGoldRewardForGems = HasReward(GoldQuestGroup.Gems);
        Registry.HasGoldRewardForKits = HasReward(GoldQuestGroup.Kits);
        Registry.HasGoldRewardForCores = HasReward(GoldQuestGroup.Cores);
        Registry.HasGoldRewardForMechs = HasReward(GoldQuestGroup.Mechs);
        Registry.HasGoldRewardForWings = HasReward(GoldQuestGroup.Wings);

        bool HasReward(int group) => rewardGoldQuestList.Exists(q => q.Record.group == group);
    }

    /// <param name="questKind">A <see cref="GoldQuestKind"/>.</param>
    /// <param name="chapterPriceOrDay">
    /// The chapter that was reached, the price that was paid, or the player's day. Other kinds just count one more.
    /// </param>
    public void CountDeed(int questKind, int chapterPriceOrDay = 0, bool isSave = true) =>
        check_one_quest_pro(questKind, chapterPriceOrDay, isSave);

    public void check_one_quest_pro(int questKind, int chapterPriceOrDay = 0, bool isSave = true)
    {
        bool isAnyOver = false;
        foreach (var quest in proGoldQuestList)
        {
            // Count stands to the right of |=, so it runs for each matching quest even after one
            // has finished. Deeds done before a group opens aren't counted for it.
            if (quest.Record.type == questKind && !quest.IsReached && IsOpen(quest.Record.group))
                isAnyOver |= quest.Count(chapterPriceOrDay);
        }
        // Rebuilding waits until the loop has ended, because changing the list during foreach
        // would throw.
        if (isAnyOver)
            updateShowQuestList();
        // Saves even if no quest finished, as progress may have moved.
        if (isSave)
            SaveUtil.saveGoldQuestAbout();
    }

    /// <summary>Whether the quests of a group count yet.</summary>
    private static bool IsOpen(int group)
    {
        // A level equal to the limit already opens a group. Kits, cores, mechs and wings also need
        // their update to be out, and an unknown group stays closed.
        int level = Registry.Player.curLevel;
        return group switch
        {
            GoldQuestGroup.Skins or GoldQuestGroup.Pets or GoldQuestGroup.Craftsmen => true,
            GoldQuestGroup.Gems => level >= Consts.GemsOpenAt,
            GoldQuestGroup.Kits => Registry.IsKitUpdateOut && level >= Consts.KitsOpenAt,
            GoldQuestGroup.Cores => Registry.IsCoreUpdateOut && level >= Consts.CoresOpenAt,
            GoldQuestGroup.Mechs => Registry.IsMechUpdateOut && level >= Consts.MechOpensAt,
            GoldQuestGroup.Wings => Registry.IsWingUpdateOut && level >= Consts.WingsOpenAt,
            _ => false,
        };
    }
}
