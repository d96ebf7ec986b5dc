namespace EmberWilds;

/// <summary>The player's three weapons outside the survival mode.</summary>
public partial class NormalWeaponListObj : WeaponSlots
{
    protected override int Owner => FighterId.Player;

    /// <param name="isForPlayer">Always true.</param>
    public NormalWeaponListObj(string[] savedKeys, int slotInHand, bool isForPlayer)
    {
        isUseByPlayer = isForPlayer;
        if (Load(savedKeys, Registry.Player.Bag.Items, slotInHand))
            SlotInHand = slotInHand;
    }

    public void weaponInitView(int slot) => ShowCarried(slot);

    /// <summary>Takes the weapon into its slot if that is empty. Orange and better weapons stay in the bag.</summary>
    public bool pickWeapon(CollectObj item) =>
        item.Record.rarity <= Rarity.Gold && changeOneWeapon(item, onlyIntoEmptySlot: true);

    protected override void MoveSockets(CollectObj outgoing, CollectObj incoming) =>
        incoming.SwapSocketsWith(outgoing);

    protected override void Changed()
    {
        var player = Registry.Player;
        player.Achievements?.check_Achieve_Equip_rarity_all();
        player.Titles?.NoteChange(TitleKind.RedGear);
        SaveUtil.saveNormalWeaponList();
        player.ComputeBonusesAndStats();
        SaveUtil.SavePlayerItemList();
    }
}
