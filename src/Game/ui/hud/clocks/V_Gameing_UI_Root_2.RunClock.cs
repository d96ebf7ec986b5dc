using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

// The clock of the modes that are run against no limit, but for the best time
public partial class V_Gameing_UI_Root_2
{
    private int _shownRunSeconds = -1;

    public void checkJiXianBattleTime()
    {
        if (!isInJiXian && !isInYingJiu)
        {
            _shownRunSeconds = -1;
            return;
        }
        int seconds = (int)(Clock.Now - ji_xian_battle_time);
        if (seconds == _shownRunSeconds)
            return;
        _shownRunSeconds = seconds;
        vGameingUIRoot!.map_time_label.Text = LangUtil.getStr(
            "战斗用时: {0}",
            ClacUtil.getTimeStrBySecond(seconds, false)
        );
    }
}
