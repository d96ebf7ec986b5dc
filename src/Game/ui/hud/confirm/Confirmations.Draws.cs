/*
 * Builds the questions for one or ten draws of stones, pets and cores. OfDraws picks the text, the
 * ticket and the draw by kind, and its local function Draw joins them into a Confirmation.
 * PayDraws runs as the Pay step, so the draw itself starts only after the payment has succeeded.
 */
namespace EmberWilds;

// Questions about draws from a lottery that are paid with gold, since the player has too few tickets
public static partial class Confirmations
{
    /// <summary>
    /// The size of a large draw; less the missing tickets, it gives the number that the player must
    /// add from his bag.
    /// </summary>
    private const int TenDraws = 10;

    /// <param name="missing">The number of tickets that the gold buys.</param>
    private static Confirmation? OfDraws(int kind, int gold, int missing)
    {
        // Returns null for a kind that isn't a draw. Single draws pass usesHeld: false, so that
        // gold alone pays for them.
        return kind switch
        {
            ConfirmKind.OneStone => Draw(
                "[D644FF]配件抽奖券[-]不足1个，是否使用\n[FFF181]{0}金币[-]购买{1}个配件抽奖券？",
                purpose: "单抽配件",
                () => Registry.Hud.AccessoryCentre.gacha_one_now(),
                ItemKey.StoneTicket,
                usesHeld: false
            ),
            ConfirmKind.TenStones => Draw(
                "[D644FF]配件抽奖券[-]不足10个，是否使用\n[FFF181]{0}金币[-]购买{1}个配件抽奖券？",
                purpose: "十连抽配件",
                () => Registry.Hud.AccessoryCentre.gacha_ten_now(),
                ItemKey.StoneTicket
            ),
            ConfirmKind.OnePet => Draw(
                "[D644FF]宠物抽奖券[-]不足1个，是否使用\n[FFF181]{0}金币[-]购买{1}个宠物抽奖券？",
                purpose: "单抽宠物",
                () => Registry.Hud.PetCentre.gacha_one_now(),
                ItemKey.PetTicket,
                usesHeld: false
            ),
            ConfirmKind.TenPets => Draw(
                "[D644FF]宠物抽奖券[-]不足10个，是否使用\n[FFF181]{0}金币[-]购买{1}个宠物抽奖券？",
                purpose: "十连抽宠物",
                () => Registry.Hud.PetCentre.gacha_ten_now(),
                ItemKey.PetTicket
            ),
            ConfirmKind.OneCore => Draw(
                "[D644FF]核心抽奖券[-]不足1个，是否使用\n[FFF181]{0}金币[-]购买{1}个核心抽奖券？",
                purpose: "单抽核心",
                () => Registry.Hud.CoreWindows.gacha_one_now(),
                ItemKey.CoreTicket,
                usesHeld: false
            ),
            ConfirmKind.TenCores => Draw(
                "[D644FF]核心抽奖券[-]不足10个，是否使用\n[FFF181]{0}金币[-]购买{1}个核心抽奖券？",
                purpose: "十连抽核心",
                () => Registry.Hud.CoreWindows.gacha_ten_now(),
                ItemKey.CoreTicket
            ),
            _ => null,
        };

        // usesHeld: the draws also use up the tickets that the player has, so gold buys only those that he lacks
        Confirmation Draw(string text, string purpose, Action draw, string ticket, bool usesHeld = true) =>
            new(LangUtil.getStr(text, $"{gold}", $"{missing}"), draw)
            {
                Pay = () => PayDraws(gold, purpose, ticket, held: usesHeld ? TenDraws - missing : 0),
                Thing = Some(ticket, missing),
            };
    }

    /// <summary>
    /// Takes the gold, and for a large draw also the tickets the player already has. With 3 tickets
    /// missing, held is 10 - 3 = 7: the gold stands for 3 and the bag gives 7.
    /// </summary>
    private static bool PayDraws(int gold, string purpose, string ticket, int held)
    {
        // Covers single draws, and also ten draws when all 10 tickets are missing.
        if (held == 0)
            return PayGold(gold, purpose);
        // The tickets are counted before any gold is taken: if only 6 of the 7 are left by now,
        // the payment fails and costs nothing. The && keeps this order, with the tickets spent
        // last.
        return Registry.Player.Bag.getItemCount(ticket) >= held
            && PayGold(gold, purpose)
            && Registry.Player.Bag.Spend(ticket, held);
    }
}
