/*
 * Turns a make_sys record into the texts and flags that the machine window shows. Repairs take
 * their words from the record itself, while timed machines combine their MachineWords with the
 * output of the present and the next record. Each factory returns null when the record has no
 * usable name, and showMakeSys then opens no window.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>What the card says of a machine's next level or repair.</summary>
/// <param name="NextEffect">What the machine will do at the next level, or once it is mended.</param>
/// <param name="PresentEffect">What the machine does so far.</param>
public sealed partial record MachineCard(
    GDEMakeItemRootData Record,
    string Name,
    string Tip,
    string NextEffect,
    string PresentEffect = ""
)
{
    public bool IsRepair { get; init; }
    public bool IsAtTop { get; init; }

    /// <summary>
    /// Allows the guiding shine on the button, which ShowMachineCard shows only while the button is
    /// lit as well.
    /// </summary>
    public bool Guides { get; init; }

    /// <summary>
    /// The top level is tested first, so it wins over a repair.
    /// </summary>
    public string Action =>
        LangUtil.getStr(
            IsAtTop ? "已满级"
            : IsRepair ? "修 复"
            : "升 级"
        );

    /// <summary>
    /// The record's key is built from the enum member's name, so renaming a member of
    /// System_Name_All breaks the lookup.
    /// </summary>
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

    public static MachineCard? Of(TimedMachine machine)
    {
        if (Named(machine.Next) is not { } record)
            return null;
        // The words differ by machine, but both outputs come from grow_count_2: the next record's
        // for the promise, the current one's for the present state.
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

    /// <summary>
    /// The invariant culture keeps the decimal point the same whatever language the device uses.
    /// </summary>
    private static string Output(GDEMakeItemRootData record) =>
        record.grow_count_2.ToString(CultureInfo.InvariantCulture);

    private static GDEMakeItemRootData? Named(GDEMakeItemRootData? record) =>
        record is { item_key: not ("" or Noted.None) } ? record : null;
}
