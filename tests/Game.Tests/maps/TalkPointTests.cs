/*
 * Checks when a talk point starts its story, offers the talk key or holds back, and how points
 * change with progress and skins. Put sets a point with a zone of its own near the hero and runs
 * the game briefly so that the zone is noticed; Story builds the points that tell a story. Other
 * tests use points that the map already has. Results are read from Registry.Hud, from the saved
 * data or from the point itself, and some tests restart the session to see what lasts.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class TalkPointTests
{
    /// <summary>
    /// Two stories that wait for the key unless a key for telling them once is set, so a test can
    /// tell by the id which point has answered.
    /// </summary>
    private const int OneStory = 8,
        AnotherStory = 9;
    /// <summary>
    /// The look's number is also written out in the key "skin_{group}_7_1" below, so the two must
    /// change together.
    /// </summary>
    private const int UltimateLook = 7;

    /// <summary>Begins a game and waits until the name of the place has gone.</summary>
    private static Session AfterArrival()
    {
        var session = new Session(Account.Mid);
        session.RunUntil(() => !V_Gameing_UI_Root.IsPlaceBeingNamed);
        return session;
    }

    /// <summary>
    /// The zone is 1 by 1, so a point up to about 0.4 to the east or west still covers the hero's
    /// feet. The short run lets the game notice that he is inside; without it the checks would come
    /// too early.
    /// </summary>
    private static M_Can_Talk Put(Session session, M_Can_Talk point, float east = 0)
    {
        var place = new SceneObject(session.World, "point")
        {
            Position = Registry.Hero.getFootPos() + new Vector2(east, 0),
        };
        place.Add(new Collider { Layer = "zone", Size = new(1, 1) });
        place.Add(point);
        session.Run(0.2f);
        return point;
    }

    /// <summary>
    /// The default of once is the text "null", not a null reference, and it marks a story without
    /// such a key: story 8 waits for the talk key with "null" but begins at once with "m2_s4".
    /// </summary>
    private static M_Can_Talk Story(int id, string once = "null") =>
        new()
        {
            talkType = m_can_talk_type.story_talk,
            story_id = id,
            lifeCanShowOnceKey = once,
        };

    [Theory]
    [InlineData(StoryId.LandMineLesson, "null", true, false)]
    [InlineData(OneStory, "m2_s4", true, false)] // a story that is told only once begins without the key
    [InlineData(OneStory, "null", false, true)]
    [InlineData(0, "null", false, false)]
    public void A_story_begins_by_itself_or_waits_for_the_key(int id, string once, bool plays, bool offersKey)
    {
        using var session = AfterArrival();
        Put(session, Story(id, once));
        // Checks both values together: a story that plays offers no key, and id 0 does neither.
        Assert.Equal((plays, offersKey), (Registry.Hud.isPlayingStory, Registry.Hud.TalkKey.Active));
    }

    [Fact]
    public void The_talk_button_stays_while_the_hero_walks_between_two_zones_of_one_talk_point()
    {
        using var session = new Session(Account.Mid);
        var point = Put(session, Story(OneStory));
        var other = new SceneObject(session.World, "other_zone")
        {
            Position = point.Position + new Vector2(1.1f, 0),
        };
        other.Add(new Collider { Layer = "zone", Size = new(1, 1) });
        // This second zone has no story of its own but hands the hero's presence on to the point.
        other.Add(new M_Can_Talk_Children { m_Can_Talk = point });
        // The zones end at 0.5 and begin at 0.6, so at 0.55 the hero's position is in the gap, and
        // the key must survive it in both directions. At -3 he is outside both.
        foreach (
            var (east, hasKey) in ((float, bool)[])
                [(0.55f, true), (1.1f, true), (0.55f, true), (0, true), (-3, false)]
        )
        {
            Registry.Hero.Position = point.Position + new Vector2(east, 0);
            session.Run(0.2f);
            Assert.Equal(hasKey, Registry.Hud.TalkKey.Active);
        }
    }

    [Fact]
    public void No_talk_begins_under_an_open_offer_and_no_offer_opens_over_a_talk()
    {
        using var session = AfterArrival();
        // The offer is opened before the point is put down, so the hero enters the zone while the
        // window is open.
        Registry.Hud.PackAndSaleWindows.openFirstCharge();
        Put(session, Story(StoryId.LandMineLesson));
        Assert.False(Registry.Hud.isPlayingStory);

        session.Back();
        session.Run(0.2f);
        // Control is handed to the player by hand, so that it is the running story that holds the
        // offer back and not the question of who is in control.
        Registry.InControl = Guide.Player;
        Registry.RewardWindows.SuggestPackOrGuide();
        Assert.Equal((true, false), (Registry.Hud.isPlayingStory, Registry.Hud.IsAsideForWindow));
    }

    [Fact]
    public void No_talk_begins_in_a_fight_but_a_talk_that_begins_by_itself_follows_after_the_fight()
    {
        using var session = new Session(Account.Mid);
        var arena = new Arena(session) { Level = 1 };
        var hero = Registry.Hero;
        CloseGround(session.World, hero.getFootPos()); // the hero stands on ground that no enemy can reach, as beside a car
        arena.Release("peopleA");
        session.Run(0.2f);
        var mines = Put(session, Story(StoryId.LandMineLesson), east: -0.4f);
        Assert.False(Registry.Hud.isPlayingStory);
        // This point would offer its talk outside a fight. Tapping the key here must bring up the
        // toast instead of the story.
        Put(session, Story(OneStory));
        session.Tap(Registry.Hud.TalkKey);
        session.Frame();
        Assert.Equal((false, "打完再聊"), (Registry.Hud.isPlayingStory, Registry.Hud.ToastText.Text));

        // The hero leaves the closed ground, 0.6 wide, and the zone of the mines, 1 wide, so that
        // the enemies can get at him and the fight can end.
        hero.Position = mines.Position + new Vector2(2.4f, 0);
        new TestPlayer(session) { WalksOn = false }.PlayUntil(() =>
            !Registry.Monsters.Exists(one => !one.isDead)
        );
        // Asks for the story's id, since the talk refused above must not be the one that follows.
        session.RunUntil(() => Registry.Hud.curStoryId == StoryId.LandMineLesson, mostSeconds: 6);
    }

    [Fact]
    public void A_talk_begins_after_a_while_even_if_the_fight_does_not_end()
    {
        using var session = new Session(Account.Late);
        new Arena(session) { Level = 1 }.Release("peopleA");
        session.Run(0.2f);
        // Nobody fights in this test, so the enemies stay and only the passing of time can let the
        // story begin.
        Put(session, Story(StoryId.LandMineLesson));
        Assert.False(Registry.Hud.isPlayingStory);
        session.RunUntil(() => Registry.Hud.isPlayingStory, mostSeconds: 70);
    }

    [Theory]
    [InlineData(Key.D, AnotherStory)]
    [InlineData(Key.A, OneStory)]
    public void The_later_of_two_overlapping_zones_has_the_talk_button_until_the_hero_leaves_it(
        Key way,
        int story
    )
    {
        using var session = new Session(Account.Mid);
        // The tuple is evaluated from left to right, so the eastern point is put down second. The
        // zones reach from -0.9 to 0.1 and from -0.1 to 0.9, and the hero at 0 stands in both.
        var (first, later) = (
            Put(session, Story(OneStory), east: -0.4f),
            Put(session, Story(AnotherStory), east: 0.4f)
        );
        session.Press(way, seconds: 0.2f);
        // A short step must take him out of just one zone: D leaves the first and A the later. If
        // his speed or the zones change, this check fails before the one that matters.
        Assert.Equal((story == OneStory, story == AnotherStory), (first.isInArea, later.isInArea));
        session.Tap(Registry.Hud.TalkKey);
        session.Frame();
        Assert.Equal(story, Registry.Hud.curStoryId);
    }

    [Fact]
    public void A_note_can_be_read_again()
    {
        using var session = new Session(Account.Mid);
        var note = Put(session, new() { talkType = m_can_talk_type.msg_paper });
        note.Object.Add(new M_Paper_Msg { msg = "雨停了" });
        // The second pass shows that reading doesn't use the note up and that closing it leaves
        // the key working.
        for (int i = 0; i < 2; i++)
        {
            session.Tap(Registry.Hud.TalkKey);
            session.Run(0.5f);
            Assert.True(Registry.Hud.NoteWindow.Active);
            session.Back();
            session.Run(0.5f);
            Assert.False(Registry.Hud.NoteWindow.Active);
        }
    }

    [Fact]
    public void A_diary_is_found_once()
    {
        const int story = 109;
        using var session = new Session(Account.Mid);
        new TestPlayer(session).WalkTo(Diary()!.Position);
        // The restart shows that the find was saved and doesn't live only in the running scene.
        session.Restart();
        // Splitting compares whole entries, so an id such as 1109 wouldn't pass for 109.
        Assert.Contains($"{story}", SaveUtil.getUnlockDiary().Split('|'));
        Assert.Null(Diary());

        // Searches the current map at each call, because the restart puts a new scene in place of
        // the old.
        static M_Can_Talk? Diary() =>
            Registry.CurrentMap.Object.AllBelow<M_Can_Talk>().FirstOrDefault(point => point.story_id == story);
    }

    [Fact]
    public void The_priests_story_opens_his_list_of_quests_for_good()
    {
        // The list of opened systems is cut down to those of the camp and baseCity, so that the
        // priest still has his story to tell.
        using var session = new Session(
            Account.Mid with
            {
                Systems = [.. Account.Camp.Systems, System_Name_All.baseCity],
            }
        );
        Assert.Equal(m_can_talk_type.system_repair, session.TalkPoint(System_Name_All.science).talkType);
        session.Talk(System_Name_All.quest);
        // A story has several pages, so the button is tapped until it has ended.
        while (Registry.Hud.isPlayingStory)
            session.Tap(Registry.Hud.storyUiGoOnBtn);
        Assert.Equal(m_can_talk_type.system_use, session.TalkPoint(System_Name_All.quest).talkType);

        session.Restart();
        var points = Registry.CurrentMap.Object.AllBelow<M_Can_Talk>();
        // Exactly one point for quests may stand after the restart; the one that tells the story
        // must not appear beside the one that opens the list.
        var standing = Assert.Single(
            points,
            point => point is { IsSwitchedOn: true, Facility: System_Name_All.quest }
        );
        Assert.Equal(m_can_talk_type.system_use, standing.talkType);
    }

    /// <summary>The ultimate skin stands at the place of the last ordinary skin.</summary>
    [Theory]
    [InlineData(System_Name_All.shop, SkinGroup.Shop, UltimateLook, 4, "shop_4(Clone)")]
    [InlineData(System_Name_All.science, SkinGroup.Science, 2, 2, "Science_2(Clone)")]
    [InlineData(System_Name_All.mail, SkinGroup.LetterBox, UltimateLook, 5, "look")]
    public void A_new_skin_of_a_facility_is_seen_at_once(
        System_Name_All system,
        int group,
        int number,
        int place,
        string child
    )
    {
        using var session = new Session(Account.Mid);
        var point = session.TalkPoint(system);
        var skins = Registry.Account.Skins;
        // Writes the skin straight into the account. Number 2 of a group gives the key
        // "skin_{group}_2", while the ultimate look has the longer form.
        skins.curSkinBaseDict[group] =
        [
            GdeRootUtil.Needed<GDESkinRootData>(
                number == UltimateLook ? $"skin_{group}_7_1" : $"skin_{group}_{number}"
            ),
        ];
        // No frame runs between this call and the checks, so the look has to change within the
        // call itself.
        Map_999_skin_main.Here!.updateSkinNow(group);

        // Single also proves that the former look is switched off; two visible looks would fail
        // here.
        var look = Assert.Single(
            point.Object.AllBelow<Sprite>(),
            sprite => sprite.IsSwitchedOn && sprite.Art.Contains("looks#")
        );
        Assert.Equal((point.getCurSkinParentObj(place), child), (look.Object.Parent, look.Object.Name));
        Assert.Equal(number == UltimateLook, point.skin_top_shine!.Active);
    }

    /// <summary>
    /// Puts an obstacle for path finding under the given spot, with a zone as large as a car's
    /// footprint. It stays until the session ends.
    /// </summary>
    private static void CloseGround(World world, Vector2 at)
    {
        var car = world.Scenes.Make("car");
        car.Position = at;
        car.Add(new Collider { Layer = "zone", Size = new(0.6f, 0.4f) });
        car.Add<PathObstacle>();
    }
}
