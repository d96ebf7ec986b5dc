/*
 * Shortens a running mission, either through the window of speed-ups or by an advert. The advert's
 * path starts in spped_up_by_ad_btn_click, which remembers the mission, and ends in AdViewOver,
 * which passes that mission to Hurry.
 */
namespace EmberWilds;

public partial class UI_SurviorQuestItem
{
    /// <summary>More hours than any mission lasts.</summary>
    public const int WholeWay = 999;

    /// <summary>
    /// The mission that the advert shortens. The row may show another mission when the advert is over.
    /// </summary>
    private SurviorQuestObj? _hurried;

    public int getAdHour() => HoursSaved(Mission);

    /// <summary>Returns how many hours an advert saves.</summary>
    private static int HoursSaved(SurviorQuestObj mission) =>
        mission.Record.rariry switch
        {
            Rarity.Green or Rarity.Blue => WholeWay,
            Rarity.Orange => 3,
            Rarity.Red => 6,
            _ => 1,
        };

    public void spped_up_btn_click(SceneObject? btn)
    {
        Registry.MissionRowToSpeedUp = this;
        selectThis();
        Registry.Hud.OpenSpeedUps(Wait.Dispatch, time_txt.Text);
    }

    public void spped_up_by_ad_btn_click(SceneObject? btn)
    {
        (Registry.MissionRowToSpeedUp, _hurried) = (this, Mission);
        selectThis();
        Registry.Hud.openChoose(ChooseKind.HurryDispatch, getAdHour());
    }

    public void AdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, () => Hurry(_hurried), failure: " 幸存者任务广告回调异常 = ");

    private void Hurry(SurviorQuestObj? mission)
    {
        // One advert counts per mission, and only while it runs; the mission may have ended while
        // the advert played.
        if (mission is not { State: SurviorQuestObj.Running, isViewAd: false })
            return;
        mission.isViewAd = true;
        int hours = HoursSaved(mission);
        // Taken before EndsAt moves, because the checks and the notification below need the old
        // time left.
        double secondsLeft = (mission.EndsAt - Registry.ServerNow).TotalSeconds;
        if (secondsLeft > 0)
            mission.EndsAt = mission.EndsAt.AddHours(-hours);
        SaveUtil.SaveMissions();
        mission.ui_SurviorQuestItem?.updateInfo();
        if (secondsLeft <= 0)
            return;
        // An orange mission with 4 hours left saves 3, so the notice is set for 14400 - 10800 =
        // 3600 seconds from now.
        Util.localPush(
            LangUtil.getStr("幸存者任务已完成！"),
            (int)(secondsLeft - TimeSpan.FromHours(hours).TotalSeconds),
            NoticeId
        );
        Announce.Toast(hours == WholeWay ? "已加速完成！" : $"成功加速{hours}小时", seconds: 3);
    }
}
