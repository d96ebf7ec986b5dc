using System.Globalization;

namespace EmberWilds;

/// <summary>The texts for one cell of the collection book.</summary>
public sealed class HonorText(UI_HonorItem cell)
{
    private const string On = "[3EFF57]（已激活）[-]",
        Off = "[5BC6FB]（未激活）[-]";

    private const int WeightOfSet = 3;

    private readonly GDEItemRootData _row = cell.ItemRecord;

    public CollectObj Thing { get; } = Make(cell);

    private int Weight => cell.star > 0 ? cell.star + 1 : cell.rarity - Rarity.Green;

    public int Points =>
        cell.star > 0 ? HonorBook.Points(cell.star, isStar: true) : HonorBook.Points(Weight, isStar: false);

    public string Name =>
        $"图鉴: {LangUtil.getStr(_row.name)}-{Util.QualityName(cell.rarity)}"
        + (cell.star > 0 ? LangUtil.getStr("{0}星", $"{cell.star}") : "");

    public string Description =>
        _row.type switch
        {
            ItemKind.Pet => PetText(),
            ItemKind.Core => Thing.CoreRecord!.desc,
            ItemKind.Stone => Thing.StoneRecord!.desc_more,
            _ => LangUtil.getStr(_row.desc),
        };

    public string Bonus =>
        $"[5BC6FB]图鉴属性: 主角{Stat}+{Number(_row.value2 * Weight)}[-]{(cell.status == HonorBook.Lit ? On : Off)}";

    /// <summary>The bonus for a whole row of the book. Empty for the rarest item of a kind, which stands in no row.</summary>
    public string SetBonus =>
        cell is { rarity: Rarity.Pink, star: 0 }
            ? ""
            : $"[D356FF]图鉴套装属性: 本排图鉴都激活后，主角{Stat}+{Number(_row.value2 * WeightOfSet)}[-]"
                + (Registry.Player.CollectionBook.checkFireSet(cell) ? On : Off);

    private string Stat =>
        _row.valueType2 switch
        {
            StatKind.Attack => "攻击",
            StatKind.Defence => "防御",
            _ => "生命",
        };

    private static CollectObj Make(UI_HonorItem cell)
    {
        var row = cell.ItemRecord;
        // The record's key, but with the cell's rarity at the end
        string key = cell.star > 0 ? row.desc2 : string.Join('_', row.Key.Split('_')[..2]) + "_" + cell.rarity;
        var thing = new CollectObj(key, count: 1);
        if (cell.star > 0)
        {
            (thing.StarsOfCore, thing.StarsOfAccessory) = (cell.star, cell.star);
            thing.RewriteTexts(asPinkStone: true);
        }
        return thing;
    }

    private string PetText()
    {
        (string Name, int Value)[] stats =
        [
            ("防御: ", Thing.Defence),
            ("攻击: ", Thing.Attack),
            ("生命: ", Thing.Health),
        ];
        var first = Array.Find(stats, stat => stat.Value >= 1);
        string own =
            first.Name == null ? LangUtil.getStr(_row.desc) : LangUtil.getStr(first.Name) + first.Value;
        string? trait = Thing.Record.valueType1 switch
        {
            StatKind.Attack => "拥有特性:攻击+",
            StatKind.Defence => "拥有特性:防御+",
            StatKind.Health => "拥有特性:生命+",
            _ => null,
        };
        return trait == null
            ? own
            : $"{own}  {LangUtil.getStr(trait)}{Registry.Hud.ValueText(V_Gameing_UI_Root.PerCent, Thing.Record.value1)}%";
    }

    /// <summary>
    /// The game's own records have whole numbers; a fraction from a patch is shown with seven digits at most.
    /// </summary>
    private static string Number(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
}
