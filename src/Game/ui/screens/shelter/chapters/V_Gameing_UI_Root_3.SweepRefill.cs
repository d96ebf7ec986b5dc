/*
 * Refills chapter sweeps over time while the sweep list is on screen. Until NextChapterSweep is
 * reached, checkRushCanUseCD only renews the countdown; after that it asks through _motorRefill.
 * rushCdReadySucc measures the answered time against the due time before it grants anything, and
 * rushCdReadyError leaves the charges as they are.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private readonly ServerJob _motorRefill = new();

    /// <summary>While the player looks at the list of chapters, gives him the new chapter sweeps that are due.</summary>
    public void checkRushCanUseCD()
    {
        bool isLookedAt = ChapterListWindow.Active && chapter_window_type == ChapterWindow.Sweep;
        if (!isLookedAt || Registry.Account.ChapterSweepsLeft >= MotorCharges.Full)
            return;
        if (Registry.ServerNow < Registry.Account.NextChapterSweep)
            updateMotorCountTxt();
        else
            _motorRefill.Ask(rushCdReadySucc, rushCdReadyError);
    }

    public void rushCdReadySucc(DateTime serverTime)
    {
        var account = Registry.Account;
        if (serverTime < account.NextChapterSweep)
        {
            if (ChapterListWindow.Active)
                ErrorLine.ClockIsWrong();
            // Moving the due time on puts off the next request, which checkRushCanUseCD makes once
            // ServerNow has reached it.
            account.NextChapterSweep += ServerJob.Postponement;
            SaveUtil.SaveChapterSweeps();
            return;
        }
        ErrorLine.Clear();
        // The overdue seconds can't be negative here, since an earlier serverTime has already
        // returned above.
        var (charges, secondsToNext) = MotorCharges.Refill(
            (long)(serverTime - account.NextChapterSweep).TotalSeconds
        );
        // Rolled once and kept, so that the charges added and the mail about them agree on the
        // number.
        int extra = RollExtraCharges();
        account.ChapterSweepsLeft += charges + extra;
        // Counted from serverTime and not from the old due time, so secondsToNext has to be what
        // is left from now on.
        account.NextChapterSweep = serverTime.AddSeconds(secondsToNext);
        SaveUtil.AllOrNothing(() =>
        {
            if (extra > 0)
                SaveUtil.saveOneMail(MotorCharges.MailOf(extra));
            SaveUtil.SaveChapterSweeps();
        });
        Util.localPush(
            LangUtil.getStr("摩托车快速探索次数恢复！"),
            MotorCharges.SecondsForCharge,
            MotorNoticeId
        );
        ShowCharges();
    }

    public void rushCdReadyError()
    {
        if (ChapterListWindow.Active)
            ErrorLine.NoConnection();
    }

    private static int RollExtraCharges() =>
        MotorCharges.Extra(
            GdeRootUtil.Needed<GDEMakeItemRootData>($"make_sys_motor_{MotorLevel}").value_1,
            Registry.Account.Skins.BonusOf(SkinGroup.Motorcycle, MotorcycleLook.ExtraChance),
            Util.rndFloat(0, 1)
        );
}
