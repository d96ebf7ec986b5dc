/*
 * Defines the ladders for merging pets and accessories, in which a rarity takes the role of the
 * level. Each rarity is one step, because StepsBetweenRewards keeps its default of 1, and
 * Rarity.Pink is the last. Progress is the best rarity merged so far, so one good merge can make
 * several steps ready, which are then claimed one after another.
 */
namespace EmberWilds;

public static partial class Ladders
{
    /// <summary>
    /// If the last claimed rarity is 2 and the best merged is 5, the steps 3, 4 and 5 are ready in
    /// turn. A rarity without a case gets an empty tip.
    /// </summary>
    private static Ladder PetMerges =>
        new()
        {
            Claimed = () => ref Registry.Account.ClaimedPetMergeMilestone,
            Progress = () => Registry.Account.BestPetMerged,
            Last = Rarity.Pink,
            Rewards = rarity => OfRow($"pet_lv_up_{rarity}"),
            Title = "合成奖励",
            Tip = rarity =>
                rarity switch
                {
                    Rarity.Blue => "合成1只蓝色或以上品质宠物可领取",
                    Rarity.Purple => "合成1只紫色或以上品质宠物可领取",
                    Rarity.Gold => "合成1只金色或以上品质宠物可领取",
                    Rarity.Orange => "合成1只橙色或以上品质宠物可领取",
                    Rarity.Red => "合成1只红色或以上品质宠物可领取",
                    Rarity.Pink => "合成1只超级红色品质宠物可领取",
                    _ => "",
                },
            GuidedStep = Rarity.Green,
            Save = SaveUtil.savePetMakeUpInfo,
            TellOwner = () => Registry.Hud?.PetCentre.ShowMakeReward(),
        };

    /// <summary>
    /// Same pattern with its own saved numbers and rows; here Green has a tip too, and the guided
    /// step is White.
    /// </summary>
    private static Ladder AccessoryMerges =>
        new()
        {
            Claimed = () => ref Registry.Account.ClaimedStoneMergeMilestone,
            Progress = () => Registry.Account.BestStoneMerged,
            Last = Rarity.Pink,
            Rewards = rarity => OfRow($"stone_lv_up_{rarity}"),
            Title = "合成奖励",
            Tip = rarity =>
                rarity switch
                {
                    Rarity.Green => "合成1个绿色或以上品质配件可领取",
                    Rarity.Blue => "合成1个蓝色或以上品质配件可领取",
                    Rarity.Purple => "合成1个紫色或以上品质配件可领取",
                    Rarity.Gold => "合成1个金色或以上品质配件可领取",
                    Rarity.Orange => "合成1个橙色或以上品质配件可领取",
                    Rarity.Red => "合成1个红色或以上品质配件可领取",
                    Rarity.Pink => "合成1个超级红色品质配件可领取",
                    _ => "",
                },
            GuidedStep = Rarity.White,
            Save = SaveUtil.saveStoneMakeUpInfo,
            TellOwner = () => Registry.ShelterWindows?.ShowStoneMakeReward(),
        };
}
