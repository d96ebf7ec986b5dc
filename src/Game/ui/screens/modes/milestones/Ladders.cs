namespace EmberWilds;

/// <summary>The tracks that are climbed step by step.</summary>
public static class Ladders
{
    private const int Fifth = 5,
        LastFloor = 500,
        LastChallengeLevel = 95;

    /// <summary>Null for a <see cref="MilestoneKind"/> that isn't climbed step by step.</summary>
    public static Ladder? Of(int kind) =>
        kind switch
        {
            MilestoneKind.Shelter => Shelter,
            MilestoneKind.LimitChallengeProficiency => LimitChallenge,
            MilestoneKind.RescueLevel => Rescue,
            MilestoneKind.PetMerges => PetMerges,
            MilestoneKind.AccessoryMerges => AccessoryMerges,
            MilestoneKind.Mine => Floors(
                rows: "kuang_dong_floor_",
                tip: "矿洞探险达到{0}层可领取",
                () => ref Registry.Account.ClaimedMineMilestone,
                () => Registry.Account.NextMineFloor,
                SaveUtil.SaveMine,
                () => Registry.Hud?.WorldMap.ShowMineMilestone()
            ),
            MilestoneKind.MineNightmare => Floors(
                rows: "deep_hole_2_1000_", // the two nightmares pay the same
                tip: "噩梦矿洞达到{0}层可领取",
                () => ref Registry.Account.ClaimedNightmareMineMilestone,
                () => Registry.Account.NextNightmareMineFloor,
                SaveUtil.SaveMine,
                () => Registry.Hud?.WorldMap.ShowMineMilestone()
            ) with
            {
                GoldLogName = "噩梦矿洞",
            },
            MilestoneKind.Abyss => Floors(
                rows: "deep_hole_1000_",
                tip: "无尽深渊达到{0}层可领取",
                () => ref Registry.Account.ClaimedAbyssMilestone,
                () => Registry.Player.NextAbyssFloor,
                SaveUtil.saveDeepHoleInfo,
                () => Registry.RewardWindows?.ShowAbyssMilestone()
            ),
            MilestoneKind.AbyssNightmare => Floors(
                rows: "deep_hole_2_1000_",
                tip: "深渊噩梦达到{0}层可领取",
                () => ref Registry.Account.ClaimedNightmareAbyssMilestone,
                () => Registry.Player.NextNightmareAbyssFloor,
                SaveUtil.saveDeepHoleInfo,
                () => Registry.RewardWindows?.ShowAbyssMilestone()
            ) with
            {
                Title = "深渊噩梦{0}层奖励",
                GoldLogName = "噩梦深渊",
            },
            _ => null,
        };

    private static Ladder Shelter =>
        new()
        {
            Claimed = () => ref Registry.Account.ClaimedShelterMilestone,
            Progress = () => Registry.Account.ShelterLevel,
            Last = Consts.TopShelterLevel,
            // Those of the level that the shelter has by now, whichever step is claimed
            Rewards = _ =>
                RewardSlots.Read(
                    Registry.Account.ShelterRecord!.reward1,
                    Registry.Account.ShelterRecord.reward2,
                    Registry.Account.ShelterRecord.reward3
                ),
            Tip = _ => "避难所达到{0}级可领取",
            Save = SaveUtil.SaveShelterLevelAndSurvivors,
            TellOwner = () => Registry.ShelterWindows?.ShowShelterMilestone(),
        };

    private static Ladder LimitChallenge =>
        new()
        {
            Claimed = () => ref Registry.Account.NextLimitChallengeMilestone,
            Progress = () => Registry.Account.LimitChallengeProficiency,
            Last = LastChallengeLevel,
            StepsBetweenRewards = Fifth,
            BeginsAtFirst = true,
            Rewards = level => OfChallenge($"ji_xian_level_{level}"),
            Tip = _ => "熟练度达到{0}级可领取",
            Save = SaveUtil.SaveLimitChallenge,
            TellOwner = () => Registry.RewardWindows?.ShowLimitMilestone(),
        };

    private static Ladder Rescue =>
        new()
        {
            Claimed = () => ref Registry.Account.ClaimedRescueMilestone,
            Progress = () => Registry.Account.RescueLevel,
            Last = LastChallengeLevel,
            StepsBetweenRewards = Fifth,
            Rewards = level => OfChallenge($"ying_jiu_level_{level}"),
            PaysInSinglePieces = true,
            Tip = _ => "难度{0}级奖励",
            Save = SaveUtil.SaveRescue,
            TellOwner = () => Registry.Hud?.RescueWindow.ShowMilestone(),
        };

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
            GuidedStep = Rarity.Green, // the first gift, which waits from the start: nothing has to be merged for it
            Save = SaveUtil.savePetMakeUpInfo,
            TellOwner = () => Registry.Hud?.PetCentre.ShowMakeReward(),
        };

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
            GuidedStep = Rarity.White, // as above
            Save = SaveUtil.saveStoneMakeUpInfo,
            TellOwner = () => Registry.ShelterWindows?.ShowStoneMakeReward(),
        };

    private static Ladder Floors(
        string rows,
        string tip,
        Ladder.Place claimed,
        Func<int> progress,
        Action save,
        Action tellOwner
    ) =>
        new()
        {
            Claimed = claimed,
            Progress = progress,
            Last = LastFloor,
            StepsBetweenRewards = Fifth,
            Rewards = floor => OfRow(rows + floor),
            Title = "{0}层奖励",
            Tip = _ => tip,
            Save = save,
            TellOwner = tellOwner,
        };

    private static List<CollectObj> OfRow(string key) =>
        Milestone.RewardsOf(GdeRootUtil.getRootData<GDENormalRewardRootData>(key));

    /// <summary>Three things that share one count.</summary>
    private static List<CollectObj> OfChallenge(string key) =>
        GdeRootUtil.getRootData<GDEJiXianRootData>(key) is { } row
            ? RewardSlots.Read(
                new[] { row.reward_1, row.reward_2, row.reward_3 }.Select(item => $"{item}*{row.reward_count}")
            )
            : [];
}
