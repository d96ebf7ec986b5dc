/*
 * Supplies the kit's side of what Gadgets works with: the item kinds, the record, experience and
 * step to read, and the caps and copies for each step. The overrides are reached through the
 * shared object Rules, while the static methods make texts and a preview copy for the kit windows.
 * Lines and BreakBonus both choose by kind but name different values: a defence kit shows defence
 * in the first and attack in the second.
 */
namespace EmberWilds;

/// <summary>The rules that hold for kits but not for body tools.</summary>
public sealed class Kits : Gadgets
{
    public static readonly Kits Rules = new();

    public override string Noun => "套件";
    protected override int Kind => ItemKind.Kit;
    protected override int MaterialKind => ItemKind.KitMaterial;
    public override IReadOnlyList<int> Caps => Consts.KitLevelCaps;
    public override IReadOnlyList<int> Copies => Consts.KitBreakCopies;

    /// <summary>
    /// Expects a kit that has a level record; callers that may hold material have to ask IsMaterial
    /// first.
    /// </summary>
    public override GDEBodyToolRootData LevelOf(CollectObj gadget) => gadget.KitRecord!;

    public override int ExpOf(CollectObj gadget) => gadget.KitExperience;

    public override int StepOf(CollectObj gadget) => gadget.kit_step;

    public override bool IsFitted(CollectObj gadget) => gadget.IsKitFitted;

    public override int HighestLevel(int rarity) =>
        rarity switch
        {
            Rarity.Purple => 30,
            Rarity.Gold => 60,
            Rarity.Orange or Rarity.Red => 100,
            _ => 15,
        };

    protected override int ExperienceGiven(int rarity) => CollectObj.KitGrade(rarity).ExperienceGiven;

    public static CollectObj AtLevel(CollectObj kit, GDEBodyToolRootData level)
    {
        // The preview is a separate object made from the key, so raising it to the given row
        // leaves the player's kit as it was.
        var then = new CollectObj(kit.Key, count: 1);
        then.GainKitExperience(exp: 0, level);
        return then;
    }

    /// <summary>Returns the three lines about a kit.</summary>
    public static string[] Lines(CollectObj kit)
    {
        var level = kit.KitRecord!;
        string strength = Percent(level.value1);
        // value2 is a share for a giant kit, hence Percent, but a number of seconds for the
        // others, which is only rounded.
        string skill =
            kit.Record.subType == KitKind.Giant
                ? LangUtil.getStr("变身攻击+{0}%，暴击率+{1}%", strength, Percent(level.value2))
                : LangUtil.getStr(
                    "造成{0}%伤害持续{1}秒",
                    strength,
                    ClacUtil.Rounded(level.value2, decimals: 2)
                );
        string ward = kit.Record.subType switch
        {
            KitKind.Giant => "极限营救毒气伤害-{0}%",
            KitKind.Defence => "极限营救寒气冰冻率-{0}%",
            _ => "极限营救沙尘减速率-{0}%",
        };
        string value = level.type switch
        {
            KitKind.Giant => $"攻击+{kit.Attack}",
            KitKind.Defence => $"防御+{kit.Defence}",
            _ => $"生命+{kit.Health}",
        };
        // The order matters: the preview writes these to its first, second and third value labels.
        return [skill, LangUtil.getStr(ward, Percent(level.value2_ps)), value];
    }

    /// <summary>Returns the text about the value that breakthroughs raise.</summary>
    public static string BreakBonus(CollectObj kit, int step) =>
        kit.KitRecord!.type switch
        {
            KitKind.Defence => $"攻击: +{ClacUtil.getKitAtkByBreak(step, kit.Record.rarity)}",
            KitKind.Lightning => $"防御: +{ClacUtil.getKitDefByBreak(step, kit.Record.rarity)}",
            _ => $"生命: +{ClacUtil.getKitHpByBreak(step, kit.Record.rarity)}",
        };

    /// <summary>
    /// Takes a fraction of one: 0.125 becomes 12.5. The % sign is part of the texts.
    /// </summary>
    private static string Percent(float share) => ClacUtil.Rounded(share * 100, decimals: 2);
}
