namespace EmberWilds;

// Which groups have something left to do, and the dots for rewards that wait
public partial class V_Gold_Quest_About
{
    private const float PetMarkDelay = 2;

    /// <summary>Offers the keys of the groups that have something left to do or to claim. A window that has such a key asks for it when it opens.</summary>
    public void ShowKeysToIt() => checkShowBtn();

    public void checkShowBtn()
    {
        foreach (var group in Groups)
        {
            group.Key.Active = HasWork(group.Number);
            if (group.Key.Active)
                MarkRewards(group.Number);
        }
    }

    /// <summary>Marks a group's key and tab while a reward waits. A group without a key changes nothing.</summary>
    public void MarkRewards(int group) => checkShowNewIcon(group);

    public void checkShowNewIcon(int group)
    {
        if (Array.Find(Groups, other => other.Number == group) is not { } marked)
            return;
        bool waits = HasReward(group);
        marked.Dot.Active = waits;
        marked.TabMark?.Active = waits;
        if (waits && group == GoldQuestGroup.Pets)
            Timeline.Plan(PetMarkDelay, () => Announce.To(() => Registry.RewardWindows?.openPetNewIcon()));
        // the key of the cores in the bag reminds of gems, too
        if (waits && group == GoldQuestGroup.Gems && Registry.Player.curLevel >= Consts.CoresOpenAt)
            Registry.Hud?.CoreWindows?.coreBtnForPlayerAlertPoint.Active = true;
    }

    /// <summary>A quest of this group is still to be done or claimed.</summary>
    private static bool HasWork(int group) =>
        Registry
            .Player.GrowthQuests.rewardGoldQuestList.Concat(Registry.Player.GrowthQuests.proGoldQuestList)
            .Any(quest => quest.Record.group == group);

    /// <param name="group">A <see cref="GoldQuestGroup"/>.</param>
    public static bool HasReward(int group) =>
        group switch
        {
            GoldQuestGroup.Skins => Registry.HasGoldRewardForSkins,
            GoldQuestGroup.Pets => Registry.HasGoldRewardForPets,
            GoldQuestGroup.Craftsmen => Registry.HasGoldRewardForCraftsmen,
            GoldQuestGroup.Gems => Registry.HasGoldRewardForGems,
            GoldQuestGroup.Kits => Registry.HasGoldRewardForKits,
            GoldQuestGroup.Cores => Registry.HasGoldRewardForCores,
            GoldQuestGroup.Mechs => Registry.HasGoldRewardForMechs,
            GoldQuestGroup.Wings => Registry.HasGoldRewardForWings,
            _ => false,
        };
}
