/*
 * Checks meetings with people on the maps: survivors, followers, teachers and givers, and what
 * remains of a meeting if the hero dies or the player quits in the middle. Teller finds a person
 * by story number, Meet brings the hero there and returns once the story has begun, and Listen
 * plays on until it is over. Between the two a test may kill the hero or restart the session.
 * Persons are looked up anew after a restart, because the current map is then another one.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class MeetingTests
{
    /// <summary>
    /// Story numbers, compared with story_id of the talk points on a map.
    /// </summary>
    private const int MeetsMarlo = 24,
        MeetsQueen = 32,
        MeetsHengHeng = 33;

    private const string FirstDiary = "101",
        TalkQuest = "pass_daily_quest_10";

    private static Session In(int chapter) =>
        new(Account.Mid with { Map = chapter, Chapter = chapter, Difficulty = Difficulty.Normal });

    /// <summary>
    /// Null if nobody on the current map tells this story, which the tests use as proof that a
    /// person doesn't come back.
    /// </summary>
    private static M_Can_Talk? Teller(int story) =>
        Registry.CurrentMap.Object.AllBelow<M_Can_Talk>().FirstOrDefault(point => point.story_id == story);

    /// <summary>
    /// Needs a teller with a box on the current map, or it fails with a null reference. It returns
    /// while the story is still playing, so that the caller can interrupt it or listen to the end.
    /// </summary>
    private static void Meet(Session session, int story)
    {
        // A fight on the way could kill the hero or keep the talk from beginning.
        foreach (var fight in Registry.CurrentMap.Object.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        var hero = Registry.Hero;
        // The hero is moved only when his time in the dark is over.
        session.RunUntil(() => hero.SecondsLeftInDark == 0);
        hero.setPlayerPos(Teller(story)!.box!.Middle, WhoComesAlong.All);
        session.Run(0.2f);
        // Some talks wait for the talk key and others begin when the hero steps into the box, so
        // the key is tapped only if it is shown.
        if (Registry.Hud.TalkKey.Active)
            session.Tap(Registry.Hud.TalkKey);
        session.RunUntil(() => Registry.Hud.isPlayingStory);
    }

    private static void Listen(Session session) =>
        new TestPlayer(session).PlayUntil(() => !Registry.Hud.isPlayingStory);

    /// <summary>
    /// Right after the talk the box is disabled, so it can't be started twice. After the restart
    /// the name is among the shelter's survivors and the teller is missing from the map, which
    /// shows that the rescue was saved.
    /// </summary>
    [Theory]
    [InlineData(MapId.RingRoad, MeetsMarlo, "marlo")]
    [InlineData(MapId.Chinatown, MeetsQueen, "nv_wang")]
    [InlineData(MapId.HighWater, MeetsHengHeng, "heng_heng")]
    public void A_rare_survivor_is_rescued_once_and_moves_in(int chapter, int story, string name)
    {
        using var session = In(chapter);
        session.RunUntil(() => Registry.InControl != Guide.Scene);
        Meet(session, story);
        Listen(session);
        Assert.False(Teller(story)!.box!.Enabled);

        session.Restart();
        Assert.True(ShelterSurvivors.Has(name));
        Assert.Null(Teller(story));
    }

    /// <summary>
    /// Both cases restart the session; they differ in whether the hero has died before. The second
    /// Meet would fail if the interrupted talk had already removed the teller, and the last restart
    /// shows that a talk heard to its end does remove her or him.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_talk_that_was_interrupted_begins_anew_on_the_next_visit(bool dies)
    {
        using var session = In(MapId.RingRoad);
        session.RunUntil(() => Registry.InControl != Guide.Scene);
        Meet(session, MeetsMarlo);
        if (dies)
            Registry.Hero.playDead();
        session.Restart();
        // The map is asked for as well, since the hero need not be on it right after a restart.
        session.RunUntil(() => MapScenes.IsOn(MapId.RingRoad) && Registry.InControl != Guide.Scene);
        Meet(session, MeetsMarlo);
        Listen(session);
        session.Restart();
        Assert.Null(Teller(MeetsMarlo));
    }

    [Fact]
    public void Any_talk_counts_for_the_quest_to_talk_to_people()
    {
        using var session = new Session(Account.Mid);
        var quest = new PassQuestObj(
            GdeRootUtil.Needed<GDEPassQuestRootData>(TalkQuest),
            curProgress: 0,
            rewardTaken: 0
        );
        // The quest must be in the list before the talk. Its progress is read as soon as the story
        // has begun, so beginning a talk is enough to count.
        Registry.Account.SeasonQuests.dailyQuestList.Add(quest);
        Meet(session, StoryId.FirstForOwner);
        Assert.Equal((PassQuestKind.Talk, 1), (quest.Record.type, quest.curProgress));
    }

    /// <summary>
    /// The key is looked at three times: before the lesson, to prove that the account lacks the
    /// skill; right after the death, with no time in between; and after a restart, to prove that
    /// the skill was saved.
    /// </summary>
    [Theory]
    [InlineData(MapId.BrokenBridge, StoryId.LandMineLesson)]
    [InlineData(MapId.MillTown, StoryId.ShieldLesson)]
    public void A_hero_who_dies_while_he_learns_a_skill_keeps_it(int chapter, int story)
    {
        using var session = new Session(Account.Camp with { Level = 5, Map = chapter, Chapter = chapter });
        // A function and not a variable, so that the hud is read afresh at each call, also after
        // the restart.
        bool HasKey() =>
            (story == StoryId.LandMineLesson ? Registry.Hud.MineKey : Registry.Hud.btnSkill4).Active;
        Assert.False(HasKey());
        Meet(session, story);
        Registry.Hero.playDead();
        Assert.True(HasKey());
        session.Restart();
        Assert.True(HasKey());
    }

    [Fact]
    public void A_talk_at_the_start_of_a_chapter_waits_until_the_chapters_name_was_shown()
    {
        using var session = In(MapId.BrokenBridge);
        foreach (var fight in Registry.CurrentMap.Object.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        // Meet can't be used here: it returns only when the story plays, and the time before that
        // is what this test looks at.
        Registry.Hero.setPlayerPos(Teller(StoryId.FarmerJoins)!.box!.Middle, WhoComesAlong.All);
        session.RunUntil(() => Registry.Hud.mapNameBg.IsSeen);
        // Three seconds after the name has appeared the hero stands in the box and still no story
        // may play. When it does begin, the name must be gone.
        session.Run(3);
        Assert.False(Registry.Hud.isPlayingStory);
        session.RunUntil(() => Registry.Hud.isPlayingStory);
        Assert.False(Registry.Hud.mapNameBg.Object.Active);
    }

    /// <summary>
    /// Checks the same three values right after the death and again after a restart. The empty
    /// second place and the count of exactly one more survivor show that the farmer hasn't joined
    /// twice.
    /// </summary>
    [Fact]
    public void The_farmer_joins_a_hero_who_dies_during_their_talk()
    {
        using var session = new Session(
            Account.Camp with
            {
                Level = 5,
                Map = MapId.BrokenBridge,
                Chapter = MapId.BrokenBridge,
            }
        );
        int survivors = Registry.Account.Survivors;
        Meet(session, StoryId.FarmerJoins);
        Registry.Hero.playDead();
        AssertHasJoined();
        session.Restart();
        AssertHasJoined();

        void AssertHasJoined() =>
            Assert.Equal(
                (FollowerFight_All_Pb.Farmer, null, survivors + 1),
                (Registry.Follower?.Who, Registry.SecondFollower?.Who, Registry.Account.Survivors)
            );
    }

    [Fact]
    public void A_promised_survivor_waits_in_every_chapter_with_a_boss()
    {
        using var session = new Session(Account.Late);
        // Survivors go back to 0 in each round, and the promised map is set before the journey
        // there, so the 1 at the end of a round comes from this chapter alone.
        foreach (int chapter in Enumerable.Range(1, Consts.LastChapter).Where(ChapterLooks.HasBoss))
        {
            (Registry.Account.Survivors, Registry.MapOfSureSurvivor) = (0, chapter);
            Registry.Hud.goToMap(
                chapter,
                chapter == MapId.FirstChapter ? Player_in_area_id.area1 : Player_in_area_id.area0
            );
            // The scene is asked for too, because arrival and free hands may also be true on the
            // map he is leaving.
            session.RunUntil(() =>
                Registry.MapScene == MapScenes.Of(chapter)
                && Entrance.HasArrived
                && Registry.InControl != Guide.Scene
            );
            // Fails if no survivor is there and also if there are two.
            var waiting = Assert.Single(Registry.CurrentMap.survivor_arr, survivor => survivor.Active);

            Meet(session, waiting.Get<M_Can_Talk>().story_id);
            Listen(session);
            // The chapter stands on both sides so that a failure tells which one it was.
            Assert.Equal((chapter, 1, false), (chapter, Registry.Account.Survivors, waiting.Active));
        }
    }

    /// <summary>
    /// The first attempt to leave must start a story, and the journey follows once it has been
    /// heard. On the second visit the way out has to work at once.
    /// </summary>
    [Fact]
    public void Nobody_leaves_the_carrier_before_Annas_call()
    {
        using var session = In(MapId.Carrier);
        session.RunUntil(() => Registry.InControl != Guide.Scene);
        Assert.True(TriesToLeave());
        Assert.Contains("十二路", Registry.Hud.storyUiTxt.Text);
        Listen(session);
        session.RunUntil(() => !MapScenes.IsOn(MapId.Carrier));

        Registry.Hud.goToMap(MapId.Carrier, Player_in_area_id.area0);
        session.RunUntil(() =>
            MapScenes.IsOn(MapId.Carrier) && Entrance.HasArrived && Registry.InControl != Guide.Scene
        );
        Assert.False(TriesToLeave());

        // Puts the hero at the way out and waits for whatever comes first, a story or a change of
        // map. True means that a story has held him back.
        bool TriesToLeave()
        {
            Registry.Hero.setPlayerPos(V_Go_Next_Map.OfMap!.Position, WhoComesAlong.All);
            session.RunUntil(() => Registry.Hud.isPlayingStory || Registry.IsMapChanging);
            return Registry.Hud.isPlayingStory;
        }
    }

    /// <summary>
    /// One dog more than before, after an interrupted talk and a complete one, means that it was
    /// neither lost by quitting nor given twice.
    /// </summary>
    [Fact]
    public void The_dog_waits_for_a_player_who_quits_before_he_has_taken_it()
    {
        using var session = In(MapId.BrokenBridge);
        int Dogs() => session.Player.Bag.getItemCount(PetKey.First);
        int before = Dogs();
        Meet(session, StoryId.Dog);
        session.Restart();

        Meet(session, StoryId.Dog);
        Listen(session);
        session.Restart();
        Assert.Equal(before + 1, Dogs());
        Assert.Null(Teller(StoryId.Dog));
    }

    [Theory]
    [InlineData(MapId.BrokenBridge, StoryId.Dog)]
    [InlineData(MapId.BoneGallery, StoryId.CandleKeeper)]
    [InlineData(MapId.MinePit, StoryId.Escort)]
    public void A_new_follower_waits_for_a_hero_who_has_died_during_their_talk(int chapter, int story)
    {
        using var session = In(chapter);
        session.RunUntil(() => Registry.InControl != Guide.Scene);
        // Two deaths show that the follower waits more than once.
        for (int deaths = 0; deaths < 2; deaths++)
        {
            Meet(session, story);
            Registry.Hero.playDead();
            // Plays on until the hero lives again and the fire window is shown, since Meet needs a
            // living hero.
            new TestPlayer(session).PlayUntil(() => !Registry.IsPlayerDead && session.IsShown("UI_FIRE"));
        }
        Meet(session, story);
        Listen(session);
        Assert.False(Teller(story)!.Object.Active);
    }

    /// <summary>
    /// The pistol must be in the bag and the tape gone right after the death, with no time run in
    /// between.
    /// </summary>
    [Fact]
    public void A_hero_who_dies_while_the_policeman_talks_still_gets_the_pistol()
    {
        using var session = new Session(Account.New);
        Meet(session, StoryId.Policeman);
        var tape = Teller(StoryId.Policeman)!.Object.Child("ob")!;
        Assert.True(tape.Active);
        Registry.Hero.playDead();
        Assert.Equal((1, false), (session.Player.Bag.getItemCount(ItemKey.FirstPistol), tape.Active));
    }

    [Fact]
    public void A_player_who_has_missed_the_diary_on_his_way_has_it_in_the_camp()
    {
        using var session = new Session(Account.New);
        // Sends a new account on as if its next chapter were the mine, so that the hero reaches
        // the camp without having picked up the diary.
        session.Player.NextChapter = MapId.MinePit;
        Registry.Hud.goToMap(MapId.Camp, Player_in_area_id.area0);
        session.RunUntil(() => Registry.Player.KnowsCamp);
        Assert.True(Registry.RewardWindows.DiaryKey.Parent!.Active);
        session.Restart();
        Assert.Equal(
            (true, FirstDiary),
            (Registry.RewardWindows.DiaryKey.Parent!.Active, SaveUtil.getUnlockDiary())
        );
    }
}
