namespace EmberWilds;

/// <summary>The equipment of the player outside the survival mode, of a fighting follower or of another player.</summary>
public partial class NormalEquipListObj : EquipSlots
{
    /// <summary>Below this level of the player, a piece that fills an empty slot heals him by the health that it adds.</summary>
    private const int HealsBelowLevel = 10;

    public bool isFollower2;

    /// <summary>For another player, <paramref name="readyPieces"/> are taken instead of the keys.</summary>
    public NormalEquipListObj(
        string[]? savedKeys,
        EquipObj?[]? readyPieces,
        bool isForPlayer,
        bool isSecondFollower
    )
    {
        isUseByPlayer = isForPlayer;
        this.isFollower2 = isSecondFollower;
        if (readyPieces != null)
            this.Slots = readyPieces;
        else
            Load(savedKeys ?? [], Registry.Player.Bag.Items);
    }

    /// <summary>The gear of the test account is saved without affixes, so they are rolled here.</summary>
    protected override void Loading(CollectObj item)
    {
        if (!Registry.StartsWithTestGear || item.Affix1 != null)
            return;
        item.addRandomEpic();
        item.addSuperRandomEpic();
        item.FindAffixRecords();
    }

    /// <summary>Puts the piece on if its slot is empty. Orange and better pieces stay in the bag.</summary>
    public bool pickEquip(CollectObj item) =>
        item.Record.rarity <= Rarity.Gold && changeOneEquip(item, onlyIntoEmptySlot: true);

    /// <summary>Returns false if no slot takes the piece.</summary>
    public bool changeOneEquip(CollectObj item, bool onlyIntoEmptySlot = false, UI_BagItem? cell = null)
    {
        int slot = SlotFor(item, onlyIntoEmptySlot);
        if (slot < 0)
            return false;
        if (onlyIntoEmptySlot)
            Announce.To(() => Registry.Hud?.showEquipNewIcon(item.EquipRecord!.type));
        var outgoing = Wear(item, slot);
        if (outgoing != null)
        {
            item.SwapSocketsWith(outgoing);
            outgoing.Recompute();
        }
        item.Recompute();
        updateCurEqGroup();
        if (isUseByPlayer)
            SavePlayer(outgoing == null ? item.Health : 0);
        else
            SaveFollower();
        SaveUtil.SavePlayerItemList();
        if (outgoing != null)
            Announce.To(() => Registry.Hud?.ShowReplaced(outgoing, cell));
        return true;
    }

    private void SaveFollower()
    {
        SaveUtil.saveCurFollowerFightInfo(isFollower2 ? 2 : 1);
        RefreshWearer(isPlayer: false);
        if (isFollower2)
            Announce.To(() => Registry.ShelterWindows?.ShowSecondFollowersHealth(healthChange: 0));
        else
            Announce.To(() => Registry.ShelterWindows?.ShowFirstFollowersHealth(healthChange: 0));
    }

    private void SavePlayer(int gainedHealth)
    {
        var player = Registry.Player;
        SaveUtil.saveNormalEquipList();
        player.ComputeBonusesAndStats();
        player.Achievements?.check_Achieve_Equip_rarity_all();
        player.Titles?.NoteChange(TitleKind.RedGear);
        if (player.curLevel < HealsBelowLevel && gainedHealth > 0)
            player.changeHp(gainedHealth);
    }

    protected override void RefreshWearer(bool isPlayer)
    {
        if (isPlayer)
            Registry.Player.ComputeBonusesAndStats();
        else
            (isFollower2 ? Registry.SecondFollower : Registry.Follower)?.ComputeStats();
    }
}
