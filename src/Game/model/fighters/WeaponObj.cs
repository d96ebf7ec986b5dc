namespace EmberWilds;

/// <summary>A weapon in somebody's hands, with its clip and spare rounds.</summary>
public partial class WeaponObj
{
    private const int EndlessClip = 9999999;
    private const int ClipBonusOfSet = 10;

    public GDEEquipRootData baseData;

    /// <summary>What it is as a weapon: its family, clip and speed.</summary>
    public ref GDEEquipRootData Record => ref baseData;

    /// <summary>Between two shots or blows.</summary>
    public float SecondsBetweenAttacks => Record.waitSpeed;
    public float SecondsToReload => Record.reloadSpeed;
    public string data_key;

    /// <summary>Rounds to spare. They live in memory only: a new weapon fills them from the bag.</summary>
    public int bulletCount;

    /// <inheritdoc cref="bulletCount"/>
    public ref int SpareRounds => ref bulletCount;

    /// <summary>Rounds in the clip, likewise.</summary>
    public int danJiaCount;

    /// <inheritdoc cref="danJiaCount"/>
    public ref int RoundsInClip => ref danJiaCount;

    /// <summary>The stack of the bag that the rounds come from.</summary>
    public CollectObj? bulletItemObj;

    /// <inheritdoc cref="bulletItemObj"/>
    public ref CollectObj? AmmunitionStack => ref bulletItemObj;
    public CollectObj itemObj;

    /// <summary>The thing in the bag that it is, with its level and affixes.</summary>
    public ref CollectObj Item => ref itemObj;

    /// <summary>Who holds it: a <see cref="FighterId"/>.</summary>
    public int isForFollowerFight;

    /// <inheritdoc cref="isForFollowerFight"/>
    public ref int Holder => ref isForFollowerFight;

    public WeaponObj(string recordKey, CollectObj itemObj, int fighter)
    {
        baseData = itemObj.EquipRecord!;
        (data_key, this.Item, Holder) = (recordKey, itemObj, fighter);
        initBullet();
    }

    private bool IsMelee => Record.type == EquipType.Melee;

    /// <summary>Followers and other players never run dry.</summary>
    private bool IsEndless =>
        Holder is FighterId.Follower or FighterId.SecondFollower or FighterId.OtherPlayer;

    /// <summary>Loads it with the ammunition that its holder has.</summary>
    public void initBullet()
    {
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

    public void initBulletCount(CollectObj item)
    {
        AmmunitionStack = item;
        RoundsInClip = Math.Min(item.count, Record.danjia);
        SpareRounds = item.count - RoundsInClip;
    }

    /// <summary>Fills the clip from the bag.</summary>
    public void Reload() => changeDanjia();

    public void changeDanjia()
    {
        if (IsMelee)
            return;
        if (IsEndless)
        {
            RoundsInClip = Capacity(OwnersEquipment);
            return;
        }
        // Less than nothing when a set that made the clip larger has been taken off
        int loaded = Math.Min(SpareRounds, Capacity(OwnersEquipment) - RoundsInClip);
        (SpareRounds, RoundsInClip) = (SpareRounds - loaded, RoundsInClip + loaded);
        Refresh(Registry.Player.Weapons.SlotInHand);
    }

    private int Capacity(EquipSlots? equipment) =>
        Record.danjia + (equipment is { GunSetStep: >= SetStep.TwoPieces } ? ClipBonusOfSet : 0);

    private EquipSlots? OwnersEquipment =>
        Holder switch
        {
            FighterId.Follower => Registry.Follower?.Gear,
            FighterId.SecondFollower => Registry.SecondFollower?.Gear,
            FighterId.OtherPlayer => null,
            _ => Registry.Player?.Equipment,
        };

    /// <summary>Whether a reload makes sense; says so when it doesn't.</summary>
    public bool checkCanChangeDanjia()
    {
        if (IsMelee)
            return false;
        if (RoundsInClip >= Capacity(OwnersEquipment))
        {
            Registry.Hud?.showAlertTxt(LangUtil.getStr("弹夹已满，无需更换"), seconds: 1);
            return false;
        }
        if (SpareRounds > 0)
            return true;
        Audio_Util.Play("nullBullet");
        return false;
    }

    /// <summary>Spends the rounds of one shot. Tells how many one takes, also when fewer were left.</summary>
    public int shootOneBullet(int slot)
    {
        int rounds = Record.sub_type == WeaponFamily.AirCannon ? 2 : 1;
        RoundsInClip = Math.Max(0, RoundsInClip - rounds);
        if (!IsEndless)
            Refresh(slot);
        return rounds;
    }

    /// <inheritdoc cref="shootOneBullet"/>
    public int SpendShot(int slot) => shootOneBullet(slot);

    /// <summary>Takes rounds that were picked up; an empty weapon is loaded at once.</summary>
    public void addButtle(CollectObj item)
    {
        if (IsMelee)
            return;
        if (RoundsInClip == 0 && SpareRounds == 0)
            initBulletCount(item);
        else
            SpareRounds += item.count;
    }

    /// <summary>Gives rounds away: spare ones first, then those in the clip.</summary>
    public void supplyBullet(int count, int slot)
    {
        int fromClip = Math.Max(0, count - SpareRounds);
        SpareRounds = Math.Max(0, SpareRounds - count);
        RoundsInClip = Math.Max(0, RoundsInClip - fromClip);
        Refresh(slot);
    }

    /// <inheritdoc cref="supplyBullet"/>
    public void GiveUpRounds(int count, int slot) => supplyBullet(count, slot);

    private void Refresh(int slot) => Registry.Hud?.updateOneWeaponBullet(slot, this);
}
