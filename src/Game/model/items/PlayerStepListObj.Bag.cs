/*
 * Counts pets, gems and stones by rarity in one pass over the bag and sets a flag for each
 * condition that is met. check_step_pro_for_type starts this and saves if a flag is new;
 * check_one_rule reads the flags later.
 */
namespace EmberWilds;

// Some tiers of the player's rank ask for things in the bag. It is enough that they have been there once
public partial class PlayerStepListObj
{
    private bool LookIntoBag()
    {
        // The numbers are the least rarity that counts: 6 orange, 7 red, 8 pink
        int pets6 = 0,
            pets7 = 0,
            pets8 = 0,
            gems6 = 0,
            gems7 = 0,
            gems8 = 0,
            stones6 = 0,
            stones7 = 0,
            stones8 = 0;
        foreach (var item in Registry.Player.Bag.Items)
        {
            switch (item.Record.type)
            {
                case ItemKind.Pet:
                    // A pet entry counts as one, while gems and stones below count with their
                    // whole stack.
                    Add(count: 1, item, ref pets6, ref pets7, ref pets8);
                    break;
                case ItemKind.Gem:
                    Add(item.count, item, ref gems6, ref gems7, ref gems8);
                    break;
                case ItemKind.Stone:
                    Add(item.count, item, ref stones6, ref stones7, ref stones8);
                    break;
            }
        }
        // The single | matters: || would stop at the first new flag and leave the later ones
        // unset.
        return Note(ref isPet6Count2, pets6 >= 2)
            | Note(ref isRock6Count2, gems6 >= 2)
            | Note(ref isStone6Count2, stones6 >= 2)
            | Note(ref isPet7Count2, pets7 >= 2)
            | Note(ref isRock7Count4, gems7 >= 4)
            | Note(ref isStone7Count2, stones7 >= 2)
            | Note(ref isRock7Count8, gems7 >= 8)
            | Note(ref isPet8Count2, pets8 >= 2)
            | Note(ref isStone8Count1, stones8 >= 1)
            | Note(ref isRock8Count3, gems8 >= 3)
            | Note(ref isPet8Count4, pets8 >= 4);
    }

    /// <summary>
    /// The counts include each other: a stack of 3 red gems adds 3 to the counts from 6 and from 7,
    /// but nothing to that from 8.
    /// </summary>
    private static void Add(int count, CollectObj item, ref int from6, ref int from7, ref int from8)
    {
        if (item.Record.rarity >= Rarity.Orange)
            from6 += count;
        if (item.Record.rarity >= Rarity.Red)
            from7 += count;
        if (item.Record.rarity >= Rarity.Pink)
            from8 += count;
    }

    /// <summary>
    /// True only when the flag turns to 1 now, so a condition noted earlier causes no further save.
    /// </summary>
    private static bool Note(ref int flag, bool isMet)
    {
        if (flag == 1 || !isMet)
            return false;
        flag = 1;
        return true;
    }
}
