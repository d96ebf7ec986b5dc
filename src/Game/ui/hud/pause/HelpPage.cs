/*
 * Supplies the hints of the help page, translated and with the game's current limits filled in.
 * The pause menu copies them into its labels in the order given here.
 */
using System.Globalization;

namespace EmberWilds;

public static class HelpPage
{
    /// <summary>
    /// Has to match the number of entries in Hints, because the labels of the help page are counted
    /// by it.
    /// </summary>
    public const int Count = 11;

    /// <summary>
    /// Each read builds and translates the whole array again. The numbers are part of the texts, so
    /// a hint put in between means renumbering those after it.
    /// </summary>
    public static string[] Hints =>
        [
            LangUtil.getStr("1、[FFFA3A]进度存储[-]：关卡中设有很多自动存储点，玩家抵达后将会自动存储进度。"),
            LangUtil.getStr(
                "2、[FFFA3A]避难所[-]：通过第3章开启避难所，主角的妻儿会在那里么？你应该尽快前往（避难所还拥有丰富的玩法）。"
            ),
            LangUtil.getStr("3、[FFFA3A]成就奖励[-]：提升等级到8级后可领取成就奖励。"),
            LangUtil.getStr("4、[FFFA3A]天赋[-]：5级开启天赋，每升1级可获得1个天赋点。成就中也可获得天赋点数"),
            LangUtil.getStr(
                "5、[FFFA3A]装备分解[-]：多余的武器装备可分解回收部分材料，背包中提供一键分解、整理背包的快捷键。"
            ),
            LangUtil.getStr("6、[FFFA3A]存钱罐[-]：存钱罐每小时积攒240硬币，最多可以存储10000硬币。"),
            LangUtil.getStr(
                "7、[FFFA3A]宠物、追随者[-]：宠物可以帮助拾取物品，追随者会同你一起与敌人作战（部分地图区域，追随者和宠物不会参与战斗）。"
            ),
            Filled(
                "8、[FFFA3A]背包上限[-]：背包上限物品{0}个，达到上限后将无法拾取物品，要及时清理哦。",
                BagRules.CellLimit
            ),
            Filled(
                "9、[FFFA3A]讨伐怪物[-]：{0}级开启讨伐怪物，非常重要的玩法，快快提升等级吧。",
                Consts.RealmsOpenAt
            ),
            Filled(
                "10、[FFFA3A]极限挑战[-]：{0}级开启极限挑战，非常有趣的玩法，快快提升等级吧。",
                Consts.LimitChallengeOpensAt
            ),
            LangUtil.getStr(
                "11、[FFFA3A]建筑外观[-]：拜访他人避难所时，如果对方的商店激活了高级外观，你也有几率碰到免费商品哦。如果对方激活了小精灵存钱罐外观，你也同样可以领取硬币！如果你激活了橙色排行榜外观，则你的名字将显示为醒目的红色！非常耀眼！"
            ),
        ];

    /// <summary>
    /// The text is looked up with "{0}" still in it, since a filled text would be a different key
    /// for each number. With 12, "{0}级" then becomes "12级".
    /// </summary>
    private static string Filled(string hint, int number) =>
        string.Format(CultureInfo.InvariantCulture, LangUtil.getStr(hint), number);
}
