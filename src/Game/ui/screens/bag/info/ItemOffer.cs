/*
 * Decides which buttons a card has from the item and the view it is seen in. The constructor does
 * the work: OfferByKind takes the branch for the item's kind, then come the buttons for
 * accessories in sockets and for packs, and last those that need a cell are taken out again. All
 * branches add to the one set _keys, so a button offered twice still counts once. Callers then
 * read Keys and the texts; for an item that isn't the player's own these stay empty.
 */
namespace EmberWilds;

/// <summary>
/// What the player can do with an owned item: the buttons beside its card, or the text that says why there is no
/// button.
/// </summary>
public sealed partial class ItemOffer
{
    private readonly CollectObj _item;
    private readonly ItemView _view;
    private readonly HashSet<CardKey> _keys = [];

    public ItemOffer(CollectObj item, ItemView view)
    {
        (_item, _view) = (item, view);
        if (!view.IsOwn)
            return;
        OfferByKind();
        OfferForSockets();
        // Comes on top of what the kind has offered: anything whose pack is worth coins can be
        // dismantled.
        Offer(CardKey.Dismantle, when: DismantleYield.CoinsOfPack(item.Record.imgId) > 0);
        // Has to come after the offers, since it takes some of them back. A healing item seen
        // without a cell keeps its use button but loses the quick key button.
        if (!view.HasCell)
            _keys.ExceptWith([CardKey.Dismantle, CardKey.QuickKey]);
    }

    public IReadOnlySet<CardKey> Keys => _keys;
    public string UseText { get; private set; } = "";
    public string QuickKeyText { get; private set; } = "";

    /// <summary>
    /// The text in place of the use button: that the item is worn, or what the player lacks to use it.
    /// </summary>
    public string Tip { get; private set; } = "";

    /// <summary>True when the tip is green.</summary>
    public bool IsTipGood { get; private set; }

    private int ItemRarity => _item.Record.rarity;

    private void OfferByKind()
    {
        // Where a kind has two arms, the one with a condition stands first, because the plain one
        // would take every item of that kind. A kind without an arm gets no button here.
        switch (_item.Record.type)
        {
            case ItemKind.Healing:
                OfferSupply(use: "使 用", quickKey: "设为药品\n快捷键");
                break;
            case ItemKind.Food:
                OfferSupply(use: "食 用", quickKey: "设为食物\n快捷键");
                break;
            case ItemKind.Water:
                OfferSupply(use: "饮 用", quickKey: "设为饮品\n快捷键");
                break;
            case ItemKind.Weapon or ItemKind.Equipment:
                OfferGear();
                break;
            // The ranges rely on the BoxKind values between white and gold belonging to the same
            // family. A box outside both ranges falls to the next arm and opens one at a time.
            case ItemKind.Box
                when _item.Record.subType
                    is (>= BoxKind.WhiteStone and <= BoxKind.GoldStone)
                        or (>= BoxKind.WhiteCore and <= BoxKind.GoldCore):
                _keys.UnionWith([CardKey.UseOne, CardKey.UseTen]);
                break;
            case ItemKind.Box:
                OfferUse("开 启");
                break;
            case ItemKind.TalentResetTicket
            or ItemKind.ExperienceCard
            or ItemKind.SeasonToken
            or ItemKind.StaminaMeal
            or ItemKind.SeasonTicket:
                OfferUse("使 用");
                break;
            case ItemKind.LevelledBooster:
                Offer(CardKey.Dismantle);
                break;
            case ItemKind.Pet:
                OfferPet();
                break;
            case ItemKind.Stone:
                // Pink is where merging ends and stars begin, so a card has one of these two
                // buttons and not both.
                Offer(ItemRarity == Rarity.Pink ? CardKey.BreakStone : CardKey.MergeStones);
                Offer(CardKey.Dismantle, when: ItemRarity == Rarity.Pink && _item.StoneCountInSockets == 0);
                break;
            case ItemKind.Gem:
                Offer(CardKey.MergeGems, when: _view.PlayerLevel >= Consts.GemsOpenAt);
                break;
            // In the store room the item can only be moved; raising and fitting are left to the
            // other views.
            case ItemKind.BodyTool when _view.IsStoreRoom:
                OfferMove();
                break;
            case ItemKind.BodyTool:
                Offer(CardKey.RaiseBodyTool);
                OfferFitting(
                    _item.IsBodyToolFitted,
                    _item.BodyToolExperience,
                    CardKey.FitBodyTool,
                    CardKey.RemoveBodyTool
                );
                break;
            case ItemKind.Kit:
                Offer(CardKey.RaiseKit);
                OfferFitting(_item.IsKitFitted, _item.KitExperience, CardKey.FitKit, CardKey.RemoveKit);
                break;
            case ItemKind.Core:
                OfferCore();
                break;
            case ItemKind.MechPart when _item.IsInMech:
                Offer(CardKey.RaiseFittedMechPart);
                break;
            case ItemKind.MechPart:
                _keys.UnionWith([CardKey.FitMechPart, CardKey.RaiseMechPart, CardKey.Dismantle]);
                OfferLock(from: Rarity.Purple);
                break;
            case ItemKind.Wing:
                OfferWing();
                break;
        }
    }

    /// <summary>
    /// The text for the quick key is set even when its button isn't offered, so read Keys to learn
    /// whether the button is there.
    /// </summary>
    private void OfferSupply(string use, string quickKey)
    {
        OfferUse(use);
        QuickKeyText = quickKey;
        Offer(CardKey.QuickKey, when: !_view.IsSurvival && _item.Record.pb_key != ItemKey.MonsterTin);
    }

    /// <summary>
    /// Used for body tools and kits. A fitted one can only be removed here, so it can't be
    /// dismantled or locked while in use; an unfitted one can be dismantled once it has gained
    /// experience.
    /// </summary>
    private void OfferFitting(bool isFitted, int experience, CardKey fit, CardKey remove)
    {
        Offer(isFitted ? remove : fit);
        if (isFitted)
            return;
        Offer(CardKey.Dismantle, when: experience > 0);
        OfferLock(from: Rarity.Orange);
    }

    /// <summary>
    /// Outside the core window the card leads there, and an unfitted pink core can also be
    /// dismantled. Inside it, a pink core is fitted or removed with buttons of its own, while any
    /// other core does both through the use button, whose text tells which.
    /// </summary>
    private void OfferCore()
    {
        bool isPink = ItemRarity == Rarity.Pink,
            isFitted = _item.IsCoreFitted;
        Offer(CardKey.BreakCore, when: isPink);
        if (!_view.IsCoreWindow)
        {
            Offer(CardKey.GoToCores);
            Offer(CardKey.MergeCores, when: !isPink);
            Offer(CardKey.Dismantle, when: isPink && !isFitted);
        }
        else if (isPink)
            Offer(isFitted ? CardKey.RemoveCore : CardKey.FitCore);
        else
            OfferUse(isFitted ? "卸下" : "安装");
    }

    private void OfferMove() => OfferUse(_item.isInStoreRoom ? "取 出" : "放入仓库");

    /// <summary>
    /// The button and its text are set together, since ShowCardKeys writes UseText on the button. A
    /// second call would replace the first text.
    /// </summary>
    private void OfferUse(string text)
    {
        Offer(CardKey.Use);
        UseText = text;
    }

    /// <summary>
    /// Offers the one button that changes the present state, and neither of them below the given
    /// rarity.
    /// </summary>
    private void OfferLock(int from) =>
        Offer(_item.IsLocked ? CardKey.Unlock : CardKey.Lock, when: ItemRarity >= from);

    private void Offer(CardKey key, bool when = true)
    {
        if (when)
            _keys.Add(key);
    }
}
