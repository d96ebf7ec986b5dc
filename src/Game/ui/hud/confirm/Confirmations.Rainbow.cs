/*
 * Gates the trip to the rainbow map by level and by the day's tries. OfTravel uses the same gate
 * for its question, and GoToRainbow tests both again when the yes arrives.
 */
namespace EmberWilds;

public static partial class Confirmations
{
    /// <summary>Null once the player's level is high enough.</summary>
    private static string? RainbowGate() =>
        Registry.Player.curLevel < Consts.RainbowOpensAt
            ? LangUtil.getStr("{0}级开启", $"{Consts.RainbowOpensAt}")
            : null;

    private static void GoToRainbow()
    {
        if (RainbowGate() is { } gate)
            Announce.Toast(gate, seconds: 1);
        else if (Registry.Account.RainbowTriesLeft < 1)
            Announce.Toast("次数不足，请等待明日恢复");
        else
        {
            // Counted down and saved before the map changes, so the try is used up once the
            // journey begins.
            Registry.Account.RainbowTriesLeft--;
            SaveUtil.SaveRainbow();
            GoTo(MapId.Rainbow);
        }
    }
}
