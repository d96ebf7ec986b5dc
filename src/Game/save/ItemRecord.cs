/*
 * Turns an item into one line of text for the normal bag or the survival mode's bag. Begin clears
 * the shared builder and writes key and count; then the item's kind decides which method appends
 * the rest, and the builder's content is returned. As all methods write to this one builder, a
 * record must be finished before the next is begun. The order of the Add calls is the format
 * itself: moving, adding or dropping one shifts every later field for the reader.
 */
using System.Text;

namespace EmberWilds;

/// <summary>Writes one item as the text that its constructor reads back: fields joined by "*", by position.</summary>
public static partial class ItemRecord
{
    private const int PetSkills = 3;

    /// <summary>The value of fields that are no longer read.</summary>
    private const string Unused = "0";

    private static readonly StringBuilder Text = new();
    /// <summary>
    /// A single zero, so that a list that doesn't apply becomes "*0" and not an empty field.
    /// </summary>
    private static readonly int[] NoList = [0];

    public static string InBag(CollectObj item)
    {
        Begin(item);
        // These two kinds are tested before HasOwnValues and get no own key: their third field is
        // the season or the level, as in key*1*4 for season 4.
        if (item.Record.type == ItemKind.SeasonToken)
            Add(item.SeasonOfToken);
        else if (item.Record.type == ItemKind.LevelledBooster)
            Add(item.LevelOfBooster);
        else if (item.HasOwnValues)
            AddPiece(item);
        // A null SavedText counts as empty here and can't match, since Begin has already written
        // at least a "*".
        return Text.Equals(item.SavedText.AsSpan()) ? item.SavedText : Text.ToString(); // most items haven't changed, and keep their old text
    }

    /// <summary>The record of a thing in the survival mode's bag, which keeps less of each piece.</summary>
    public static string InSurvivalBag(CollectObj item)
    {
        Begin(item);
        // Such a thing is only key and count, so two fields make its whole record.
        if (!item.HasOwnValues)
            return Text.ToString();
        Add(item.OwnKey);
        // Kinds without a case, such as gems, cores and wings, end after the own key.
        switch (item.Record.type)
        {
            case ItemKind.Weapon or ItemKind.Equipment:
                AddGear(item, withSecondStone: false);
                break;
            case ItemKind.Pet:
                AddPet(item, withSecondStone: false);
                break;
            case ItemKind.Stone:
                AddStone(item);
                break;
            case ItemKind.BodyTool or ItemKind.Kit:
                // Only the affixes follow the own key here, without level and experience, so they
                // start at field 3, counting the key as 0; in the normal bag they start at field
                // 6.
                AddAffixes(item);
                break;
        }
        return Text.ToString();
    }

    private static void Begin(CollectObj item)
    {
        Text.Clear().Append(item.Key);
        Add(item.count);
    }

    private static void AddPiece(CollectObj item)
    {
        Add(item.OwnKey);
        // A kind without a case keeps just key, count and own key. A new kind with more to save
        // needs a case here, and one in InSurvivalBag if that bag shall keep it too.
        switch (item.Record.type)
        {
            case ItemKind.Weapon or ItemKind.Equipment:
                AddGear(item, withSecondStone: true);
                break;
            case ItemKind.Pet:
                AddPet(item, withSecondStone: true);
                break;
            case ItemKind.Stone:
                AddStone(item);
                break;
            case ItemKind.BodyTool:
                AddBodyTool(item);
                break;
            case ItemKind.Kit:
                AddKit(item);
                break;
            case ItemKind.Gem:
                AddGem(item);
                break;
            case ItemKind.Core:
                AddCore(item);
                break;
            case ItemKind.MechPart:
                AddMechPart(item);
                break;
            case ItemKind.Wing:
                AddWing(item);
                break;
        }
    }

    private static void AddBodyTool(CollectObj item)
    {
        Add(item.BodyToolRecord!.level);
        Add(item.isInStoreRoom);
        Add(item.BodyToolExperience);
        AddAffixes(item);
        Add(item.IsLocked);
        Add(item.body_tool_step);
    }

    private static void AddKit(CollectObj item)
    {
        Add(item.KitRecord!.level);
        Add(item.KitExperience);
        // Fills the place where AddBodyTool has the experience, so that in both records the
        // affixes are fields 6 to 10, counting the key as 0.
        Add(Unused);
        AddAffixes(item);
        Add(item.IsLocked);
        Add(item.kit_step);
    }

    private static void AddGem(CollectObj item)
    {
        // Add writes the "*" and the next line completes the same field; a second Add would split
        // it in two.
        Add("rock_");
        Text.Append($"{item.Record.subType}_{item.Record.rarity}");
        // A negative count is saved as 0.
        Add(Math.Max(0, item.GemCountInSockets));
        Add(Unused);
    }

    private static void AddCore(CollectObj item)
    {
        AddPart(item.CoreRecord);
        Add(item.IsCoreFitted);
        // An empty place is written as Noted.None, so four fields stand here however many cores
        // were absorbed.
        AddPart(item.AbsorbedCore1);
        AddPart(item.AbsorbedCore2);
        AddPart(item.AbsorbedCore3);
        AddPart(item.AbsorbedCore4);
        AddList(item.Record.rarity == Rarity.Pink ? item.CoreAffixKinds : NoList);
        Add(item.StarsOfCore);
    }

    private static void AddMechPart(CollectObj item)
    {
        Add(item.IsInMech);
        AddPart(item.AddOn1);
        AddPart(item.AddOn2);
        AddPart(item.AddOn3);
        Add(item.Record.rarity == Rarity.Orange ? QualityText(item.OrangeQuality) : Noted.None);
        Add(StoneIn(item.FirstStone));
        AddGems(item);
        AddList(item.Record.rarity > Rarity.Gold ? item.GemAffixVariants : NoList);
        Add(item.MechPartLevel);
        Add(item.MechPartExperience);
        Add(item.MechPartStep);
        Add(item.IsLocked);
        // Comes last here and in AddWing, far from the first stone, whereas gear has it right
        // behind the affixes.
        Add(StoneIn(item.SecondStone));
    }

    private static void AddWing(CollectObj item)
    {
        Add(item.IsWingFitted);
        Add(StoneIn(item.FirstStone));
        AddGems(item);
        AddList(item.Record.rarity > Rarity.Gold ? item.GemAffixVariants : NoList);
        Add(item.IsLocked);
        Add(item.wing_level);
        Add(item.WingExperience);
        Add(item.wing_step);
        Add(StoneIn(item.SecondStone));
    }

    private static void AddAffixes(CollectObj item)
    {
        Add(item.Record.epic1);
        Add(item.Record.epic2);
        Add(item.Record.epic3);
        Add(item.Record.s_epic1);
        Add(item.Record.s_epic2);
    }

    /// <summary>
    /// Saves a reference to the stone by its own key, not its values; no stone, or one without a
    /// StoneRecord, gives Noted.None.
    /// </summary>
    private static string StoneIn(CollectObj? stone) => stone?.StoneRecord == null ? Noted.None : stone.OwnKey;

    private static void AddGems(CollectObj item)
    {
        BeginList();
        int place = 0;
        foreach (var gem in item.Gems)
        {
            // An empty socket keeps its entry, so the gems behind it stay in their sockets: a gem
            // in the second of two gives Noted.None, "#", then own key, "@" and key.
            if (gem == null)
                Entry(place++).Append(Noted.None);
            else
                Entry(place++).Append($"{gem.OwnKey}@{gem.Key}");
        }
    }
}
