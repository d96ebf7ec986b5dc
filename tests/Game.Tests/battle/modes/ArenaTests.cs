/*
 * Plays the arenas through a session and checks what the player reads there: the score, the board
 * of the group and the result after the return. ModeMap brings the player in, a TestPlayer does
 * the killing, and the expected texts are built from the live points in Kills.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class ArenaTests : ModeMap
{
    private static int Kills => Registry.ArenaPoints;

    [Theory]
    [InlineData(MapId.HuntArena, "狩猎竞技得分: ")]
    [InlineData(MapId.MeleeArena, "近战竞技得分: ")]
    [InlineData(MapId.GunArena, "枪械竞技得分: ")]
    public void Each_kill_in_an_arena_is_a_point(int map, string title)
    {
        EnterProvingGround(map, provingGround: "arena");
        var arena = The<Map_Arena_monster_wave_1>();
        Session.Run(2);
        Assert.Equal(arena.maxCurMonsterCount, TestPlayer.Living.Count());
        // Shields are up in the melee arena and in neither of the others.
        Assert.All(TestPlayer.Living, monster => Assert.Equal(map == MapId.MeleeArena, monster.IsShieldUp));

        Tester.PlayUntil(() => Kills >= 7);
        // Waits until the place of the last victim is filled, so that the last monster in the
        // array is a fresh one.
        Session.RunUntil(() => arena.curMonsterCount == arena.maxCurMonsterCount);
        Assert.Equal($"{title}{Kills}分", Registry.Hud.StatusLine.Text);
        // With 7 kills both bounds are the player's level less 2, since 7 / 2 - 5 = -2. Each two
        // further kills raise the upper bound by one, and below 6 kills the range would be empty.
        Assert.InRange(
            arena.spawnMonsterTmpArr[^1].curLevel,
            Player.curLevel - 2,
            Player.curLevel + Kills / 2 - 5
        );

        Registry.Hud.ModeSecondsLeft = 0.1f;
        Session.RunUntil(() => Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived);
        Assert.Equal($"{Kills}", Registry.Hud.WhatWasReached.Text);
    }

    [Fact]
    public void The_first_seven_of_the_group_are_shown_with_the_players_own_score()
    {
        var window = Registry.HuntingContestWindow ??= new();
        // Nine players for seven rows. The two with 9 points are shown with "a" first, although
        // "b" stands first in the list.
        window.teamRankListTmp =
        [
            new() { userid = Registry.UserId, displayName = "我" },
            new()
            {
                userid = "b",
                displayName = "乙",
                rankValue = 9,
            },
            new()
            {
                userid = "a",
                displayName = PlayerName.None,
                rankValue = 9,
            },
            .. Enumerable
                .Range(0, 6)
                .Select(i => new RankDataForOnePlayer { userid = $"z{i}", displayName = "末" }),
        ];
        (PlayerAccount.HuntingContest.DayOfHunt, PlayerAccount.HuntingContest.day_1_score) = (2, 4);
        EnterProvingGround(MapId.HuntArena, provingGround: "arena");
        Session.Run(1);

        string[] lines = Registry.Hud.ModeBoardText.Text.Split("\n[-]");
        // The player's own row is not taken from the list, which gives him no points: it shows the
        // 4 stored points and the kills made now.
        Assert.Equal(
            [
                "[51F1FF]小组排名:[-]\n[51F1FF]1. 未起名   [i]9分[i]",
                "[51F1FF]2. 乙   [i]9分[i]",
                $"[44FF45]3. 我   [i]{4 + Kills}分[i]",
            ],
            lines[..3]
        );
        Assert.StartsWith("[51F1FF]7. ", lines[^2]);
    }
}
