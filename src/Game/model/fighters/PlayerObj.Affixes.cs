/*
 * Sorts the game data's affix records into pools, one for each kind of piece, from which AffixesOf
 * hands out the ordinary or the super list. initEpicRateAbout reads two numbered runs of records
 * and gives them one by one to initOneEpicBase, which finds the pools through Carriers and, for
 * pets and body tools, through the affix's kind. The lists belong to the player object and only
 * grow here, so a second run on the same object would enter the records twice and double their
 * weight in a draw from the list.
 */
namespace EmberWilds;

public partial class PlayerObj
{
    /// <summary>
    /// The highest number tried for each key stem. A table that outgrows it loses its later rows
    /// silently.
    /// </summary>
    private const int MostRows = 60;

    /// <summary>
    /// Kinds from this number up are super affixes. The kind decides this, not the stem under which
    /// the record was found.
    /// </summary>
    public const int FirstSuperKind = 1000;

    /// <summary>
    /// The pieces that may carry an affix, by the affix's <c>use_in_part</c>. <see cref="EquipType.Handgun"/> stands for all
    /// guns here.
    /// </summary>
    private static readonly Dictionary<int, int[]> Carriers = new()
    {
        [1] =
        [
            EquipType.Melee,
            EquipType.Handgun,
            EquipType.Clothes,
            EquipType.Shoes,
            EquipType.Trousers,
            EquipType.Hat,
            EquipType.Armour,
        ],
        [2] = [EquipType.Melee, EquipType.Handgun],
        [3] = [EquipType.Clothes, EquipType.Shoes, EquipType.Trousers, EquipType.Hat, EquipType.Armour],
        [4] = [EquipType.Clothes, EquipType.Armour],
        [5] = [EquipType.Shoes],
        [6] = [EquipType.Trousers],
        [7] = [EquipType.Hat],
        [8] = [EquipType.Clothes, EquipType.Armour],
        [9] = [EquipType.Melee, EquipType.Handgun, EquipType.Shoes, EquipType.Armour],
        [10] = [EquipType.Clothes, EquipType.Hat],
        [11] = [EquipType.Melee],
        [12] = [EquipType.Handgun],
        [13] = [EquipType.Shoes, EquipType.Trousers, EquipType.Hat],
    };

    /// <summary>
    /// The ordinary affixes, one list for each kind of piece that may carry them. The numbers are those of <see cref="EquipType"/>: 11
    /// clothes, 12 shoes, 13 trousers, 14 hat, 15 armour.
    /// </summary>
    public List<GDEEquipEpicRootData> epicRateForNear = [],
        epicRateForGun = [],
        epicRateFor11 = [],
        epicRateFor12 = [],
        epicRateFor13 = [],
        epicRateFor14 = [],
        epicRateFor15 = [],
        epicRateForPet = [],
        epicRateForBodyTool = [];

    /// <summary>The super affixes, one list for each kind of piece.</summary>
    public List<GDEEquipEpicRootData> s_epicRateForNear = [],
        s_epicRateForGun = [],
        s_epicRateFor11 = [],
        s_epicRateFor12 = [],
        s_epicRateFor13 = [],
        s_epicRateFor14 = [],
        s_epicRateFor15 = [],
        s_epicRateForPet = [],
        s_epicRateForBodyTool = [];

    public void initEpicRateAbout()
    {
        Sort("epRnd_");
        Sort("s_epRnd_");

        void Sort(string stem)
        {
            // Numbering starts at 1 and must have no gaps: if "epRnd_7" were missing, "epRnd_8"
            // and those after it would not be read.
            for (
                int n = 1;
                n <= MostRows && GdeRootUtil.getRootData<GDEEquipEpicRootData>(stem + n) is { } roll;
                n++
            )
                initOneEpicBase(roll);
        }
    }

    /// <summary>
    /// The same record object goes into several lists, so a change to it shows in all of them. For
    /// example, an ordinary affix with use_in_part 9 joins the lists for melee weapons, guns, shoes
    /// and armour.
    /// </summary>
    public void initOneEpicBase(GDEEquipEpicRootData epicData)
    {
        bool isSuper = epicData.type >= FirstSuperKind;
        // An unknown use_in_part gives an empty array, so the affix joins no list of a worn piece
        // or weapon. Pieces named in Carriers need a case in AffixesOf, otherwise the record is
        // added to a temporary list and lost.
        foreach (int piece in Carriers.GetValueOrDefault(epicData.use_in_part, []))
            AffixesOf(piece, isSuper).Add(epicData);

        // Pets and body tools ignore use_in_part: the kind alone admits an ordinary affix to their
        // two pools, which receive the same records.
        if (SuitsPets(epicData.type))
        {
            epicRateForPet.Add(epicData);
            epicRateForBodyTool.Add(epicData);
        }
        // Super affixes reach these pools without the test in SuitsPets.
        if (epicData.type > FirstSuperKind)
        {
            s_epicRateForPet.Add(epicData);
            s_epicRateForBodyTool.Add(epicData);
        }
    }

    /// <param name="piece">An <see cref="EquipType"/> or an <see cref="AffixPool"/>.</param>
    public List<GDEEquipEpicRootData> AffixesOf(int piece, bool isSuper) =>
        piece switch
        {
            EquipType.Melee => isSuper ? s_epicRateForNear : epicRateForNear,
            EquipType.Handgun or EquipType.LongGun => isSuper ? s_epicRateForGun : epicRateForGun,
            EquipType.Clothes => isSuper ? s_epicRateFor11 : epicRateFor11,
            EquipType.Shoes => isSuper ? s_epicRateFor12 : epicRateFor12,
            EquipType.Trousers => isSuper ? s_epicRateFor13 : epicRateFor13,
            EquipType.Hat => isSuper ? s_epicRateFor14 : epicRateFor14,
            EquipType.Armour => isSuper ? s_epicRateFor15 : epicRateFor15,
            AffixPool.BodyTool => isSuper ? s_epicRateForBodyTool : epicRateForBodyTool,
            AffixPool.Pet => isSuper ? s_epicRateForPet : epicRateForPet,
            _ => [],
        };

    /// <summary>Pets can have any kind of affix except Experience, OwnHealth, OwnAttack and OwnDefence.</summary>
    private static bool SuitsPets(int kind) =>
        kind switch
        {
            >= AffixKind.MoveSpeed and <= AffixKind.LessSkillDamage => true,
            >= AffixKind.Critical and <= AffixKind.CriticalDamage => true,
            >= AffixKind.ResistStun and <= AffixKind.DamageToProps => true,
            _ => kind is AffixKind.LessBossMeleeDamage or AffixKind.Drops or AffixKind.RareDrops,
        };
}
