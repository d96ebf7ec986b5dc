/*
 * Chooses the buttons for gear and wings. OfferGear stops at an unidentified piece, which can only
 * be identified or have its slot upgraded; after that the store room window comes before the
 * question of whether the piece is worn.
 */
namespace EmberWilds;

public sealed partial class ItemOffer
{
    private void OfferGear()
    {
        Offer(CardKey.BreakGear, when: ShowsStep);
        if (_item.IsUnidentified)
        {
            OfferUse("鉴定");
            return;
        }
        Offer(CardKey.Rebuild, when: !_view.IsSurvival && !_item.isInStoreRoom && ItemRarity >= Rarity.Orange);
        if (_view.IsStoreRoom)
            OfferMove();
        else if (!_item.IsWorn)
            OfferWearing();
        else if (_view.FollowerLevel != null)
            Offer(CardKey.ChangeFollowerGear);
        else
            (Tip, IsTipGood) = (LangUtil.getStr("已装备"), true);
    }

    private void OfferWearing()
    {
        int needed = _item.EquipRecord!.level;
        bool isForFollower = _view.FollowerLevel != null;
        // A follower's level replaces the player's when a follower's sheet is open. For a piece of
        // level 40, a follower at 35 gets the tip even if the player is at 50. In survival the
        // player's own level isn't asked.
        if ((_view.FollowerLevel ?? _view.PlayerLevel) >= needed || (_view.IsSurvival && !isForFollower))
            OfferUse("装 备");
        else
            Tip = LangUtil.getStr(
                isForFollower ? "追随者达到{0}级可使用" : "玩家达到{0}级可使用",
                $"{needed}"
            );
        if (isForFollower)
            return;
        Offer(CardKey.Dismantle);
        if (!_view.IsSurvival)
            OfferLock(from: Rarity.Purple);
    }

    private void OfferWing()
    {
        Offer(_view.IsWingList ? CardKey.RaiseWing : CardKey.GoToWings);
        if (_item.IsWingFitted)
            return;
        Offer(CardKey.Dismantle);
        OfferLock(from: Rarity.Orange);
    }
}
