/*
 * Turns the affix keys and variant numbers of an item into affix records with finished texts. The
 * piece's own affixes come from its record, while those of gems, accessories and cores are lists
 * that are rebuilt from what is fitted or from the stars reached. Each list method returns before
 * clearing its list if the item's type or rarity doesn't qualify, so call it again after a change
 * to sockets, stars or variants.
 */
using System.Text.Json.Serialization;

namespace EmberWilds;

public partial class CollectObj
{
    private const int GemAffixes = 5,
        VariantsOfAffix = 3;

    private static readonly string[,] RockEpicKeys = new string[GemAffixes, VariantsOfAffix];

    static CollectObj()
    {
        // Variant 3 of the second affix, for example, is at [1, 2] and has the key
        // "rock_epic_2_3".
        for (int i = 0; i < GemAffixes; i++)
        for (int id = 0; id < VariantsOfAffix; id++)
            RockEpicKeys[i, id] = $"rock_epic_{i + 1}_{id + 1}";
    }

    public void initEpicP()
    {
        Affix1 = Affix(Record.epic1);
        Affix2 = Affix(Record.epic2);
        Affix3 = Affix(Record.epic3);
        SuperAffix1 = Affix(Record.s_epic1);
        SuperAffix2 = Affix(Record.s_epic2);
    }

    public void FindAffixRecords() => initEpicP();

    private GDEEquipEpicRootData? Affix(string key)
    {
        // Empty keys must stop here: epicKeyRuleForR8 cuts off the last character, which throws on
        // an empty string. It also expects a level of one digit, as in "epic_12_3", which becomes
        // "epic_12_7".
        if (key is Noted.None or "")
            return null;
        // The text is written into a copy, so the record that was looked up keeps its unfilled
        // text.
        var affix = RecordOf<GDEEquipEpicRootData>(epicKeyRuleForR8(key)).DeepClone();
        initEpicColString(affix);
        return affix;
    }

    /// <summary>
    /// Returns the key of the affix that the piece really has. Pieces of the top rarity use every affix at level 7.
    /// </summary>
    public string epicKeyRuleForR8(string epicKey) =>
        Record.rarity < Rarity.Pink ? epicKey : epicKey[..^1] + "7";

    public void initEpicColString(GDEEquipEpicRootData epic)
    {
        if (epic.desc == Noted.None)
            epic.desc = RecordOf<GDEEquipEpicRootData>($"epic_{epic.type}_1").desc;
        epic.desc = LangUtil.getStr(epic.desc);
        // For these three the second number of the text is a share, shown in per cent
        float secondNumber = epic.type
            is SuperAffix.Lightning
                or SuperAffix.BoneBreaker
                or SuperAffix.HealthEater
            ? epic.value1_ps * 100
            : epic.value1_ps;
        try
        {
            epic.desc = LangUtil.getStr(
                epic.desc,
                NumberText(epic.value1_float * 100),
                NumberText(secondNumber)
            );
        }
        catch (FormatException ex)
        {
            // The text then stays translated but without its numbers, and the item can still be
            // used.
            Log.Error($" epic.Key = {epic.Key} ex : {ex.Message}");
        }
    }

    /// <summary>Activates the gem affixes if all sockets are full.</summary>
    public void updateRockEpic()
    {
        if (Record.type != ItemKind.Pet && Record.rarity < Rarity.Orange)
            return;
        // Cleared before the sockets are checked, so a single empty socket leaves the piece with
        // no gem affixes.
        ActiveGemAffixes.Clear();
        int lowest = Rarity.Red;
        foreach (var gem in Gems)
        {
            if (gem == null)
                return;
            lowest = Math.Min(lowest, gem.Record.rarity);
        }
        // The gem of the lowest rarity decides: two red gems and a blue one activate two affixes.
        // As lowest starts at Red, rarer gems count as red, which keeps the count within the table
        // of keys.
        int count = lowest switch
        {
            < Rarity.White => 0,
            Rarity.White or Rarity.Green => 1,
            Rarity.Blue or Rarity.Purple => 2,
            _ => lowest - 2,
        };
        for (int i = 0; i < count; i++)
        {
            string key = RockEpicKeys[i, Math.Clamp(GemAffixVariants[i], 1, VariantsOfAffix) - 1];
            if (GdeRootUtil.getRootData<GDERockEpicRootData>(key) is { } affix)
                ActiveGemAffixes.Add(affix);
        }
    }

    public void updateStoneEpic()
    {
        if (Record.type != ItemKind.Stone || Record.rarity != Rarity.Pink)
            return;
        StoneAffixes.Clear();
        // With two stars and the variants 3 and 1, the keys are "stone_epic_1_3" and
        // "stone_epic_2_1".
        for (int i = 1; i <= StarsOfAccessory; i++)
            StoneAffixes.Add(RecordOf<GDERockEpicRootData>($"stone_epic_{i}_{StoneAffixVariants[i - 1]}"));
    }

    public void updateCoreBreakEpic()
    {
        if (Record.type != ItemKind.Core || Record.rarity != Rarity.Pink)
            return;
        CoreAffixes.Clear();
        for (int i = 1; i <= StarsOfCore; i++)
        {
            int rarity = i + 1; // the first breakthrough gives the effect of a green core
            // Kind 2 at the third breakthrough gives "core_2_4".
            CoreAffixes.Add(RecordOf<GDECoreRootData>($"core_{CoreAffixKinds[i - 1]}_{rarity}"));
        }
    }
}
