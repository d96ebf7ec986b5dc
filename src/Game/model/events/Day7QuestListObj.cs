namespace EmberWilds;

/// <summary>The seven-day event.</summary>
public partial class Day7QuestListObj
{
    public void check_one_quest_progress_for_day7(int type, int num, int value_ps) => NotBuilt.Yet();

    /// <summary>1 once the reward of a score ranking was sent, and once the event runs on to its fourteenth day.</summary>
    public int day7_rank_reward_has_get, day7_over_to_day14, day14_rank_reward_has_get;

    /// <summary>Likes left today in its ranking.</summary>
    public int day7RankLikeCount;
}
