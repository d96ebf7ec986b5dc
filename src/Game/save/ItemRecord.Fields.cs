/*
 * Appends single fields and lists to the shared builder Text, which Begin must have started for
 * the item. An Add writes "*" and then its value, so one call makes one field. BeginList opens a
 * list field, and Entry puts "#" between its values.
 */
using System.Text;

namespace EmberWilds;

public static partial class ItemRecord
{
    private static void AddList(int[] numbers)
    {
        BeginList();
        for (int i = 0; i < numbers.Length; i++)
            Entry(i).Append(numbers[i]);
    }

    private static void BeginList() => Add("");

    /// <summary>
    /// Returns the builder, so the value must be appended right away, with places counted from 0: 3
    /// and 5 after BeginList give "*3#5".
    /// </summary>
    private static StringBuilder Entry(int place) => place > 0 ? Text.Append('#') : Text;

    private static string QualityText(float quality) => ClacUtil.Rounded(quality, decimals: 2);

    private static void AddPart(GDECoreRootData? core)
    {
        if (core == null)
            Add(Noted.None);
        else
            Text.Append($"*core_{core.type}_{core.level}");
    }

    private static void AddPart(GDEJiJiaRootData? addOn)
    {
        if (addOn == null)
            Add(Noted.None);
        else
            Text.Append($"*jijia_{addOn.type}_{addOn.level}");
    }

    private static void Add(bool flag) => Add(flag ? Noted.Yes : Noted.No);

    private static void Add(int number) => Text.Append('*').Append(number);

    private static void Add(string text) => Text.Append('*').Append(text);
}
