/*
 * Pays out a sweep. The caller passes each encounter to Pay, which grants experience, rolls the
 * drop, writes the lines and fills the bag, and then calls Finish once for the end rewards and the
 * save. The kind decides which encounters give experience, whether empty ones are told and which
 * end rewards follow. Found items also go to the show callback, which does nothing when a sweep is
 * settled without a window.
 */
namespace EmberWilds;

/// <summary>Gives the player the rewards of a sweep, one encounter at a time, and writes them into the report.</summary>
/// <param name="kind">A <see cref="SweepKind"/>.</param>
public sealed class SweepPayout(int kind, SweepLog log, Action<CollectObj> show)
{
    private const int WaveExperience = 200,
        MeetingExperience = 259,
        MeetingEventItems = 8;

    private const int GuildBossChancePercent = 50;

    /// <summary>
    /// For these kinds an encounter without loot still gets its line; for the others it passes
    /// silently.
    /// </summary>
    private bool TellsAll =>
        kind
            is SweepKind.BrokenUpMeeting
                or SweepKind.Headquarters
                or SweepKind.SpecialQuest
                or SweepKind.Graveyard;

    /// <summary>False when nothing was written into the report. The caller has to save the bag.</summary>
    public bool Pay(int encounter, SweepEvent met)
    {
        // Experience is granted here, before the roll, so the player gets it even if the encounter
        // leaves no line in the report.
        string text =
            met.Text + (encounter is Encounter.Monster or Encounter.QuestMonster ? PayExperience() : "");
        var found = met.Roll();
        if (found.Count == 0)
        {
            if (TellsAll)
                log.Write(text);
            return TellsAll;
        }
        // Without a kit the rolled items are dropped. The result is still true, because
        // TakeDismantlingKit has written a line.
        if (encounter == Encounter.SalvagePile && !TakeDismantlingKit())
            return true;
        foreach (var item in found)
        {
            log.Write(text + " 获得: ", item);
            show(item);
            Registry.Player.Bag.addItem(item, isSaveNow: false);
            Celebrate(item);
        }
        return true;
    }

    public void Finish()
    {
        log.Write(kind == SweepKind.ShelterRaid ? "[53F94D]报告完成[-]" : "[53F94D]探索完成[-]");
        if (kind == SweepKind.Chapter)
            FinishChapter();
        else if (kind == SweepKind.BrokenUpMeeting)
            FinishBrokenUpMeeting();
        // Comes last so that the items from Pay, which are added without saving, and the end
        // rewards are stored together.
        SaveUtil.SavePlayerItemList();
    }

    private static void Celebrate(CollectObj item)
    {
        if (item.Record.rarity > Rarity.Orange)
            MyHttpUtil.TellEveryone(item, NoticeKind.ItemGained, whatHappened: "快速探索关卡获得");
        if (item.Record is { rarity: > Rarity.Gold, type: ItemKind.Weapon or ItemKind.Equipment })
            Audio_Util.Play("drop_epic");
    }

    /// <param name="effect">The effect: a value of <see cref="MotorcycleLook"/>.</param>
    private static float MotorEffect(int effect) =>
        Registry.Account.Skins.BonusOf(SkinGroup.Motorcycle, effect);

    /// <summary>
    /// Grants the experience at once and returns the text for it, which is empty if nothing was
    /// gained.
    /// </summary>
    private string PayExperience()
    {
        if (kind is SweepKind.Abyss or SweepKind.Mine)
            return "";
        var player = Registry.Player;
        var swept =
            kind == SweepKind.ShelterRaid
                ? player.GainExp(WaveExperience, ExperienceFrom.SweptRaid) // GainExp gives only half of this for a swept raid
                // With 0, the player gets as much as for a kill
                : player.GainExp(0, ExperienceFrom.Reward);
        int gained = swept.Amount;
        // The look's plain experience bonus goes first; the mixed bonus counts only if the first
        // is not above zero.
        float share = MotorEffect(MotorcycleLook.Experience) is > 0 and var first
            ? first
            : MotorEffect(MotorcycleLook.ExperienceAndSurvivors);
        // The bonus is rounded up: a share of 0.1 on 105 gives 11 more. The check for more than
        // zero matters, because GainExp with 0 would pay as much as a kill.
        if (kind == SweepKind.Chapter && share * gained > 0)
            gained += player.GainExp((int)MathF.Ceiling(share * gained), ExperienceFrom.Reward).Amount;
        return gained == 0 ? "" : $"[BB4FFF]（经验+{gained}）[-]";
    }

    private bool TakeDismantlingKit()
    {
        bool isTaken = Registry.Player.Bag.Spend(ItemKey.DismantlingKit, 1);
        log.Write(isTaken ? "[CFF7FF]消耗了1个[-]拆解工具" : "[CFF7FF]拆解工具不足，无法拆解面板[-]");
        return isTaken;
    }

    private void FinishChapter()
    {
        Registry.TotalChapterWins++;
        SaveUtil.saveAchieveCountAbout();
        if (Registry.Account.DrawSurvivor(SurvivorFrom.Sweep))
        {
            Registry.Account.addOneSurvivor();
            log.Write($"[53F94D]{LangUtil.getStr("成功营救1名幸存者！")}[-]");
        }
        if (MotorEffect(MotorcycleLook.Coins) is > 0 and var coins)
            Give("外观奖励: ", ItemKey.Coins, (int)MathF.Ceiling(coins));
        LookForGuildBoss();
    }

    private static void LookForGuildBoss()
    {
        // The roll comes last, so it is made only for a guild member who can find a boss now.
        if (
            Registry.GuildWindows is { Membership.selfGuild: not null } house
            && Registry.CanFindGuildBoss
            && Util.rndInt(0, 100) < GuildBossChancePercent
        )
            Announce.To(() => house.GuildBossWindow.OpenBossList(looksForBoss: true));
    }

    private void FinishBrokenUpMeeting()
    {
        Give("获得: ", ItemKey.HeadquartersMap, 1);
        // If both events are open, the holiday event wins and no tickets are given.
        if (Registry.HolidayEvent is { IsOpen: true })
            Give("获得: ", ItemKey.Candy, MeetingEventItems);
        else if (Registry.VendingMachineEvent is { IsOpen: true })
            Give("获得: ", ItemKey.ExchangeTicket, MeetingEventItems);
        Registry.Account.GainMeetingExperience(MeetingExperience);
    }

    /// <summary>
    /// End rewards skip Celebrate, so they are neither announced to everyone nor given a sound
    /// here.
    /// </summary>
    private void Give(string lead, [ItemKey] string key, int count)
    {
        var item = new CollectObj(key, count);
        log.Write(lead, item);
        show(item);
        Registry.Player.Bag.Gain(item, PlayerItemListObj.NotInServerLog, isTold: false);
    }
}
