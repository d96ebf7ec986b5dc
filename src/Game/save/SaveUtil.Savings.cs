/*
 * Remembers when the piggy bank was last emptied and when the mine and the lumber place were last
 * visited. Mine and lumber have two names for each load and save; one forwards to the other, so
 * both reach the same record, which is "" before its first save.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>When the piggy bank was last emptied; "" before the first time.</summary>
    public static string loadPiggyTime() => Load("Player_Get_Piggy_Time");

    public static void savePiggyTime(DateTime getTime) => Save("Player_Get_Piggy_Time", getTime);

    public static string LoadLastMineVisit() => loadKuangTime();

    public static string loadKuangTime() => Load("Player_Get_Kuang_Time");

    public static void SaveLastMineVisit(DateTime getTime) => saveKuangTime(getTime);

    public static void saveKuangTime(DateTime getTime) => Save("Player_Get_Kuang_Time", getTime);

    public static string LoadLastLumberVisit() => loadFaMuTime();

    public static string loadFaMuTime() => Load("Player_Get_Famu_Time");

    public static void SaveLastLumberVisit(DateTime getTime) => saveFaMuTime(getTime);

    public static void saveFaMuTime(DateTime getTime) => Save("Player_Get_Famu_Time", getTime);
}
