/*
 * Tests what the display shows and hides while enemies are near: windows close when the hero is
 * hit, news and banners wait, and signs in front of an enemy turn faint. Many tests open a
 * session, release a walker through Arena, step the game's time with Run or RunUntil, and read
 * widgets from Registry.Hud. Removing the walker ends the fight, after which what had to wait must
 * appear. StandBehind holds the walker at a sign's place on the screen for the tests of
 * transparency.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class FightDisplayTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_attack_from_beyond_the_screens_edge_closes_any_window(bool isQuestion)
    {
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        var walker = arena.Release("peopleA");
        // One unit past half the screen's width puts the walker just out of sight, level with the
        // camera's middle.
        walker.Position = session.World.Camera.Position + new Vector2(session.World.Camera.HalfSize.X + 1, 0);
        session.Frame();
        session.Frame();
        if (isQuestion)
            Registry.Hud.Confirm(ConfirmKind.Rest);
        else
            Registry.Hud.bagOpenBtnClick(null);
        session.Frame();
        // Without this check the last assertion would also hold if no window had ever opened.
        Assert.NotEmpty(OpenWindows.curOpenWinList);
        long whole = session.Player.Health;
        session.RunUntil(() => session.Player.Health < whole, mostSeconds: 20);
        Assert.Empty(OpenWindows.curOpenWinList);
    }

    [Fact]
    public void An_attack_closes_the_players_bag_even_if_he_has_opened_it_during_the_fight()
    {
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        arena.Release("peopleA");
        long whole = session.Player.Health;
        // The first hit proves that the fight has begun before the bag is opened; the second,
        // below, has to close it.
        session.RunUntil(() => session.Player.Health < whole, mostSeconds: 20);
        session.Tap("UI_B");
        Assert.True(Registry.Hud.BagWindow.Active);
        long left = session.Player.Health;
        session.RunUntil(() => session.Player.Health < left, mostSeconds: 20);
        Assert.False(Registry.Hud.BagWindow.Active || Registry.Hud.IsAsideForWindow);
        Assert.Equal("有敌人，打完再看！", Registry.Hud.ErrorText.Text);

        session.Run(0.5f);
        // The same rule for a paper: the display steps aside as it does for a window, and the next
        // hit must undo both. The health is read again below, because it has fallen since the last
        // reading.
        Registry.Hud.MoveHudAside(showsFoodAndWater: false);
        Registry.Hud.openPaperMsg(
            "门没锁。",
            wordsAfter: "",
            wordSeconds: 0,
            V_Gameing_UI_Root.HandwrittenPaper
        );
        left = session.Player.Health;
        session.RunUntil(() => session.Player.Health < left, mostSeconds: 20);
        session.Run(0.3f);
        Assert.False(Registry.Hud.HoldsPaper || Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void A_player_who_is_hit_just_as_he_pauses_the_game_stays_in_the_pause_menu()
    {
        using var session = new Session(Account.Camp);
        var arena = new Arena(session);
        arena.Release("peopleA");
        long whole = session.Player.Health;
        session.RunUntil(() => session.Player.Health < whole, mostSeconds: 20);
        session.Press(Key.Escape, seconds: 0.05f);
        // Called by hand, right after the key, because a real hit would seldom fall into this
        // moment. The clock's scale of 0 shows that the pause was not lifted.
        Registry.Hud.CloseWindowsWhenStruck();
        session.Run(1);
        Assert.Equal((true, 0f), (Registry.Hud.PauseWindow.Active, session.World.Clock.Scale));
    }

    [Fact]
    public void The_health_gained_is_no_longer_shown_once_the_hero_is_hurt_again()
    {
        using var session = new Session(Account.Camp);
        session.Player.changeHp(-100);
        session.Player.changeHp(50);
        session.Run(1);
        Assert.True(Registry.Hud.hpAddNum.Object.Active);
        session.Player.changeHp(-10);
        session.Run(0.5f);
        Assert.False(Registry.Hud.hpAddNum.Object.Active);
    }

    [Fact]
    public void Unimportant_news_waits_until_the_enemies_have_fallen()
    {
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("peopleA");
        session.Run(0.5f);
        Registry.Hud.showGetNewAchieve(GdeRootUtil.AchieveRoot.Values.First());
        Registry.Hud.playerStepUp(GdeRootUtil.TitleRoot.Values.First());
        Registry.Hud.updateExpBar(isLevelUp: true);
        session.Run(1);
        // The level-up is shown even in the fight; the achievement and the new title have to wait.
        Assert.Equal(
            (false, false, true),
            (IsNoteSeen(), Registry.Hud.playerStepUpBg.IsSeen, Registry.Hud.LevelUpBanner.IsSeen)
        );

        Registry.Hud.showBossHpBar();
        Registry.Hud.updateExpBar(isLevelUp: true);
        session.Run(1);
        Assert.False(Registry.Hud.LevelUpBanner.IsSeen); // the boss's health bars are shown where the banner would be
        Registry.Hud.hideBossHpBar();
        session.RunUntil(() => Registry.Hud.LevelUpBanner.IsSeen, mostSeconds: 1);
        // An enemy behind the banner is reason enough to hide it, though the level-up may
        // otherwise be shown in a fight.
        StandBehind(Registry.Hud.LevelUpBanner.Object.Get<Widget>(), walker, session);
        Assert.False(Registry.Hud.LevelUpBanner.IsSeen);
        walker.RemoveFromMap();
        session.RunUntil(() => IsNoteSeen() && Registry.Hud.playerStepUpBg.IsSeen, mostSeconds: 8);

        static bool IsNoteSeen() => Registry.Hud.getAchieveBgArr.Any(note => note.IsSeen);
    }

    [Fact]
    public void Banners_that_a_fight_hides_are_shown_after_it()
    {
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("peopleA");
        Registry.Hud.ShowResult(ResultBanner.GunArena, "6");
        session.Run(0.5f);
        // The names must differ, because the texts are gathered in a set: two equal ones would
        // count once and the total of six would not be reached.
        var reached = GdeRootUtil.AchieveRoot.Values.DistinctBy(row => row.name).Take(6).ToList();
        reached.ForEach(Registry.Hud.showGetNewAchieve);
        Registry.Hud.updateExpBar(isLevelUp: true);
        session.RunUntil(() => Registry.Hud.LevelUpBanner.IsSeen, mostSeconds: 2);
        Assert.DoesNotContain(Registry.Hud.getAchieveBgArr, note => note.IsSeen);

        walker.RemoveFromMap();
        HashSet<string> told = [];
        // The notes come and go, so the texts are gathered in each frame. Index ties a note to the
        // label with the same number.
        session.FrameTook += _ =>
            told.UnionWith(
                Registry
                    .Hud.getAchieveBgArr.Index()
                    .Where(note => note.Item.IsSeen)
                    .Select(note => Registry.Hud.getAchieveTxtArr[note.Index].Text)
            );
        // Texts once seen stay in the set, while the result's banner must be visible at the moment
        // of the check. The wait takes the place of a final assertion.
        session.RunUntil(
            () => told.Count == reached.Count && Registry.Hud.BannerOfResult.IsSeen,
            mostSeconds: 25
        );
    }

    [Fact]
    public void During_a_fight_the_message_about_a_save_point_does_not_replace_another_message()
    {
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("peopleA");
        // The fight must be on before the save is announced, since the same call replaces the text
        // once the fight is over.
        session.RunUntil(() => Registry.CurrentMap.Fight.IsOn);
        Announce.Toast("硬化皮肤被击破！", seconds: 2);
        SavePoint.SaySaved();
        session.Run(0.1f);
        Assert.Equal("硬化皮肤被击破！", Registry.Hud.ToastText.Text);

        walker.RemoveFromMap();
        session.RunUntil(() => !Registry.CurrentMap.Fight.IsOn);
        SavePoint.SaySaved();
        session.Run(0.1f);
        Assert.Equal("进度已保存", Registry.Hud.ToastText.Text);
    }

    [Fact]
    public void Parts_of_the_display_in_front_of_an_enemy_are_transparent_until_he_goes()
    {
        using var session = new Session(Account.Camp);
        var hud = Registry.Hud;
        var walker = new Arena(session).Release("peopleA");
        session.Run(0.5f);
        hud.ShowThumbKeys(areShown: true);
        // Sixty seconds outlast the loop, so the toast doesn't end by itself while its
        // transparency is measured.
        hud.showAlertTxt("硬化皮肤被击破！", seconds: 60);
        var toast = hud.ToastText.Object.Parent!.Get<Widget>();
        foreach (
            var sign in (Widget[])
                [
                    hud.keyRow.Object.Children[0].Children[0].Get<Widget>(),
                    hud.UI_PAUSE.Get<Widget>(),
                    hud.FireKey.Get<Widget>(),
                    hud.UI_FOOD,
                    toast,
                ]
        )
        {
            Assert.Equal(1, sign.Alpha);
            StandBehind(sign, walker, session);
            Assert.Equal(Translucence.Faint, sign.Alpha);
            // The middle of the view is clear of these signs, so they must become opaque again.
            walker.Position = session.World.Camera.Position;
            session.Run(0.5f);
            Assert.Equal(1, sign.Alpha);
        }

        hud.ShowWarning("血量低，尽快使用药品！", seconds: 60);
        // These two are exempt from the rule: they keep an alpha of 1 with the enemy right behind
        // them.
        foreach (
            var urgent in (Widget[])[hud.UI_LEFT_BAR.Get<Widget>(), hud.ErrorText.Object.Parent!.Get<Widget>()]
        )
        {
            StandBehind(urgent, walker, session);
            Assert.Equal(1, urgent.Alpha);
        }

        StandBehind(toast, walker, session);
        Assert.True(toast.Alpha < 0.7f);
        // The walker is still behind the toast when the pause sets the clock to 0. The alpha has
        // to return to 1 all the same, so its return can't wait for game time to pass.
        hud.openPause();
        session.Run(0.5f);
        Assert.Equal((0, 1), (session.World.Clock.Scale, toast.Alpha));
    }

    [Fact]
    public void Changes_of_the_heros_power_that_had_to_wait_are_shown_as_one_sum()
    {
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("peopleA");
        var news = Registry.Hud.atkMainTransform;
        var band = news.Object.Get<Widget>();
        // The walker is behind the band before the first change arrives and is put back after
        // each, so nothing is shown in between. The sum keeps the first starting value, 1000, and
        // adds the changes: 20 + 30 = 50.
        StandBehind(band, walker, session);
        news.Show(from: 1000, change: 20);
        StandBehind(band, walker, session);
        news.Show(from: 1020, change: 30);
        StandBehind(band, walker, session);
        Assert.Equal(0, band.Alpha);

        walker.RemoveFromMap();
        session.RunUntil(() => band.Alpha > 0, mostSeconds: 1);
        Assert.Equal(("战力: 1000", "+50"), (news.atk_txt_cur_power.Text, news.atk_txt_add_number.Text));
    }

    [Fact]
    public void News_over_the_hero_is_not_transparent_at_home()
    {
        using var session = new Session(Account.Mid);
        session.Run(6);
        Registry.Hud.updateExpBar(isLevelUp: true);
        Registry.Hud.showAlertTxt("进度已保存", seconds: 5);
        session.Run(1);
        Assert.Equal(
            (1, 1),
            (
                Registry.Hud.largeBanners.Object.Get<Widget>().Alpha,
                Registry.Hud.ToastText.Object.Parent!.Get<Widget>().Alpha
            )
        );
    }

    /// <summary>
    /// Fixes the sign's place on the screen once, ten pixels from its middle, and turns it into a
    /// place on the map anew in each frame, so the walker stays there even if the camera moves. The
    /// twenty frames also give the sign time to fade, so callers can read its alpha at once.
    /// </summary>
    private static void StandBehind(Widget sign, V_Monster walker, Session session)
    {
        var place = session.World.Interface.PixelsOf(sign).Middle + new Vector2(0, 10);
        for (int frame = 0; frame < 20; frame++) // the enemy would walk on, so he is put back in each frame
        {
            walker.Position = session.World.Camera.ToWorld(place);
            session.Frame();
        }
    }

    [Fact]
    public void The_warning_of_an_empty_gun_disappears_when_the_other_gun_fires()
    {
        using var session = new Session(Account.Mid);
        new Arena(session).Release("peopleA");
        var weapons = session.Player.Weapons;
        session.Press(Key.D2, seconds: 1);
        weapons.InHand!.RoundsInClip = 0;
        session.Press(Key.Space, seconds: 0.2f);
        Assert.Equal(
            ("子弹耗尽，无法射击！", true),
            (Registry.Hud.ErrorText.Text, Registry.Hud.ErrorText.Object.Parent!.Active)
        );

        session.Run(Consts.const_delay_change_weapon_cd);
        session.Press(Key.D3, seconds: 0.5f);
        session.Press(Key.Space, seconds: 0.2f);
        Assert.False(Registry.Hud.ErrorText.Object.Parent!.Active);
    }

    [Fact]
    public void A_warning_that_is_said_again_stays_where_it_is()
    {
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("peopleA");
        session.Run(0.5f);
        // Brings the health to exactly 1, whatever it was: at 500 the change is -499.
        session.Player.changeHp(1 - session.Player.Health);
        session.RunUntil(() => Registry.Hud.ErrorText.Object.Parent!.Active);
        var place = Registry.Hud.ErrorText.Object.Parent!.LocalPosition;
        walker.RemoveFromMap();
        session.Run(3);
        Assert.Equal(
            (true, place),
            (Registry.Hud.ErrorText.Object.Parent!.Active, Registry.Hud.ErrorText.Object.Parent!.LocalPosition)
        );
    }

    [Theory]
    [InlineData(HurtType.RunOver, true)]
    [InlineData(HurtType.Slam, false)]
    public void The_player_is_warned_when_damage_passes_his_shield(int hurt, bool passes)
    {
        using var session = new Session(Account.Camp);
        _ = new Arena(session);
        var hero = Registry.Hero;
        // The shield's full size is set first, then its remaining strength to the same value. At
        // 10,000 it can't be broken by a hit of 10, so a loss of health means that the damage went
        // past it.
        hero.SkillShieldLeft = hero.FullSkillShield = 10_000;
        long health = session.Player.Health;
        hero.HitBody.hurt(attacker: null, hurt, new DamageObj(HitKind.Plain, 10));
        Assert.Equal(passes, session.Player.Health < health);
        Assert.Equal(passes, Registry.Hud.ToastText.Text == "这个护盾挡不住，快躲开！");
    }

    [Fact]
    public void Holding_the_sprint_key_shows_no_message()
    {
        using var session = new Session(Account.Late);
        // Input.Press holds the key until Release, so the second below passes with the key down.
        session.World.Input.Press(Key.Shift);
        session.Run(1);
        Assert.False(session.Find("btnSkill3").Get<SkillKey>().info.Active);
        session.World.Input.Release(Key.Shift);
    }

    [Fact]
    public void The_healing_button_shows_how_many_other_healing_items_are_left()
    {
        using var session = new Session(Account.Camp);
        var bag = session.Player.Bag;
        bag.getItemsByType(ItemKind.Healing).ForEach(item => bag.delItem(item));
        bag.Gain(new CollectObj(ItemKey.Painkiller, 1), PlayerItemListObj.NotInServerLog);
        session.Run(1);
        Assert.Equal(("x1", false), (Registry.Hud.Q_num.Text, Registry.Hud.Q_more.Object.Active));

        bag.Gain(new CollectObj(ItemKey.Bandage, 45), PlayerItemListObj.NotInServerLog);
        session.Run(1);
        Assert.Equal(
            ("x1", "+45", true),
            (Registry.Hud.Q_num.Text, Registry.Hud.Q_more.Text, Registry.Hud.Q_more.Object.Active)
        );

        // One health makes the key use the last painkiller. The button then turns to the 45
        // bandages, and as no third kind is left, the extra number goes.
        session.Player.Health = 1;
        session.Press(Key.Q);
        session.Run(1);
        Assert.Equal(("x45", false), (Registry.Hud.Q_num.Text, Registry.Hud.Q_more.Object.Active));
        Assert.EndsWith("换成了绷带", Registry.Hud.ToastText.Text);
    }
}
