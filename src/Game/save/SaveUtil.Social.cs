namespace EmberWilds;

// Visits, invitations and ranking events
public static partial class SaveUtil
{
    public static bool getBETATitle() => Load("beta_title_has_get").Length > 0;
    public static void saveBETATitle() => Save("beta_title_has_get", "1");
    public static void saveQuestAbout() => NotBuilt.Yet();

    /// <summary>Visits left in two kinds of ranking, and visitors that bring a reward. A worn skin can add to the first.</summary>
    public static void refreshDailyVisitNum()
    {
        int more = Math.Max(0, (int)MathF.Round(VisitBonus(Account.skinService)));
        Save("Player_Daily_Visit_Count_Str", $"{2 + more},-1|2,-1|30,-1");
    }

    private static float VisitBonus(SkinService skins)
    {
        foreach (int effect in (int[])[3, 4])
        {
            if (skins.getCurSkinHasTypeByGroup(6, effect)) return skins.getCurSkinEffectValueByGroup(6, effect);
        }
        return 0;
    }

    public static void refreshDailyInviteNum() => Save("Player_Daily_Invite_Count_Str", "40");
    public static void saveDay7StatusInfo(int day7_rank_reward_has_get, int day7_over_to_day14, int day14_rank_reward_has_get, int like_count) =>
        Save("day_7_status_about", Row(day7_rank_reward_has_get, day7_over_to_day14, day14_rank_reward_has_get, like_count));
}
