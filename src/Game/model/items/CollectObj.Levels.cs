/*
 * Adds experience to body tools, kits, mech parts and wings, and recomputes their values when a
 * level is reached. The caller works out the new level's record and passes it in; the methods here
 * compare only its level with the present one. Body tools and kits then rebuild their record from
 * the table, scale it by rarity, fill in the texts and set a main stat by type. Mech parts and
 * wings keep a copy of the level's record and leave the stats to Recompute.
 */
using System.Globalization;

namespace EmberWilds;

public partial class CollectObj
{
    /// <summary>Wings use the same records.</summary>
    public static GDEBodyToolRootData RecordOfMechLevel(int level) =>
        GdeRootUtil.Needed<GDEBodyToolRootData>($"ji_jia_{level}");

    /// <summary>Returns whether the tool has reached a new level.</summary>
    public bool GainToolExperience(int exp, GDEBodyToolRootData reachedLevel) =>
        myBodyToolAddExp(exp, reachedLevel);

    /// <summary>
    /// The experience is added even if the level stays the same. BodyToolRecord must already be
    /// set.
    /// </summary>
    public bool myBodyToolAddExp(int exp, GDEBodyToolRootData reachedLevel)
    {
        BodyToolExperience += exp;
        if (reachedLevel.level == BodyToolRecord!.level)
            return false;
        // Must come before the update, which looks up the fresh record by this one's key.
        BodyToolRecord = reachedLevel;
        updateTrueBodyToolBaseVal();
        return true;
    }

    /// <summary>Returns whether the level is new.</summary>
    public bool GainKitExperience(int exp, GDEBodyToolRootData reachedLevel) => myKitAddExp(exp, reachedLevel);

    public bool myKitAddExp(int exp, GDEBodyToolRootData reachedLevel)
    {
        // Counts even when the method returns false, so the result tells only about the level, not
        // about whether experience was gained.
        KitExperience += exp;
        if (reachedLevel.level == KitRecord!.level)
            return false;
        KitRecord = reachedLevel;
        updateTrueKitBaseVal();
        return true;
    }

    /// <summary>Returns whether the level is new.</summary>
    public bool GainMechPartExperience(int exp, GDEBodyToolRootData reachedLevel) =>
        myJiJiaAddExp(exp, reachedLevel);

    public bool myJiJiaAddExp(int exp, GDEBodyToolRootData reachedLevel)
    {
        MechPartExperience += exp;
        if (reachedLevel.level == MechPartLevel)
            return false;
        // Kept as a copy, so changes to the part's level record don't reach the record that the
        // caller passed in.
        MechPartLevelRecord = reachedLevel.DeepClone();
        MechPartLevel = reachedLevel.level;
        // The part's own values are brought up to date before the mech that holds it is updated.
        Recompute();
        if (IsInMech)
            Registry.Player?.Mech?.updateJiJiaP();
        return true;
    }

    /// <summary>Returns whether the level is new.</summary>
    public bool GainWingExperience(int exp, GDEBodyToolRootData reachedLevel) =>
        myWingAddExp(exp, reachedLevel);

    public bool myWingAddExp(int exp, GDEBodyToolRootData reachedLevel)
    {
        WingExperience += exp;
        if (reachedLevel.level == wing_level)
            return false;
        // The record and wing_level change together, before Recompute; the next call compares
        // against wing_level, not against the record.
        WingLevelRecord = reachedLevel.DeepClone();
        wing_level = reachedLevel.level;
        Recompute();
        return true;
    }

    /// <summary>Computes the values of a body tool for its rarity.</summary>
    public void updateTrueBodyToolBaseVal()
    {
        // Starts from the table's record again, because the steps below scale the values in place.
        // A red tool with a value1 of 0.5 gets 0.6 however often this runs; scaling the old copy
        // again would give 0.72.
        var level = BodyToolRecord = RecordOf<GDEBodyToolRootData>(BodyToolRecord!.Key).DeepClone();
        float share = Record.rarity switch
        {
            Rarity.Gold => 0.6f,
            Rarity.Orange => 0.7f,
            Rarity.Red => 1.2f,
            _ => 0.5f,
        };
        level.value1 *= share;
        level.value1_ps *= share;
        level.value2 *= share;
        level.value2_ps *= share;
        // Has to run before the texts are filled in, since a level without its own text borrows
        // one that still has its placeholders.
        TakeTextsOfFirstLevel(level);
        level.desc1 = LangUtil.getStr(
            level.desc1,
            ClacUtil.Rounded(level.value1 * 100, decimals: 1),
            ClacUtil.Rounded(level.value1_ps, decimals: 2),
            NumberText(level.cd)
        );
        level.desc2 = LangUtil.getStr(
            level.desc2,
            WholeText(level.value2 * 100),
            WholeText(level.value2_ps * 100)
        );
        // Growth starts with the second level, so a tool of level 1 has just the initial value.
        int levels = level.level - 1;
        // The type decides which one of the three stats is set; the other two are left as they
        // were.
        if (level.type == BodyToolKind.Saw)
            Attack = Scaled(
                Consts.AttackByRarity,
                Consts.body_tool_init_atk + Consts.body_tool_init_atk_grow_val * levels
            );
        if (level.type == BodyToolKind.FloorFire)
            Defence = Scaled(
                Consts.DefenceByRarity,
                Consts.body_tool_init_def + Consts.body_tool_init_def_grow_val * levels
            );
        if (level.type is BodyToolKind.Turret or BodyToolKind.Trap)
            Health = Scaled(
                Consts.HealthByRarity,
                Consts.body_tool_init_hp + Consts.body_tool_init_hp_grow_val * levels
            );
    }

    /// <summary>Computes the values of a kit for its rarity.</summary>
    public void updateTrueKitBaseVal()
    {
        // As with body tools, a fresh copy keeps the share from being applied twice.
        var level = KitRecord = RecordOf<GDEBodyToolRootData>(KitRecord!.Key).DeepClone();
        ScaleKit(
            level,
            Record.rarity switch
            {
                Rarity.White => 0.1f,
                Rarity.Green => 0.15f,
                Rarity.Blue => 0.2f,
                Rarity.Purple => 0.3f,
                Rarity.Gold => 0.4f,
                Rarity.Orange => 0.65f,
                Rarity.Red => 1,
                _ => 0.5f,
            }
        );
        TakeTextsOfFirstLevel(level);
        var (worth, bolts) = KitGrade(Record.rarity);
        // Replaces the scaled value, so it must follow ScaleKit. Set earlier, the 4 bolts of a
        // gold kit would be multiplied by 0.4 and become 1.6.
        level.value1_ps = bolts;
        // The second number is a share for the giant kit and is shown in per cent; for other types
        // it is shown as it stands.
        level.desc1 = LangUtil.getStr(
            level.desc1,
            ClacUtil.Rounded(level.value1 * 100, decimals: 2),
            ClacUtil.Rounded(level.type == KitKind.Giant ? level.value2 * 100 : level.value2, decimals: 2),
            bolts.ToString(CultureInfo.InvariantCulture)
        );
        level.desc2 = LangUtil.getStr(
            LangUtil.getStr(level.desc2),
            ClacUtil.Rounded(level.value2_ps * 100, decimals: 2)
        );
        // Built from the description looked up by key, because Record.desc already ends in a
        // bracketed note after the first run.
        Record.desc = $"{LangUtil.getStr(RecordOf<GDEItemRootData>(Record.Key).desc)}（{WorthOfKit(worth)}）";
        int levels = level.level - 1;
        // Each of these three types raises its own stat; a kit of another type gets none here.
        if (level.type == KitKind.Giant)
            Attack = Scaled(
                Consts.AttackByRarity,
                Consts.kit_init_atk + Consts.kit_init_atk_grow_val * levels
            );
        if (level.type == KitKind.Defence)
            Defence = Scaled(
                Consts.DefenceByRarity,
                Consts.kit_init_def + Consts.kit_init_def_grow_val * levels
            );
        if (level.type == KitKind.Lightning)
            Health = Scaled(Consts.HealthByRarity, Consts.kit_init_hp + Consts.kit_init_hp_grow_val * levels);
    }

    /// <summary>Returns the experience that a kit gives as a material, and how many enemies its lightning strikes at once.</summary>
    public static (int ExperienceGiven, int Bolts) KitGrade(int rarity) =>
        rarity switch
        {
            Rarity.White => (20, 1),
            Rarity.Green => (70, 1),
            Rarity.Blue => (85, 2),
            Rarity.Purple => (100, 3),
            Rarity.Gold => (200, 4),
            Rarity.Orange => (400, 6),
            Rarity.Red => (600, 10),
            _ => (0, 1),
        };

    private static void ScaleKit(GDEBodyToolRootData level, float share)
    {
        level.value1 *= share;
        // Only the giant kit's value2 depends on rarity; other types keep the number from the
        // table.
        if (level.type == KitKind.Giant)
            level.value2 *= share;
        level.value1_ps *= share;
        level.value2_ps *= share;
    }

    /// <summary>
    /// For orange and rarer kits, a player below KitsOpenAt sees the level at which kits open
    /// instead of the experience.
    /// </summary>
    private string WorthOfKit(int experience) =>
        Record.rarity >= Rarity.Orange && PlayerLevel < Consts.KitsOpenAt
            ? LangUtil.getStr("{0}级开启", Consts.KitsOpenAt.ToString(CultureInfo.InvariantCulture))
            : experience + "经验";

    private void TakeTextsOfFirstLevel(GDEBodyToolRootData level)
    {
        // Only desc1 is tested, but both texts are replaced, so a level with its own desc1 must
        // bring its own desc2 too.
        if (level.desc1 != Noted.None)
            return;
        var first = RecordOf<GDEBodyToolRootData>(Record.link_key + "_1");
        (level.desc1, level.desc2) = (first.desc1, first.desc2);
    }

    /// <summary>
    /// Rarities count from 1, so the table needs an entry for each rarity that can occur; rarity 3
    /// reads entry 2.
    /// </summary>
    private int Scaled(float[] byRarity, int value) => StatGrowth.RoundUp(byRarity[Record.rarity - 1] * value);

    private static string WholeText(float value) =>
        StatGrowth.RoundUp(value).ToString(CultureInfo.InvariantCulture);
}
