namespace EmberWilds;

// The keys of the groups, which are guests in other windows, and the dots for rewards that wait
public sealed partial class V_Gold_Quest_About
{
    private const float PetMarkDelay = 2;

    public SceneObject btn_skin,
        btn_pet,
        btn_npcMaker,
        btn_rock,
        btn_kit,
        btn_core,
        btn_jijia,
        btn_wing;
    public SceneObject btn_skin_new_icon,
        btn_pet_new_icon,
        btn_npcMaker_new_icon,
        btn_rock_new_icon,
        btn_kit_new_icon,
        btn_core_new_icon,
        btn_jijia_new_icon,
        btn_wing_new_icon;
    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon,
        tab_6_new_icon;

    public void btn_skin_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Skins);

    public void btn_pet_click(SceneObject? btn)
    {
        if (Registry.ChosenPet is { Exists: true } cell)
            cell.hideChooseBg();
        openGoldQuest(GoldQuestGroup.Pets);
    }

    public void btn_npcMaker_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Craftsmen);

    public void btn_rock_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Gems);

    public void btn_kit_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Kits);

    public void btn_core_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Cores);

    public void btn_jijia_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Mechs);

    public void btn_wing_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Wings);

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
