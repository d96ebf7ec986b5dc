/*
 * Holds the item keys of boxes with gear, weapons, pets, stones and cores, which share one set of
 * names with the other constants of ItemKey. The number in a key is not the box's BoxKind:
 * BluePetBox is "other20", but BoxKind.BluePet is 22.
 */
namespace EmberWilds;

public static partial class ItemKey
{
    public const string GreenGearBox = "other4";
    public const string BlueGearBox = "other6";
    public const string OrangeGearBox = "other39";
    public const string RedGearBox = "other99";
    public const string GreenWeaponBox = "other5";
    public const string BlueWeaponBox = "other7";
    public const string OrangeWeaponBox = "other38";
    public const string RedWeaponBox = "other98";
    public const string OrangeLightSwordBox = "other48";
    public const string BluePetBox = "other20";
    public const string PurplePetBox = "other21";
    public const string GoldPetBox = "other22";
    public const string OrangePetBox = "other23";
    public const string RedPetBox = "other24";

    public const string WhiteStoneBox = "other31";

    public const string GreenStoneBox = "other32";

    public const string BlueStoneBox = "other33";

    public const string PurpleStoneBox = "other34";

    public const string GoldStoneBox = "other35";

    public const string OrangeStoneBox = "other36";

    /// <summary>
    /// The run from 31 to 36 breaks off here, because "other37" is TalentReset; a stone box's key
    /// can't be counted up from its rarity.
    /// </summary>
    public const string RedStoneBox = "other55";

    /// <summary>
    /// From white to red the core boxes run from 63 to 69 without a gap, while their kinds run from
    /// 71 to 77.
    /// </summary>
    public const string WhiteCoreBox = "other63";
    public const string GreenCoreBox = "other64";
    public const string BlueCoreBox = "other65";
    public const string PurpleCoreBox = "other66";
    public const string GoldCoreBox = "other67";
    public const string OrangeCoreBox = "other68";
    public const string RedCoreBox = "other69";
}
