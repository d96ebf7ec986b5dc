/*
 * Maps a kind of milestone to the ladder that describes it: where the claimed level is stored, how
 * progress is read, what each step pays and how it is saved. Milestone.Next asks Of for every kind
 * that it doesn't handle itself and wraps the result in a LadderMilestone. Ladders are built anew
 * on each call and hold no progress of their own; the numbers live in the account or the player
 * and are reached through delegates.
 */
namespace EmberWilds;

/// <summary>The ladders whose rewards the player gets for reaching certain levels, floors or the like.</summary>
public static partial class Ladders
{
    /// <summary>
    /// Fifth is the distance between two rewards, not a level. Both last levels are multiples of
    /// it, so a ladder that counts up from 0 ends exactly on them.
    /// </summary>
    private const int Fifth = 5,
        LastFloor = 500,
        LastChallengeLevel = 95;

    /// <summary>
    /// Null for a <see cref="MilestoneKind"/> with other rewards, such as those for a place in a ranking.
    /// </summary>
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
                rows: "deep_hole_2_1000_", // the nightmares of the mine and of the abyss have the same rewards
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

    /// <summary>
    /// Steps go up by one level. LadderMilestone reads the rewards when it is created, so
    /// ShelterRecord must be set by then; the reward stays the same in that object even if the
    /// shelter rises meanwhile.
    /// </summary>
    private static Ladder Shelter =>
        new()
        {
            Claimed = () => ref Registry.Account.ClaimedShelterMilestone,
            Progress = () => Registry.Account.ShelterLevel,
            Last = Consts.TopShelterLevel,
            // The player gets the reward of the shelter's present level, even when he claims it for an earlier level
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

    /// <summary>
    /// Builds the ladders of the mine and the abyss, which differ only in rows, texts and storage.
    /// With 10 as the floor claimed last, the next step is 15, its row is the prefix followed by
    /// 15, and it is ready once progress returns at least 15. After 500 the next step would be 505,
    /// which ends the ladder. The claimed place is passed as a delegate that returns a reference,
    /// so that Mark can raise the stored number itself.
    /// </summary>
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

    /// <summary>
    /// A missing row gives an empty list, because RewardsOf accepts null.
    /// </summary>
    private static List<CollectObj> OfRow(string key) =>
        Milestone.RewardsOf(GdeRootUtil.getRootData<GDENormalRewardRootData>(key));
}
