/*
 * Answers whether something waits for the player, for the signs that checkShowTipIcon sets. The
 * properties compare the account's counts and days with the player's level and with the updates
 * that are out, and they change nothing. SavedTime turns saved text into a time for the
 * comparisons in Calls.
 */
using System.Globalization;

namespace EmberWilds;

public partial class M_Can_Talk
{
    /// <summary>
    /// From this level on, the graveyard's remaining tries also light the sign over the world map.
    /// </summary>
    private const int GraveyardSignLevel = 38;

    /// <summary>
    /// One gift a day, and only after an island has been won. With SurvivalGiftDay 11 it waits on
    /// day 12; with 12 it waits again on day 13.
    /// </summary>
    private static bool HasSurvivalReward =>
        Registry.Account.SurvivalGiftDay < Registry.PlayerDay && Registry.Account.FurthestIslandWon > 0;

    private static bool JewelsWait =>
        PlayerLevel >= Consts.JewelGameOpensAt && Registry.Account.JewelGame.WaitsForPlayer;

    /// <summary>
    /// One open activity with a try left is enough. The forest counts only while its tries are
    /// untouched, so a single fight there ends its call. Archery has no level condition, and the
    /// jewel game counts here only once the mech update is out.
    /// </summary>
    private static bool HasTryOnWorldMap =>
        (PlayerLevel >= Consts.WorldBossOpensAt && Registry.Account.WorldBossFightsLeft > 0)
        || (
            Registry.IsCoreUpdateOut
            && PlayerLevel >= Consts.CoresOpenAt
            && Registry.Account.CoreBattlesLeft > 0
        )
        || (
            Registry.IsMechUpdateOut
            && PlayerLevel >= Consts.MechOpensAt
            && Registry.Account.MechBattlesLeft > 0
        )
        || (
            Registry.IsKitUpdateOut
            && PlayerLevel >= Consts.RescueOpensAt
            && Registry.Account.RescueTriesLeft > 0
        )
        || (PlayerLevel >= Consts.LumberCampOpensAt && Registry.Account.ForestFightsLeft == DailyTries.Forest)
        || (
            Registry.IsWingUpdateOut
            && PlayerLevel >= Consts.SuppliesOpenAt
            && Registry.Account.MapSuppliesLeft > 0
        )
        || (PlayerLevel >= Consts.MineOpensAt && Registry.Account.MineSweepsLeft > 0)
        || Registry.Account.ArcheryTriesLeft > 0
        || (
            PlayerLevel >= GraveyardSignLevel
            && Registry.Account.IsGraveyardEnabled
            && Registry.Account.GraveyardTriesLeft > 0
        )
        || (Registry.IsMechUpdateOut && JewelsWait);

    /// <summary>Reads a saved time; null if there is none.</summary>
    private static DateTime? SavedTime(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : null;
}
