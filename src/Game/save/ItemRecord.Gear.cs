/*
 * Writes what follows the own key in the records of weapons, equipment, pets and stones, for the
 * normal and the survival bag alike. Fields are told apart by place alone, so a value that doesn't
 * apply is still written, as Noted.None, Unused or NoList.
 */
namespace EmberWilds;

public static partial class ItemRecord
{
    private static void AddGear(CollectObj item, bool withSecondStone)
    {
        Add(item.IsLocked);
        Add(StoneIn(item.FirstStone));
        Add(item.isInStoreRoom);
        AddAffixes(item);
        // Without the second stone the field is still written, so that those after it keep their
        // places.
        Add(withSecondStone ? StoneIn(item.SecondStone) : Noted.None);
        Add(Unused);
        Add(Unused);
        Add(
            item.Record.rarity switch
            {
                Rarity.Orange => QualityText(item.OrangeQuality),
                Rarity.Red => QualityText(item.RedQuality),
                _ => Noted.None,
            }
        );
        AddGems(item);
        AddList(item.Record.rarity > Rarity.Gold ? item.GemAffixVariants : NoList);
        Add(item.TimesRebuilt);
        Add(item.GearSet);
    }

    private static void AddPet(CollectObj item, bool withSecondStone)
    {
        Add(item.IsLocked);
        Add(StoneIn(item.FirstStone));
        Add(Unused);
        AddAffixes(item);
        BeginList();
        // Writes three entries however many skills the pet has; a missing one becomes Noted.None.
        for (int i = 0; i < PetSkills; i++)
            Entry(i).Append(item.PetSkills.ElementAtOrDefault(i)?.Key ?? Noted.None);
        Add(withSecondStone ? StoneIn(item.SecondStone) : Noted.None);
        Add(item.FormOfPet);
        Add(item.IsPetOnShow);
        AddGems(item);
        AddList(item.GemAffixVariants);
        Add(item.PetStars);
    }

    private static void AddStone(CollectObj item)
    {
        // StoneRecord must be set here, unlike in StoneIn, which accepts a stone without one.
        Text.Append($"*stone_{item.StoneRecord!.type}_{item.StoneRecord.level}");
        Add(Math.Max(0, item.StoneCountInSockets));
        Add(item.isInStoreRoom);
        Add(item.StarsOfAccessory);
        AddList(item.Record.rarity == Rarity.Pink ? item.StoneAffixVariants : NoList);
    }
}
