/*
 * Checks the words a player comes across on the maps, such as notes, passing remarks, diaries and
 * the memories of the dead, and also the way through a house with several floors. Most tests start
 * in Chinatown, find a note or speaker by its path below the map object, set it off and let the
 * session run until the expected line is there. Where a test ends with such a wait, reaching the
 * line is the check.
 */
using System.Xml.Linq;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class MapWordTests
{
    private static SceneObject Map => Registry.CurrentMap.Object;

    private static Session InChinatown() =>
        new(
            Account.Mid with
            {
                Difficulty = Difficulty.Normal,
                Map = MapId.Chinatown,
                Chapter = MapId.Chinatown,
            }
        );

    [Fact]
    public void A_player_finds_his_way_through_a_house_with_several_floors()
    {
        using var session = new Session(Account.Mid);
        // Has to come before the journey, which then leads to this scene in place of Chinatown's
        // own.
        session.World.Scenes.Substitute(MapScenes.Of(MapId.Chinatown), "proving_ways");
        Registry.Hud.goToMap(MapId.Chinatown, Player_in_area_id.area0);
        session.RunUntil(() => Entrance.HasArrived);
        var dusk = session.World.Lights.AmbientLight;
        var player = new TestPlayer(session);
        HashSet<string> met = [];

        // The condition is also a probe: whenever it is asked, it notes the living monsters
        // together with the room the hero is in, and then tells whether he has reached the next
        // area.
        player.PlayUntil(() =>
        {
            met.UnionWith(TestPlayer.Living.Select(monster => $"{monster.Kind} {Registry.PlayersRoom?.Name}"));
            return session.Player.getCurAreaId() == Player_in_area_id.area1;
        });
        session.Run(3);

        // "dog " ends with a space because the hero was in no room when he met it, and a missing
        // name adds nothing to the text. The set has no order of its own, hence the sorting.
        Assert.Equal(["dog ", "worker home_level_2"], met.Order());
        Assert.False(Registry.IsInHouse);
        Assert.False(Map.Child("normal_map/exhibit")!.Active);
        Assert.NotEqual(dusk, session.World.Lights.AmbientLight);
    }

    [Fact]
    public void Notes_and_spoken_lines_on_a_map_have_their_texts()
    {
        using var session = InChinatown();

        session.Talk(Map.Child("normal_map/map11_note_2")!.Get<M_Can_Talk>());
        Assert.StartsWith("阿公说灯笼不卖了", Registry.Hud.paperMsgTxt.Text);
        session.Back();
        // The hero's remark is awaited after the step back from the note.
        session.RunUntil(() => Registry.Hud.SpeechText.Text == "阿公是明白人。");

        foreach (var fight in Map.AllBelow<SpawnArea>())
            fight.Object.Active = false; // a hero who dies in a fight would hear nothing more
        Registry.Hero.setPlayerPos(Map.Child("normal_map/map11_event_1")!.Position, WhoComesAlong.All);
        session.RunUntil(() => Registry.Hud.SpeechText.Text.Contains("前头有条龙，绕着走"));
        session.RunUntil(() => Registry.Hud.SpeechText.Text == "它堵着路呢，大娘。");

        var diary = Map.Child("normal_map/book_107")!;
        Registry.Hero.setPlayerPos(diary.Position, WhoComesAlong.All);
        session.RunUntil(() => !diary.Active);
    }

    /// <summary>
    /// Compares sorted lists and not sets, so a memory that lies at two places fails the test just
    /// like one that lies nowhere or a key without a text. The places are read from the scene files
    /// themselves, so no map has to be played.
    /// </summary>
    [Fact]
    public void Each_dead_persons_memory_is_told_at_exactly_one_place_on_the_maps()
    {
        const string Memories = "exp_say_";
        using var game = new TestGame();
        var lying = Directory
            .GetFiles(Path.Combine(TestGame.Content, "scenes"), "chapter_*.xml")
            .SelectMany(map => XElement.Load(map).Descendants("com").Attributes("barkKey"))
            .Select(key => key.Value)
            .Where(key => key.StartsWith(Memories));
        Assert.Equal(TextTable.Of("barks").Keys.Where(key => key.StartsWith(Memories)).Order(), lying.Order());
    }

    /// <summary>
    /// The first talk is played until its last line has come and no passing words are left. The
    /// second is cut off by the death flag before any time has run, so it must not count as heard.
    /// </summary>
    [Fact]
    public void After_a_death_the_hero_hears_only_what_he_had_not_heard_to_the_end()
    {
        using var session = InChinatown();
        ShowAlertMsg heard = Map.Child("normal_map/map11_event_1")!.Get<ShowAlertMsg>(),
            cutShort = Map.Child("normal_map/boss/talk")!.Get<ShowAlertMsg>();
        heard.Speak();
        session.RunUntil(() => StoryTests.IsWaitedFor("它堵着路呢，大娘。"));
        session.RunUntil(() => Registry.CurrentMap.PassingWords.IsIdle);
        cutShort.Speak();
        Registry.IsPlayerDead = true;
        session.Run(5);
        Assert.Equal((true, false), (heard.isSayEnd, cutShort.isSayEnd));
    }

    /// <summary>
    /// Both are set off with no time in between, and their lines are awaited in the order of the
    /// calls.
    /// </summary>
    [Fact]
    public void A_speaker_waits_until_the_others_have_finished()
    {
        using var session = InChinatown();
        Map.Child("normal_map/map11_event_1")!.Get<ShowAlertMsg>().Speak();
        Map.Child("normal_map/boss/talk")!.Get<ShowAlertMsg>().Speak();
        session.RunUntil(() => StoryTests.IsWaitedFor("它堵着路呢，大娘。"));
        session.RunUntil(() => StoryTests.IsWaitedFor("谁也没撒手吧？"));
    }

    /// <summary>
    /// Opens four notes half a second apart, one of them twice. The wait is measured from the last
    /// one: under 1 s would mean that no remark was waited for, over 4 s that remarks had piled up.
    /// </summary>
    [Fact]
    public void After_several_notes_a_scene_waits_only_for_the_heros_remark_on_the_last_one()
    {
        using var session = InChinatown();
        var words = Registry.CurrentMap.PassingWords;
        foreach (string note in (string[])["map11_note_2", "map11_note_1", "map11_note_2", "map11_note_3"])
        {
            Map.Child($"normal_map/{note}")!.Get<M_Paper_Msg>().openPaperMsg();
            session.Back();
            session.Run(0.5f);
        }
        float since = session.World.Clock.RealNow;
        session.RunUntil(() => !words.HoldUp());
        Assert.InRange(session.World.Clock.RealNow - since, 1, 4);
    }
}
