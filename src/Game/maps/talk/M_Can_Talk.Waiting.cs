using System.Globalization;

namespace EmberWilds;

// What waits for the player behind a point
public partial class M_Can_Talk
{
    /// <summary>The graveyard itself opens earlier (<see cref="Consts.GraveyardOpensAt"/>); only from here on do its tries light the sign of the world map.</summary>
    private const int GraveyardSignLevel = 38;

    /// <summary>Today's reward of the survival mode can be fetched.</summary>
    private static bool HasSurvivalReward =>
        Registry.Account.SurvivalGiftDay < Registry.PlayerDay && Registry.Account.FurthestIslandWon > 0;

    /// <summary>The jewel game has steps or rewards left today.</summary>
    private static bool JewelsWait =>
        PlayerLevel >= Consts.JewelGameOpensAt && Registry.Account.JewelGame.WaitsForPlayer;

    /// <summary>A mode of the world map can still be played today.</summary>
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
        // Of the forest's fights it only reminds of the day's first one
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

    /// <summary>Reads a time from the save; null when there is none.</summary>
    private static DateTime? SavedTime(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : null;
}
