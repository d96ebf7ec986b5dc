namespace EmberWilds;

// Saves and loads what the player has won and not yet got into his bag
public static partial class SaveUtil
{
    /// <summary>What the player has earned but not picked up yet.</summary>
    public static string LoadOwedLoot() => Load("owed_loot");

    /// <inheritdoc cref="LoadOwedLoot"/>
    public static void SaveOwedLoot(string things) => Save("owed_loot", things);

    public static string LoadFloorLoot() => Load("floor_loot");

    public static void SaveFloorLoot(string things) => Save("floor_loot", things);

    public static string LoadWonBox() => Load("won_box");

    public static void SaveWonBox(string box) => Save("won_box", box);
}
