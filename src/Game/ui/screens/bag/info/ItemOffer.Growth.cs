namespace EmberWilds;

// Whether an item's card shows the tier of its slot, its sockets, its gems' bonuses and the dot for a rebuild
public sealed partial class ItemOffer
{
    private const int LastLevelOfRebuildCount = 99,
        LevelOfTrialSword = SheetRules.TrialSwordLevel;

    /// <summary>
    /// Whether the card shows how far the item's slot was upgraded, and the button that lists what these upgrades
    /// have brought.
    /// </summary>
    public bool ShowsStep =>
        _view.Break != null
        && (
            _item.Record.type == ItemKind.Pet
                ? _view.PlayerLevel >= Consts.pet_break_open_level
                : _view.PlayerLevel >= Consts.GearBreaksOpenAt && !_view.IsSpareWeapon
        );

    /// <summary>How many sockets for accessories the card shows.</summary>
    public int StoneSockets =>
        !CanBeSet(isWingReady: true) ? 0
        : _view.PlayerLevel >= Consts.stone_2_blank_open_level ? 2
        : 1;

    public bool HasGemSockets => KnowsGems && CanBeSet(isWingReady: _item.IsWingFitted);

    /// <summary>Whether the card leads to the bonuses of the item's gems.</summary>
    public bool ShowsGemSet =>
        KnowsGems
        && _item.Record.type switch
        {
            ItemKind.Pet => _item.IsWorn,
            ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart or ItemKind.Wing => ItemRarity
                >= Rarity.Orange
                && !_item.IsUnidentified,
            _ => false,
        };

    /// <summary>The text that says how often the item can still be rebuilt; empty for players of high levels.</summary>
    public string RebuildsLeft =>
        _view.PlayerLevel > LastLevelOfRebuildCount
            ? ""
            : $"剩余{GearRebuild.Chances - (IsTrialSword ? 0 : _item.TimesRebuilt)}次";

    /// <summary>
    /// True when the player's level is so far above the piece's level that the button for a rebuild gets a dot.
    /// </summary>
    public bool IsRebuildDue =>
        _view.PlayerLevel <= LastLevelOfRebuildCount
        && (IsTrialSword || _view.PlayerLevel >= _item.EquipRecord?.level + GearRebuild.LevelsGained);

    private bool IsTrialSword =>
        _item.EquipRecord is { sub_type: WeaponFamily.TorchLightSword, level: LevelOfTrialSword };

    private bool KnowsGems => !_view.IsSurvival && _view.PlayerLevel >= Consts.GemsOpenAt;

    /// <summary>
    /// Whether the item can take accessories or gems now. It has to be worn for that; only a wing takes accessories
    /// before it is worn.
    /// </summary>
    /// <param name="isWingReady">Whether a wing can take them now. The caller passes true for accessories, and for gems whether the wing is worn.</param>
    private bool CanBeSet(bool isWingReady) =>
        !_view.IsSurvival
        && _item.Record.type switch
        {
            ItemKind.Pet => _item.IsWorn,
            ItemKind.Weapon or ItemKind.Equipment => _item.IsWorn && !_item.IsUnidentified,
            ItemKind.MechPart => _item.IsInMech,
            ItemKind.Wing => _view.IsWingList && isWingReady,
            _ => false,
        };

    /// <summary>Offers the buttons that give stars to the accessories in the item's sockets.</summary>
    private void OfferForSockets()
    {
        Offer(
            CardKey.BreakFirstStone,
            when: StoneSockets >= 1 && _item.FirstStone?.Record.rarity == Rarity.Pink
        );
        Offer(
            CardKey.BreakSecondStone,
            when: StoneSockets >= 2 && _item.SecondStone?.Record.rarity == Rarity.Pink
        );
    }
}
