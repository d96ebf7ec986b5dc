/*
 * Tests the main display at home, on the way and in fights: its buttons and keys, skills, healing,
 * combos, buffs, guides, banners and messages. A test opens a Session for a prepared account,
 * changes the state through Registry or the input, lets time pass with Run or RunUntil, and then
 * reads what the player would see. Many results depend on time, so the lengths of the waits
 * matter: some lie just before or after a limit, others outlast a message. Give and Edges serve
 * several tests, while other helpers are local to the test that needs them.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class HudTests
{
    /// <summary>
    /// Read from Registry at each use, so after a restart it leads to whatever display is
    /// registered then.
    /// </summary>
    private static V_Gameing_UI_Root Hud => Registry.Hud;

    private static void Give(string key, int count = 1) =>
        Registry.Player.Bag.Gain(new CollectObj(key, count), PlayerItemListObj.NotInServerLog);

    [Theory, InlineData(false), InlineData(true)]
    public void Every_button_can_be_reached_and_every_text_read_on_all_screens(bool isLate)
    {
        using var session = new Session(isLate ? Account.Late : Account.New);
        session.Run(1);
        var display = session.Find("hud_main");
        // These rows may be empty, which an inspection would take for a blank list
        Assert.DoesNotContain(
            Inspection.Of(session, display),
            flaw =>
                flaw.Widget
                    is not (nameof(Hud.uiPlayerBuffGrid) or "UI_MINI_Btn_Grid" or nameof(Hud.btnTopBarGrid))
        );

        // Unfolds the bar of buttons, which the first inspection saw folded. Here no row is
        // excused.
        session.Press(Key.Tab);
        session.Run(1);
        Assert.Empty(Inspection.Of(session, Registry.Hud.KeyBar));
        var screen = session.World.Interface;
        var bar = screen.PixelsOf(Hud.KeyBar.Get<Widget>());
        // Each visible text must have its middle within the bar. Labels that are switched off,
        // themselves or through a parent, are left out.
        Assert.DoesNotContain(
            Hud.KeyBar.AllBelow<Label>(),
            text => text.Object.ActiveInHierarchy && !bar.Contains(screen.PixelsOf(text).Middle)
        );
    }

    [Fact]
    public void Stick_and_attack_button_appear_for_a_finger_and_disappear_when_a_key_is_pressed()
    {
        using var session = new Session(Account.Late);
        var skill = session.Find("btnSkill4");
        // Kept to compare: with the stick shown the skill stands higher, and a key press must
        // bring it back to this very height.
        float besideWeapons = skill.Position.Y;
        Assert.False(Hud.fireLook.IsShown);

        session.TapAtOnce(Hud.FireKey);
        session.Run(0.5f);
        Assert.True(Hud.fireLook.IsShown && skill.Position.Y > besideWeapons);
        // Obstacle gives null if nothing keeps a tap from the button, which must hold in both
        // arrangements.
        Assert.Null(Reach.Obstacle(skill));

        session.Press(Key.W);
        session.Run(0.5f);
        Assert.Equal((false, besideWeapons), (Hud.fireLook.IsShown, skill.Position.Y));
        Assert.Null(Reach.Obstacle(skill));
        session.World.Input.Touch(1, session.World.Interface.ToPixel(Hud.StickInUse!.Base!.Object.Position));
        session.Run(0.1f);
        Assert.True(Hud.fireLook.IsShown);

        session.Restart(); // a player without a keyboard needs the buttons on the screen from the start
        Assert.True(Hud.fireLook.IsShown);
    }

    [Fact]
    public void A_skill_under_the_mouse_explains_itself_until_a_key_is_pressed()
    {
        using var session = new Session(Account.Late);
        var skill = session.Find("btnSkill3");
        var bubble = skill.Get<UI_KEY>().infoTxt!;
        session.World.Input.Point(session.World.Interface.ToPixel(Reach.Middle(skill)));
        session.Run(1);
        Assert.True(bubble.Active);
        // The pointer hasn't moved since, so it's the key that closes the bubble.
        session.Press(Key.W);
        session.Run(1);
        Assert.False(bubble.Active);
    }

    [Fact]
    public void The_workbench_opens_by_its_letter_even_if_the_bar_of_buttons_is_folded()
    {
        using var session = new Session(Account.Mid);
        // The first round leaves the bar folded and the second unfolds it with Tab. It is still
        // open after the loop, where one more step back folds it.
        foreach (bool isFolded in (bool[])[true, false])
        {
            session.Run(1);
            if (!isFolded)
                session.Press(Key.Tab);
            session.Press(Key.M);
            Assert.True(session.IsShown("uiMakeObj"));
            session.Back();
        }
        session.Run(1);
        Assert.True(Registry.Hud.KeyBar.Active);
        session.Back();
        Assert.Equal((false, false), (Registry.Hud.KeyBar.Active, Registry.Hud.IsAsideForWindow));
    }

    [Theory]
    [InlineData(Key.F, "btnSkill1")]
    [InlineData(Key.C, "btnSkill2")]
    [InlineData(Key.Shift, "btnSkill3")]
    [InlineData(Key.V, "btnSkill4")]
    [InlineData(Key.T, "btnChangeJiJia")]
    [InlineData(Key.D4, "btnBodyToolSkill1")]
    [InlineData(Key.D5, "btnBodyToolSkill2")]
    [InlineData(Key.D6, "btnKitSkill")]
    public void A_skills_key_works_only_when_the_skill_has_cooled_down(Key key, string button)
    {
        using var session = new Session(Account.Late);
        var skill = session.Find(button).Get<SkillKey>();
        float waiting = skill.Left;
        session.Press(key);
        // The press comes while the skill still cools down. A value of at least 0.1 shows that
        // it's not ready, and one no higher than before that the press didn't start the wait anew.
        Assert.InRange(skill.Left, 0.1f, waiting);
        Assert.False(Audio_Util.IsPlaying("ui_click"));

        session.RunUntil(() => skill.IsReady, mostSeconds: waiting + 1);
        int heard = session.World.Sounds.PlayCount;
        session.Press(key);
        Assert.NotEqual(heard, session.World.Sounds.PlayCount);
        session.Run(1);
        // The number on the button is rounded up: with 4.2 seconds left it says 5, and 0 isn't
        // shown while the skill still waits.
        Assert.Equal((false, $"{MathF.Ceiling(skill.Left)}"), (skill.IsReady, skill.seconds.Text));
    }

    /// <summary>
    /// An early press is remembered for a while: 0.4 seconds before the end it still counts, 1.2
    /// seconds before it has lapsed. The limit lies somewhere between.
    /// </summary>
    [Theory]
    [InlineData(0.4f, true)]
    [InlineData(1.2f, false)]
    public void A_skill_whose_key_is_pressed_a_little_too_early_is_used_when_it_is_ready(
        float secondsEarly,
        bool comes
    )
    {
        using var session = new Session(Account.Late);
        var skill = session.Find("btnSkill4").Get<SkillKey>();
        session.RunUntil(() => skill.Left <= secondsEarly, mostSeconds: skill.Left + 1);
        session.Press(Key.V);
        // Ends 0.2 seconds after the cooldown. A skill that was used by then is cooling down
        // again, so not being ready means that the early press came through.
        session.Run(secondsEarly + 0.2f);
        Assert.Equal(comes, !skill.IsReady);
    }

    [Fact]
    public void A_player_without_the_landmine_and_shield_skills_gets_both_at_level_eight()
    {
        using var session = new Session(Account.Camp with { Level = 7 });
        Assert.False(Registry.Hud.MineKey.Active);
        // Gives just the experience that is missing for the next level, which takes the player
        // from 7 to 8.
        session.Player.GainExp(
            (int)(session.Player.NextLevelAt - session.Player.TotalExperience),
            ExperienceFrom.Test
        );
        session.Run(2);
        Assert.True(session.IsShown("btnSkill1") && session.IsShown("btnSkill4"));
        session.Run(3);
        Assert.Equal("获得新技能：地雷、电磁盾", Registry.Hud.ToastText.Text);
    }

    [Fact]
    public void The_bag_gets_its_button_for_cores_even_when_the_player_levels_up_at_home()
    {
        using var session = new Session(Account.Mid with { Level = Consts.CoresOpenAt - 3 });
        var player = session.Player;
        // Climbs one level at a time and reads the next limit anew in each round, from three
        // levels below the one that opens the cores.
        while (player.curLevel < Consts.CoresOpenAt)
            player.GainExp((int)(player.NextLevelAt - player.TotalExperience), ExperienceFrom.Test);
        session.Tap("UI_B");
        session.Tap("coreBtnForPlayer");
        Assert.True(Registry.Hud.CoreWindows.uiCoreMain.Active);
    }

    [Fact]
    public void A_potion_that_a_follower_has_just_used_up_doesnt_block_the_healing_key()
    {
        using var session = new Session(Account.Late);
        session.Player.HasChosenHealingItem = false; // the card offers to put an item on the healing button only if the player hasn't put it there himself
        var bag = session.Player.Bag;
        bag.getItemsByType(ItemKind.Healing).ForEach(potion => bag.delItem(potion));
        // Two bandages are just enough for the follower's two healings, so the second uses up the
        // item whose card is still open.
        bag.Gain(new CollectObj(ItemKey.Bandage, 2), PlayerItemListObj.NotInServerLog, goesToFrontOfBag: true);
        session.Tap("UI_B");
        var cell = bag.getItem(ItemKey.Bandage)!.Cell!;
        session.Tap(cell);
        HealFollower();
        Assert.Equal(BagRules.Count(1), cell.Get<UI_BagItem>().countLabel.Text);
        HealFollower();
        // The card now offers an item that is gone. Tapping its button must not tie the healing
        // key to the empty stack, or the painkillers below wouldn't take the place.
        session.Tap("itemInfoSetQuickQBtn");

        bag.Gain(
            new CollectObj(ItemKey.Painkiller, 5),
            PlayerItemListObj.NotInServerLog,
            goesToFrontOfBag: true
        );
        Assert.Equal((5, true), (session.Player.HealingItem!.count, Registry.Hud.UI_Q.Active));

        // Calls the follower's check directly, with his health at 1, so that the moment of healing
        // doesn't depend on his own timing.
        static void HealFollower()
        {
            Registry.Follower!.curHp = 1;
            Registry.FollowerActor!.CheckHealMy();
        }
    }

    [Fact]
    public void Followers_of_an_advanced_player_begin_at_full_health_and_use_no_potion()
    {
        using var session = new Session(Account.Late);
        int potions = session.Player.HealingItem!.count;
        session.Run(5);
        Assert.Equal(potions, session.Player.HealingItem.count);
    }

    [Fact]
    public void Two_quick_presses_of_the_healing_key_spend_only_one_potion()
    {
        using var session = new Session(Account.Mid);
        var player = session.Player;
        int potions = player.HealingItem!.count;
        player.Health = player.maxHp;
        session.Press(Key.Q);
        Assert.Equal((potions, "我无需治疗"), (player.HealingItem.count, Registry.Hud.SpeechText.Text));

        player.Health = 1;
        // The second press follows at once, inside the cooldown, so only one potion may go.
        session.Press(Key.Q, seconds: 0.5f);
        session.Press(Key.Q);
        Assert.True(player.Health > 1);
        Assert.Equal(
            ($"x{potions - 1}", $"{player.Health}"),
            (Registry.Hud.Q_num.Text, Registry.Hud.hpNum.Text)
        );
        Assert.InRange(Registry.Hud.UI_Q_CD.Value, 0.8f, 0.99f);

        // A press that comes a moment too early counts, too
        session.RunUntil(() => session.World.Clock.Now > Registry.HealsAgainAt - 0.3f, mostSeconds: 3);
        player.Health = 1;
        session.Press(Key.Q, seconds: 0.05f);
        // The press fell 0.3 seconds before the end of the cooldown: nothing is spent yet, but
        // half a second later the remembered press takes a second potion.
        Assert.Equal(potions - 1, player.HealingItem.count);
        session.Run(0.5f);
        Assert.Equal(potions - 2, player.HealingItem.count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hero_heals_while_the_healing_key_is_held_until_his_health_is_full(bool byFinger)
    {
        using var session = new Session(Account.Mid);
        var player = session.Player;
        int potions = player.HealingItem!.count;
        player.Health = player.maxHp / 2;
        var place = session.World.Interface.ToPixel(Reach.Middle(Registry.Hud.UI_Q));
        if (byFinger)
            session.World.Input.Touch(1, place);
        else
            session.World.Input.Press(Key.Q);
        session.RunUntil(() => player.Health >= player.maxHp, mostSeconds: 40);
        int left = player.HealingItem!.count;
        Assert.True(potions - left > 1);

        // Clears the last speech and goes on holding for four seconds. At full health neither a
        // potion nor the refusal may follow, unlike after a fresh press.
        Registry.Hud.ShowSpeech("", seconds: 1);
        session.Run(4);
        session.World.Input.Lift(1);
        session.World.Input.Release(Key.Q);
        session.Run(0.2f);
        Assert.Equal((left, false), (player.HealingItem.count, Registry.Hud.SpeechText.Text == "我无需治疗"));
    }

    [Fact]
    public void A_combo_begins_with_the_fifth_kill_and_is_paid_ten_seconds_after_the_last()
    {
        using var session = new Session(Account.Mid);
        _ = new Arena(session);
        long experience = session.Player.TotalExperience;
        for (int kill = 0; kill < 4; kill++)
            Registry.Hud.addOneNewComboKill(exp: 1000);
        const float comboSeconds = 10;
        // Twelve seconds pass without a fifth kill, longer than a combo lasts. The four kills must
        // still count, for the next one makes five.
        session.Run(comboSeconds + 2);
        Assert.False(session.IsShown("combo_kill_txt"));

        Registry.Hud.addOneNewComboKill(exp: 5);
        // Stops at 9.8 seconds, when the combo is still shown and nothing has been paid. The 0.4
        // seconds after that cross the limit of ten.
        session.Run(comboSeconds - 0.2f);
        Assert.Equal(
            ("5 连击！", experience),
            (Registry.Hud.combo_kill_txt.Text, session.Player.TotalExperience)
        );
        session.Run(0.4f);
        long gained = session.Player.TotalExperience - experience;
        // Four kills of 1000 would give 100 apiece and are cut to 20; the fifth gives a tenth of
        // 5, counted as 1. That makes 81, and the range up to 162 leaves room for additions to it.
        const int worth = 4 * 20 + 1; // a combo pays a tenth of each kill's experience, but at most 20 a kill
        Assert.InRange(gained, worth, 2 * worth);
        Assert.Equal(
            ($"5连击！{gained}经验奖励！", false),
            (Registry.Hud.combo_kill_reward_txt.Text, session.IsShown("combo_kill_txt"))
        );
    }

    [Fact]
    public void A_long_combo_sends_a_wave_that_burns_monsters_and_strengthens_the_heros_side()
    {
        using var session = new Session(Account.Mid);
        var monster = new Arena(session).Release("peopleA", new(0.5f, 0));
        session.Player.Equipment.ComboSetStep = SetStep.ThreePieces;
        // The follower has to stop and finish his current attack before the monster's health is
        // noted, so that his blows aren't taken for the wave's effect.
        Registry.FollowerActor!.disableFollowFightAi();
        session.RunUntil(() => !Registry.FollowerActor.isAttacking);
        (long monsters, int waves) = (monster.Stats.curHp, Waves());
        for (int kill = 0; kill < 50; kill++)
            Registry.Hud.addOneNewComboKill(exp: 1);
        session.Run(0.2f);
        Assert.NotNull(session.Player.Buffs.getOneBuff(BuffKind.LightField));
        Assert.NotNull(Registry.Follower!.Buffs.getOneBuff(BuffKind.LightField));
        Assert.True(monster.Stats.curHp < monsters);
        // The wave has to be over after two seconds, with as many active ones as before.
        session.Run(2);
        Assert.Equal(waves, Waves());

        // Counts the active copies in the pool. A pool that hasn't been made yet counts as 0.
        static int Waves() =>
            UltimatePool.poolManager.findPool(Registry.ComboField!)?.pool.Count(wave => wave.Active) ?? 0;
    }

    [Fact]
    public void A_change_of_gear_ends_the_combo_bonus_of_the_set_until_the_next_kill()
    {
        using var session = new Session(Account.Mid);
        Ways.WearSet(pieces: 3);
        var gear = session.Player.UsualGear;
        Kill(times: 31);
        Assert.True(gear.eqGroup_atk_up_rate > 0);
        // Puts on a new item with the key of the one it replaces, so the set stays as complete as
        // it was, and still the bonus falls to 0.
        gear.changeOneEquip(new CollectObj(gear.Slots[4]!.Item.Key, 1));
        Assert.Equal(0, gear.eqGroup_atk_up_rate);
        Kill(times: 1);
        Assert.True(gear.eqGroup_atk_up_rate > 0);
        Registry.Hud.comboKillOver(byDeath: true);
        Assert.Equal(0, gear.eqGroup_atk_up_rate);

        static void Kill(int times)
        {
            for (int kill = 0; kill < times; kill++)
                Registry.Hud.addOneNewComboKill(exp: 1);
        }
    }

    [Fact]
    public void Double_experience_goes_on_after_a_restart()
    {
        using var session = new Session(Account.Mid);
        session.Player.addBuff(new BuffObj(BuffKey.DoubleExperience, BuffObj.SecondsOfRecord));
        session.Run(60);
        session.Restart();
        session.Run(1);
        Assert.InRange(session.Player.Buffs.getOneBuff(BuffKind.DoubleExperience)!.SecondsLeft, 1700, 1755);
        Assert.Contains(Registry.Hud.buff_label_arr, line => line.Text.StartsWith("双倍经验"));
    }

    [Fact]
    public void During_a_fight_the_buttons_for_gifts_and_news_are_hidden()
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.goToMap(MapId.FirstChapter, Player_in_area_id.area1);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        session.Run(1);
        Assert.True(session.IsShown("btnTopBarGrid"));

        var enemy = UltimatePool
            .spawn(Util.getMonsterPb(Monster_All_Pb.normal), asker: "test", isNewCopy: true)!
            .Get<V_Monster>();
        enemy.setMonsterObj(MonsterType.Spawned, V_Monster.LevelOfArea);
        enemy.Position = Registry.Hero.Position + new Vector2(1, 0);
        session.Run(1);
        Assert.False(session.IsShown("btnTopBarGrid") || session.IsShown("UI_MINI_Btn_Grid"));
        Blow.Fells(enemy);
        session.Run(6);
        Assert.True(session.IsShown("btnTopBarGrid"));
    }

    [Fact]
    public void News_can_be_seen_beside_the_folded_bar_until_its_window_opens()
    {
        using var session = new Session(Account.Mid);
        session.Run(1);
        var hud = Registry.Hud;
        SceneObject[] dots =
        [
            hud.RewardWindows.ui_honor_btn_alert_point, // this button never leaves the bar
            hud.btnPowerUpAlertPoint,
            hud.btnPowerRankAlertPoint,
        ];
        foreach (var dot in dots)
        {
            // Clears the bar's own dot, so that each round shows what this one piece of news does.
            hud.closeBtnBarPoint();
            hud.ShowNews(dot);
            // A button in the top row shows its own dot; one inside the folded bar is hidden with
            // it, so the bar's dot must stand in. The name tells which one failed.
            Assert.True(dot.ActiveInHierarchy || hud.btnBarPoint.Active, dot.Name);
        }
        hud.closeBtnBarPoint();
        // News for a button that isn't shown at all must not light the bar's dot, as the player
        // would find nothing behind it.
        hud.RewardWindows.DiaryKey.Parent!.Active = false;
        hud.ShowNews(hud.RewardWindows.diaryNewPoint);
        Assert.False(hud.btnBarPoint.Active);

        session.Tap("btnBarOpen");
        session.Tap("btnPowerUp");
        session.RunUntil(() => session.IsShown("ui_pwoer_up_main"));
        // Opening the window clears its own dot, the second, and leaves the other two.
        Assert.Equal([true, false, true], dots.Select(dot => dot.Active));
    }

    [Fact]
    public void Buttons_with_a_dot_stand_in_the_row_at_the_top_and_the_others_in_the_bar()
    {
        using var session = new Session(Account.Late);
        session.Run(1);
        var row = Registry.Hud.btnTopBarGrid.Object;
        Assert.All(row.Children, key => Assert.Contains(key, Front.Dotted(row)));
        Assert.InRange(row.Children.Count + Registry.Hud.RewardWindows.NewsKeys.Count, 1, 4);

        // Kept before Tab moves the buttons into the bar: the same object must then be reachable
        // there.
        var first = row.Children[0];
        session.Press(Key.Tab);
        session.Run(1);
        Assert.Empty(row.Children);
        Assert.Null(Reach.Obstacle(first));
        session.Tap("btnFuncJump");
        Assert.True(Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void A_second_tap_on_the_place_of_a_button_that_has_gone_opens_nothing()
    {
        using var session = new Session(Account.Late);
        Registry.RewardWindows.ShowAchievementKey();
        session.Run(1);
        var place = session.World.Interface.ToPixel(Reach.Middle(Registry.RewardWindows.UI_MINI_Achieve));
        // ToArray fixes the places now. Left as a lazy query, they'd be read only at the
        // comparison and would equal the new ones whatever had moved.
        var neighbours = Registry.Hud.btnTopBarGrid.Object.Children.Select(Reach.Middle).ToArray();
        session.TapAt(place);
        Assert.True(Registry.Hud.IsAsideForWindow);
        session.Run(9);
        session.Back();
        session.Run(1);
        // The neighbours must not slide into the gap, or the next tap on the old place would open
        // one of them.
        Assert.Equal(neighbours, Registry.Hud.btnTopBarGrid.Object.Children.Select(Reach.Middle));
        session.TapAt(place);
        Assert.False(Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void The_heros_death_closes_windows_and_messages()
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.goToMap(MapId.FirstChapter, Player_in_area_id.area1);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        session.Press(Key.Tab);
        session.Tap("btnFriend");
        // Nine seconds would outlast the check, so the message can be gone only because of the
        // death.
        Announce.Toast("怒气爆发！", seconds: 9);
        Registry.Hero.playDead();
        session.Run(1.5f);
        Assert.False(session.IsShown("alertTxt"));
        int tickets = AdOrTicket.Tickets;
        session.Press(Key.Enter);
        Assert.Equal(tickets, AdOrTicket.Tickets);
        session.Press(Key.K);
        Assert.Equal(tickets - 1, AdOrTicket.Tickets);
        Assert.Equal((false, true), (session.IsShown("uiFriendListMain"), session.IsShown("UI_FIRE")));
    }

    [Fact]
    public void A_player_is_asked_how_to_go_on_only_a_second_after_his_death()
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.goToMap(MapId.FirstChapter, Player_in_area_id.area1);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        Registry.Hero.playDead();
        // Just short of a second, when the key must still be ignored; one second later, at 1.9, it
        // counts.
        session.Run(0.9f);
        session.Press(Key.J);
        Assert.False(Registry.Hero.WakesElsewhere);

        session.Run(1);
        session.Press(Key.J);
        Assert.True(Registry.Hero.WakesElsewhere);
        session.Run(2.2f);
        // The whole display is hidden while the hero is taken elsewhere, and it must be back at
        // full alpha at the end of the test.
        Assert.Equal(0, Registry.Hud.hud_main.Alpha);
        session.RunUntil(() => Registry.OpenChoice == ChooseKind.GoOnAfterDeath);
        session.Tap("chooseBtn2");
        session.Run(0.5f);
        session.Back();
        session.Run(3);
        Assert.Equal(1, Registry.Hud.hud_main.Alpha);
    }

    [Fact]
    public void The_banner_of_a_result_waits_until_no_window_covers_it()
    {
        using var session = new Session(Account.Mid);
        // At home the player is warned of low health only during a raid
        session.Player.Health = 1;
        Registry.Hud.updateBar();
        session.Run(1);
        Assert.False(Registry.Hud.ErrorText.Object.Parent!.Active);

        Registry.ShelterRaid!.is_battle_ing = true;
        session.Run(1);
        Assert.True(Registry.Hud.ErrorText.Object.Parent!.Active);

        Registry.Hud.ShowResult(ResultBanner.GunArena, "6");
        Registry.Hud.GrowthGuideWindow.open_pwoer_up_List();
        // Longer than the 14 seconds that see the banner through to its end below, so it can still
        // be due only if it waited for the window.
        session.Run(20);
        Assert.Equal(
            (true, false),
            (Registry.Hud.BannerOfResult.IsShownOrWaits, Registry.Hud.ErrorText.Object.Parent!.Active)
        );

        session.Back();
        session.Run(2);
        Assert.Equal(
            (true, true),
            (Registry.Hud.BannerOfResult.IsShownOrWaits, Registry.Hud.ErrorText.Object.Parent!.Active)
        );
        session.Run(12);
        Assert.False(Registry.Hud.BannerOfResult.IsShownOrWaits);
    }

    [Fact]
    public void The_player_is_told_at_home_that_a_difficulty_is_cleared()
    {
        // Begins away from home, where both the banner and the ticker's notice have to be held
        // back.
        using var session = new Session(Account.Mid with { Map = MapId.MillTown });
        var ticker = Registry.Ticker!;
        MyHttpUtil.TellEveryone(thing: null, NoticeKind.DifficultyCleared, $"{Difficulty.Normal}");
        Registry.Hud.TellOfNewDifficulty();
        session.Run(3);
        Assert.False(
            Registry.Hud.difficultClearBg.IsShownOrWaits
                || ticker.noticeGetItem?.type == NoticeKind.DifficultyCleared
        );

        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        session.RunUntil(() => MapScenes.IsAtHome && Registry.Hud.difficultClearBg.IsSeen);
        session.RunUntil(() => ticker.noticeGetItem?.type == NoticeKind.DifficultyCleared);
    }

    [Fact]
    public void Large_banners_come_one_after_the_other()
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.TellOfNewDifficulty();
        Registry.Hud.ShowResult(ResultBanner.Rescue, "0:06:12");
        session.Run(1);
        Assert.Equal(
            (true, false),
            (Registry.Hud.difficultClearBg.Object.Active, Registry.Hud.BannerOfResult.Object.Active)
        );

        // After 3.5 seconds in all the first banner is gone and the second, asked for at the same
        // moment, has taken its turn.
        session.Run(2.5f);
        Assert.Equal(
            (false, true),
            (Registry.Hud.difficultClearBg.Object.Active, Registry.Hud.BannerOfResult.Object.Active)
        );
    }

    [Fact]
    public void The_sword_guide_leads_to_the_bag_then_to_the_first_weapon_and_ends()
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, Level = 4 });
        // A player who knows the camp is also led to his accessories
        session.Player.KnowsCamp = false;
        (bool Bag, bool Weapon) Marks()
        {
            session.Run(0.6f);
            return (session.IsShown("guide_for_bag"), session.IsShown("guide_for_cur_wp_1"));
        }

        session.Press(Key.D2);
        Assert.Equal((false, false), Marks());
        var arena = new Arena(session);
        var walker = arena.Release("peopleA");
        // The new weapon arrives during a fight, so the mark on the bag has to wait until the
        // walker is gone.
        Give(V_Gameing_UI_Root.TutorialWeapon);
        Assert.Equal((false, false), Marks());
        walker.RemoveFromMap();
        session.Run(3);
        Assert.Equal((true, false), Marks());

        // Goes through the bag by keys alone: B opens it, Enter twice deals with the weapon, and B
        // closes it. The pause before each key lets the last one take effect.
        foreach (var key in (Key[])[Key.B, Key.Enter, Key.Enter, Key.B])
        {
            session.Run(0.6f);
            session.Press(key);
        }
        Assert.Equal((false, true), Marks());
        session.Run(Consts.const_delay_change_weapon_cd);
        walker = arena.Release("peopleA");
        // Taking the first weapon in hand ends the guide for good: the mark doesn't return when
        // the other weapon is drawn again and the fight is over.
        session.Press(Key.D1);
        Assert.Equal((false, false), Marks());
        session.Run(Consts.const_delay_change_weapon_cd);
        session.Press(Key.D2);
        walker.RemoveFromMap();
        session.Run(3);
        Assert.Equal((false, false), Marks());
    }

    [Fact]
    public void The_accessory_guide_ends_when_the_last_spare_one_is_fitted()
    {
        using var session = new Session(Account.Camp);
        // Takes away the stones in the bag and gives one, so that fitting it uses up the last
        // spare.
        session.Player.Bag.Items.RemoveAll(item => item.Record.type == ItemKind.Stone);
        Give("stone2_0_2");
        (bool Socket, bool Fit) Marks()
        {
            session.Run(0.6f);
            return (Registry.Hud.guide_for_stone_add.Active, Registry.Hud.guide_for_stone_add_btn.Active);
        }

        // Goes from the bag to a piece of gear, to its first socket and to the stone, where both
        // marks must be shown.
        foreach (
            string key in (string[])["UI_B", "PLAYER_EQ_ARR[0]", "itemCard/stones[0]/frame", "UI_StoneItem[0]"]
        )
            session.Tap(key);
        Assert.Equal((true, true), Marks());
        session.Tap("stoneBtn");
        Assert.Equal((false, false), Marks());
    }

    [Fact]
    public void The_button_for_friends_is_there_from_the_first_minute_in_the_camp()
    {
        using var session = new Session(Account.New);
        session.Player.NextChapter = MapId.MinePit;
        Registry.Hud.goToMap(MapId.Camp, Player_in_area_id.area0);
        session.RunUntil(() => session.Player.KnowsCamp);
        session.RunUntil(() =>
            Registry.Hud.KeyBarOpener.ActiveInHierarchy && Registry.InControl != Guide.Scene
        );
        session.Press(Key.Tab);
        session.Run(0.5f);
        Assert.True(session.IsShown("btnFriend"));
    }

    [Fact]
    public void The_list_of_speed_ups_shows_the_fitting_ones_with_the_smallest_first()
    {
        using var session = new Session(Account.New);
        // Given with the largest first, so that the expected order comes from sorting. The
        // research item must be left out for a wait of the shelter.
        foreach (
            string key in (string[])[ItemKey.LargeSpeedUp, ItemKey.SmallResearchSpeedUp, ItemKey.SmallSpeedUp]
        )
            Give(key);
        Registry.Hud.OpenSpeedUps(Wait.Shelter);
        Assert.Equal(
            [ItemKey.SmallSpeedUp, ItemKey.LargeSpeedUp],
            Registry.Hud.SpeedUpRows.Select(row => row.Item!.Key)
        );

        Registry.Hud.OpenSpeedUps(Wait.Shelter);
        Assert.Equal(
            (false, 0),
            (session.IsShown("uiTimerItemMain"), Registry.Hud.uiTimerItemGrid.Children.Count)
        );
    }

    [Fact]
    public void A_hint_waits_for_other_messages_and_does_not_come_again_at_once()
    {
        using var session = new Session(Account.New);
        // Waits for messages from the start of the session to go, as the test needs an idle line.
        session.RunUntil(() => !Registry.Hud.ToastText.IsSwitchedOn);
        Registry.Hud.showAlertTxt("answer", seconds: 1);
        // This hint gives way to the answer and doesn't count as shown, for the same words are
        // accepted once the line is free. Only after they've been seen is a repeat refused.
        Registry.Hud.ShowHint("hint", seconds: 1);
        Assert.Equal("answer", Registry.Hud.ToastText.Text);
        session.RunUntil(() => !Registry.Hud.ToastText.IsSwitchedOn);
        Registry.Hud.ShowHint("hint", seconds: 1);
        Assert.Equal("hint", Registry.Hud.ToastText.Text);
        session.RunUntil(() => !Registry.Hud.ToastText.IsSwitchedOn);
        Registry.Hud.ShowHint("hint", seconds: 1);
        Assert.False(Registry.Hud.ToastText.IsSwitchedOn);
    }

    [Fact]
    public void Each_of_many_gifts_at_once_is_announced()
    {
        using var session = new Session(Account.Mid);
        session.Run(5);
        const int gifts = 20;
        HashSet<string> told = [];
        // Lines are reused, so their texts are gathered before each frame and not once at the end.
        session.BeforeFrame += () =>
            told.UnionWith(
                Registry
                    .Hud.PickUpBanners.Zip(Registry.Hud.getItemTxtArr)
                    .Where(line => line.First.IsSeen)
                    .Select(line => line.Second.Text)
            );
        // The amounts 1 to 20 make the texts differ; equal ones would fall together in the set.
        for (int i = 1; i <= gifts; i++)
            Registry.Hud.showGetItemTxt(new CollectObj(ItemKey.Coins, i));
        session.Run(8);
        Assert.Equal(gifts, told.Count);
        Assert.DoesNotContain(Registry.Hud.PickUpBanners, line => line.IsSeen);
    }

    [Fact]
    public void The_good_things_that_a_boss_leaves_are_announced_in_large_letters()
    {
        using var session = new Session(Account.Road);
        Registry.IsChapterWonOrBossEntering = true;
        // The bandage takes the first line and the box the second, so the sizes below compare a
        // plain thing with a good one.
        foreach (string key in (string[])[ItemKey.Bandage, ItemKey.PurplePetBox])
            Registry.Hud.showGetItemTxt(new CollectObj(key, 1));
        var sizes = Registry.Hud.PickUpBanners.Take(2).Select(line => line.Object.LocalScale.X).ToArray();
        Assert.True(sizes[1] > sizes[0]);
    }

    [Fact]
    public void A_message_does_not_cover_the_list_of_picked_up_items_while_a_window_is_open()
    {
        using var session = new Session(Account.Mid);
        session.Tap("UI_B");
        session.Run(5);
        var toast = Registry.Hud.ToastText.Object.Parent!;
        List<Vector2> places = [];
        // The three rounds show no list, a short one and a longer one: the toast stands in the
        // middle, then moves right, then up. Items of the second round may still be listed in the
        // third.
        foreach (int things in (int[])[0, 3, 4])
        {
            for (int i = 0; i < things; i++)
                Registry.Hud.showGetItemTxt(new CollectObj(ItemKey.Coins, 100));
            Registry.Hud.showAlertTxt("成功分解9件装备，获得分解材料", seconds: 6);
            session.Run(0.2f);
            places.Add(toast.LocalPosition);
        }
        Assert.True(places[0].X == 0 && places[1].X > 0 && places[1].Y == places[0].Y);
        Assert.True(places[2].Y > places[0].Y);
        // The list has gone after these four seconds but the last toast, shown for six, hasn't, so
        // it must be back in the middle.
        session.Run(4);
        Assert.Equal(places[0], toast.LocalPosition);
    }

    /// <summary>
    /// One screen of 4:3 and one of 16:9; the narrower leaves less room between list and buttons.
    /// </summary>
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    public void A_long_speech_covers_neither_the_list_of_picked_up_items_nor_the_buttons(int width, int height)
    {
        using var session = new Session(
            new SessionSetup { Account = Account.Mid, Screen = new(width, height) }
        );
        session.Run(5);
        for (int i = 0; i < Registry.Hud.PickUpBanners.Length; i++)
            Registry.Hud.showGetItemTxt(new CollectObj(ItemKey.Coins, 123456));
        Registry.Hud.ShowSpeech(
            "[87C3FF]那一夜，地上的灯全是橙色的。鲍勃欠的那二十块，托比替他记着。[-]",
            seconds: 5
        );
        session.Run(1);
        var (left, right) = Edges(Registry.Hud.storyTxtBg1);
        Assert.True(Registry.Hud.getItemBandArr.Max(band => Edges(band).Right) < left);
        Assert.True(right < Edges(Registry.Hud.FirstToolKey.Get<Widget>()).Left);
    }

    [Fact]
    public void Messages_do_not_cover_the_list_of_picked_up_items_in_a_fight()
    {
        using var session = new Session(Account.Camp);
        new Arena(session).Release("peopleA");
        session.Run(0.5f);
        for (int i = 0; i < Registry.Hud.PickUpBanners.Length; i++)
            Registry.Hud.showGetItemTxt(new CollectObj(ItemKey.Coins, 123));
        Registry.Hud.showAlertTxt("任务1已完成，获得奖励硬币x680", seconds: 3);
        Registry.Hud.showErrTxt("使用物品冷却中，请等待2秒", seconds: 3);
        session.Run(1);
        float end = Registry.Hud.getItemBandArr.Max(band => Edges(band).Right);
        Assert.True(end < Edges(Registry.Hud.alertTxtBg2).Left && end < Edges(Registry.Hud.errTxtBg).Left);
    }

    /// <summary>
    /// Transforms the corners of the widget's own area into common coordinates, so that the ends of
    /// widgets under different parents can be compared.
    /// </summary>
    private static (float Left, float Right) Edges(Widget widget) =>
        (
            Vector2.Transform(widget.Area.Low, widget.Object.ToWorld).X,
            Vector2.Transform(widget.Area.High, widget.Object.ToWorld).X
        );

    [Fact]
    public void A_warning_about_low_health_does_not_hide_why_a_button_did_nothing()
    {
        using var session = new Session(Account.New);
        Registry.Player.Health = 1;
        Registry.Hud.updateBar();
        session.RunUntil(() => Registry.Hud.ErrorText.IsSwitchedOn);
        string warning = Registry.Hud.ErrorText.Text;
        Registry.Hud.showErrTxt("answer");
        // The warning about low health is still due here; it has to hold back for the answer and
        // return after it.
        session.Run(1.5f);
        Assert.Equal("answer", Registry.Hud.ErrorText.Text);
        session.RunUntil(() => Registry.Hud.ErrorText.Text == warning);
    }

    [Fact]
    public void The_die_is_rolled_once_and_paid_once()
    {
        var way = Ways.Find("dice")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        int before = Prizes();
        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0); // the player leaves while the die still rolls, and gets the prizes at home
        session.RunUntil(() => !session.IsShown("uiTouZi"));
        Assert.Equal(1, Registry.Account.DiceGamesLeft);
        Assert.Matches("^获得[3-6]件奖励！$", Registry.Hud.ToastText.Text);
        // The announced number must match what reached the bag, so the prizes were paid once.
        Assert.Equal($"获得{Prizes() - before}件奖励！", Registry.Hud.ToastText.Text);

        // Turns amounts into numbers of prizes. With a prize of 500 coins, a rise from 1200 to
        // 2200 takes the quotient from 2 to 4, which is two prizes; the old remainder doesn't
        // matter.
        static int Prizes() =>
            DiceRoll.Prizes.Sum(prize => Registry.Player.Bag.getItemCount(prize.Key) / prize.Count);
    }

    [Fact]
    public void The_loading_screen_covers_the_way_from_the_title_to_the_first_map()
    {
        using var session = new Session(new SessionSetup { StaysAtTitle = true });
        session.Tap(Registry.TitleScene!.EnterKey);
        session.RunUntil(() => Registry.MainScene != null);
        // The main scene exists but no map has been entered: this is the gap that the loading
        // screen has to cover.
        Assert.False(Registry.MainScene!.HasEnteredMap);
        Assert.True(session.World.Interface.Layouts.Owner<V_Gameing_UI_Root>().LoadingScreen.Active);
    }

    [Fact]
    public void Messages_of_a_fight_keep_their_place_until_a_talk_begins()
    {
        using var session = new Session(Account.Mid);
        var enemy = new Arena(session) { Level = 1 }.Release("peopleA", new Vector2(1.5f, 0));
        session.Run(0.2f);
        // Nine seconds keep both messages up past the enemy's end, so that their places can still
        // be compared when the fight is over.
        Announce.Toast("怒气爆发！", seconds: 9);
        Registry.Hud.showErrTxt("子弹耗尽，无法射击！", seconds: 9);
        var (toast, error) = (Registry.Hud.ToastText.Object.Parent!, Registry.Hud.ErrorText.Object.Parent!);
        var places = (toast.LocalPosition, error.LocalPosition);
        // Guards the comparison below: both stand under the middle, the error beneath the toast.
        Assert.True(toast.LocalPosition.Y < 0 && error.LocalPosition.Y < toast.LocalPosition.Y);

        enemy.Object.Destroy();
        session.Run(1);
        Assert.Equal(places, (toast.LocalPosition, error.LocalPosition));

        Registry.Hud.PlayTalk(StoryLines.OfTalk("map4_letter"), partner: null);
        session.Run(0.2f);
        Assert.Equal((true, false), (Registry.Hud.isPlayingStory, error.Active));
    }
}
