/*
 * Keeps the player's current place and his furthest progress in one record, read from
 * Registry.Player at the moment of saving.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static void SavePlaceAndProgress() => saveDifMapAreaProcesId();

    public static void saveDifMapAreaProcesId()
    {
        var player = Registry.Player;
        int[] progress =
        [
            player.Reached.Chapter,
            player.Reached.Difficulty,
            player.NextAbyssFloor,
            player.NextNightmareAbyssFloor,
        ];
        // Chapter and difficulty reached must stay at indexes 4 and 5, where Played reads them.
        // HoldsPlayer also needs this record to be non-empty.
        Save(
            PlaceKey,
            $"{Row(player.getCurDifficult(), player.getCurMapId())}|{player.getCurAreaId()}|{player.getCurAreaSavePointId()}|{Row(progress)}{SixSpareFields}"
        );
    }

    public static string getDifMapAreaProcesId() => Load(PlaceKey);
}
