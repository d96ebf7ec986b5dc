/*
 * Holds a weapon's record, its bag item and its rounds, and fills the clip as soon as the weapon
 * is made. The constructor sets Record and Holder before it calls initBullet, which chooses by
 * them. Melee weapons and weapons of endless holders don't look into a bag; the others split the
 * matching ammunition into RoundsInClip and SpareRounds, the two counters that reloads, shots and
 * new ammunition change later.
 */
namespace EmberWilds;

/// <summary>A weapon in a fighter's hands, with its clip and spare rounds.</summary>
public partial class WeaponObj
{
    private const int EndlessClip = 9999999;

    public GDEEquipRootData baseData;

    public ref GDEEquipRootData Record => ref baseData;

    public float SecondsBetweenAttacks => Record.waitSpeed;
    public float SecondsToReload => Record.reloadSpeed;
    public string data_key;

    /// <summary>Spare rounds. They aren't saved, but counted from the bag.</summary>
    public int bulletCount;

    /// <inheritdoc cref="bulletCount"/>
    public ref int SpareRounds => ref bulletCount;

    public int danJiaCount;

    public ref int RoundsInClip => ref danJiaCount;

    public CollectObj? bulletItemObj;

    public ref CollectObj? AmmunitionStack => ref bulletItemObj;
    public CollectObj itemObj;

    public ref CollectObj Item => ref itemObj;

    /// <summary>A <see cref="FighterId"/>.</summary>
    public int isForFollowerFight;

    /// <inheritdoc cref="isForFollowerFight"/>
    public ref int Holder => ref isForFollowerFight;

    public WeaponObj(string recordKey, CollectObj itemObj, int fighter)
    {
        Record = itemObj.EquipRecord!;
        (data_key, this.Item, Holder) = (recordKey, itemObj, fighter);
        initBullet();
    }

    private bool IsMelee => Record.type == EquipType.Melee;

    private bool IsEndless =>
        Holder is FighterId.Follower or FighterId.SecondFollower or FighterId.OtherPlayer;

    public void initBullet()
    {
        // Melee comes first, since changeDanjia returns at once for melee weapons and would leave
        // their clip at 0.
        if (IsMelee)
            RoundsInClip = EndlessClip;
        else if (IsEndless)
            Reload();
        else
        {
            var player = Registry.Player;
            foreach (
                var item in Holder == FighterId.SurvivalPlayer ? player.SurvivalBag.Items : player.Bag.Items
            )
            {
                if (item.Record.type == ItemKind.Bullets && item.Record.subType == Record.use_bullet_type)
                    initBulletCount(item);
            }
        }
    }

    /// <summary>
    /// Sets the counters and doesn't add to them, so addButtle calls it only when both are 0. A
    /// stack of 50 with a danjia of 30 gives 30 in the clip and 20 spare.
    /// </summary>
    public void initBulletCount(CollectObj item)
    {
        AmmunitionStack = item;
        RoundsInClip = Math.Min(item.count, Record.danjia);
        SpareRounds = item.count - RoundsInClip;
    }
}
