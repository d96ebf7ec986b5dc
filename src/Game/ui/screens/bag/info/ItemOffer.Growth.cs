namespace EmberWilds;

// Steps, sockets and the dots that say that something can grow
public sealed partial class ItemOffer
{
    private const int Rebuilds = 2,
        LevelsOfRebuild = 10,
        LastLevelOfRebuildCount = 99,
        LevelOfTrialSword = 5;

    /// <summary>The card tells the step of the item's slot, and leads to its traits.</summary>
    public bool ShowsStep =>
        _view.Break != null
        && (
            _item.baseData.type == ItemKind.Pet
                ? _view.PlayerLevel >= Consts.const_speed_battle_open_level
                : _view.PlayerLevel >= Consts.const_eq_break_sys_open_level && !_view.IsSpareWeapon
        );

    /// <summary>Only what somebody carries can be set with stones and gems.</summary>
    public int StoneSockets =>
        !IsCarried(wingCounts: true) ? 0
        : _view.PlayerLevel >= Consts.stone_2_blank_open_level ? 2
        : 1;

    public bool HasGemSockets => KnowsGems && IsCarried(wingCounts: _item.myWingHasByUse);

    public bool HasGemSet =>
        KnowsGems
        && _item.baseData.type switch
        {
            ItemKind.Pet => _item.is_equip_ing,
            ItemKind.Weapon or ItemKind.Equipment or ItemKind.MechPart or ItemKind.Wing => RarityOf >= Rarity.Orange
                && !_item.IsUnidentified,
            _ => false,
        };

    public string RebuildsLeft =>
        _view.PlayerLevel > LastLevelOfRebuildCount
            ? ""
            : $"剩余{Rebuilds - (IsFirstSword ? 0 : _item.eq_make_step)}次";

    public bool IsRebuildDue =>
        _view.PlayerLevel <= LastLevelOfRebuildCount
        && (IsFirstSword || _view.PlayerLevel >= _item.hasEquipBase?.level + LevelsOfRebuild);

    private bool IsFirstSword =>
        _item.hasEquipBase is { sub_type: WeaponFamily.TorchLightSword, level: LevelOfTrialSword };

    private bool KnowsGems => !_view.IsSurvival && _view.PlayerLevel >= Consts.rock_open_level;

    /// <summary>Enough for the break that is due, or else for three feedings.</summary>
    public static bool CanAdvance(BreakRecord slot, int[] breakCosts, int advanceStones, int breakStones)
    {
        if (slot.isMaxLevel)
            return false;
        if (slot.isMustBreak)
            return breakStones >= breakCosts[slot.curLevel];
        int feeding = slot.maxExp switch
        {
            > 340 => 40,
            > 200 => 20,
            _ => 10,
        };
        return advanceStones >= 3 * feeding;
    }

    private bool IsCarried(bool wingCounts) =>
        !_view.IsSurvival
        && _item.baseData.type switch
        {
            ItemKind.Pet => _item.is_equip_ing,
            ItemKind.Weapon or ItemKind.Equipment => _item.is_equip_ing && !_item.IsUnidentified,
            ItemKind.MechPart => _item.myJiJiaHasByUse,
            ItemKind.Wing => _view.IsWingList && wingCounts,
            _ => false,
        };

    private void OfferForSockets()
    {
        Offer(CardKey.BreakFirstStone, when: StoneSockets >= 1 && _item.hasStone?.baseData.rarity == Rarity.Pink);
        Offer(CardKey.BreakSecondStone, when: StoneSockets >= 2 && _item.hasStone_2?.baseData.rarity == Rarity.Pink);
    }
}
