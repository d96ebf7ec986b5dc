namespace EmberWilds;

// The bow for the challenges: who has none is refused, or as a newcomer gets one
public partial class V_Gameing_UI_Root_2
{
    private const int BowSlot = 2,
        LastLevelWithGivenBow = 20;
    private const string StarterBow = "ak2_10_4",
        BowRefusalToast = "必须佩戴弓弩类武器方可进入！",
        BowRefusalOnKey = "需佩戴弓弩，工匠能做",
        MechRefusal = "变身机甲状态无法进入";

    /// <summary>He carries a crossbow, without which nobody is let in.</summary>
    private static bool HasBow =>
        Registry.Player.UsualWeapons.Slots[BowSlot] is { } gun && WeaponFamily.IsCrossbow(gun.Record.sub_type);

    /// <summary>He is still so new that he is given a crossbow.</summary>
    private static bool GetsStarterBow => Registry.Player.curLevel <= LastLevelWithGivenBow;

    /// <summary>Why he can't set out with nothing but a bow, as he is now; in few words, for beside the key.</summary>
    private static string? ObstacleToBow(bool isGivenOne = false) =>
        Registry.Hero is { IsMech: true } ? LangUtil.getStr(MechRefusal)
        : HasBow || isGivenOne ? null
        : LangUtil.getStr(BowRefusalOnKey);

    /// <summary>A newcomer is given one, unless he has one to spare.</summary>
    private static bool TakeStarterBow()
    {
        var player = Registry.Player;
        if (!GetsStarterBow)
            return false;
        if (SpareBow() == null)
            player.Bag.Gain(
                new CollectObj(StarterBow, count: 1),
                PlayerItemListObj.NotInServerLog,
                goesToFrontOfBag: true
            );
        if (!HasBow && SpareBow() is { } bow)
            player.UsualWeapons.changeOneWeapon(bow);
        return HasBow;

        // The huntress has such a bow, too, and it lies among the player's things
        CollectObj? SpareBow() =>
            player.Bag.Items.Find(item =>
                item.Key == StarterBow && item is { IsWorn: false, isInStoreRoom: false }
            );
    }

    /// <summary>At once, however shortly he has changed weapons.</summary>
    private static void TakeBowInHand()
    {
        var input = Registry.Hero.Movement;
        input.ChangesAgainAt = 0;
        input.changeCurUseWeapon(BowSlot);
    }
}
