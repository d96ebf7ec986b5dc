/*
 * Plays stretches of the game in a simulated session and checks what must hold when the hero
 * passes from one map to another: memory let go, floor state, music, steps, cave sounds, survival
 * and the clock. A test opens a session on a prepared account, acts through the hud, keys or
 * sounds, lets simulated time run, then reads the static Registry or the session's world. The
 * memory test leaves whatever touches map objects to helpers that hand back only weak references
 * or strings.
 */
using System.Runtime.CompilerServices;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class JourneyTests
{
    /// <summary>
    /// Makes two journeys in one session, first to the subway and then on to the shelter, so the
    /// second round examines the map that the first one loaded. A fight comes first if the map to
    /// be left is a chapter, so that monsters and what refers to them are among the things to be
    /// let go.
    /// </summary>
    [Fact]
    public void Nothing_of_a_map_stays_in_memory_after_the_hero_has_left_it()
    {
        using var session = new Session(Account.Mid);
        foreach (int next in (int[])[MapId.LastSubway, MapId.Shelter])
        {
            session.Press(Key.Space, seconds: 2);
            if (MapId.IsChapter(session.Player.getCurMapId()))
                FightUntilSomebodyLeapsAtHim(session);
            // Must be taken before the journey, while the old map is still the current one.
            var parts = PartsOfMap(session.World);
            Registry.Hud.goToMap(next, Player_in_area_id.area0);
            session.RunUntil(() => !Registry.IsMapChanging);
            // Whatever lets go of the old map within a second after the change passes the test;
            // what holds on longer is reported.
            session.Run(1);
            GC.Collect();
            Assert.Equal([], StillHeld(parts));
        }
    }

    /// <summary>
    /// The first assertion matters: without proof that the flag was set on the train, the last one
    /// would also pass if the hero had never stood on a narrow floor.
    /// </summary>
    [Fact]
    public void A_floor_no_longer_counts_as_narrow_after_the_hero_has_left_it()
    {
        using var session = new Session(Account.Mid with { Map = MapId.PrisonTrain });
        var narrow = Registry.CurrentMap.Object.FindBelow<M_Drop_Control>()!;
        Registry.Hero.setPlayerPos(narrow.Object.Get<Collider>().Middle, WhoComesAlong.Nobody);
        session.Run(0.5f);
        Assert.True(Registry.IsFloorNarrow);
        Registry.Hud.GoHome(HomeKind.Shelter);
        session.RunUntil(() => !Registry.IsMapChanging);
        Assert.False(Registry.IsFloorNarrow);
    }

    /// <summary>
    /// The boss music starts before the test has let any time run, and five seconds follow in which
    /// the map's own music could take its place.
    /// </summary>
    [Fact]
    public void Music_that_begins_right_after_the_heros_arrival_is_not_replaced_by_the_maps_own_music()
    {
        const string Boss = "game_bg_14_loop";
        using var session = new Session(Account.Mid with { Map = MapId.LastSubway });
        Audio_Util.PlayMusic(Boss, volume: 1);
        session.Run(5);
        Assert.Equal(Boss, session.World.Sounds.MusicName);
    }

    /// <summary>One sound holds four footsteps, which are 0.17 s apart.</summary>
    [Theory]
    [InlineData(MapId.BrokenBridge, "step_road")]
    [InlineData(MapId.MinePit, "playerMove1")]
    public void Steps_sound_like_the_floor_under_the_hero(int map, string sound)
    {
        // Four steps 0.17 s apart fill 0.68 s, so sounds that follow each other closely begin at
        // 0, 0.68 and 1.36 s: three in two seconds. The limit of four leaves room for one more.
        const int mostSoundsInTwoSeconds = 4;
        using var session = new Session(Account.Mid with { Map = map });
        // The voices are looked at before each frame, so one sound is seen many times; the set
        // keeps it once. The use count is part of the entry so that a voice which is used again
        // counts as a new sound.
        HashSet<(string Name, Voice, int)> begun = [];
        session.BeforeFrame += () =>
            begun.UnionWith(
                session
                    .World.Sounds.Voices.Where(voice => voice is TakeVoice { Kind.Name: "step" })
                    .Select(voice => (voice.Name, voice, voice.UseCount))
            );
        session.Press(Key.D, seconds: 2);
        // This passes on an empty set too, so it is the lower bound of 1 below that proves steps
        // were heard.
        Assert.All(begun, step => Assert.Equal(sound, step.Name));
        Assert.InRange(begun.Count, 1, mostSoundsInTwoSeconds);
    }

    [Fact]
    public void The_drips_of_a_cave_are_not_heard_at_home()
    {
        const string Drips = "around_shui_di";
        using var session = new Session(Account.Mid with { Map = MapId.MinePit });
        // Waits for the drips to begin, since their silence at home would prove nothing if they
        // had never been heard.
        session.RunUntil(() => Audio_Util.IsPlaying(Drips));
        Registry.Hud.GoHome(HomeKind.Shelter);
        session.Run(15);
        Assert.False(Audio_Util.IsPlaying(Drips));
    }

    /// <summary>
    /// Deals damage of the hero's full health before each frame for as long as the loading screen
    /// is up. The blows end with the screen, so a dead hero afterwards can only have died behind
    /// it.
    /// </summary>
    [Fact]
    public void The_hero_cannot_die_behind_the_loading_screen()
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.goToMap(MapId.LastSubway, Player_in_area_id.area0);
        session.BeforeFrame += () =>
        {
            if (Registry.Hud.LoadingScreen.Active)
                Registry.Hero.HitBody.hurt(
                    attacker: null,
                    HurtType.AnySkill,
                    new DamageObj(HitKind.Skill, session.Player.maxHp)
                );
        };
        session.RunUntil(() => !Registry.Hud.LoadingScreen.Active);
        Assert.False(Registry.IsPlayerDead);
    }

    /// <summary>
    /// The journey home starts while the pause menu is open. Arrival shows that the pause didn't
    /// hold it up, and a clock scale of 1 that time runs at its usual pace again.
    /// </summary>
    [Fact]
    public void A_run_whose_time_is_up_just_as_the_player_pauses_still_leads_home()
    {
        using var session = new Session(Account.Mid with { Map = MapId.LastSubway });
        session.Run(4); // the pause menu can't be opened during the first seconds
        session.Back();
        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        session.Run(5);
        Assert.True(Entrance.HasArrived);
        Assert.Equal(1, session.World.Clock.Scale);
    }

    // The following are separate methods, since variables of the test would keep the map in memory

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void FightUntilSomebodyLeapsAtHim(Session session) =>
        new TestPlayer(session) { UsesSkills = false }.PlayUntil(static () =>
            Registry.Monsters.Any(static monster => monster.ComesBy != null)
        );

    /// <summary>
    /// The collection expression runs the query before the method returns, so no unfinished query
    /// that refers to the map outlives the call.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<WeakReference> PartsOfMap(World world) =>
        [
            .. Registry
                .CurrentMap!.Object.Subtree()
                .Concat<object>(world.Paths.Grounds)
                .Select(part => new WeakReference(part)),
        ];

    /// <summary>
    /// A collected target is null and matches neither pattern. A scene object counts only if it no
    /// longer exists in the scene, so one that lives on after the journey is no leak, while a path
    /// ground counts whenever it can still be reached. The result is text, so that the caller holds
    /// none of the objects.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static string[] StillHeld(List<WeakReference> parts) =>
        [
            .. parts
                .Select(part => part.Target)
                .Where(part => part is SceneObject { Exists: false } or PathGround)
                .Select(part => $"{part}"),
        ];
}
