/*
 * Brings quests up to date that ask for a state, such as a level, a floor or owned skins, rather
 * than for counted deeds. The full check gathers the present values, passes each to NoteBest, and
 * then runs CheckLevelQuests and CountSkins. It needs the player and the account to be loaded, and
 * does nothing once hasOver is set.
 */
namespace EmberWilds;

// Quests that ask for something that the account may have reached long before their day
public partial class Day7QuestListObj
{
    /// <summary>
    /// The number with which a quest asks for skins in their super form. <see cref="Rarity.Red"/> is the same number,
    /// so red skins count, too.
    /// </summary>
    private const int SuperForm = 7;

    public void CountReached() => check_one_quest_progress_for_skip_day();

    public void check_one_quest_progress_for_skip_day()
    {
        if (hasOver)
            return;
        // DefaultIfEmpty gives 0 if there is no research at all; Max would throw on an empty
        // sequence.
        var (player, account) = (Registry.Player, Registry.Account);
        (int Type, int Reached)[] levels =
        [
            (EventQuestKind.ShelterReaches, account.ShelterLevel),
            (EventQuestKind.AbyssFloor, player.NextAbyssFloor),
            (EventQuestKind.MineFloor, account.NextMineFloor),
            (EventQuestKind.DrillReaches, account.DrillLevel),
            (EventQuestKind.MotorcycleReaches, SaveUtil.LevelOfFacility(System_Name_All.motor)),
            (EventQuestKind.LumberMachineReaches, account.LumberMachineLevel),
            (
                EventQuestKind.ResearchReaches,
                player
                    .Research.Columns.Values.SelectMany(column => column)
                    .Select(s => s.curLevel)
                    .DefaultIfEmpty()
                    .Max()
            ),
        ];
        foreach (var (type, reached) in levels)
            NoteBest(type, reached);
        CheckLevelQuests();
        CountSkins(account.Skins.ByGroup.Values.SelectMany(group => group));
    }

    public void CheckLevelQuests()
    {
        if (hasOver)
            return;
        foreach (var quest in allDay7QuestList)
        {
            // The level itself isn't used here. Null marks kinds that count deeds, and those are
            // left alone.
            if (QuestKinds.CurrentLevelFor(quest.Record.type) != null)
                quest.EndIfDone();
        }
    }

    private void CountSkins(IEnumerable<SkinItemObj> skins)
    {
        // Each owned skin counts once: two red skins and a purple one in super form give 3 under
        // number 7 and none under purple.
        var owned = skins
            .Where(s => s.OwnedStage > 0)
            .CountBy(s => s.OwnedStage == SkinItemObj.OwnedInSuperForm ? SuperForm : s.Record.rarity)
            .ToDictionary();
        bool isAnyChanged = false;
        foreach (var quest in getQuestListByType(EventQuestKind.OwnSkin))
        {
            // A quest whose sort of skin isn't owned is skipped, so its progress stays as it was
            // instead of becoming 0.
            if (
                quest.WhatCounts
                    is not (Rarity.Green or Rarity.Purple or Rarity.Gold or Rarity.Orange or SuperForm)
                || !owned.TryGetValue(quest.WhatCounts, out int count)
            )
                continue;
            isAnyChanged |= quest.curProgress != count;
            quest.curProgress = count;
            quest.EndIfDone();
        }
        if (isAnyChanged)
            SaveUtil.saveDay7QuestAbout();
    }
}
