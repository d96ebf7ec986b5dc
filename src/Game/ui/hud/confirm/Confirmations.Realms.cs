/*
 * Carries out the quick sweeps of the two secret realms after a yes. A broken-up meeting is paid
 * for by TakeRealmTry, which runs as the question's Pay step, while a headquarters sweep pays with
 * a map inside its own action. Both end in SweepRealm, which saves, takes stamina, runs the sweep
 * and counts it.
 */
namespace EmberWilds;

// What follows when the player says yes to a sweep of a secret realm
public static partial class Confirmations
{
    private static bool TakeRealmTry()
    {
        // A false here makes twiceOkBtnClick return early, so the question stays open and no sweep
        // runs.
        if (Registry.Account.MeetingRealmTriesLeft < 1)
        {
            Announce.Toast("次数不足（请等待明日重置）");
            return false;
        }
        Registry.Account.MeetingRealmTriesLeft--;
        return true;
    }

    private static void SweepBrokenUpMeeting() =>
        SweepRealm(
            SweepKind.BrokenUpMeeting,
            EventQuestKind.BreakUpMeeting,
            LogKind.BrokenUpMeeting,
            "讨伐怪物扫荡1次"
        );

    private static void SweepHeadquarters()
    {
        if (!Registry.Player.Bag.Spend(ItemKey.HeadquartersMap, 1))
            return;
        Registry.Account.TotalHeadquartersFights++;
        SweepRealm(
            SweepKind.Headquarters,
            EventQuestKind.Headquarters,
            LogKind.Headquarters,
            "讨伐总部扫荡1次"
        );
    }

    private static void SweepRealm(int sweep, int quest, string logKind, string logText)
    {
        // Saves after the callers have changed their counters, since neither of them saves by
        // itself.
        SaveUtil.SaveRealms();
        Stamina.Spend(Stamina.ChapterCost);
        Registry.Hud.RunSweep(sweep);
        Registry.Player.NewServerEvent.CountDeed(quest);
        Registry.Player.ThemeDays.CountDeed(quest);
        MyHttpUtil.updateLog(logKind, logText);
    }
}
