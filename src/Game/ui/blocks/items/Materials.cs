using System.Globalization;

namespace EmberWilds;

/// <summary>One material of a recipe and how many pieces it takes; an amount of 0 is an empty place.</summary>
public readonly record struct Need([ItemKey] string Key, int Amount)
{
    /// <summary>A toolbox is needed, but neither counted nor used up.</summary>
    public bool IsUsedUp => Amount > 0 && Key != ItemKey.Toolbox;
}

/// <summary>The materials that a recipe, a research or a machine's level costs.</summary>
public sealed class Materials(IReadOnlyList<Need> needs)
{
    /// <summary>Returned for a recipe without materials, which can be made without end.</summary>
    public const int Unlimited = 9999;

    /// <summary>The item key that stands for no material, whatever its amount says.</summary>
    private const string NoKey = Noted.None;

    public IReadOnlyList<Need> Needs => needs;

    public bool AreHeld => TimesAffordable(Purse.HeldOutsideSockets) > 0;

    /// <summary>Null when the bag holds everything.</summary>
    public string? Lack
    {
        get
        {
            var missing = needs
                .Where(need => need.IsUsedUp)
                .GroupBy(need => need.Key)
                .Select(same =>
                    (same.Key, Count: same.Sum(need => need.Amount) - Purse.HeldOutsideSockets(same.Key))
                )
                .Where(material => material.Count > 0)
                .ToArray();
            if (missing.Length == 0)
                return null;
            string first = $"还缺{ClacUtil.ItemRecordToRead(missing[0].Key).name}x{missing[0].Count}";
            return missing.Length == 1 ? first : $"{first}等{missing.Length}种材料";
        }
    }

    /// <param name="saving">The share of each amount that needn't be paid, rounded down.</param>
    public static Materials Of(GDEMakeItemRootData recipe, float saving = 0) =>
        Of(
            [recipe.key_1, recipe.key_2, recipe.key_3, recipe.key_4, recipe.key_5, recipe.key_6],
            recipe.need_str,
            saving
        );

    /// <param name="amounts">The amounts as the tables write them: "3*1*0*0*0*0".</param>
    public static Materials Of(string[] keys, string amounts, float saving = 0)
    {
        var full = amounts.Split('*').Select(amount => int.Parse(amount, CultureInfo.InvariantCulture));
        return new([
            .. keys.Zip(
                full,
                (key, amount) => key == NoKey ? default : new Need(key, amount - (int)(saving * amount))
            ),
        ]);
    }

    public int TimesAffordable(Func<string, int> held) =>
        needs
            .Where(need => need.IsUsedUp)
            .GroupBy(need => need.Key)
            .Select(same => held(same.Key) / same.Sum(need => need.Amount))
            .Append(Unlimited)
            .Min();

    public bool Take(int times = 1)
    {
        if (times < 1 || TimesAffordable(Purse.HeldOutsideSockets) < times)
            return false;
        SaveUtil.AllOrNothing(() =>
        {
            foreach (var need in needs.Where(need => need.IsUsedUp))
                Registry.Player.Bag.Spend(need.Key, need.Amount * times);
        });
        return true;
    }
}

public readonly record struct MaterialCells(Image[] Frames, Image[] Icons, Label[] Amounts)
{
    private const string Lacking = "[FF082B]";

    public void Show(Materials? materials)
    {
        for (int i = 0; i < Frames.Length; i++)
        {
            var need = i < materials?.Needs.Count ? materials.Needs[i] : default;
            Frames[i].Object.Parent!.Active = need.Amount > 0;
            if (need.Amount > 0)
                Show(i, need);
        }
    }

    private void Show(int index, Need need)
    {
        ItemSlot.Show(Frames[index], Icons[index], ClacUtil.ItemRecordToRead(need.Key));
        Frames[index].OnClick(_ => ItemSlot.Preview(new CollectObj(need.Key, count: 0)));
        Amounts[index].Text = need.IsUsedUp ? Text(need.Amount, Purse.HeldOutsideSockets(need.Key)) : "";
    }

    public static string Text(int need, int held) =>
        held < need ? $"{need}/{Lacking}{held}[-]" : $"{need}/{held}";
}
