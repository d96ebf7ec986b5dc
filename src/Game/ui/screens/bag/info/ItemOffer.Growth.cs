/*
 * Works out what a card shows about the growth of an item: the upgrades of its slot, its sockets
 * and its rebuilds. CanBeSet is the shared rule for sockets, to which StoneSockets and
 * HasGemSockets add their own level limits. The properties are worked out at each read, while
 * OfferForSockets runs once, from the constructor.
 */
namespace EmberWilds;

public sealed partial class ItemOffer
{
    private const int LastLevelOfRebuildCount = 99,
        LevelOfTrialSword = SheetRules.TrialSwordLevel;

    /// <summary>Whether the card shows how far the item's slot was upgraded.</summary>
    public bool ShowsStep =>
        _view.Break != null
        && (
            _item.Record.type == ItemKind.Pet
                ? _view.PlayerLevel >= Consts.pet_break_open_level
                : _view.PlayerLevel >= Consts.GearBreaksOpenAt && !_view.IsSpareWeapon
        );

    /// <summary>
    /// Asks as if a wing were ready, so in the wing list even an unfitted wing has sockets for
    /// accessories, whereas HasGemSockets wants it fitted.
    /// </summary>
    public int StoneSockets =>
        !CanBeSet(isWingReady: true) ? 0
        : _view.PlayerLevel >= Consts.stone_2_blank_open_level ? 2
        : 1;

    public bool HasGemSockets => KnowsGems && CanBeSet(isWingReady: _item.IsWingFitted);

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

    /// <summary>
    /// The trial sword counts as never rebuilt, so it shows the full number of chances.
    /// </summary>
    public string RebuildsLeft =>
        _view.PlayerLevel > LastLevelOfRebuildCount
            ? ""
            : $"剩余{GearRebuild.Chances - (IsTrialSword ? 0 : _item.TimesRebuilt)}次";

    /// <summary>
    /// If a rebuild gains 10 levels, a piece of level 20 is due from player level 30. Without a
    /// gear record the sum is null and the comparison is false.
    /// </summary>
    public bool IsRebuildDue =>
        _view.PlayerLevel <= LastLevelOfRebuildCount
        && (IsTrialSword || _view.PlayerLevel >= _item.EquipRecord?.level + GearRebuild.LevelsGained);

    private bool IsTrialSword =>
        _item.EquipRecord is { sub_type: WeaponFamily.TorchLightSword, level: LevelOfTrialSword };

    private bool KnowsGems => !_view.IsSurvival && _view.PlayerLevel >= Consts.GemsOpenAt;

    /// <summary>Whether the item can take accessories or gems now.</summary>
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

    /// <summary>
    /// An empty socket gives a null rarity, which isn't pink, so it gets no button.
    /// </summary>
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
