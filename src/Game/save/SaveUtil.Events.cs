namespace EmberWilds;

// The events that begin with a new server: the seven days, the days with a theme, the new year
public static partial class SaveUtil
{
    /// <summary>Rewards of the seven-day event's rankings sent, its second week begun, likes left today.</summary>
    public static string LoadDay7StatusInfo() => Saved("day_7_status_about", "0|0|0|3");
    public static void saveDay7StatusInfo(int day7_rank_reward_has_get, int day7_over_to_day14, int day14_rank_reward_has_get, int like_count) =>
        Save("day_7_status_about", Row(day7_rank_reward_has_get, day7_over_to_day14, day14_rank_reward_has_get, like_count));
}
