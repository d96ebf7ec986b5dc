namespace EmberWilds;

// Saves and loads what the player has won and not yet got into his bag
public static partial class SaveUtil
{
    /// <summary>What the player has earned but not picked up yet.</summary>
    public static string LoadOwedLoot() => Load("owed_loot");

    /// <inheritdoc cref="LoadOwedLoot"/>
    public static void SaveOwedLoot(string things) => Save("owed_loot", things);

    /// <summary>The saved <see cref="FloorLoot"/>.</summary>
    public static string LoadFloorLoot() => Load("floor_loot");

    /// <inheritdoc cref="LoadFloorLoot"/>
    public static void SaveFloorLoot(string things) => Save("floor_loot", things);

    /// <summary>The saved <see cref="WonBox"/>.</summary>
    public static string LoadWonBox() => Load("won_box");

    /// <inheritdoc cref="LoadWonBox"/>
    public static void SaveWonBox(string box) => Save("won_box", box);
}
