using System.Globalization;

namespace EmberWilds;

/// <summary>What the card says of a machine's next level, or of a repair.</summary>
/// <param name="NextEffect">What it will do.</param>
/// <param name="PresentEffect">What it does so far.</param>
public sealed record MachineCard(
    GDEMakeItemRootData Record,
    string Name,
    string Tip,
    string NextEffect,
    string PresentEffect = ""
)
{
    /// <summary>It is about mending a facility, not about a machine's next level.</summary>
    public bool IsRepair { get; init; }
    public bool IsAtTop { get; init; }

    /// <summary>A newcomer is shown the key.</summary>
    public bool Guides { get; init; }

    /// <summary>What stands on the card's main key.</summary>
    public string Action =>
        LangUtil.getStr(
            IsAtTop ? "已满级"
            : IsRepair ? "修 复"
            : "升 级"
        );

    /// <summary>The shelter allows its next level, and the materials are there. As its records say, a level takes a shelter of the level before.</summary>
    public static bool MayMotorcycleRise =>
        SaveUtil.LevelOfFacility(System_Name_All.motor) is var level
        && Registry.Account.ShelterLevel >= level
        && OfMotorcycle(level) is { IsAtTop: false } next
        && Materials.Of(next.Record).AreHeld;

    /// <summary>Null for what can't be mended.</summary>
    public static MachineCard? OfRepair(System_Name_All system)
    {
        if (Named(GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_" + system)) is not { } record)
            return null;
        string name = LangUtil.getStr(record.item_key);
        return new(
            record,
            LangUtil.getStr("修复{0}", name),
            LangUtil.getStr("收集以下材料即可修复") + ":" + name,
            LangUtil.getStr(record.desc)
        )
        {
            IsRepair = true,
            Guides = true,
        };
    }

    /// <summary>The machine's next level; null when there is none.</summary>
    public static MachineCard? Of(TimedMachine machine)
    {
        if (Named(machine.Next) is not { } record)
            return null;
        var words = machine.Words;
        return new(
            record,
            LangUtil.getStr(words.NextLevel, $"{machine.Level + 1}"),
            LangUtil.getStr("收集以下材料即可升级"),
            LangUtil.getStr(words.OutputThen, Output(record)),
            LangUtil.getStr(words.OutputNow, Output(machine.Current))
        )
        {
            IsAtTop = machine.Level >= TimedMachine.TopLevel,
        };
    }

    /// <summary>The level that comes after this one; null when there is none.</summary>
    public static MachineCard? OfMotorcycle(int level)
    {
        if (Named(Motorcycle(level + 1)) is not { } record)
            return null;
        float bySkin = Registry.Account.Skins.BonusOf(SkinGroup.Motorcycle, MotorcycleLook.ExtraChance);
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

    /// <summary>Tells the chance of one more quick exploration: the machine's and that of its look add up, as in <see cref="MotorCharges.Extra"/>. What lies above 1 is the chance of a second.</summary>
    public static string Chances(float chance, float bySkin)
    {
        float both = chance + bySkin;
        string text = LangUtil.getStr("当前{0}%几率额外获得1次快速探索机会", Percent(Math.Min(both, 1)));
        if (bySkin > 0)
            text += LangUtil.getStr("（外观特性:+{0}%）", Percent(bySkin));
        if (both > 1)
            text += "  " + LangUtil.getStr("{0}%几率额外再获得1次", Percent(Math.Min(both - 1, 1)));
        return text;
    }

    /// <summary>Rounded up, but not by the error of a float: 0.15 is 15, not 16.</summary>
    private static string Percent(float share) => $"{Math.Ceiling(Math.Round(share * 100.0, 3))}";

    private static string Output(GDEMakeItemRootData record) =>
        record.grow_count_2.ToString(CultureInfo.InvariantCulture);

    private static GDEMakeItemRootData? Motorcycle(int level) =>
        GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_motor_" + level);

    private static GDEMakeItemRootData? Named(GDEMakeItemRootData? record) =>
        record is { item_key: not ("" or Noted.None) } ? record : null;
}
