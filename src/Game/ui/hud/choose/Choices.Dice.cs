/*
 * Supplies the text and the start action of the dice question, whose value tells the Christmas
 * wording from the holiday one.
 */
namespace EmberWilds;

public static partial class Choices
{
    /// <summary>For <see cref="ChooseKind.Dice"/>.</summary>
    public const int ChristmasDice = 1,
        HolidayDice = 2;

    private static string DiceText(bool isChristmas) =>
        isChristmas
            ? LangUtil.getStr(
                "圣诞快乐！来玩欢乐骰子吧！\n（今日剩余{0}次）",
                $"{Registry.Account.DiceGamesLeft}"
            )
            : LangUtil.getStr(
                "{0}来玩欢乐骰子吧！\n（今日剩余{1}次）",
                Registry.HolidayTitle,
                $"{Registry.Account.DiceGamesLeft}"
            );

    private static void RollDice()
    {
        // With 0 games left a toast appears and the question stays open, since Close comes only
        // after the game has been opened.
        if (Registry.Account.DiceGamesLeft < 1)
        {
            Announce.Toast("次数不足", seconds: 1);
            return;
        }
        Registry.Hud.openTouZi();
        Close();
    }
}
