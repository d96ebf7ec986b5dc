/*
 * Keeps what the player has picked in a run and turns it into effects. addBuff is the way in:
 * healing acts at once and is not kept, while other kinds are stacked in Picked. Kinds up to
 * MoveSpeed then go to the player's own values, and the rest become the counters and flags of this
 * class, which updateAllVer rebuilds from Picked through Switch. Because of that rebuild, a flag
 * set by hand lasts only until the next updateAllVer or resetVer.
 */
namespace EmberWilds;

/// <summary>The buffs that the player has chosen during a run, and the offers of new ones.</summary>
public partial class MapBuffListObj
{
    private const string Stem = "buff_choose_";
    private const int MostKinds = 50;

    /// <summary>Some buffs by the number in their key: 19 is "buff_choose_19".</summary>
    private const int ShotsThatKill = 19,
        AgainstTheHealthy = 20,
        KillsTheWounded = 21,
        HealingKills = 25;

    public List<MapBuffObj> mapBuffList = [];

    public ref List<MapBuffObj> Picked => ref mapBuffList;

    /// <summary>All buffs that can be offered: entry i is "buff_choose_" and i + 1.</summary>
    public List<GDEJiXianBuffRootData> allBuffList = [];

    /// <summary>
    /// Scratch list of genJiXianChooseBuff, which clears and refills it on each call.
    /// </summary>
    public List<GDEJiXianBuffRootData> buffListTmp = [];

    public MapBuffListObj()
    {
        // Stops at the first number without a row, so the keys must have no gaps: if number 12
        // were missing, 13 and later would not be loaded. This also keeps entry i equal to number
        // i + 1.
        for (int i = 1; i <= MostKinds && Row(i) is { } row; i++)
            allBuffList.Add(row);
    }

    private static GDEJiXianBuffRootData? Row(int number) =>
        GdeRootUtil.getRootData<GDEJiXianBuffRootData>(Stem + number);

    public void addBuff(MapBuffObj buff)
    {
        var row = buff.Record;
        var player = Registry.Player;
        // Returns before Picked is touched, so healing has no stack, never reaches max_floor and
        // can be offered again. A value_float of 0.25 is passed on as 25.
        if (row.type == RunBuffKind.Healing)
        {
            Audio_Util.Play("player_heal");
            player.ApplyEffect(ItemEffect.Heal, row.value_float * 100, withoutHealBonus: true);
            return;
        }
        // The same kind in another rarity gets an entry of its own, so Picked can hold a kind more
        // than once.
        if (Picked.Find(b => b.Record.type == row.type && b.Record.rarity == row.rarity) is not { } picked)
            Picked.Add(buff);
        else if (picked.StackCount < row.max_floor)
            picked.StackCount++;

        // Read before the row is applied, since the health buff below needs the gain in full
        // health.
        long before = player.maxHp;
        // Compares the numbers of the kinds, so their order matters: a new kind numbered below
        // MoveSpeed goes to the player and does not trigger updateAllVer.
        if (row.type <= RunBuffKind.MoveSpeed) // kinds up to this one raise the player's values
            player.addOneJiXianBuffRoot(row);
        else
            updateAllVer();
        // Heals as much as full health grew. From 1000 to 1200 the gain is 200 / 1200, passed as
        // about 16.7 percent, which is 200 again.
        if (row.type == RunBuffKind.Health)
            player.ApplyEffect(
                ItemEffect.Heal,
                (float)(player.maxHp - before) / player.maxHp * 100,
                withoutHealBonus: true
            );
    }

    /// <summary>
    /// Starts from zero and sets values instead of adding to them, so repeated calls give the same
    /// result.
    /// </summary>
    public void updateAllVer()
    {
        resetVer();
        foreach (var buff in Picked)
            Switch(buff.Record.type, buff.StackCount);
    }

    /// <summary>
    /// Kinds without a case are passed over, among them those that raise the player's values, as
    /// Picked holds them too.
    /// </summary>
    private void Switch(int buffKind, int stack)
    {
        switch (buffKind)
        {
            case RunBuffKind.ShotsAhead:
                arrow_more_front = stack;
                break;
            case RunBuffKind.ShotsAslant:
                arrow_more_slash = stack;
                break;
            case RunBuffKind.ShotsAside:
                arrow_more_side = stack;
                break;
            case RunBuffKind.ShotsBehind:
                arrow_more_back = stack;
                break;
            case RunBuffKind.DoubleFire:
                FurtherVolleys = stack;
                break;
            case RunBuffKind.ShotsThatKill:
                hand_shot = stack;
                break;
            case RunBuffKind.AgainstTheHealthy:
                tar_hp_high_atk_up = true;
                break;
            case RunBuffKind.KillsTheWounded:
                tar_hp_low_atk_up = true;
                break;
            case RunBuffKind.FromNearBy:
                dis_near_atk_up = true;
                break;
            case RunBuffKind.FromAfar:
                dis_far_atk_up = true;
                break;
            case RunBuffKind.WhenWounded:
                my_hp_low_atk_up = true;
                break;
            case RunBuffKind.HealingKills:
                suck_blood = true;
                break;
            case RunBuffKind.SlowerMonsterBullets:
                enemy_bullet_slow = true;
                break;
            case RunBuffKind.Ricochets:
                wall_flip = true;
                break;
            case RunBuffKind.BleedingArrows:
                HasBleedingArrows = true;
                break;
            case RunBuffKind.IceArrows:
                ice_arrow = true;
                break;
        }
    }

    /// <summary>
    /// Has to clear every field that Switch sets; one left out would stay on after clearAllBuff.
    /// </summary>
    public void resetVer()
    {
        arrow_more_front =
            arrow_more_slash =
            arrow_more_side =
            arrow_more_back =
            FurtherVolleys =
            hand_shot =
                0;
        wall_flip =
            ice_arrow =
            HasBleedingArrows =
            enemy_bullet_slow =
            my_hp_low_atk_up =
            dis_near_atk_up =
            dis_far_atk_up =
                false;
        tar_hp_high_atk_up = tar_hp_low_atk_up = suck_blood = false;
    }

    /// <summary>
    /// Values that addOneJiXianBuffRoot has raised on the player are not taken back here.
    /// </summary>
    public void clearAllBuff()
    {
        Picked.Clear();
        resetVer();
    }

    /// <summary>
    /// Null if the kind was not picked; with several rarities, the one picked first.
    /// </summary>
    public MapBuffObj? getBuffByType(int buffKind) => Picked.Find(b => b.Record.type == buffKind);
}
