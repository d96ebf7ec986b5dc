/*
 * Plays the world boss map through its entry, its fight and its ranking. Each test sets the fights
 * left on PlayerAccount before EnterProvingGround, because the gate and the fight depend on them.
 * It then walks, presses keys or lets the session run, and reads the board, the toast and the
 * account.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class WorldBossTests : ModeMap
{
    // Places of the map "proving_square"
    private static readonly Vector2 Gate = new(6, 3.5f),
        BehindGate = new(6, 5);

    private static string Board => Registry.Hud.ModeBoardText.Text;

    [Theory]
    [InlineData(10, "^NAME   .i.10万")]
    [InlineData(10.5f, @"^\d+\. NAME   .i.10\.5万")]
    [InlineData(90000, @"^1\. NAME   .i.90000万")]
    public void A_player_without_a_try_is_kept_from_the_world_boss_but_sees_the_ranking(
        float damage,
        string ownLine
    )
    {
        (PlayerAccount.WorldBossFightsLeft, PlayerAccount.WorldBossDamageInTenThousands) = (0, damage);
        EnterProvingGround(MapId.WorldBoss, provingGround: "square");
        Tester.WalkTo(Gate);
        var square = The<Map_World_Boss_Load>();
        // Without a try the block stays active and the boss's spawn point inactive. The toast says
        // that there are too few tries and that they come back tomorrow.
        Assert.Equal(
            (true, false, "次数不足，请等待明日恢复"),
            (square.block.Active, square.bossSpawn.Active, Toast)
        );

        Session.Run(7);
        // The colour tag splits the board: before it stand the five ranked lines, after it the
        // player's own line.
        string[] parts = Board.Split("\n[44FF45]");
        Assert.Matches(@"^(\[FDF25F\][1-5]\. .+   \[i\]\d+万\[i\]\n\[-\]){5}$", parts[0]);
        // At 10 the player's line starts with his name, at 10.5 with some rank number, and at
        // 90000 with rank 1.
        Assert.Matches(ownLine.Replace("NAME", Player.playerName), parts[1]);
        Assert.Equal(2, Map.AllBelow<V_OtherPlayer>().Count());
    }

    [Fact]
    public void A_player_with_a_try_fights_the_world_boss_until_his_time_is_up()
    {
        PlayerAccount.WorldBossFightsLeft = 1;
        EnterProvingGround(MapId.WorldBoss, provingGround: "square");
        Assert.Equal(9, WayAhead.LeadsTo!.Position.Y);
        Tester.PlayUntil(() => Registry.Hud.BossHealthBar.Active);
        Assert.Null(Registry.WayArrowPointsAt);
        // At noon, 55 % of the boss's health are left
        Assert.Equal(0.55f, Registry.Hud.uiBossHpPro.Value, 0.001f);

        Tester.PlayUntil(() => PlayerAccount.WorldBossDamageInTenThousands > 0);
        Tester.PlayFor(1.1f);
        Assert.Contains(Player.playerName, Board);

        Tester.WalkTo(BehindGate);
        // Two seconds of walking down from y = 5 would lead towards the gate at 3.5, so a hero who
        // ends between 4 and 5 was held inside.
        Session.Press(Key.S, seconds: 2);
        Assert.InRange(Registry.HeroObject!.Position.Y, 4, 5);

        Registry.Hud.ModeSecondsLeft = 0.1f;
        Session.RunUntil(() => Registry.IsPlayerDead, mostSeconds: 1);
        Assert.Equal(0, PlayerAccount.WorldBossFightsLeft);
        Assert.Equal(
            (true, false),
            (Registry.Hud.ToastText.Object.ActiveInHierarchy, Registry.Hud.fallenBg.Object.Active)
        );

        Session.RunUntil(() => Player.getCurMapId() == Player.Reached.Home && !Registry.IsMapChanging);
        Session.RunUntil(() => Toast == "世界首领生存奖励已发送至邮箱", mostSeconds: 5);
        Session.Run(3);
        Assert.False(Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void Damage_dealt_just_before_the_player_leaves_counts_for_the_ranking()
    {
        PlayerAccount.WorldBossFightsLeft = 1;
        EnterProvingGround(MapId.WorldBoss, provingGround: "square");
        Session.Run(6);
        // Set directly before the journey, so the ranking can only know this damage if leaving the
        // map hands it in.
        PlayerAccount.WorldBossDamageInTenThousands = 90000;
        Travel(MapId.Shelter);
        string place = "";
        MyHttpUtil.getRank(ranking => place = ranking.Text("myRankNo"), "boss_damage", places: 1);
        // The ranking answers through a callback, so frames have to pass until it has filled in
        // the place.
        Session.RunUntil(() => place.Length > 0);
        Assert.Equal("1", place);
    }
}
