namespace EmberWilds;

public partial class WeaponObj
{
    private const int ClipBonusOfSet = 10;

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
        // If the owner has taken off the set that makes the clip larger, this is negative: the rounds that no longer fit become spare ones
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

    /// <summary>Returns whether a reload makes sense. If not, the player is told, or hears the empty gun click.</summary>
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

    /// <inheritdoc cref="checkCanChangeDanjia"/>
    public bool DemandReload() => checkCanChangeDanjia();

    /// <summary>Takes the rounds of a shot out of the gun. Returns how many a shot needs, even if fewer were left.</summary>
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

    /// <summary>Adds ammunition from the bag to the spare rounds.</summary>
    public void addButtle(CollectObj item)
    {
        if (IsMelee)
            return;
        if (RoundsInClip == 0 && SpareRounds == 0)
            initBulletCount(item);
        else
            SpareRounds += item.count;
    }

    public void supplyBullet(int count, int slot)
    {
        int fromClip = Math.Max(0, count - SpareRounds);
        SpareRounds = Math.Max(0, SpareRounds - count);
        RoundsInClip = Math.Max(0, RoundsInClip - fromClip);
        Refresh(slot);
    }

    public void GiveUpRounds(int count, int slot) => supplyBullet(count, slot);

    private void Refresh(int slot) => Registry.Hud?.updateOneWeaponBullet(slot, this);
}
