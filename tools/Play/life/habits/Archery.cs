/*
 * Plays two daily challenges, each up to twice, and uses the quick button instead of a fight
 * whenever that helps. Fight puts the best bow into the gun slot, plays, and then puts the former
 * weapon back. Take does both exchanges through the bag and leaves all windows closed, so Fight
 * has to go to the challenge again after it.
 */
using EmberWilds;

namespace Play;

/// <summary>Does archery and the limit challenge, which bring materials for pets and gear.</summary>
internal sealed class Archery(Hands hands, FeatureList features, Deeds deeds, Expedition expedition)
    : Habit(hands)
{
    private const int GunSlot = 2,
        TriesADay = 2;

    private const float MostSeconds = 600;

    private CollectObj? Carried => Player.UsualWeapons.Slots[GunSlot]?.Item;

    public override void SeeToIt()
    {
        bool isBeaten = false; // a player who was beaten tries again tomorrow
        for (int tries = 0; tries < TriesADay; tries++)
        {
            if (
                !isBeaten
                && features.GoTo(FeatureKind.Archery)
                && !Hands.TapWhileItHelps(Registry.RewardWindows.speed_battle_rush_btn, mostTimes: 1)
            )
            {
                Fight(FeatureKind.Archery, "speed_battle_go_btn");
                // Still having just one course open after the fight is taken as a defeat, which
                // stops archery but not the limit challenge in the next round.
                isBeaten = Registry.Account.OpenArcheryCourses == 1;
            }
            // Skips only the rest of this round, so archery can still get its second try.
            if (Player.curLevel < Consts.LimitChallengeOpensAt || !features.GoTo(FeatureKind.LimitChallenge))
                continue;
            deeds.TakeGift(
                Registry.RewardWindows.ji_xian_reward_btn,
                Registry.RewardWindows.ji_xian_reward_btn_new_tip
            );
            if (!Hands.TapWhileItHelps(Registry.RewardWindows.ji_xian_rush_btn, mostTimes: 1))
                Fight(FeatureKind.LimitChallenge, "ji_xian_go_btn");
        }
        Hands.CloseEverything();
        Hands.GoHome();
    }

    /// <summary>
    /// Null if the bag has no bow that the player's level allows; Fight then goes in with the
    /// weapon already carried.
    /// </summary>
    public static CollectObj? BestBow(PlayerObj player) =>
        player
            .Bag.Items.Where(IsBow)
            .Where(bow => bow.EquipRecord!.level <= player.curLevel)
            .MaxBy(bow => bow.BareAttack);

    private static bool IsBow(CollectObj item) =>
        item.Record.type == ItemKind.Weapon && WeaponFamily.IsCrossbow(item.EquipRecord!.sub_type);

    private void Fight(int challenge, string start)
    {
        // Remembered before the exchange, since Carried would name the bow afterwards.
        var gun = Carried;
        Take(BestBow(Player));
        if (features.GoTo(challenge))
            expedition.BeginAndPlay(start, MostSeconds);
        Take(gun);
    }

    private void Take(CollectObj? weapon)
    {
        Hands.GoHome();
        Hands.CloseEverything();
        // Nothing to put in, or already in the slot: the bag stays closed.
        if (weapon == null || weapon == Carried || !Hands.Tap(Hud.BagKey))
            return;
        if (Hands.TapInBag(weapon))
            Hands.Tap(Hud.itemInfoUseBtn);
        Hands.CloseEverything();
    }
}
