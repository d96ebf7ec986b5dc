/*
 * Shows a mission's state on screen: in its own row and, if it is the chosen one, in the details
 * too. checkOverTime and the server's replies call these methods, which hand each change to
 * Announce.To.
 */
namespace EmberWilds;

public partial class SurviorQuestObj
{
    public UI_SurviorQuestItem? ui_SurviorQuestItem;

    /// <summary>
    /// Null when there is no row or it is hidden, so updates through it do nothing.
    /// </summary>
    private UI_SurviorQuestItem? ShownRow => ui_SurviorQuestItem is { IsShown: true } row ? row : null;
    private bool IsSelected => Registry.ChosenMissionRow?.surviorQuestObj == this;

    /// <param name="overdue">Seconds since the end of the mission; negative while it runs.</param>
    private void ShowTimeLeft(double overdue)
    {
        // Clamped at zero once the time is up; before that, an overdue of -90 shows 90 seconds.
        string left = overdue >= 0 ? "00:00:00" : ClacUtil.DurationText(-overdue);
        Announce.To(() => ShownRow?.ShowTimeLeft(left));
        if (IsSelected)
            Announce.To(() => Registry.Hud?.ShowWaitLeft(left));
    }

    private void ShowTimeError()
    {
        if (ShownRow != null)
            Announce.To(() => Registry.Hud?.showErrTxt(LangUtil.getStr("时间验证错误，重试中"), seconds: 4));
    }

    private void ShowFinished()
    {
        Announce.To(() => Registry.Hud?.showErrTxt("", seconds: 1)); // removes an earlier error text
        Announce.To(() => Registry.RewardWindows?.updateSurviorFreePeople());
        if (IsSelected)
            Announce.To(() => Registry.RewardWindows?.showSurviorQuestInfo(Registry.ChosenMissionRow!));
        Announce.To(() => ShownRow?.updateInfo());
        if (Registry.MissionRowToSpeedUp?.surviorQuestObj == this)
            Announce.To(() => Registry.Hud?.CloseSpeedUps(Wait.Dispatch));
    }
}
