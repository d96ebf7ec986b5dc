/*
 * Plays talks, passing words, notes and banners in a rehearsed game and checks who speaks, when,
 * how often and what follows. Stories are started with playStory or by a person on the map and
 * read with ReadToTheEnd, while lines spoken in passing go through the PassingWords of the current
 * map and appear in SpeechText. Many tests have no closing Assert, because a RunUntil with a limit
 * is itself the check. Restart stands for leaving and coming back: what was told or gained must
 * survive it, but objects of the map have to be looked up again through Registry.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class StoryTests
{
    /// <summary>
    /// Puts a bare object one unit to the right of the hero to serve as a speaker. The session has
    /// to exist first, because the place comes from Registry.Hero. Some stories look at the
    /// speaker's name, so those tests pass their own.
    /// </summary>
    private static SceneObject Somebody(Session session, string name = "somebody") =>
        new(session.World, name) { Position = Registry.Hero.Position + new System.Numerics.Vector2(1, 0) };

    /// <summary>
    /// Presses Enter until the story is over and returns the number of presses, which is 0 when
    /// none is playing. It gives up silently at 20, so a story that hangs shows only in the
    /// caller's later checks.
    /// </summary>
    private static int ReadToTheEnd(Session session)
    {
        int presses = 0;
        for (; Registry.Hud.isPlayingStory && presses < 20; presses++)
        {
            // Some time has to pass before each press, as it would for a player who glances at the
            // line.
            session.Run(Session.GlanceSeconds);
            session.Press(Key.Enter);
        }
        return presses;
    }

    [Fact]
    public void A_farmer_whose_joining_was_cut_short_still_follows_the_hero_and_counts_as_rescued_once()
    {
        using var session = new Session(Account.New);
        int survivors = Registry.Account.Survivors;
        // Saves the outcome without playing the story, and the restart then cuts it short. That is
        // the state of a player who left in the middle.
        StoryCues.SaveWhatItOpens(StoryId.FarmerJoins);
        session.Restart();
        FollowerPosts.Take(FollowerFight_All_Pb.Farmer, isSecond: false);
        // Although the first place was asked for, the farmer is expected in the second, with the
        // first empty. The count rises by one and not by two, so taking the post does not rescue
        // him again.
        Assert.Equal(
            (null, FollowerFight_All_Pb.Farmer, survivors + 1),
            (Registry.Follower, Registry.SecondFollower?.Who, Registry.Account.Survivors)
        );
    }

    [Fact]
    public void A_speaker_falls_silent_when_a_mode_ends_and_the_hero_goes_home()
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.playStory(StoryId.PostCowboy, hidesHud: false);
        // The game does this when the time of a mode is up, even while somebody is speaking
        Registry.Hud.goToMap(MapId.Camp, Player_in_area_id.area0);
        session.RunUntil(() => Entrance.HasArrived);
        // The story's flag, its window and the control are checked one by one, since a journey
        // that ends a talk has to clear all three.
        Assert.Equal(
            (false, false, Guide.Player),
            (Registry.Hud.isPlayingStory, Registry.Hud.storyUiObj.Active, Registry.InControl)
        );
    }

    [Fact]
    public void A_place_whose_name_appeared_behind_a_talk_is_named_again_after_the_talk()
    {
        using var session = new Session(Account.Mid);
        // The name shown at the start must be gone, or it could be taken for the one that the test
        // shows below.
        session.RunUntil(() => !V_Gameing_UI_Root.IsPlaceBeingNamed);
        Registry.Hud.playStory(StoryId.PostCowboy, hidesHud: false);
        session.World.Clock.Scale = 0;
        // The name runs on real time, so its three seconds pass within the four below although the
        // clock stands still. By then it has been hidden behind the talk the whole time.
        Registry.Hud.mapNameBg.Show(seconds: 3, onRealTime: true);
        session.Run(4);
        session.World.Clock.Scale = 1;
        ReadToTheEnd(session);
        // The name's own time is long over, so it can be seen now only if it was shown anew.
        session.RunUntil(() => Registry.Hud.mapNameBg.IsSeen, mostSeconds: 1);
    }

    [Fact]
    public void Bodo_tells_his_story_without_muttering_first_and_opens_his_shop_at_the_next_tap()
    {
        using var session = new Session(Account.Late);
        var shop = session.TalkPoint(System_Name_All.bodo_shop);
        session.RunUntil(() => !V_Gameing_UI_Root.IsPlaceBeingNamed);
        // Puts the hero on the walkable point nearest to the middle of the shop's box. The story
        // has to begin from this alone within a second, without a tap.
        Registry.Hero.setPlayerPos(session.World.Paths.Nearest(shop.box!.Middle), WhoComesAlong.All);
        session.RunUntil(() => Registry.Hud.isPlayingStory, mostSeconds: 1);
        ReadToTheEnd(session);
        session.Tap("btnTalk");
        session.RunUntil(() => session.IsShown("uiBodoShopMain"), mostSeconds: 2);
    }

    [Fact]
    public void The_hint_about_the_way_is_hidden_while_somebody_speaks()
    {
        using var session = new Session(Account.New);
        Registry.Hud.WayArrowHint.Active = true;
        var hint = Registry.Hud.WayArrowHint.Get<Widget>();
        Registry.Hud.playStory(StoryId.Policeman);
        // Alpha is read while the talk is on, because it has changed back by the time of the
        // check.
        float told = hint.Alpha;
        ReadToTheEnd(session);
        Assert.Equal((0f, 1f), (told, hint.Alpha));
    }

    [Fact]
    public void Every_line_of_a_story_needs_one_press_and_afterwards_the_hero_can_move()
    {
        using var session = new Session(Account.Mid);
        foreach (string key in TextTable.Of("story_places").Keys)
        {
            // The number follows the word "story" in the key, so "story12" plays story 12.
            Registry.Hud.playStory(int.Parse(key["story".Length..]));
            // While a story plays, the HUD must refuse to be moved aside for anything else.
            Assert.False(Registry.Hud.MoveHudAside(showsFoodAndWater: false, hidesStamina: false));
            int presses = ReadToTheEnd(session);
            ClosingInspection.CloseAll(session); // some stories end with a question or lead to a window
            // One press for each line is expected. The key stands on both sides only so that a
            // failure names the story. As ReadToTheEnd stops at 20, a story with more lines would
            // fail here.
            Assert.Equal((key, Registry.Hud.storyMsgRootArr.Length), (key, presses));
            Assert.Equal((key, Guide.Player, true), (key, Registry.InControl, Registry.Hud.FireKey.Active));
        }
    }

    [Fact]
    public void People_at_home_tell_their_story_once_and_later_say_something_else_each_time()
    {
        using var session = new Session(Account.Mid);
        string first = Hear();
        Assert.Contains("罚单", first);
        string[] words = [Hear(), Hear()];
        // A day away lies between the third and the fourth hearing, so the memory of what was said
        // has to last beyond the session.
        session.Restart(away: TimeSpan.FromDays(1));
        words = [.. words, Hear()];
        // Four hearings must give four different texts, the first story included.
        Assert.Equal(4, words.Append(first).Distinct().Count());

        string Hear()
        {
            // Mia is looked up at each hearing, because a restart lies between two of them and
            // builds the map again.
            var mia = Registry.CurrentMap.Object.Child("normal_map/mia")!.Get<M_Can_Talk>();
            mia.startTalk();
            // The text is taken before reading on, so the opening line is what gets compared.
            string heard = Registry.Hud.storyUiTxt.Text;
            ReadToTheEnd(session);
            return heard;
        }
    }

    [Fact]
    public void The_hero_remarks_once_on_what_happens_and_not_while_others_talk()
    {
        using var session = new Session(Account.Mid);
        var words = Registry.CurrentMap.PassingWords;
        session.RunUntil(() => words.IsIdle);
        words.Add(new PassingWords.Line("借过。", Seconds: 3));
        HeroWords.RemarkOn(HeroMoment.Crafted);
        session.RunUntil(() => words.IsIdle);

        HeroWords.RemarkOn(HeroMoment.FullBag);
        session.RunUntil(() => Registry.Hud.SpeechText.Text == "再装就得穿身上了。");
        session.Restart();
        session.Run(1);
        HeroWords.RemarkOn(HeroMoment.FullBag);
        // The words are fetched anew, since the variable above belongs to the time before the
        // restart. An idle queue shows that the game still knows the remark was made.
        Assert.True(Registry.CurrentMap.PassingWords.IsIdle);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_hero_who_fell_while_standing_still_tells_himself_to_move(bool stood)
    {
        using var session = new Session(Account.Road);
        new Arena(session).Release("peopleA");
        session.RunUntil(() => Registry.CurrentMap.Fight.IsOn, mostSeconds: 20);
        // Both cases begin with a step during the fight, followed by 1.5 seconds of standing. The
        // second step just before death is the only difference between them.
        session.Press(Key.D, seconds: 0.2f);
        session.Run(1.5f);
        if (!stood)
            session.Press(Key.D, seconds: 0.2f);
        Registry.Hero.playDead();
        Registry.Hero.WakeUpElsewhere();
        bool isTold = false;
        // The advice may come and go within the eight seconds, so each frame is looked at and not
        // just the last.
        session.BeforeFrame += () =>
            isTold |= Registry.Hud.SpeechText.Text == "站着不动，一扑一个准。下回边走边打。";
        session.Run(8);
        Assert.Equal(stood, isTold);
    }

    /// <summary>A speaker who is cut short says his line again, but not on another map.</summary>
    [Fact]
    public void Words_of_one_map_are_not_heard_on_the_next()
    {
        const string Here = "这里的话留在这里。";
        using var session = new Session(Account.Mid);
        var words = Registry.CurrentMap.PassingWords;
        session.RunUntil(() => words.IsIdle);
        words.Add(new PassingWords.Line(Here, Seconds: 4));
        session.RunUntil(() => Registry.Hud.SpeechText.Text == Here);

        bool isHeardAgain = false;
        // Looks at the frames of the map change itself. The final check covers the new map, where
        // the line could also turn up again.
        session.FrameTook += _ =>
            isHeardAgain |= Registry.IsMapChanging && Registry.Hud.SpeechText.Text == Here;
        Registry.Hud.goToMap(MapId.FirstChapter, Player_in_area_id.area1);
        session.RunUntil(() => !Registry.IsMapChanging);
        session.Run(2);
        Assert.False(isHeardAgain || Registry.Hud.SpeechText.Text == Here);
    }

    [Theory]
    [InlineData(Difficulty.Normal, 13, "司机那格空着")]
    [InlineData(Difficulty.Hard, 1, "十二路呢")]
    [InlineData(Difficulty.Nightmare, 1, "没接着人")]
    [InlineData(Difficulty.Cruel, 1, "从哪儿回来")]
    public void News_about_the_players_progress_is_told_once_at_home(
        int difficulty,
        int nextChapter,
        string news
    )
    {
        // The copy changes only difficulty and chapter, so the account is otherwise the usual one.
        var account = Account.Mid with { Difficulty = difficulty, Chapter = nextChapter };
        using var session = new Session(account);
        // Nobody is spoken to: the news has to begin by itself after the hero comes home.
        session.RunUntil(() => Registry.Hud.isPlayingStory);
        Assert.Contains(news, Registry.Hud.storyUiTxt.Text);
        // The teller is there only for his news. He must be visible while he speaks and gone three
        // seconds after the last line.
        Assert.True(Registry.Hud.curStoryNpcObj!.ActiveInHierarchy);
        ReadToTheEnd(session);
        session.Run(3);
        Assert.Equal(
            (false, Guide.Player),
            (Registry.Hud.curStoryNpcObj.ActiveInHierarchy, Registry.InControl)
        );
        session.Restart();
        // Five quiet seconds give the story time to start again if the restart had forgotten it.
        session.Run(5);
        Assert.False(Registry.Hud.isPlayingStory);
    }

    /// <summary>The hero has won the chapter when his next chapter comes after it, or lies on a higher difficulty.</summary>
    [Theory]
    [InlineData(Difficulty.Normal, 8, "没打起来")]
    [InlineData(Difficulty.Normal, 9, "都去末站了")]
    [InlineData(Difficulty.Hard, 1, "都去末站了")]
    public void The_hero_speaks_other_words_when_he_comes_back_to_a_chapter_that_he_has_won(
        int difficulty,
        int next,
        string said
    )
    {
        // The place belongs to chapter 8. With 8 as the next chapter it is not won yet; 9 comes
        // after it; and chapter 1 on Hard counts as won too, although 1 is less than 8.
        var account = Account.Mid with { Map = MapId.AirRaidShelter, Difficulty = difficulty, Chapter = next };
        using var session = new Session(account);
        var place = Registry.CurrentMap.Object.AllBelow<ShowAlertMsg>();
        // The words are set off directly instead of by walking in. Single also fails the test if
        // the map has no such place or more than one.
        place.Single(words => words.eventKey == "map8_area0_enter").Speak();
        session.RunUntil(() => IsWaitedFor(said), mostSeconds: 20);
    }

    /// <summary>
    /// HoldUp stands first, so it is called at each check, even while another text is shown. The
    /// question is therefore not a mere reading: asking it tells the words that somebody is waiting
    /// for them.
    /// </summary>
    internal static bool IsWaitedFor(string said) =>
        Registry.CurrentMap.PassingWords.HoldUp() && Registry.Hud.SpeechText.Text.Contains(said);

    [Fact]
    public void A_person_who_knows_the_hero_greets_him_in_other_words_each_time()
    {
        using var session = new Session(Account.Camp with { Map = MapId.MinePit });
        string[] greetings = [Meet(), Meet(), Meet(), Meet(), Meet()];
        // Five meetings give four texts, and the last two are equal. So the first four all differ,
        // and from then on the last greeting stays.
        Assert.Equal(4, greetings.Distinct().Count());
        Assert.Equal(greetings[3], greetings[4]);

        string Meet()
        {
            // The restart comes first, so it also drops the talk that the previous meeting left
            // unread.
            session.Restart();
            var map = Registry.CurrentMap.Object;
            map.AllBelow<M_Can_Talk>().Single(point => point.story_id == StoryId.Escort).startTalk();
            return Registry.Hud.storyUiTxt.Text;
        }
    }

    [Fact]
    public void During_a_scene_no_banner_is_shown_and_no_one_else_speaks()
    {
        using var session = new Session(Account.Mid);
        var words = Registry.CurrentMap.PassingWords;
        words.Add(new PassingWords.Line("借过。", Seconds: 3), new PassingWords.Line("请。", Seconds: 3));
        // The story has to interrupt the second line, so that the check below can tell a fresh
        // start from a mere continuation.
        session.RunUntil(() => Registry.Hud.SpeechText.Text == "请。");
        Registry.Hud.ShowResult(ResultBanner.GunArena, "6");

        Registry.Hud.playStory(StoryId.FirstForOwner); // a talk in the shelter, which no window follows
        session.Run(12);
        // Twelve seconds are more than both lines need together. If the words are not idle by
        // then, they have waited and not run out unseen.
        Assert.False(Registry.Hud.BannerOfResult.IsSeen || words.IsIdle);

        ReadToTheEnd(session);
        // After the scene the exchange starts again at its first line, and the banner held back is
        // shown within the same two seconds.
        session.RunUntil(
            () => Registry.Hud.SpeechText.Text == "借过。" && Registry.Hud.BannerOfResult.IsSeen,
            mostSeconds: 2
        );
        session.RunUntil(() => Registry.Hud.SpeechText.Text == "请。" && words.IsIdle);
    }

    [Fact]
    public void Fires_that_burn_on_after_a_fight_go_out_when_a_story_begins()
    {
        using var session = new Session(Account.Camp);
        var hero = Registry.Hero;
        // Three things that would go on hurting somebody after a fight are laid at the hero's
        // feet, and his own mine is added below. That makes the four counted next.
        foreach (
            var template in (SceneObject[])[hero.player_floor_fire_pb, hero.SawTemplate, hero.TurretTemplate]
        )
            SkillCasts.Lay(template, hero.Position);
        var mine = SkillCasts.Lay(Registry.OwnMine!, hero.Position)!;
        Assert.Equal(4, Laid());
        Registry.Hud.playStory(StoryId.Policeman);
        // The story clears away all but the mine, which the player has laid himself and must not
        // lose.
        Assert.Equal((1, true), (Laid(), mine.Active));

        // Counts over all pools and only active copies, because one that has gone out stays in its
        // pool. The numbers hold only if nothing else is lying about.
        int Laid() => UltimatePool.poolManager.pools.Values.Sum(pool => pool.pool.Count(copy => copy.Active));
    }

    [Fact]
    public void Closing_a_window_does_not_repeat_a_line_that_was_already_read()
    {
        using var session = new Session(Account.Mid);
        var words = Registry.CurrentMap.PassingWords;
        session.RunUntil(() => words.IsIdle);
        words.Add(
            new PassingWords.Line("[87C3FF]碗筷他都摆好了，两副。[-]", Seconds: 3),
            new PassingWords.Line("走吧。", Seconds: 3)
        );
        // The line carries colour marks, so the test looks for a part of it and not for the whole.
        session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains("两副"));
        // After 1.1 of its 3 seconds the line counts as read, although its time is not up.
        session.Run(1.1f);
        // The first press on B opens the bag and the second closes it, with a second between them.
        session.Press(Key.B);
        session.Run(1);
        session.Press(Key.B);
        // Repeating the first line would take three seconds, so reaching the last line within two
        // shows that it was skipped.
        session.RunUntil(() => words.AreAtLastLine, mostSeconds: 2);
        Assert.Equal("走吧。", Registry.Hud.SpeechText.Text);
    }

    [Fact]
    public void A_speaker_waits_until_the_fight_is_over()
    {
        using var session = new Session(Account.Camp);
        // As long as this walker is on the map the fight goes on, and it ends when he is removed.
        var walker = new Arena(session).Release("peopleA");
        session.Run(0.5f);
        var words = Registry.CurrentMap.PassingWords;
        // The chat is queued first but has to wait for the end of the fight. The plain line added
        // after it may be heard at once, and so overtakes it.
        words.AddChat([new("四十个名字。", Seconds: 3)]);
        words.Add(new PassingWords.Line("借过。", Seconds: 2));
        session.RunUntil(() => Registry.Hud.SpeechText.Text == "借过。", mostSeconds: 6);
        session.Run(3);
        Assert.False(words.AreBeingHeard);

        walker.RemoveFromMap();
        session.RunUntil(() => words.AreBeingHeard, mostSeconds: 3);
        // Messages about loot wait until the speaker has finished
        Registry.Hud.showGetItemTxt(new CollectObj(ItemKey.Coins, 100));
        Announce.News("任务1已完成");
        session.Run(1);
        // Neither the loot nor the news may show yet; one of them is enough to fail.
        Assert.False(
            Registry.Hud.PickUpBanners[0].IsShownOrWaits || Registry.Hud.ToastText.Text == "任务1已完成"
        );
        // Four seconds cover the rest of the three-second line, after which both held messages
        // must appear.
        session.RunUntil(
            () => Registry.Hud.PickUpBanners[0].IsShownOrWaits && Registry.Hud.ToastText.Text == "任务1已完成",
            mostSeconds: 4
        );
    }

    [Fact]
    public void Messages_about_loot_keep_their_order_when_a_talk_delays_them()
    {
        using var session = new Session(Account.Camp);
        var words = Registry.CurrentMap.PassingWords;
        words.AddChat([new("四十个名字。", Seconds: 3)]);
        session.RunUntil(() => words.AreBeingHeard);
        int lines = Registry.Hud.PickUpBanners.Length;
        // The amount serves as a serial number. One message more than there are rows is sent, so
        // the last one has to wait for a free row.
        for (int i = 1; i <= lines + 1; i++)
            Registry.Hud.showGetItemTxt(new CollectObj(ItemKey.Coins, i));
        session.RunUntil(() => Registry.Hud.PickUpBanners.All(static line => line.IsShownOrWaits));
        Registry.Hud.showGetItemTxt(new CollectObj(ItemKey.Coins, lines + 2));
        // The first row still shows the first message, so the newcomer has not pushed it out.
        Assert.EndsWith("x1[-]", Registry.Hud.getItemTxtArr[0].Text);

        // Rows are filled again from the top. With three rows, x1 to x3 come first, then x4 in row
        // 0 and x5 in row 1. Had x5 overtaken x4, row 0 would show the wrong amount.
        session.RunUntil(
            () => Registry.Hud.getItemTxtArr[1].Text.EndsWith($"x{lines + 2}[-]"),
            mostSeconds: 5
        );
        Assert.EndsWith($"x{lines + 1}[-]", Registry.Hud.getItemTxtArr[0].Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Words_about_a_place_that_is_out_of_sight_are_dropped_unless_the_plot_needs_them(bool isPlot)
    {
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("peopleA");
        session.Run(0.5f);
        var words = Registry.CurrentMap.PassingWords;
        bool isOutOfSight = false;
        // The condition is a function, so changing the variable later changes what the waiting
        // words are told about the place.
        words.AddChat([new("托比的床是空的。", Seconds: 3)], () => isOutOfSight, isPlot);
        session.Run(2);
        // During the fight the words are neither heard nor gone: they wait.
        Assert.Equal((false, false), (words.AreBeingHeard, words.IsIdle));

        isOutOfSight = true;
        session.Run(1);
        // The walker is still there. Words that the plot needs are now spoken in spite of the
        // fight, and others leave the queue.
        Assert.Equal((isPlot, !isPlot), (words.AreBeingHeard, words.IsIdle));

        isOutOfSight = false;
        walker.RemoveFromMap();
        // In the case without the plot the queue was empty a moment ago, yet the words have to be
        // heard once the place is in sight and the fight over. Being dropped is therefore not
        // final.
        session.RunUntil(() => words.AreBeingHeard, mostSeconds: 4);
    }

    [Fact]
    public void The_hint_at_the_exit_waits_for_a_scene_that_is_about_to_begin()
    {
        const string Hint = "进入前方下水道！";
        using var session = new Session(Account.Camp);
        var words = Registry.CurrentMap.PassingWords;
        session.RunUntil(() => words.IsIdle);
        // Holds the words up again at each frame, because a scene that waits asks repeatedly and
        // not just once.
        session.FrameTook += Wait;
        // A scene calls this method when it waits for the words to end
        words.HoldUp();
        words.AddHint(Hint, seconds: 2);
        session.Run(1);
        Assert.NotEqual(Hint, Registry.Hud.SpeechText.Text);

        // Once nobody holds the words up any longer, the hint has to come by itself: it was
        // delayed and not lost.
        session.FrameTook -= Wait;
        session.RunUntil(() => Registry.Hud.SpeechText.Text == Hint, mostSeconds: 6);

        void Wait(Work _) => words.HoldUp();
    }

    [Fact]
    public void The_hint_at_the_exit_goes_when_the_hero_walks_on()
    {
        const string Hint = "左边的洞穴出口似乎可以离开这里！";
        using var session = new Session(Account.Camp);
        var words = Registry.CurrentMap.PassingWords;
        session.RunUntil(() => words.IsIdle);
        // The time is far longer than the test, so if the hint goes, the hero's walk is the reason
        // and not the clock.
        words.AddHint(Hint, seconds: 60);
        session.RunUntil(() => IsHintThere());
        session.Run(8);
        Assert.True(IsHintThere());

        // Four units are enough to count as walking on, and the hint has to go within 0.2 seconds.
        Registry.Hero.setPlayerPos(
            Registry.Hero.Position + new System.Numerics.Vector2(4, 0),
            WhoComesAlong.All
        );
        session.Run(0.2f);
        Assert.False(IsHintThere());

        // The text alone would not do, as it can remain in a hidden label. The object around it
        // has to be active as well.
        static bool IsHintThere() =>
            Registry.Hud.SpeechText.Object.Parent!.Active && Registry.Hud.SpeechText.Text == Hint;
    }

    [Fact]
    public void The_hero_remarks_on_the_words_of_the_infected_once_and_after_the_fight()
    {
        const string Mutter = "借过，赶七点那班。",
            Thought = "他们什么都忘了";
        using var session = new Session(Account.Camp);
        var walker = new Arena(session).Release("peopleA");
        session.Run(0.5f);
        var words = Registry.CurrentMap.PassingWords;
        // Builds a place of its own under the current map, so the test does not depend on where
        // the map has such words.
        var place = new SceneObject(session.World, "mutter", Registry.CurrentMap.Object).Add<ShowAlertMsg>();
        place.barkKey = "peopleA_say_1";
        place.Speak();
        place.Speak();
        session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains(Mutter), mostSeconds: 3);
        // The fight is still on, so for eight seconds the hero must keep his thought to himself.
        session.Run(8);
        Assert.DoesNotContain(Thought, Registry.Hud.SpeechText.Text);

        walker.RemoveFromMap();
        session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains(Thought), mostSeconds: 4);
        session.RunUntil(() => words.IsIdle, mostSeconds: 8);
        // The thought has been spoken by now. Hearing the same words again, this time without a
        // fight, must not bring it back.
        place.Speak();
        session.RunUntil(() => words.IsIdle, mostSeconds: 6);
        Assert.DoesNotContain(Thought, Registry.Hud.SpeechText.Text);
    }

    [Theory]
    [InlineData(0.2f, true)]
    [InlineData(3, false)]
    public void The_banner_of_a_new_level_is_shown_again_after_a_long_scene_unless_the_player_has_read_it(
        float secondsSeen,
        bool isToldAgain
    )
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.updateExpBar(isLevelUp: true);
        session.Run(secondsSeen);
        Registry.Hud.playStory(StoryId.FirstForOwner);
        // The story is left unread for 25 seconds, so the scene outlasts the banner. Waiting
        // counts as well as being shown, because the scene is still on at the check.
        session.Run(25);
        Assert.Equal(isToldAgain, Registry.Hud.LevelUpBanner.IsShownOrWaits);
    }

    [Theory]
    [InlineData(StoryId.Quests, "daily_quests")]
    [InlineData(StoryId.Dispatch, "dispatch")]
    [InlineData(StoryId.Diary, "diary")]
    [InlineData(StoryId.LastArcheryCoach, "npc_quests")]
    [InlineData(StoryId.Forester, "npc_quests")]
    public void A_person_who_introduces_a_window_opens_it(int story, string layout)
    {
        using var session = new Session(Account.Mid);
        // A speaker is passed along because the window belongs to a person on the map.
        Registry.Hud.playStory(story, Somebody(session));
        ReadToTheEnd(session);
        session.Run(1);
        // The layout must be visible with everything above it, not just switched on itself.
        Assert.True(session.World.Interface.Layouts.Find(layout)!.ActiveInHierarchy);
    }

    [Fact]
    public void The_follower_at_the_first_post_can_stay_there_but_not_move_to_the_second()
    {
        using var session = new Session(Account.Mid);
        // The speaker's name tells the game which post he stands at. At the first one the button
        // for moving to the second must be dead.
        Registry.Hud.playStory(StoryId.PostCowboy, Somebody(session, FollowerPosts.First));
        Assert.False(Registry.Hud.storyUiCancelBtn.Usable);
        session.Tap(Registry.Hud.storyUiOkBtn);
        Assert.Equal("Cowboy", SaveUtil.LoadFollowerKey());
    }

    [Fact]
    public void A_follower_who_leaves_his_post_keeps_the_health_that_he_had()
    {
        using var session = new Session(Account.Mid);
        // The reference is kept because Registry.Follower changes when the cowboy takes the post,
        // and the health of the one who left is needed afterwards.
        var leaving = Registry.Follower!;
        leaving.changeHp(-20, showsGainInHud: false);
        leaving.changeHp(-20, showsGainInHud: false);
        FollowerPosts.Take(FollowerFight_All_Pb.Cowboy, isSecond: false);
        // Position of the health in the saved record, which holds its values as text.
        const int health = 1;
        Assert.Equal($"{leaving.curHp}", SaveUtil.getFollowerFightInfo(leaving.Who)[health]);
    }

    [Fact]
    public void The_policeman_hands_over_his_gun_and_is_gone_after_the_fire()
    {
        using var session = new Session(Account.New);
        var policeman = Registry.CurrentMap.Object.Subtree().First(o => o.Name == "dale");
        Registry.Hud.playStory(StoryId.Policeman, policeman);
        session.Press(Key.Space);
        // One press on Space has to lead to the second line, index 1, just as Enter does in
        // ReadToTheEnd.
        Assert.Equal(1, Registry.Hud.playStoryIdx);
        ReadToTheEnd(session);
        Assert.True(policeman.Child("fire")!.ActiveInHierarchy);

        var next = Somebody(session);
        Registry.Hud.playStory(StoryId.Quests, next);
        // The policeman leaves only after the next talk has begun. The new speaker must not be
        // cleared away with him.
        session.Run(5);
        Assert.Equal((false, true), (policeman.Active, next.Active));
        // A slot can be empty, hence the question mark before Item.
        Assert.Contains(session.Player.Weapons.Slots, weapon => weapon?.Item.Key == ItemKey.FirstPistol);
    }

    [Theory]
    [InlineData("storyUiOkBtn", true)]
    [InlineData("storyUiCancelBtn", false)]
    public void The_painter_offers_his_map_after_a_yes_and_goes_to_work_in_any_case(
        string answer,
        bool isOffered
    )
    {
        using var session = new Session(Account.Mid);
        var (painter, atWork) = (Somebody(session), Somebody(session));
        // Switched off first, so that finding him active later proves the change of places.
        atWork.Active = false;
        // Successor links the painter who talks to the one at work, who takes his place after the
        // talk.
        painter.Add(new M_Can_Talk { Successor = atWork });
        Registry.Hud.playStory(StoryId.Rainbow, painter);
        session.Tap(Registry.Hud.storyUiGoOnBtn);
        session.Tap(answer);
        // The first two values are the same for yes and no; only the window with the offer depends
        // on the answer.
        Assert.Equal(
            (false, true, isOffered),
            (painter.Active, atWork.Active, Registry.Hud.ConfirmWindow.Active)
        );
    }

    [Fact]
    public void The_cooks_dishes_are_on_the_bench_at_once_and_stay_there()
    {
        using var session = new Session(Account.Mid);
        const string burger = "food9",
            potato = "food10",
            soup = "water5";
        // The bench is copied before the story. Bench alone is evaluated anew at each use and
        // would already contain the new dishes.
        string[] expected = [.. Bench(), burger, potato, soup];
        Registry.Hud.playStory(StoryId.Cook, Somebody(session));
        ReadToTheEnd(session);
        // Both sides are sorted because the order on the bench does not matter. A dish listed
        // twice would still fail.
        Assert.Equal(expected.Order(), Bench().Order());
        session.Restart();
        Assert.Equal(expected.Order(), Bench().Order());

        static IEnumerable<string> Bench() =>
            Registry.ShelterWindows.uiMakeItemJsList.Select(row => row.RecipeRecord.item_key);
    }

    [Fact]
    public void Outside_a_rescue_the_twins_turn_into_two_monsters()
    {
        using var session = new Session(Account.Camp);
        // This name makes the speaker the twins; the default one would not do.
        var twins = Somebody(session, "p_shuang_bao_tai");
        Registry.Hud.playStory(StoryId.FirstStranded, twins);
        ReadToTheEnd(session);
        // Counts only monsters that are switched on, as the map may hold others ready.
        int brutes = Registry
            .CurrentMap!.Object.AllBelow<V_Monster>()
            .Count(m => m.IsSwitchedOn && m.BossKey.StartsWith("little_boss_bigmen"));
        Assert.Equal((false, 2), (twins.Active, brutes));
    }

    [Fact]
    public void When_a_note_is_closed_the_hero_makes_his_remark()
    {
        using var session = new Session(Account.Camp);
        // The HUD is moved aside first, as for a real note. Otherwise finding the fire key active
        // later would say nothing about the closing.
        Registry.Hud.MoveHudAside(showsFoodAndWater: false);
        Registry.Hud.openPaperMsg(
            "锅里有饭@#别吃",
            wordsAfter: "晚了。",
            wordSeconds: 3,
            V_Gameing_UI_Root.HandwrittenPaper
        );
        // In the text of a note @ stands for a new line and # for an indent, so "@#" becomes
        // "\n\t".
        Assert.Equal("锅里有饭\n\t别吃", Registry.Hud.paperMsgTxt.Text);
        session.Back();
        session.Run(0.2f);
        Assert.Equal(
            (false, true, "晚了。"),
            (Registry.Hud.NoteWindow.Active, Registry.Hud.FireKey.Active, Registry.Hud.SpeechText.Text)
        );
    }

    [Fact]
    public void Every_note_fits_on_its_paper()
    {
        using var session = new Session(Account.Camp);
        var notes = TextTable.Of("paper_notes");
        // Adds a text that starts with an indent to those of the table, so that this case is
        // tested whatever the table holds.
        foreach (string text in notes.Keys.Select(key => notes[key][0]["text"]).Append("#缩进"))
        {
            Registry.Hud.openPaperMsg(
                text,
                wordsAfter: "",
                wordSeconds: 0,
                V_Gameing_UI_Root.HandwrittenPaper
            );
            session.Run(Session.GlanceSeconds);
            // An empty result means that the inspection has found nothing to complain about in the
            // window.
            Assert.Empty(Inspection.Of(session, Registry.Hud.NoteWindow));
        }
    }

    [Fact]
    public void The_button_of_a_new_skill_is_pointed_out_and_then_works()
    {
        using var session = new Session(Account.New);
        Registry.Hud.playStory(StoryId.LandMineLesson, Somebody(session));
        ReadToTheEnd(session);
        session.Run(0.5f);
        // The key is drawn at three times its size to point it out, and two seconds later it must
        // be back at 1.
        Assert.Equal(3, Registry.Hud.MineKey.LocalScale.X);
        session.Run(2);
        session.Tap(Registry.Hud.MineKey);
        // The tap has used the skill, so the key is no longer ready. That shows that it worked and
        // was not just displayed.
        Assert.Equal(
            (1, false),
            (Registry.Hud.MineKey.LocalScale.X, Registry.Hud.MineKey.Get<SkillKey>().IsReady)
        );
    }
}
