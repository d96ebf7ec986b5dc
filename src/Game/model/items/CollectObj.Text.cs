/*
 * Makes the texts that the player reads: the item's name and the descriptions of add-ons, cores
 * and accessories with their numbers filled in. initColString branches by the item's type and
 * writes the results into the item's own copies of the records. Quality, stars and absorbed parts
 * must be in place before it runs, as the constructor sees to by reading or making them first.
 */
using System.Globalization;
using System.Text.Json.Serialization;

namespace EmberWilds;

public partial class CollectObj
{
    private const string Super = "超级";

    public string ShownName =>
        Record.type switch
        {
            ItemKind.SeasonToken => LangUtil.getStr(Record.name, $"{SeasonOfToken}"),
            ItemKind.LevelledBooster => LangUtil.getStr(Record.name, $"{LevelOfBooster}"),
            _ => LangUtil.getStr(Record.name),
        };

    /// <param name="asPinkStone">Whether the accessory has had a breakthrough: then it takes the text of pink accessories.</param>
    public void initColString(bool asPinkStone = false)
    {
        switch (Record.type)
        {
            case ItemKind.MechPart:
                WriteAddOn(AddOn1);
                WriteAddOn(AddOn2);
                WriteAddOn(AddOn3);
                break;
            case ItemKind.Core:
                WriteCore(CoreRecord!);
                break;
            case ItemKind.Stone:
                WriteStone(StoneRecord!, asPinkStone);
                break;
            // Other kinds, gems among them, have no text to fill in here and keep their name too.
            default:
                return;
        }
        // The check for the prefix lets this method run again on the same item without putting the
        // prefix there twice.
        if (
            Record is { type: ItemKind.Core or ItemKind.Stone, rarity: Rarity.Pink }
            && !Record.name.Contains(Super)
        )
            Record.name = Super + Record.name;
    }

    public void RewriteTexts(bool asPinkStone = false) => initColString(asPinkStone);

    private void WriteAddOn(GDEJiJiaRootData? addOn)
    {
        if (addOn == null)
            return;
        // A row without a text of its own borrows the one of level 1 of the same type. Only the
        // wording is borrowed; the number still comes from this add-on.
        if (addOn.desc == Noted.None)
            addOn.desc = RecordOf<GDEJiJiaRootData>($"jijia_{addOn.type}_1").desc;
        addOn.desc = LangUtil.getStr(addOn.desc, NumberText(addOn.value1_float * 100) + "%");
    }

    private void WriteCore(GDECoreRootData core)
    {
        float percent = core.value1_float * 100;
        // The raise is a share of the value, not a number of points: 20 percent with an entry of
        // 0.1 becomes 22, not 30.
        if (StarsOfCore > 0)
            percent += percent * EntryOfStep(Consts.const_core_break_rate_arr, StarsOfCore);
        // The text comes from the table again each time, because the item's copy may already have
        // its number filled in. So a core can be rewritten after its stars change.
        var master = RecordOf<GDECoreRootData>(core.Key);
        core.desc = LangUtil.getStr(
            Record.rarity == Rarity.Pink ? master.desc2 : master.desc,
            ClacUtil.Rounded(percent, decimals: 1) + "%"
        );
        WriteAbsorbedCores();
    }

    private void WriteAbsorbedCores()
    {
        foreach (
            var absorbed in (GDECoreRootData?[])[AbsorbedCore1, AbsorbedCore2, AbsorbedCore3, AbsorbedCore4]
        )
        {
            if (absorbed != null)
                absorbed.desc = LangUtil.getStr(absorbed.desc, NumberText(absorbed.value1_float * 100) + "%");
        }
    }

    private void WriteStone(GDEStoneRootData stone, bool asPinkStone)
    {
        // After a breakthrough the wording is that of the pink accessory of the same type. One
        // that has no text borrows the white one's.
        if (asPinkStone || stone.desc == Noted.None)
        {
            var master = RecordOf<GDEStoneRootData>(
                $"stone_{stone.type}_{(asPinkStone ? Rarity.Pink : Rarity.White)}"
            );
            (stone.desc, stone.desc_more) = (master.desc, master.desc_more);
        }
        float raise = EntryOfStep(Consts.const_stone_break_rate_arr, StarsOfAccessory);
        float percent = stone.value1_float * 100;
        percent += percent * raise;
        // The second value is first taken as a percentage like the first one, and the raise
        // applies to both alike.
        float second = stone.value1_ps * 100;
        second += second * raise;
        string first = ClacUtil.Rounded(percent, decimals: 1);
        // A value of 1 or more is a plain amount, so the factor of 100 is taken out again: 5 with
        // a raise of 0.2 goes from 500 to 600 and is shown as 6. A smaller value stays a
        // percentage. The value before the raise decides, so 0.9 with the same raise is shown as
        // 108.
        string other =
            stone.value1_ps >= 1
                ? ClacUtil.Rounded(second / 100, decimals: 0)
                : ClacUtil.Rounded(second, decimals: 2);
        stone.desc = LangUtil.getStr(stone.desc, first, other);
        stone.desc_more = LangUtil.getStr(stone.desc_more, first, other);
    }

    /// <summary>Writes a number with seven digits at most, so that 0.07 × 100 is shown as 7.</summary>
    private static string NumberText(float value) => value.ToString("G7", CultureInfo.InvariantCulture);

    /// <summary>
    /// Only one or two decimals are supported; another count gives an empty text. The invariant
    /// culture keeps the decimal sign a point.
    /// </summary>
    public string valToPointTxt(float value, int pointCount) =>
        pointCount switch
        {
            1 => value.ToString("F1", CultureInfo.InvariantCulture),
            2 => value.ToString("F2", CultureInfo.InvariantCulture),
            _ => "",
        };
}
