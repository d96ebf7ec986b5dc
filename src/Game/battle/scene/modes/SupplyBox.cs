namespace EmberWilds;

/// <summary>
/// The kinds of supply boxes, one for each mode, and what they hold. Maps store these numbers as the <c>type</c> of a
/// box.
/// </summary>
public static class SupplyBox
{
    public const int LimitChallenge = 1,
        Mine = 2,
        Forest = 3,
        Rainbow = 4,
        Rescue = 5,
        CoreBattle = 6,
        MechBattle = 7;

    /// <summary>The box of an event's challenge, which has several stages.</summary>
    public const int StageChallenge = 8;

    public const int Archery = 9,
        SpecialQuest = 11,
        BrokenUpMeeting = 12,
        Headquarters = 13;

    public static string? DropOf(int kind) =>
        kind switch
        {
            LimitChallenge => "ji_xian_reward_box",
            Mine => "kuang_dong_reward_box",
            Forest => "lin_di_reward_box",
            Rainbow => "cai_hong_reward_box",
            Rescue => "ying_jiu_reward_box",
            CoreBattle => "core_battle_reward_box",
            MechBattle => "ji_jia_battle_reward_box",
            StageChallenge => "active_chapter_battle_reward_box",
            Archery => "speed_battle_reward_box",
            SpecialQuest => "special_quest_reward_box",
            BrokenUpMeeting => "mi_jing_A_drop",
            Headquarters => "mi_jing_B_drop",
            _ => null,
        };

    /// <summary>Draws a reward.</summary>
    public static DropSerObj Roll(string drop) => new(drop, Difficulty.Normal);

    /// <summary>Counts the run that has won the box.</summary>
    public static void Settle(int kind)
    {
        switch (kind)
        {
            case CoreBattle:
                Registry.Account.genCoreBattleMonsterInfo(isPaid: false);
                Registry.Account.genCoreBattleBuffInfo(isPaid: false);
                break;
            case MechBattle:
                CountMechBattle();
                break;
            case StageChallenge:
                Registry.StageChallenge?.ClearStage();
                break;
        }
    }

    private static void CountMechBattle()
    {
        Registry.Account.MechBattlesLeft--;
        SaveUtil.SaveMechBattles();
        var quests = Registry.Player.GrowthQuests;
        quests.CountDeed(GoldQuestKind.OpenMechBox);
        if (Registry.MechBattleDifficulty == Difficulty.Hard)
            quests.CountDeed(GoldQuestKind.OpenHardMechBox);
        else if (Registry.MechBattleDifficulty == Difficulty.Nightmare)
            quests.CountDeed(GoldQuestKind.OpenNightmareMechBox);
    }

    /// <summary>Lets a reward fall out of its box.</summary>
    public static void ThrowOut(SceneObject box, string drop)
    {
        Audio_Util.Play("search_coffin_1", box);
        Util.dropItem(box, Roll(drop));
        V_Collect.WarnOfFullBag();
    }
}
