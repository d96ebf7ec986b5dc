/*
 * Holds weapons in slots indexed by equip type, and keeps the weapon in hand, the worn marks and
 * the display in step with them. Load fills the slots from saved text; ShowCarried draws them and
 * ends in setCurWeapon, which picks the one in hand. changeOneWeapon swaps a weapon in, and leaves
 * the moving of sockets and the work after a change to MoveSockets and Changed. Rounds are handed
 * out or given up by going through the gun slots.
 */
namespace EmberWilds;

/// <summary>The three weapons that a player carries: blade, handgun and long gun.</summary>
public abstract class WeaponSlots
{
    public WeaponObj?[] weaponArr = new WeaponObj?[3];

    public ref WeaponObj?[] Slots => ref weaponArr;

    /// <summary>
    /// The slot that was selected last. It is also the <see cref="EquipType"/> of the weapon there, except for heavy
    /// guns.
    /// </summary>
    public int curNum;

    /// <inheritdoc cref="curNum"/>
    public ref int SlotInHand => ref curNum;
    /// <summary>
    /// Can differ from the weapon at SlotInHand: selecting an empty slot moves the number but
    /// leaves this as it was.
    /// </summary>
    public WeaponObj? curWeaponObj;

    public ref WeaponObj? InHand => ref curWeaponObj;

    /// <summary>Always true.</summary>
    public bool isUseByPlayer;

    /// <summary>A <see cref="FighterId"/>. It decides from which bag the rounds come.</summary>
    protected abstract int Owner { get; }

    /// <summary>
    /// Builds a weapon for each saved item found in the bag and leaves the other slots as they are.
    /// Returns false if the slot inHand got no weapon and nothing was in hand before.
    /// </summary>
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

    public void setCurWeapon(int slot)
    {
        if (Slots.All(w => w == null))
            return;
        // Noted even if the slot is empty, so that a weapon put there later by changeOneWeapon
        // goes straight into the hand.
        SlotInHand = slot;
        if (Slots.ElementAtOrDefault(slot) is not { } weapon)
            return;
        InHand = weapon;
        if (slot != EquipType.Melee)
            Announce.To(() => Registry.Hero?.updateCurShootPoint(LookOf(weapon)));
        Announce.To(() => Registry.Hud?.setCurUseWeapon(slot));
        Registry.Player?.ComputeStats();
    }

    /// <summary>Gives new rounds to the gun that uses them.</summary>
    public void addSomeButtle(CollectObj item)
    {
        // The loop doesn't stop at the first match, so two guns with the same bullet type both get
        // the item.
        for (int i = EquipType.Handgun; i < Slots.Length; i++)
        {
            if (Slots[i] is not { } gun || gun.Record.use_bullet_type != item.Record.subType)
                continue;
            gun.addButtle(item);
            Announce.To(() => Registry.Hud?.updateOneWeaponBullet(i, gun));
        }
    }

    /// <summary>Lowers the spare rounds of guns to what the bag has left.</summary>
    public void GiveUpRoundsBeyond(CollectObj stack, int left)
    {
        // Spare and loaded rounds count together: with 90 spare, 30 in the clip and 100 left, the
        // gun gives up 20.
        for (int i = EquipType.Handgun; i < Slots.Length; i++)
            if (
                Slots[i] is { } gun
                && gun.AmmunitionStack == stack
                && gun.SpareRounds + gun.RoundsInClip > left
            )
                gun.GiveUpRounds(gun.SpareRounds + gun.RoundsInClip - left, i);
    }

    /// <summary>
    /// Puts a weapon into its slot. With <paramref name="onlyIntoEmptySlot"/> it never replaces another one.
    /// </summary>
    /// <param name="cell">The cell in the bag in which the player has chosen the weapon.</param>
    public bool changeOneWeapon(CollectObj item, bool onlyIntoEmptySlot = false, UI_BagItem? cell = null)
    {
        // SlotOf gives -1 for an item that fits no weapon slot, which is refused before anything
        // changes.
        int slot = SlotOf(item);
        if (slot < 0 || (onlyIntoEmptySlot && Slots[slot] != null))
            return false;
        var outgoing = Slots[slot]?.Item;
        if (outgoing != null)
            TakeOff(outgoing, item);
        var weapon = new WeaponObj(item.Record.link_key, item, Owner);
        item.MarkWorn(isWorn: true, isUseByPlayer);

        var actor = Registry.Hero;
        if (slot > EquipType.Melee)
            Announce.To(() => actor?.updateHandAnimByWeapon(LookOf(weapon), takesInHand: false));
        Slots[slot] = weapon;
        // A weapon put into a slot that isn't selected leaves the one in hand unchanged.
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
        if (outgoing != null && cell != null)
            Announce.To(() => Registry.Hud?.ShowReplaced(outgoing, cell));
        return true;
    }

    private void TakeOff(CollectObj outgoing, CollectObj incoming)
    {
        outgoing.MarkWorn(isWorn: false, byPlayer: false);
        // Sockets move before either item is recomputed, the outgoing one next and the incoming
        // one later in changeOneWeapon, so that both are computed with the sockets they end up
        // with.
        MoveSockets(outgoing, incoming);
        outgoing.Recompute();
    }

    protected virtual void MoveSockets(CollectObj outgoing, CollectObj incoming) { }

    protected abstract void Changed();

    /// <summary>
    /// Heavy guns share the long gun's slot, so equipping one replaces the other; an item without
    /// an equip record gives -1.
    /// </summary>
    private static int SlotOf(CollectObj item) =>
        item.EquipRecord?.type switch
        {
            EquipType.Melee or EquipType.Handgun or EquipType.LongGun => item.EquipRecord.type,
            EquipType.HeavyGun => EquipType.LongGun,
            _ => -1,
        };

    private static string LookOf(WeaponObj weapon) => weapon.Item.Record.pb_key;
}
