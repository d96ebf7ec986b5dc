/*
 * Decides which group buttons are on screen and which dots are lit. checkShowBtn shows a button if
 * HasWork finds a quest for the group, then lets checkShowNewIcon set the dots from HasReward. The
 * two use different sources, the quest lists and the flags in Registry.
 */
namespace EmberWilds;

public partial class V_Gold_Quest_About
{
    private const float PetMarkDelay = 2;

    public void ShowKeysToIt() => checkShowBtn();

    public void checkShowBtn()
    {
        foreach (var group in Groups)
        {
            // The dots of a hidden button are left as they were.
            group.Key.Active = HasWork(group.Number);
            if (group.Key.Active)
                MarkRewards(group.Number);
        }
    }

    /// <summary>Lights the group's red dots if one of its rewards waits, and puts them out if none does.</summary>
    public void MarkRewards(int group) => checkShowNewIcon(group);

    public void checkShowNewIcon(int group)
    {
        // An unknown group number changes nothing.
        if (Array.Find(Groups, other => other.Number == group) is not { } marked)
            return;
        bool waits = HasReward(group);
        marked.Dot.Active = waits;
        marked.TabMark?.Active = waits;
        // The pet mark comes 2 seconds later, and the window is looked up only then, so it may be
        // missing.
        if (waits && group == GoldQuestGroup.Pets)
            Timeline.Plan(PetMarkDelay, () => Announce.To(() => Registry.RewardWindows?.openPetNewIcon()));
        // The gems' rewards are also marked on the cores' button in the bag
        if (waits && group == GoldQuestGroup.Gems && Registry.Player.curLevel >= Consts.CoresOpenAt)
            Registry.Hud?.CoreWindows?.coreBtnForPlayerAlertPoint.Active = true;
    }

    /// <summary>
    /// Finished quests don't count, so a group whose quests are all over loses its button.
    /// </summary>
    private static bool HasWork(int group) =>
        Registry
            .Player.GrowthQuests.rewardGoldQuestList.Concat(Registry.Player.GrowthQuests.proGoldQuestList)
            .Any(quest => quest.Record.group == group);

    /// <param name="group">The group, a <see cref="GoldQuestGroup"/>.</param>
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
