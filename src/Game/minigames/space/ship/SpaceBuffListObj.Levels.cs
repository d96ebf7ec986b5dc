/*
 * Turns the list of held buffs into the levels and flags that the weapons read. addBuff calls
 * updateAllVer, which clears the old values and has Count write the value of each held buff.
 * delBuffByType doesn't, so the loss of a buff shows in these values only after the next recount.
 */
namespace EmberWilds.SpaceShooter;

// What the ship's collected buffs give together
public sealed partial class SpaceBuffListObj
{
    public void updateAllVer()
    {
        // Count writes only for buffs that are held, so without this a removed buff would keep its
        // level.
        resetVer();
        foreach (var buff in mapBuffList)
        {
            if (Registry.HasTestBuffsInSpace)
            {
                // With test buffs, a held buff jumps to its top level, and a recount that finds
                // any buff also grants a shield.
                buff.StackCount = buff.Record.max_floor;
                is_create_invincible_buff = true;
            }
            Count(buff);
        }
    }

    private void Count(MapBuffObj buff)
    {
        int level = buff.StackCount;
        switch (buff.Record.type)
        {
            case SpaceBuff.Front:
                arrow_more_front = level;
                break;
            case SpaceBuff.FrontSlant:
                arrow_more_slash_front = level;
                break;
            case SpaceBuff.Sides:
                arrow_more_side = level;
                break;
            case SpaceBuff.BackSlant:
                arrow_more_slash_back = level;
                break;
            case SpaceBuff.Back:
                arrow_more_back = level;
                break;
            case SpaceBuff.Rockets:
                have_skill_count_1 = level;
                break;
            case SpaceBuff.Laser:
                have_skill_count_2 = level;
                break;
            // The two gifts set a flag instead of a level; WeaponSystem uses the gift up and
            // lowers the flag.
            case SpaceBuff.Shield:
                is_create_invincible_buff = true;
                break;
            case SpaceBuff.Crusher:
                is_create_rotate_buff = true;
                break;
        }
    }
}
