/*
 * Builds every group of skins from one saved record and keeps beside them, in curSkinBaseDict, the
 * bonus records of the worn skin of each group. The bonus queries read only that dictionary, so
 * useOneNow changes it together with the IsWorn flags. A later change of a worn skin's OwnedStage
 * does not reach it by itself; wearing the skin again does. Changes last only once saveAllSkinInfo
 * has written them.
 */
namespace EmberWilds;

/// <summary>The skins of the shelter's facilities: which ones the player owns and wears, and the bonuses of the worn ones.</summary>
public partial class SkinService
{
    private const string SaveKey = "cur_skin_list";

    /// <summary>
    /// Groups are numbered from 1 to this, and superSkinSetLn needs an entry for each.
    /// </summary>
    public const int Groups = 11;

    private static readonly int[] FindEffects =
    [
        CraftsmanLook.MoreWeapons,
        CraftsmanLook.MoreEquipment,
        CraftsmanLook.MoreOfBoth,
        CraftsmanLook.MoreOfBothAndSeasonGift,
    ];

    /// <summary>The number in the key of a super form, where the keys of other skins have the skin's own number.</summary>
    private const int SuperFormMark = 7;

    public Dictionary<int, List<SkinItemObj>> allSkinDict = [];

    public ref Dictionary<int, List<SkinItemObj>> ByGroup => ref allSkinDict;

    public Dictionary<int, List<GDESkinRootData>> curSkinBaseDict = [];

    /// <summary>
    /// How many records the super form of each group has, at index group - 1. Load reads it, and a
    /// number above the records that exist makes the constructor throw.
    /// </summary>
    public int[] superSkinSetLn = [3, 3, 3, 3, 3, 3, 3, 1, 2, 3, 3];

    public SkinService()
    {
        var saved = new SavedRecord("skins", SaveUtil.ReadRecord(SaveKey));
        for (int group = 1; group <= Groups; group++)
        {
            // Saved positions start at 0, group numbers at 1.
            ByGroup[group] = Load(group, saved.Group(group - 1, separator: '#'));
            // A skin marked as worn but not owned gives no bonuses. The empty list keeps a key for
            // each group, so the queries need no check.
            curSkinBaseDict[group] = ByGroup[group].Find(s => s.IsWorn && s.OwnedStage > 0)?.Bonuses ?? [];
        }
    }

    private List<SkinItemObj> Load(int skinGroup, SavedRecord saved)
    {
        var skins = new List<SkinItemObj>();
        int count = skinGroup == SkinGroup.LetterBox ? 5 : 4;
        for (int i = 0; i < count; i++)
        {
            var entry = saved.Group(i, separator: ',');
            // Only the last skin of a group has a super form. The others get null, for which
            // SkinItemObj limits the owned stage to 1, even if the save says 2.
            var superForm = i == count - 1 ? SuperForm(skinGroup) : null;
            skins.Add(
                new SkinItemObj(
                    Record($"skin_{skinGroup}_{i + 1}"),
                    owned: entry.Amount(0),
                    isWorn: entry.Flag(1),
                    superForm
                )
            );
        }
        return skins;
    }

    /// <summary>
    /// Group 9 has 2 at index 8, so it reads skin_9_7_1 and skin_9_7_2.
    /// </summary>
    private List<GDESkinRootData> SuperForm(int skinGroup) =>
        [
            .. Enumerable
                .Range(1, superSkinSetLn[skinGroup - 1])
                .Select(i => Record($"skin_{skinGroup}_{SuperFormMark}_{i}")),
        ];

    private static GDESkinRootData Record(string key) =>
        GdeRootUtil.getRootData<GDESkinRootData>(key) ?? throw new KeyNotFoundException("no skin " + key);

    /// <summary>The caller checks that the player owns the skin.</summary>
    public void Wear(SkinItemObj skinItemObj) => useOneNow(skinItemObj);

    /// <summary>
    /// The skin must be an object from ByGroup, since it is compared by reference: an equal copy
    /// would leave every skin of the group unworn while its bonuses still applied.
    /// </summary>
    public void useOneNow(SkinItemObj skinItemObj)
    {
        foreach (var skin in ByGroup[skinItemObj.group])
            skin.IsWorn = skin == skinItemObj;
        curSkinBaseDict[skinItemObj.group] = skinItemObj.Bonuses;
    }

    /// <summary>
    /// Loading goes by position, so groups and skins must be written in the order in which they
    /// were loaded. A group of four whose last skin is worn in its super form, with no other owned,
    /// becomes 0,0#0,0#0,0#2,1.
    /// </summary>
    public void saveAllSkinInfo() =>
        SaveUtil.WriteRecord(
            SaveKey,
            string.Join(
                '|',
                ByGroup.Values.Select(skins =>
                    string.Join('#', skins.Select(s => $"{s.OwnedStage},{(s.IsWorn ? 1 : 0)}"))
                )
            )
        );

    public List<SkinItemObj> getSkinListByGroup(int skinGroup) => ByGroup[skinGroup];

    /// <summary>
    /// A group outside 1 to 11 has no key and throws.
    /// </summary>
    public List<GDESkinRootData> getCurSkinBaseByGroup(int skinGroup) => curSkinBaseDict[skinGroup];

    public bool HasBonus(int skinGroup, int bonusKind) => getCurSkinHasTypeByGroup(skinGroup, bonusKind);

    public bool getCurSkinHasTypeByGroup(int skinGroup, int bonusKind) => Bonus(skinGroup, bonusKind) != null;

    public float BonusOf(int skinGroup, int bonusKind) => getCurSkinEffectValueByGroup(skinGroup, bonusKind);

    public float getCurSkinEffectValueByGroup(int skinGroup, int bonusKind) =>
        Bonus(skinGroup, bonusKind)?.effect_value_float ?? 0;

    /// <summary>What the skin of the craftsman's bench adds to the chance of finding weapons and equipment.</summary>
    public (float Weapons, float Equipment) GearFindBonuses
    {
        get
        {
            // Takes the first effect in the order of FindEffects that the worn skin has, or 0 if
            // it has none.
            int effect = Array.Find(FindEffects, effect => HasBonus(SkinGroup.Craftsman, effect));
            float bonus = BonusOf(SkinGroup.Craftsman, effect);
            // Each side is cleared only for the effect that serves the other side alone: a bonus
            // of 0.1 gives (0.1, 0) for MoreWeapons and (0.1, 0.1) for the effects that raise
            // both.
            return (
                effect == CraftsmanLook.MoreEquipment ? 0 : bonus,
                effect == CraftsmanLook.MoreWeapons ? 0 : bonus
            );
        }
    }

    /// <summary>
    /// The first record of the kind wins; several of the same kind are not added up.
    /// </summary>
    private GDESkinRootData? Bonus(int skinGroup, int bonusKind)
    {
        foreach (var record in getCurSkinBaseByGroup(skinGroup))
        {
            if (record.effect_type == bonusKind)
                return record;
        }
        return null;
    }

    public int WornSkin(int skinGroup) => getCurSysSkinNoByGroup(skinGroup);

    /// <summary>
    /// Gives 0 when the group has no worn skin that is owned.
    /// </summary>
    public int getCurSysSkinNoByGroup(int skinGroup) =>
        getCurSkinBaseByGroup(skinGroup) is [var first, ..] ? first.no : 0;

    /// <summary>Returns the kind of the first bonus of the skin that a facility wears; 0 if there is none.</summary>
    public int getCurSysSkinTypeByGroup(int skinGroup) =>
        getCurSkinBaseByGroup(skinGroup) is [var first, ..] ? first.effect_type : 0;
}
