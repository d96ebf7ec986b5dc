using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

// Windows that show what belongs to a day
public partial class V_Gameing_UI_Root
{
    /// <summary>Midnight has passed, perhaps over one that is open.</summary>
    public void TurnPagesOfDay() =>
        Announce.ToEach(
            v_Tv_Ad_Reward.BeginDay,
            v_New_Day_Reward.BeginDay,
            v_Func_Jump_UI.BeginDay,
            v_Day_7_Sys.BeginDay,
            v_Week_Bonus_UI.BeginDay,
            v_Friend_Sys_UI.BeginDay,
            v_Ji_Jia_Battle_UI.BeginDay,
            static () => vGameingUIRoot2?.BeginSpecialQuestDay(),
            static () => vGameingUIRoot2?.ShowLimitTries(),
            static () => vGameingUIRoot2?.ShowArcheryTries(),
            static () => vGameingUIRoot2?.ShowAbyssMilestone(),
            static () => vGameingUIRoot2?.updateMiJingView(),
            v_Gameing_UI_MAP.ShowVisits,
            v_Gameing_UI_MAP.ShowMineMilestone,
            v_Gameing_UI_MAP.ShowForest,
            static () => vGameingUIRoot3?.BeginQuestDay(),
            static () => vGameingUIRoot3?.ShowSkinGifts(),
            static () => v_M12_Build?.BeginDay(),
            v_GUA_JI_UI.BeginDay,
            static () => v_Activity_Update_UI?.BeginDay(),
            v_New_Year_Quest_UI.BeginDay,
            static () => vActivityHuntingUI?.BeginDay()
        );
}
