/*
 * Stores level and experience of the breaks of gear and pets, one record for each slot, parted by
 * '#'. The slots have no key in the text, so their order in the player's lists tells which record
 * is whose.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>Level, experience and two spare fields.</summary>
    private const string NewBreak = "0|0|0|0";
    /// <summary>
    /// These set only how many records a new game starts with; the savers write as many as the
    /// player's lists hold.
    /// </summary>
    private const int GearWithBreaks = 6,
        PetsWithBreaks = 4;

    public static string loadEqBreakAbout() =>
        Saved("Player_Eq_Break_About", string.Join('#', Enumerable.Repeat(NewBreak, GearWithBreaks)));

    public static string loadPetBreakAbout() =>
        Saved("Player_Pet_Break_About", string.Join('#', Enumerable.Repeat(NewBreak, PetsWithBreaks)));

    public static void saveEqBreakAbout() =>
        Save("Player_Eq_Break_About", Breaks(Registry.Player.GearBreaks.eqBreakArr));

    public static void savePetBreakAbout() =>
        Save("Player_Pet_Break_About", Breaks(Registry.Player.Pets.SlotBreaks));

    /// <summary>
    /// The two spare fields are written as 0 each time, so a slot at level 3 with 40 experience
    /// becomes "3|40|0|0", the shape of NewBreak.
    /// </summary>
    private static string Breaks(IEnumerable<BreakRecord> records) =>
        string.Join('#', records.Select(r => $"{r.curLevel}|{r.curExp}|0|0"));
}
