/*
 * Builds the card for the motorcycle's next level out of the records whose keys begin with
 * make_sys_motor_. OfMotorcycle takes the present level, looks up the record one level higher, and
 * returns null if that record is missing or has no name. MayMotorcycleRise goes through the same
 * method, so it and the card judge by the same record.
 */
namespace EmberWilds;

public sealed partial record MachineCard
{
    /// <summary>
    /// The shelter may not lag behind the motorcycle: at level 5, a shelter of level 5 allows level
    /// 6 and one of level 4 doesn't. IsBeyondShelter states the same limit for the open card, so
    /// change both together.
    /// </summary>
    public static bool MayMotorcycleRise =>
        SaveUtil.LevelOfFacility(System_Name_All.motor) is var level
        && Registry.Account.ShelterLevel >= level
        && OfMotorcycle(level) is { IsAtTop: false } next
        && Materials.Of(next.Record).AreHeld;

    public static MachineCard? OfMotorcycle(int level)
    {
        if (Named(Motorcycle(level + 1)) is not { } record)
            return null;
        float bySkin = Registry.Account.Skins.BonusOf(SkinGroup.Motorcycle, MotorcycleLook.ExtraChance);
        // A value above 1 means one sure sweep plus a chance of another, and only that chance goes
        // into the text: 1.2 is shown as 20, 0.8 as 80.
        float chance = record.value_1 > 1 ? record.value_1 - 1 : record.value_1;
        return new(
            record,
            LangUtil.getStr("摩托车升至{0}级", $"{level + 1}"),
            LangUtil.getStr("收集以下材料即可升级摩托车"),
            LangUtil.getStr(record.desc, Percent(chance), $"{record.open_level}"),
            level > 1 ? Chances(Motorcycle(level)!.value_1, bySkin) : ""
        )
        {
            IsAtTop = level >= Consts.TopShelterLevel,
            Guides = level == 1,
        };
    }

    /// <summary>Says how likely extra sweeps are.</summary>
    public static string Chances(float chance, float bySkin)
    {
        // With a chance of 0.9 and a skin bonus of 0.3 the sum is 1.2: the text says 100%, names
        // the 30% of the skin, and adds a 20% chance of a second sweep.
        float both = chance + bySkin;
        string text = LangUtil.getStr("当前{0}%几率额外获得1次快速探索机会", Percent(Math.Min(both, 1)));
        if (bySkin > 0)
            text += LangUtil.getStr("（外观特性:+{0}%）", Percent(bySkin));
        if (both > 1)
            text += "  " + LangUtil.getStr("{0}%几率额外再获得1次", Percent(Math.Min(both - 1, 1)));
        return text;
    }

    /// <summary>
    /// Writes a share in per cent, rounded up. The tiny error of a float isn't rounded up: 0.15 is 15, not 16.
    /// </summary>
    private static string Percent(float share) => $"{Math.Ceiling(Math.Round(share * 100.0, 3))}";

    private static GDEMakeItemRootData? Motorcycle(int level) =>
        GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_motor_" + level);
}
