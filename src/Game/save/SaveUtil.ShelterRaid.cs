namespace EmberWilds;

// Saves and loads when the raid on the shelter ends, and what is left of it
public static partial class SaveUtil
{
    /// <summary>When the raid on the shelter ends.</summary>
    public static string getMonsterWaveTimeInfo() => Load("monster_wave_time_info");

    /// <inheritdoc cref="getMonsterWaveTimeInfo"/>
    public static void saveMonsterWaveTimeInfo(DateTime overTime) => Save("monster_wave_time_info", overTime);

    public static void clearMonsterWaveTimeInfo() => Clear("monster_wave_time_info");

    /// <summary>How many monsters the raid has left, and how many waves are still to be looted.</summary>
    public static string getMonsterWaveCountInfo() => Load("monster_wave_count_info");

    /// <inheritdoc cref="getMonsterWaveCountInfo"/>
    public static void saveMonsterWaveCountInfo(int monstersLeft, int wavesToLoot) =>
        Save("monster_wave_count_info", Row(monstersLeft, wavesToLoot));
}
