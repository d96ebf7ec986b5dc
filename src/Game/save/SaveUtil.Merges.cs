/*
 * Keeps the records of merged pets, merged stones and changed pets. Each save method writes the
 * current values of Registry.Account, and its counterpart returns the text unparsed, or starting
 * values when nothing is saved.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string getPetMakeUpInfo() => Saved("Pet_Make_Up_Info", whenEmpty: "1|2|0|0|0|0|0|0|0|0|0");

    public static void savePetMakeUpInfo() =>
        Save(
            "Pet_Make_Up_Info",
            Row(Registry.Account.ClaimedPetMergeMilestone, Registry.Account.BestPetMerged) + SixSpareFields
        );

    public static string getStoneMakeUpInfo() =>
        Saved("Stone_Make_Up_Info", whenEmpty: "0|1|0|0|0|0|0|0|0|0|0");

    /// <summary>
    /// The claimed milestone stands before the best stone, so 2 and 5 begin the record with "2|5".
    /// </summary>
    public static void saveStoneMakeUpInfo() =>
        Save(
            "Stone_Make_Up_Info",
            Row(Registry.Account.ClaimedStoneMergeMilestone, Registry.Account.BestStoneMerged) + SixSpareFields
        );

    public static string LoadPetChangeInfo() => Saved("pet_change_info", whenEmpty: "0|0");

    public static void savePetChangeInfo() =>
        Save(
            "pet_change_info",
            Row(Registry.Account.PetsTurnedIntoTavro, Registry.Account.PetsTurnedIntoDaskir)
        );
}
