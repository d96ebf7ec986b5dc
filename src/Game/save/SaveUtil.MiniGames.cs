/*
 * Keeps the state of four minigames, whose fields are joined by "_" instead of the "|" of other
 * records. The save methods read the game objects in Registry.Account, while the load methods
 * return text that the caller has to split. For the 2048 and jewel games the board is a second
 * record, which the caller supplies as text and which can be cleared without touching scores and
 * remaining tries.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// The fields are score, claimed rewards, games left and best score, so a new game has its full
    /// day's games in the third field.
    /// </summary>
    public static string loadGame2048Data() =>
        Saved("game_2048_data", whenEmpty: $"0_0_{Game2048Obj.GamesADay}_0");

    public static void saveGame2048Data()
    {
        var game = Registry.Account.NumberGame;
        // curStatus: which of the day's rewards were claimed, one digit for each
        Save("game_2048_data", $"{game.curScore}_{game.curStatus}_{game.GamesLeft}_{game.curHighestScore}");
    }

    public static string loadGame2048MapData() => Load("game_2048_map_data");

    public static void saveGame2048MapData(string mapData) => Save("game_2048_map_data", mapData);

    public static void clearGame2048MapData() => Clear("game_2048_map_data");

    public static string loadGameJewelData() =>
        Saved("game_jewel_data", whenEmpty: $"{GameJewelObj.MovesADay}_0_0_0_0_0");

    public static void saveGameJewelData()
    {
        var game = Registry.Account.JewelGame;
        // curStatus: which of the day's rewards were claimed, one digit for each
        Save(
            "game_jewel_data",
            $"{game.MovesLeft}_{game.curScore}_{game.curStatus}_{game.ReportedScore}_{game.curBuyCount}_{game.PrizePicks}"
        );
    }

    public static string loadGameJewelMapData() => Load("game_jewel_map_data");

    public static void saveGameJewelMapData(string mapData) => Save("game_jewel_map_data", mapData);

    public static void clearGameJewelMapData() => Clear("game_jewel_map_data");

    /// <summary>
    /// This default has two fields, while saveGameSpaceData writes three, so the last one is absent
    /// until the first save.
    /// </summary>
    public static string loadGameSpaceData() =>
        Saved("game_space_data", whenEmpty: $"{GameSpaceObj.GamesADay}_0");

    public static void saveGameSpaceData()
    {
        var game = Registry.Account.SpaceGame;
        Save("game_space_data", $"{game.GamesLeft}_{game.curHighestScore}_{game.curHasFightMonth}");
    }

    /// <summary>
    /// There is no default here: the result is empty until the first save.
    /// </summary>
    public static string loadGameAdventureData() => Load("game_adventure_data");

    public static void saveGameAdventureData()
    {
        var game = Registry.Account.AdventureGame;
        // Three separators are nested: "#" parts page, chapter and maps, "|" parts the maps, and
        // "_" the nine fields of a map. Page 2, chapter 3 and two maps give "2#3#1_…|2_…". Each
        // map carries its number, so it can be recognised without relying on its position.
        var maps = game.Levels.Select(m =>
            $"{m.Number}_{m.simpleStar}_{m.simpleState}_{m.difficultStar}_{m.difficultState}"
            + $"_{m.SimplePassClaim}_{m.DifficultPassClaim}_{m.SimpleStarRewardTaken}_{m.DifficultStarRewardTaken}"
        );
        Save("game_adventure_data", $"{game.FurthestPage}#{game.curChapter}#{string.Join('|', maps)}");
    }
}
