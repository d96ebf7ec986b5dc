using System.Globalization;

namespace EmberWilds;

// Whether there is something for the player to fetch or do at a talk point
public partial class M_Can_Talk
{
    /// <summary>
    /// From this level on, the sign over the world map also shows for tries that are left in the graveyard. The
    /// graveyard itself opens earlier (<see cref="Consts.GraveyardOpensAt"/>).
    /// </summary>
    private const int GraveyardSignLevel = 38;

    /// <summary>Whether today's gift of the survival mode can be taken.</summary>
    private static bool HasSurvivalReward =>
        Registry.Account.SurvivalGiftDay < Registry.PlayerDay && Registry.Account.FurthestIslandWon > 0;

    /// <summary>Whether the jewel game has moves or rewards left today.</summary>
    private static bool JewelsWait =>
        PlayerLevel >= Consts.JewelGameOpensAt && Registry.Account.JewelGame.WaitsForPlayer;

    /// <summary>Whether a mode on the world map can still be played today.</summary>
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
        // The sign reminds only of the forest's first fight of the day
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

    /// <summary>Reads a time from the save; null if there is none.</summary>
    private static DateTime? SavedTime(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : null;
}
