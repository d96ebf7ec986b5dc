/*
 * Holds the figure, greeting and title of each event page. updateView reads all three at
 * curQuestType - 1, so they must keep the same order and have one entry for each page.
 */
namespace EmberWilds;

public sealed partial class V_New_Year_Quest_UI
{
    [FigureName]
    private static readonly string[] Givers =
    [
        "people_marlo",
        "npc_guard",
        "mia",
        "vera",
        "npc_maker",
        "otto",
        "amo",
        "people_bodo",
    ];
    private static readonly string[] Greetings =
    [
        "雪人归你养，活儿也归你。",
        "来了就打个勾，我都记着。",
        "红的给你，糖归我。",
        "石头也换了新衣裳。",
        "过年也得拧螺丝。",
        "别摇，里面那个会响。",
        "花出去的，回来一点。",
        "过了零点，\n就不是这个价。",
    ];
    private static readonly string[] Titles =
    [
        "特色任务",
        "登录任务",
        "红包多多",
        "晶石多多",
        "配件多多",
        "核心多多",
        "返利多多",
        "特卖，不容错过！",
    ];
}
