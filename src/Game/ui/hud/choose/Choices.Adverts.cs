/*
 * Builds the questions that offer a reward for an advert or a ticket. OfAdverts picks the question
 * by its kind, and the Offer overloads put a ticket answer and an advert answer into one Choice.
 * ByAdvert closes the dialog and hands a callback to Util.playAdNow, while ByTicket takes a
 * ticket, closes the dialog and runs the reward at once.
 */
namespace EmberWilds;

public static partial class Choices
{
    private const string AsGift = "\n获赠",
        AtOnce = "\n立即加速";

    private static string Watch => "观看" + Consts.AdvertWord;

    /// <summary>
    /// The salary and dispatch kinds also need a chosen row; without one their guard fails and the
    /// result is null, as for an unknown kind. Only HurryDispatch reads hours: WholeWay offers to
    /// finish the mission, and 3 offers to speed it up by 3 hours.
    /// </summary>
    private static Choice? OfAdverts(int kind, int hours) =>
        kind switch
        {
            ChooseKind.ExtraSpecialQuest => ExtraSpecialQuest(),
            ChooseKind.ExtraGraveyard => Offer(
                $"额外获取1次挑战次数\n（剩余{V_Gameing_UI_MAP.MostExtraVisits - Registry.Account.GraveyardAdvertsToday}次）",
                Registry.Hud.WorldMap.getAdReward,
                ByAdvert(Watch + AsGift, Registry.Hud.WorldMap.TvAdViewOver, AdvertKind.ExtraGraveyard)
            ),
            ChooseKind.ExtraCoreBattle => Offer(
                "额外获取1次挑战次数",
                Registry.Hud.CoreWindows.getAdReward,
                ByAdvert(Watch + AsGift, Registry.Hud.CoreWindows.TvAdViewOver, AdvertKind.ExtraCoreBattle)
            ),
            ChooseKind.ExtraSalary when Registry.ChosenSalaryDay is { } row => Offer(
                "再领取一次工资",
                row.getAdReward,
                ByAdvert(Watch + AsGift, row.TvAdViewOver, AdvertKind.ExtraSalary)
            ),
            ChooseKind.HurryDispatch when Registry.MissionRowToSpeedUp is { } row => hours
            == UI_SurviorQuestItem.WholeWay
                ? Offer(Watch + "立即完成", "立即完成", row.AdViewOver, AdvertKind.HurryDispatch)
                : Offer(
                    Watch + LangUtil.getStr("加速{0}小时", $"{hours}"),
                    "立即加速",
                    row.AdViewOver,
                    AdvertKind.HurryDispatch
                ),
            ChooseKind.ExtraSweep => Offer(
                $"{Watch}，可立即增加1次快速探索次数（剩余{Registry.Account.ChapterSweepAdvertsLeft}次机会）",
                Watch + "\n增加1次",
                Registry.ShelterWindows.AdViewOver,
                AdvertKind.ExtraSweep
            ),
            ChooseKind.HurryShelter => Offer(
                $"看{Consts.AdvertWord}立即加速9小时",
                Watch + AtOnce,
                Registry.ShelterWindows.BaseCityAdViewOver,
                AdvertKind.HurryShelter
            ),
            ChooseKind.HurryScience => Offer(
                Watch + "立即加速3小时",
                Watch + AtOnce,
                Registry.ShelterWindows.ScienceAdViewOver,
                AdvertKind.HurryScience
            ),
            ChooseKind.Television => new(TelevisionText(), TicketKey(Close))
            {
                Advert = new(Watch + AsGift, Close),
            },
            _ => null,
        };

    /// <summary>
    /// The reward belongs to the ticket alone. The advert answer has to bring its own callback,
    /// which hands out the same thing after the advert.
    /// </summary>
    private static Choice Offer(string text, Action reward, Answer advert) =>
        new(text, ByTicket(reward)) { Advert = advert, IsAskedInWindow = true };

    /// <summary>A ticket counts as an advert watched to its end.</summary>
    private static Choice Offer(string text, string caption, Action<bool> watched, int advert) =>
        Offer(text, () => watched(true), ByAdvert(caption, watched, advert));

    /// <summary>
    /// The question is already closed when the advert starts, so the callback can't rely on
    /// Registry.OpenChoice or on the dialog.
    /// </summary>
    private static Answer ByAdvert(string caption, Action<bool> watched, int advert) =>
        Closing(caption, () => Util.playAdNow(watched, advert));

    /// <summary>
    /// Takes no ticket itself; that is up to the action passed in. The number in the tip is the one
    /// at the time the question was built.
    /// </summary>
    private static Answer TicketKey(Action given) =>
        new("使用\n" + Consts.AdvertTicketName, given)
        {
            Tip = $"剩余{Consts.AdvertTicketName}: {AdOrTicket.Tickets}",
        };

    private static Answer ByTicket(Action reward) =>
        TicketKey(() =>
        {
            // The ticket is taken at the click, before anything else. If that fails, the dialog
            // stays open and no reward is given.
            if (!AdOrTicket.TakeTicket())
                return;
            Close();
            reward();
        }) with
        {
            IsInVain = AdOrTicket.Tickets < 1,
        };

    private static Choice ExtraSpecialQuest()
    {
        // Without tries left for the chosen quest, both buttons are unusable. A lack of tickets is
        // separate: it makes only the ticket answer refuse, through IsInVain.
        bool hasTries = Registry.Account.SpecialQuestTriesLeft[Registry.ChosenSpecialQuestIdx] > 0;
        var ticket = ByTicket(SweepSpecialQuest) with { IsUsable = hasTries };
        var advert = Closing(Watch, WatchForSpecialQuest) with { IsUsable = hasTries };
        return new(Watch + "额外快速探索一次", ticket) { Advert = advert, IsAskedInWindow = true };
    }

    private static void WatchForSpecialQuest()
    {
        Util.playAdNow(Registry.Hud.activeQuestAdPlayOver, AdvertKind.ExtraSpecialQuest);
        MyHttpUtil.updateLog(LogKind.SpecialQuests, "特殊任务广告1次");
    }

    private static void SweepSpecialQuest()
    {
        Registry.Hud.SweepSpecialQuest();
        MyHttpUtil.updateLog(LogKind.SpecialQuests, "特殊任务广告1次");
    }

    /// <summary>
    /// The number of adverts left selects the reward: with 2 left it is reward 1, with 1 left
    /// reward 2, and with 0 the text says that today's are used up.
    /// </summary>
    private static string TelevisionText() =>
        Registry.Account.TelevisionAdvertsLeft switch
        {
            0 => "今日已无领取次数\n[6AECE1]（每日0点重置）[-]",
            1 => $"奖励2:\n{Watch}立即获赠[FFF181]金币x30[-]",
            _ => $"奖励1:\n{Watch}立即获赠[72EEFF]硬币x4888[-]",
        };
}
