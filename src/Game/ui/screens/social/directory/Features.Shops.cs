/*
 * Describes the shops, gifts and other sources of goods. Where uses are limited, the status gives
 * the number left through FeatureStatus.Left. Sweeps, coins and television also set
 * HasSomethingToDo while at least one use remains; the Bodo shop and the tent show their number
 * without it.
 */
namespace EmberWilds;

public static partial class Features
{
    /// <summary>
    /// Coins are counted up, so what is left is the daily number less today's exchanges. With one
    /// exchange more than that number the difference is -1: the line shows 0 and the mark stays
    /// off. A code without an arm gives null.
    /// </summary>
    private static Feature? Shop(int code) =>
        code switch
        {
            FeatureKind.BodoShop => new("Bodo商店", "可购买大量稀有物品")
            {
                Status = FeatureStatus.Left(
                    "今日剩余刷新次数: ",
                    count: new SavedRecord("shop", SaveUtil.loadBodoShopRefreshCount()).Int(0)
                ),
            },
            FeatureKind.ChapterSweep => new("摩托车快速探索", "快速探索章节获取大量物资")
            {
                Status = FeatureStatus.Left("当前可快速探索次数: ", MotorCharges.Left(Registry.Account)),
                HasSomethingToDo = MotorCharges.Left(Registry.Account) >= 1,
            },
            FeatureKind.CoinExchange => new("兑换硬币", "可以免费领取或兑换硬币")
            {
                Status = FeatureStatus.Left(
                    "当前可免费领取: ",
                    FreeCoinExchangesADay - Registry.Account.CoinExchangesToday
                ),
                HasSomethingToDo = Registry.Account.CoinExchangesToday < FreeCoinExchangesADay,
            },
            FeatureKind.Tent => new("帐篷休息", "可恢复大量体力")
            {
                Status = FeatureStatus.Left("今日剩余: ", Registry.Account.SleepsLeft),
            },
            FeatureKind.PiggyBank => new("存钱罐", "每隔一段时间可从中领取硬币"),
            FeatureKind.HarvestAll => new("营地一键收获", "在营地可一键收获果实", Consts.HarvestAllOpensAt),
            FeatureKind.DailyGift => new("求生专家每日奖", "在营地求生专家处每日领取奖励"),
            FeatureKind.Television => new("电视机每日奖", "在营地观看电视机每日领取奖励")
            {
                Status = FeatureStatus.Left("今日剩余: ", Registry.Account.TelevisionAdvertsLeft),
                HasSomethingToDo = Registry.Account.TelevisionAdvertsLeft > 0,
            },
            FeatureKind.Merchant => new("游荡商人", "可购买大量稀有物品"),
            FeatureKind.Shop => new("商店", "可购买大量稀有物品"),
            _ => null,
        };
}
