using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;
using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds.Tests;

public sealed class AdventureTests
{
    private static readonly SessionSetup Visitor = new() { Account = Ways.Visitor };

    [Theory]
    [InlineData(Game_Adventure_Type.simple, 1)]
    [InlineData(Game_Adventure_Type.difficult, 23)]
    public void The_first_levels_are_won_from_the_machine_and_count_after_a_restart(Game_Adventure_Type track, int day)
    {
        using var session = new Session(Visitor with { Day = day });
        Ways.ToGameRoom.Take(session);
        var view = (session.World.Camera.HalfHeight, session.World.Lights.Air);
        var player = new AdventurePlayer(session);
        player.Enter(1, track);
        player.Run();
        Assert.Equal((true, 1), (vGameAdventureUIRoot!.isWinThisGame, curAdventure!.mapKey));
        player.GoOn();
        player.Run();
        Assert.Equal((true, 2), (vGameAdventureUIRoot!.isWinThisGame, curAdventure!.mapKey));
        int stars = sysObj!.gameAdventureObj.getStarByType(0);
        Assert.True(stars > 0);

        session.Tap("go_home_btn");
        session.RunUntil(() => Entrance.HasArrived && session.Player.getCurMapId() == MapId.GameRoom);
        session.Run(1);
        Assert.Equal(view, (session.World.Camera.HalfHeight, session.World.Lights.Air));
        Assert.DoesNotContain(session.World.Scenes.Loaded, scene => scene.Name.StartsWith("adventure_"));
        session.Restart();
        Assert.Equal(stars, sysObj!.gameAdventureObj.getStarByType(track == Game_Adventure_Type.simple ? 1 : 2));
        Assert.Equal(
            [1, 1, 0],
            sysObj
                .gameAdventureObj.mapAdventureObj.Take(3)
                .Select(l => track == Game_Adventure_Type.simple ? l.simplePassQuest : l.difficultPassQuest)
        );
    }

    [Fact]
    public void Whoever_falls_loses_may_try_again_and_begins_without_bolts()
    {
        using var session = new Session(Visitor with { Day = 23 });
        Ways.ToGameRoom.Take(session);
        new AdventurePlayer(session).Enter(1, Game_Adventure_Type.difficult);
        int all = curMapAllScore;
        session.World.Input.Press(Key.D);
        session.Run(1.5f); // to the first step, and down into the hole behind it
        session.Press(Key.Space, 0.1f);
        session.RunUntil(() => vGameAdventureUIRoot!.result_main.Active, mostSeconds: 20);
        session.World.Input.Release(Key.D);
        Assert.False(vGameAdventureUIRoot!.isWinThisGame);
        session.Tap("re_start_btn");
        session.RunUntil(() => KorruSceneManager.Instance.isLoadingNewScene);
        session.RunUntil(() => !KorruSceneManager.Instance.isLoadingNewScene);
        var duzu = GameManager.Instance.player!;
        Assert.Equal((0, all, 3), (curMapGetScore, curMapAllScore, duzu.hp!.current));
        Assert.True(duzu.Position.X < 4 && duzu.Object.ActiveInHierarchy, $"he is at {duzu.Position}");

        session.Press(Key.Escape);
        session.Run(0.1f);
        Assert.Equal(0, session.World.Clock.Scale);
        session.Tap("pause_chapter_btn");
        Assert.Equal(1, session.World.Clock.Scale);
    }

    [Theory]
    [InlineData(4, 4, true, 3)]
    [InlineData(4, 4, false, 2)]
    [InlineData(3, 4, true, 1)] // three quarters aren't yet more than that
    [InlineData(7, 20, true, 0)]
    [InlineData(0, 0, true, 0)]
    public void Stars_are_for_bolts(int got, int all, bool isPassed, int stars) =>
        Assert.Equal(stars, AdventureStars.Of(got, all, isPassed));
}
