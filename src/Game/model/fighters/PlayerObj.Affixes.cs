namespace EmberWilds;

// What affixes a new piece can roll
public partial class PlayerObj
{
    private const int MostRolls = 60;

    /// <summary>Kinds from here on are super affixes.</summary>
    private const int FirstSuperKind = 1000;

    public List<GDEEquipEpicRootData> epicRateForNear = [],
        epicRateForGun = [],
        epicRateFor11 = [],
        epicRateFor12 = [],
        epicRateFor13 = [],
        epicRateFor14 = [],
        epicRateFor15 = [],
        epicRateForPet = [],
        epicRateForBodyTool = [];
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
            for (int n = 1; n <= MostRolls && GdeRootUtil.getRootData<GDEEquipEpicRootData>(stem + n) is { } roll; n++)
                initOneEpicBase(roll);
        }
    }

    /// <summary>Puts an affix onto the list of every piece that may carry it.</summary>
    public void initOneEpicBase(GDEEquipEpicRootData epicData)
    {
        bool isSuper = epicData.type >= FirstSuperKind;
        int part = epicData.use_in_part;
        if (part is 1 or 2 or 9 or 11)
            (isSuper ? s_epicRateForNear : epicRateForNear).Add(epicData);
        if (part is 1 or 2 or 9 or 12)
            (isSuper ? s_epicRateForGun : epicRateForGun).Add(epicData);
        if (part is 1 or 3 or 4 or 8 or 10)
            (isSuper ? s_epicRateFor11 : epicRateFor11).Add(epicData);
        if (part is 1 or 3 or 4 or 8 or 9)
            (isSuper ? s_epicRateFor15 : epicRateFor15).Add(epicData);
        if (part is 1 or 3 or 5 or 9 or 13)
            (isSuper ? s_epicRateFor12 : epicRateFor12).Add(epicData);
        if (part is 1 or 3 or 6 or 13)
            (isSuper ? s_epicRateFor13 : epicRateFor13).Add(epicData);
        if (part is 1 or 3 or 7 or 10 or 13)
            (isSuper ? s_epicRateFor14 : epicRateFor14).Add(epicData);

        // Pets and body tools ask for the kind alone
        if (SuitsPets(epicData.type))
        {
            epicRateForPet.Add(epicData);
            epicRateForBodyTool.Add(epicData);
        }
        if (epicData.type > FirstSuperKind)
        {
            s_epicRateForPet.Add(epicData);
            s_epicRateForBodyTool.Add(epicData);
        }
    }

    /// <summary>Every ordinary affix that helps the bearer, except that for experience.</summary>
    private static bool SuitsPets(int kind) =>
        kind switch
        {
            >= AffixKind.MoveSpeed and <= AffixKind.LessSkillDamage => true,
            >= AffixKind.Critical and <= AffixKind.CriticalDamage => true,
            >= AffixKind.ResistStun and <= AffixKind.DamageToProps => true,
            _ => kind is AffixKind.LessBossMeleeDamage or AffixKind.Drops or AffixKind.RareDrops,
        };
}
