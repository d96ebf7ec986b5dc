namespace EmberWilds;

/// <summary>Three weapons that the player carries: blade, handgun and long gun, one of them in hand.</summary>
public abstract class WeaponSlots
{
    public WeaponObj?[] weaponArr = new WeaponObj?[3];

    /// <summary>Blade, handgun and long gun; null where none is carried.</summary>
    public ref WeaponObj?[] Slots => ref weaponArr;

    /// <summary>The slot last selected.</summary>
    public int curNum;

    /// <summary>Also the <see cref="EquipType"/> of the weapon there; only heavy guns share the slot of the long ones.</summary>
    public ref int SlotInHand => ref curNum;
    public WeaponObj? curWeaponObj;

    public ref WeaponObj? InHand => ref curWeaponObj;

    /// <summary>Always true: followers have no such slots. Notes on each weapon that the player himself wears it.</summary>
    public bool isUseByPlayer;

    /// <summary>Whose the weapon is, and so where its rounds lie.</summary>
    protected abstract int Owner { get; }

    /// <summary>Wears the saved weapons that the bag still holds, and takes that of one slot in hand: true when it is there.</summary>
    protected bool Load(string[] slots, List<CollectObj> bag, int inHand)
    {
        for (int i = 0; i < Slots.Length; i++)
        {
            if (SlotText.Find(bag, ItemKind.Weapon, slots, i) is not { } item)
                continue;
            Slots[i] = new WeaponObj(item.Record.link_key, item, Owner);
            item.MarkWorn(isWorn: true, isUseByPlayer);
            if (i == inHand)
                InHand = Slots[i];
        }
        return InHand != null;
    }

    /// <summary>Puts them on the hero and the keys, and takes that of one slot in hand.</summary>
    public void ShowCarried(int selected)
    {
        var hud = Registry.Hud;
        for (int i = 0; i < Slots.Length; i++)
        {
            if (Slots[i] is not { } weapon)
            {
                Announce.To(() => hud?.hideKey(i));
                continue;
            }
            if (i > EquipType.Melee)
                Announce.To(() => hud?.updateOneWeaponBullet(i, weapon));
            Announce.To(() =>
                Registry.Hero?.updateHandAnimByWeapon(LookOf(weapon), takesInHand: i == EquipType.Melee)
            );
            Announce.To(() => hud?.updateOneWeaponIcon(i, weapon));
        }
        setCurWeapon(selected);
    }

    /// <summary>Takes the weapon of a slot in hand.</summary>
    public void setCurWeapon(int slot)
    {
        if (Slots.All(w => w == null))
            return;
        SlotInHand = slot;
        if (Slots.ElementAtOrDefault(slot) is not { } weapon)
            return;
        InHand = weapon;
        if (slot != EquipType.Melee)
            Announce.To(() => Registry.Hero?.updateCurShootPoint(LookOf(weapon)));
        Announce.To(() => Registry.Hud?.setCurUseWeapon(slot));
        Registry.Player?.ComputeStats();
    }

    /// <summary>Both guns take rounds that fit both.</summary>
    public void addSomeButtle(CollectObj item)
    {
        for (int i = EquipType.Handgun; i < Slots.Length; i++)
        {
            if (Slots[i] is not { } gun || gun.Record.use_bullet_type != item.Record.subType)
                continue;
            gun.addButtle(item);
            Announce.To(() => Registry.Hud?.updateOneWeaponBullet(i, gun));
        }
    }

    /// <summary>Rounds that leave the bag by another way than the barrel leave the guns too.</summary>
    public void GiveUpRoundsBeyond(CollectObj stack, int left)
    {
        for (int i = EquipType.Handgun; i < Slots.Length; i++)
            if (
                Slots[i] is { } gun
                && gun.AmmunitionStack == stack
                && gun.SpareRounds + gun.RoundsInClip > left
            )
                // Takes them out of the gun
                gun.GiveUpRounds(gun.SpareRounds + gun.RoundsInClip - left, i);
    }

    /// <summary>Puts a weapon into its slot; one that is only picked up never pushes another out.</summary>
    public bool changeOneWeapon(CollectObj item, bool onlyIntoEmptySlot = false, UI_BagItem? cell = null)
    {
        int slot = SlotOf(item);
        if (slot < 0 || (onlyIntoEmptySlot && Slots[slot] != null))
            return false;
        if (Slots[slot] is { } outgoing)
            TakeOff(outgoing.Item, item, cell);
        var weapon = new WeaponObj(item.Record.link_key, item, Owner);
        item.MarkWorn(isWorn: true, isUseByPlayer);

        var actor = Registry.Hero;
        if (slot > EquipType.Melee)
            Announce.To(() => actor?.updateHandAnimByWeapon(LookOf(weapon), takesInHand: false));
        Slots[slot] = weapon;
        if (slot == SlotInHand)
        {
            InHand = weapon;
            Announce.To(() => actor?.updateCurShootPoint(LookOf(weapon)));
        }
        item.Recompute();
        if (InHand != null)
            Announce.To(() => actor?.updateHandAnimByWeapon(LookOf(InHand), takesInHand: true));
        Announce.To(() => Registry.Hud?.updateOneWeaponBullet(slot, weapon));
        Announce.To(() => Registry.Hud?.updateOneWeaponIcon(slot, weapon));
        if (onlyIntoEmptySlot)
            Announce.To(() => actor?.Movement.changeCurUseWeapon(slot));
        Changed();
        return true;
    }

    private void TakeOff(CollectObj outgoing, CollectObj incoming, UI_BagItem? cell)
    {
        outgoing.MarkWorn(isWorn: false, byPlayer: false);
        MoveSockets(outgoing, incoming);
        if (cell != null)
            ShowInBag(outgoing, cell);
        outgoing.Recompute();
    }

    protected virtual void MoveSockets(CollectObj outgoing, CollectObj incoming) { }

    protected abstract void ShowInBag(CollectObj outgoing, UI_BagItem cell);

    /// <summary>Saves the slots and their bag, and tells whoever depends on them.</summary>
    protected abstract void Changed();

    private static int SlotOf(CollectObj item) =>
        item.EquipRecord?.type switch
        {
            EquipType.Melee or EquipType.Handgun or EquipType.LongGun => item.EquipRecord.type,
            EquipType.HeavyGun => EquipType.LongGun,
            _ => -1,
        };

    private static string LookOf(WeaponObj weapon) => weapon.Item.Record.pb_key;
}
