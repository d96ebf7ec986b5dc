/*
 * Tests the windows that concern the followers: talents, breakthroughs, weapon, gear, and what
 * happens when a follower falls or rests. Tests that need a certain start put it into Prepare of
 * the SessionSetup; the others change Registry.Follower directly. Most reach the window by
 * Ways.Find and Walk or by a tap on the follower's face, then check both the window and the state
 * behind it.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class FollowerWindowTests
{
    [Fact]
    public void Talents_are_picked_in_order_and_for_good()
    {
        var setup = new SessionSetup
        {
            Account = Account.Mid,
            Prepare = _ => Registry.Follower!.Talents.resetAllTalent(),
        };
        using var session = new Session(setup);
        Ways.Find("follower")!.Walk(session);
        // Row 1 can't be used while row 0 is still open, so the card offers no button.
        session.Tap("UI_FollowerTalentItem[1]/talent_keys[0]");
        Assert.False(session.IsShown("followerTalentInfoUseBtn"));

        session.Tap("UI_FollowerTalentItem[0]/talent_keys[1]");
        session.Tap("followerTalentInfoUseBtn");
        // Row 0 has its talent now, so its other talent can no longer be taken. Key 1 was picked,
        // and it is saved as "b".
        session.Tap("UI_FollowerTalentItem[0]/talent_keys[0]");
        Assert.False(session.IsShown("followerTalentInfoUseBtn"));

        session.Restart();
        Assert.Equal(["b"], Registry.Follower!.Talents.curGetTalentList);
    }

    [Fact]
    public void A_breakthrough_of_a_follower_makes_the_hero_stronger()
    {
        var setup = new SessionSetup
        {
            Account = Account.Mid,
            Level = Consts.FollowerBreaksOpenAt,
            Prepare = BeginAnew,
        };
        using var session = new Session(setup);
        long health = session.Player.maxHp;
        Ways.Find("follower_break")!.Walk(session);
        // Four presses carry the follower from level 0 to level 1 with no experience left over.
        for (int press = 0; press < 4; press++)
            session.Tap("f_fight_btn");

        session.Restart();
        // Each of the two followers has breakthroughs of his own
        Assert.Equal(
            (1, 0),
            (FollowerBreak.Of(isSecond: false).curLevel, FollowerBreak.Of(isSecond: false).curExp)
        );
        // Of the 25 and 2 items given at the start, 20 and 2 have been used.
        Assert.Equal((5, 0), (Purse.Held(ItemKey.FollowerAdvance), Purse.Held(ItemKey.FollowerBreak)));
        Assert.True(session.Player.maxHp > health);

        static void BeginAnew(PlayerObj player)
        {
            // Puts the first follower back to level 0 and saves that, so that the count of presses
            // and items starts from a known point.
            player.FollowerBreaks.curFFBreakObjList[0] = new(level: 0, exp: 0, isSecond: false);
            SaveUtil.saveFollowerFightBreakInfo();
            player.Bag.Gain(
                new CollectObj(ItemKey.FollowerAdvance, 25),
                PlayerItemListObj.NotInServerLog,
                isTold: false
            );
            player.Bag.Gain(
                new CollectObj(ItemKey.FollowerBreak, 2),
                PlayerItemListObj.NotInServerLog,
                isTold: false
            );
        }
    }

    [Fact]
    public void A_follower_holds_the_weapon_that_he_wears()
    {
        using var session = new Session(Account.Mid);
        var hand = Registry.FollowerActor!.anim;
        // Remembers the art of the blade before the change. It must not be null, or the last
        // comparison would pass even if he had held nothing at first.
        string? first = hand.GivenArt("blade");
        Registry.Follower!.Arm(new CollectObj("near4_10_3", 1));
        Assert.NotNull(first);
        Assert.NotEqual(first, hand.GivenArt("blade"));
    }

    /// <summary>The follower is the farmer, who fights with an axe.</summary>
    [Fact]
    public void A_followers_gear_says_which_of_its_effects_he_has_no_use_for()
    {
        using var session = new Session(Account.Mid);
        var gear = Registry.Follower!.Gear;
        Ways.DressFollower(GearSetKind.Gun);
        var hat = gear.Worn(EquipType.Hat)!.Item;
        // The first two affixes are of no use to an axe fighter and the third is, which gives the
        // true, true, false below.
        string[] affixes = ["epic_51_4", "epic_1007_4", "epic_21_4"];
        var records = affixes.Select(key => GdeRootUtil.Needed<GDEEquipEpicRootData>(key)).ToArray();
        (hat.Affix1, hat.Affix2, hat.Affix3) = (records[0], records[1], records[2]);
        (hat.SuperAffix1, hat.SuperAffix2) = (null, null);

        session.Tap("followerFaceMain");
        // The card's first lines belong to the three affixes, so the rest of its lines are left
        // out of the comparison.
        session.Tap(SlotOf(hat));
        var lines = Registry.Hud.itemCard.lines.Take(affixes.Length);
        Assert.Equal([true, true, false], lines.Select(line => line.Text.EndsWith(Idle.NotForFollowers)));
        session.Tap("setKey");
        var lights = Registry.Hud.GearUpgradeWindows.eq_group_bonus_lights;
        Assert.Equal([false, false, true], lights.Select(light => light.Active));

        // Finds the slot by looking for the piece itself, so the test doesn't depend on where hats
        // are worn.
        string SlotOf(CollectObj piece) =>
            $"follower_info_equip_arr[{Array.FindIndex(gear.Slots, worn => worn?.Item == piece)}]";
    }

    [Fact]
    public void A_follower_who_has_fallen_cannot_be_dressed()
    {
        using var session = new Session(Account.Mid);
        Ways.Find("follower")!.Walk(session);
        Registry.Follower!.changeHp(-Registry.Follower.maxHp * 2, showsGainInHud: false); // a follower loses only half of the given health
        // His window is open when he falls. It must close, and no follower may remain as the one
        // being dressed.
        Registry.FollowerActor!.playDead();
        session.Run(1);
        Assert.Equal((false, null), (session.IsShown("follower_info_main"), Wearer.Follower));
    }

    [Fact]
    public void A_follower_who_rests_comes_back_when_his_face_is_tapped()
    {
        using var session = new Session(Account.Mid);
        Ways.Find("follower")!.Walk(session);
        session.Tap("follower_sleep_btn");
        // Gives him time to walk off before the test looks for him.
        session.Run(7);
        Assert.False(Registry.Hero.isHasFollowerFight());

        session.Tap("followerFaceMain");
        // Taps through his words, however many there are, until the question with the OK button
        // comes.
        while (session.IsShown("storyUiGoOnBtn"))
            session.Tap("storyUiGoOnBtn");
        session.Tap("storyUiOkBtn");
        session.Run(1);
        Assert.True(Registry.Hero.isHasFollowerFight());
    }
}
