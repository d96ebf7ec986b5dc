/*
 * Compares the best rarity merged so far with the last one claimed, and sets the reward button,
 * its dot and its guide by that. CountSynthesis records each merge and can raise the best rarity.
 */
namespace EmberWilds;

// The rewards for merging a pet of a higher rarity than ever before
public partial class V_PET_SYS_UI
{
    /// <summary>
    /// Both numbers are rarities: with red merged and orange claimed a reward is due, and once red
    /// is claimed none is.
    /// </summary>
    private static bool HasMakeReward =>
        Registry.Account.BestPetMerged > Registry.Account.ClaimedPetMergeMilestone;
    private static bool HasAllMakeRewards => Registry.Account.ClaimedPetMergeMilestone >= Rarity.Pink;

    public void ShowMakeReward()
    {
        Pet_level_up_reward_btn.Active = !HasAllMakeRewards;
        Pet_level_up_reward_dot.Active = HasMakeReward;
        Pet_level_up_reward_guide.Active = HasMakeReward && IsGuided;
    }

    public void PetLevelUpRewardBtnClick(SceneObject? btn)
    {
        // Catches a button still on show after the last reward was claimed, and hides it instead
        // of opening the milestones.
        if (HasAllMakeRewards)
            Pet_level_up_reward_btn.Active = false;
        else
            Registry.Hud.OpenMilestones(MilestoneKind.PetMerges);
    }

    private void CountSynthesis(int rarity)
    {
        var account = Registry.Account;
        // OfferSale is asked only from red upwards, and its answer decides whether the offer is
        // shown.
        if (
            rarity >= Rarity.Red
            && account.OfferSale(rarity == Rarity.Red ? SaleKind.RedPet : SaleKind.PinkPet)
        )
            Registry.Hud.ShowSpecialOffer();
        // The record only rises and is saved only then. This must come before HasMakeReward is
        // read for the dot below.
        if (account.BestPetMerged < rarity)
        {
            account.BestPetMerged = rarity;
            SaveUtil.savePetMakeUpInfo();
        }
        EventQuests.Count(EventQuestKind.MergePet, value: rarity);
        Pet_level_up_one_key_guide.Active = Pet_level_up_btn_guide.Active = false;
        Pet_level_up_reward_dot.Active = HasMakeReward;
    }
}
