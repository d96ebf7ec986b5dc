/*
 * Chooses what the use button does at the facilities of the camp. UseInCamp returns an action
 * without running it, or null for a facility it doesn't know, and UseOfFacility then goes on to
 * UseElsewhere. Level checks in From happen while the action is chosen, not when it runs.
 */
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class M_Can_Talk
{
    private static void TellWhereMerchantIs()
    {
        string text = LangUtil.getStr("游荡商人似乎离开了");
        if (SavedTime(SaveUtil.getTripShopTime()) is { } arrival)
        {
            // The absolute value keeps the duration positive even when the saved arrival has
            // already passed.
            double seconds = Math.Abs((arrival - Registry.ServerNow).TotalSeconds);
            text += LangUtil.getStr("（预计") + ClacUtil.DurationText(seconds) + LangUtil.getStr("后抵达）");
        }
        Announce.Toast(text, seconds: 3);
    }

    private Action? UseInCamp() =>
        Facility switch
        {
            trip_shop => Registry.IsMerchantHere
                ? () => Registry.ShelterWindows?.openTripShop()
                : TellWhereMerchantIs,
            Mi_Jing => From(
                Consts.RealmsOpenAt,
                "{0}级开启讨伐怪物",
                seconds: 3,
                HidingTodaysSign(() => Registry.RewardWindows?.openMiJing())
            ),
            Ji_Xian => From(
                Consts.LimitChallengeOpensAt,
                "{0}级开启极限挑战",
                seconds: 3,
                HidingTodaysSign(() => Registry.RewardWindows?.openJiXian())
            ),
            login_reward => () => Registry.LoginGiftWindows?.openLoginReward(),
            one_key_get_food => From(
                Consts.HarvestAllOpensAt,
                "{0}级开启一键收获功能",
                seconds: 2,
                HarvestAll
            ),
            tv_ad => HidingTodaysSign(() => Registry.Hud.TelevisionWindow.open_tv_ad()),
            npc_for_998_1 => () => Registry.Hud.openChoose(ChooseKind.Dice, Choices.ChristmasDice),
            npc_for_998_2 => () => Registry.Hud.openChoose(ChooseKind.Dice, Choices.HolidayDice),
            _ => null,
        };

    /// <summary>
    /// Harvests every plot below Successor in one go. The test itself does the work: Sum calls
    /// oprateNow on each plot and adds up the results. A total of 0 shows the toast and skips both
    /// the save and the quest count.
    /// </summary>
    private void HarvestAll()
    {
        // Here, Successor holds the plots that can be harvested
        if (Successor!.AllBelow<camp_one_food>().ToList().Sum(plot => plot.oprateNow()) == 0)
        {
            Announce.Toast("暂未有可被收获的物资");
            return;
        }
        SaveUtil.SavePlayerItemList();
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.Talk);
    }
}
