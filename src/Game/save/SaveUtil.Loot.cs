/*
 * Keeps three loot records as text, each under its own key, and hands them straight to Load and
 * Save without checking or parsing them.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string LoadOwedLoot() => Load("owed_loot");

    public static void SaveOwedLoot(string things) => Save("owed_loot", things);

    public static string LoadFloorLoot() => Load("floor_loot");

    public static void SaveFloorLoot(string things) => Save("floor_loot", things);

    public static string LoadWonBox() => Load("won_box");

    public static void SaveWonBox(string box) => Save("won_box", box);
}
