/*
 * Checks talks and story scenes that a player must not miss: they wait for a fight to end, catch
 * up with a hero who has run past, and play again if he quits halfway. ComeTo loads a map by way
 * of the camp, switches its fights off and waits for silence. Tests then put the hero near a
 * trigger and watch isPlayingStory and who has control. Where a test needs a fight, it spawns a
 * monster itself or uses the boss.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class UnmissableTalkTests : ModeMap
{
    private static readonly Vector2 Street = new(17, 5.4f),
        FarDownTheStreet = new(26, 5.4f);

    /// <summary>
    /// Single throws if the map holds no such letter or more than one.
    /// </summary>
    private static M_Can_Talk Letter =>
        Map.AllBelow<M_Can_Talk>().Single(point => point.talk == "map4_letter");

    private void ComeToTown()
    {
        ComeTo(MapId.MillTown);
        Registry.Hero.setPlayerPos(Street, WhoComesAlong.All);
    }

    private void ComeTo(int map)
    {
        // Going through the camp makes this a fresh arrival even when the hero is already on the
        // map.
        Travel(MapId.Camp);
        Travel(map);
        Session.RunUntil(() => MapScenes.IsOn(map));
        foreach (var fight in Map.AllBelow<SpawnArea>())
            fight.Object.Active = false;
        // The map's own passing words must be over, or they would mix with a line that a test
        // adds.
        Session.RunUntil(() => Registry.CurrentMap.PassingWords.IsIdle);
    }

    [Fact]
    public void A_hero_who_runs_past_an_important_talk_is_brought_back_to_hear_it()
    {
        ComeToTown();
        Registry.CurrentMap.PassingWords.Add(new PassingWords.Line("借过。", Seconds: 4));
        Session.Run(1);
        var hero = Registry.Hero;
        hero.EnterMech();
        hero.openSkillBlockEffect(shareOfHealth: 1);
        Tester.WalkTo(FarDownTheStreet, until: () => Registry.InControl == Guide.Scene);
        // The passing line lasts 4 seconds and is still shown; the talk may begin after it, not
        // over it.
        Assert.Equal((false, "借过。"), (Registry.Hud.isPlayingStory, Registry.Hud.SpeechText.Text));

        Session.RunUntil(() => Registry.Hud.isPlayingStory);
        // Mech and shield were put on above to show that both are gone when the talk begins.
        Assert.False(hero.IsMech || hero.SkillShieldEffect.Active);
        Assert.InRange(Vector2.Distance(Registry.Hero.Position, Letter.Position), 0, 1.4f);
        Assert.Equal("home", Registry.House?.Object.Name);
        Tester.PlayUntil(() => !Registry.Hud.isPlayingStory);
        Session.Run(1);
        Assert.False(Registry.Hud.TalkKey.Active);

        ComeToTown();
        Tester.WalkTo(Letter.Position);
        Session.Run(1);
        // A talk once heard neither plays again nor offers itself within reach.
        Assert.False(Registry.Hud.isPlayingStory || Registry.TalkInReach == Letter);
    }

    [Fact]
    public void A_hero_who_runs_past_a_talk_into_a_bosss_hall_hears_it_there_after_the_fight()
    {
        Vector2 atTheRadio = new(6.6f, 30.5f),
            inTheHall = new(11.6f, 31);
        Player.setCurDifficult(Difficulty.Hard, isSaveNow: true);
        ComeTo(MapId.Laboratory);
        var hero = Registry.Hero;
        var pursuer = UltimatePool.spawn(Session.World.Templates.Find(Arena.MonsterFolder + "peopleA")!)!;
        pursuer.Get<V_Monster>().setMonsterObj(MonsterType.Ordinary, level: 80);
        pursuer.Position = atTheRadio - new Vector2(2, 0);
        hero.setPlayerPos(atTheRadio - new Vector2(1, 0), WhoComesAlong.All);
        // The fight has to be on before he reaches the radio, or the talk would begin there.
        Session.RunUntil(() => Registry.CurrentMap.Fight.IsOn);
        hero.setPlayerPos(atTheRadio, WhoComesAlong.All);
        Session.Run(0.2f);
        hero.setPlayerPos(inTheHall, WhoComesAlong.All);
        var hall = The<Map_Area_Boss_Service>();
        Session.RunUntil(() => hall.IsFightOn);
        Session.RunUntil(() => Registry.InControl == Guide.Player);
        Session.Run(3);
        Assert.False(Registry.Hud.isPlayingStory);

        Blow.Fells(hall.boss!);
        Session.RunUntil(() => Registry.Hud.isPlayingStory);
        // He is still between the hall's two barriers, so he was not brought back to the radio.
        Assert.InRange(hero.Position.X, hall.EnterBarrier!.Position.X, hall.ExitBarrier!.Position.X);
    }

    [Fact]
    public void A_trace_of_the_heros_family_is_shown_only_after_the_fight()
    {
        (Player.HighestOpenDifficulty, Player.NextChapter) = (Difficulty.Normal, MapId.BoneGallery);
        ComeTo(MapId.BoneGallery);
        Clue board = The<Clue>();
        var hero = Registry.Hero;
        Vector2 before = board.Object.Get<Collider>().Middle;
        hero.setPlayerPos(before - new Vector2(2, 0), WhoComesAlong.All);
        var walker = UltimatePool.spawn(Session.World.Templates.Find(Arena.MonsterFolder + "peopleA")!)!;
        walker.Get<V_Monster>().setMonsterObj(MonsterType.Ordinary, level: 80);
        walker.Position = hero.Position - new Vector2(2, 0);
        Session.RunUntil(() => Registry.CurrentMap.Fight.IsOn);
        hero.setPlayerPos(before, WhoComesAlong.All);
        // Standing on the clue during a fight must leave the player in control.
        Session.Run(2);
        Assert.Equal(Guide.Player, Registry.InControl);

        walker.Get<V_Monster>().RemoveFromMap();
        Session.RunUntil(() => StoryTests.IsWaitedFor("四十个名字，外加托比。"));
        Assert.Equal(Guide.Scene, Registry.InControl);
        Assert.InRange(Vector2.Distance(Session.World.Camera.Position, board.trace.Position), 0, 1);
        Session.RunUntil(() => Registry.InControl == Guide.Player);
    }

    [Theory]
    [InlineData(MapId.HighWater)]
    [InlineData(MapId.Laboratory)]
    public void The_children_from_the_school_bus_leave_after_the_hero_has_told_his_story(int chapter)
    {
        Travel(MapId.Camp);
        (Player.HighestOpenDifficulty, Player.NextChapter) = (Difficulty.Normal, chapter + 1);
        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        Session.RunUntil(() => Registry.Hud.mapNameBg.IsSeen);
        Session.RunUntil(() => Registry.Hud.isPlayingStory);
        // The name of the map comes first and must be gone before the story begins.
        Assert.False(Registry.Hud.mapNameBg.Object.Active, "he has read where he is");
        var children = Map.Child("normal_map/strangers/the_forty")!;
        Assert.True(children.ActiveInHierarchy);

        Tester.PlayUntil(() => !Registry.Hud.isPlayingStory);
        Session.RunUntil(() => !children.Active && Registry.InControl == Guide.Player);
        Travel(MapId.Camp);
        // The second arrival shows that their leaving is remembered and is not just a state of the
        // loaded map.
        Travel(MapId.Shelter);
        Assert.False(Map.Child("normal_map/strangers/the_forty")!.Active);
    }

    [Theory]
    [InlineData(MapId.Chinatown, "m11_queen")]
    [InlineData(MapId.SpaceStation, "heard_reunion")]
    public void A_player_who_quits_during_a_farewell_hears_it_when_he_comes_back(int map, string heardBefore)
    {
        Assert.True(Player.Reached.HasWon(MapId.Chinatown), "its boss has to have fallen");
        Util.MarkAsHappened(heardBefore);
        for (int visit = 1; visit <= 2; visit++)
        {
            ComeTo(map);
            // The farewell is set off at the ending if the map has one, otherwise at the way to
            // the next map.
            Component wayOut = Map.AllBelow<Ending>().FirstOrDefault() ?? (Component)The<V_Go_Next_Map>();
            Registry.Hero.setPlayerPos(wayOut.Position, WhoComesAlong.All);
            Session.RunUntil(() => Registry.Hud.isPlayingStory);
            // Quits while the farewell still plays, so it must not count as heard; the second
            // round proves it.
            Session.Restart();
        }
    }
}
