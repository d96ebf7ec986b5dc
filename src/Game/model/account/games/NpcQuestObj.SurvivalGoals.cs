/*
 * Lists the survival milestones, which the NpcQuestObj constructor picks by place: step 1 takes
 * the first row.
 */
namespace EmberWilds;

public partial class NpcQuestObj
{
    private sealed record SurvivalGoal(int Island, string Difficulty, params string[] RewardBySeason);

    /// <summary>
    /// Moving a row changes which milestone a claimed step stands for. The reward's index is season
    /// % 3, then modulo the row's number of rewards: in season 4, island 5 gives its second gem,
    /// while a single reward stays the same.
    /// </summary>
    private static readonly SurvivalGoal[] SurvivalGoals =
    [
        new(Island: 1, "[00FF4E]简单", ItemKey.PurpleAttackGem),
        new(Island: 3, "[FFEE00]困难", ItemKey.GoldHealthGem),
        new(
            Island: 5,
            "[FF9800]噩梦",
            ItemKey.OrangeAttackGem,
            ItemKey.OrangeDefenceGem,
            ItemKey.OrangeHealthGem
        ),
        new(
            Island: 7,
            "[FF6347]地狱",
            ItemKey.OrangeHealthGem,
            ItemKey.OrangeAttackGem,
            ItemKey.OrangeDefenceGem
        ),
        new(Island: 9, "[FF0000]无情", ItemKey.RedHealthGem, ItemKey.RedAttackGem, ItemKey.RedDefenceGem),
        new(Island: 10, "[FF0DB7]首领", ItemKey.RedCoreBox, ItemKey.RedGearBox, ItemKey.RedStoneBox),
    ];
}
