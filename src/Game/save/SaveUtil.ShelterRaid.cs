/*
 * Stores a time and two counts for the monster waves in separate records. Clearing empties only
 * the time, so the counts stay until the next save replaces them.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string getMonsterWaveTimeInfo() => Load("monster_wave_time_info");

    public static void saveMonsterWaveTimeInfo(DateTime overTime) => Save("monster_wave_time_info", overTime);

    public static void clearMonsterWaveTimeInfo() => Clear("monster_wave_time_info");

    public static string getMonsterWaveCountInfo() => Load("monster_wave_count_info");

    public static void saveMonsterWaveCountInfo(int monstersLeft, int wavesToLoot) =>
        Save("monster_wave_count_info", Row(monstersLeft, wavesToLoot));
}
