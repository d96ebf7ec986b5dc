using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class FrameRateTests
{
    /// <summary>
    /// An attack can only begin with a frame, so at few frames a second, quick attacks lose some of their damage.
    /// </summary>
    private const double Leeway = 0.08;
    private const long Plenty = 2_000_000_000;

    [Theory]
    [InlineData(Key.D1, "dog")] // the hero's blade
    [InlineData(Key.D2, "soldier")] // the hero's handgun
    [InlineData(Key.D3, "boss1_1")] // the hero's long gun
    public void Hero_and_monsters_do_as_much_damage_at_35_as_at_144_frames_a_second(Key weapon, string enemy)
    {
        var slow = FightTwoMinutes(weapon, enemy, framesASecond: 35);
        var fast = FightTwoMinutes(weapon, enemy, framesASecond: 144);

        Assert.InRange(slow.Dealt / fast.Dealt, 1 - Leeway, 1 + Leeway);
        Assert.InRange(slow.Wounds / fast.Wounds, 1 - Leeway, 1 + Leeway);
    }

    /// <summary>Returns the hero's damage, and the number of frames in which he was hurt.</summary>
    private static (double Dealt, double Wounds) FightTwoMinutes(Key weapon, string enemy, float framesASecond)
    {
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.Camp with { Map = MapId.Shelter, Chapter = 4 },
                Level = 15,
                FramesASecond = framesASecond,
            }
        );
        var arena = new Arena(session);
        var (player, hero) = (session.Player, Registry.Hero);
        Provisions.Refill(player);
        session.Press(weapon);
        var monster = enemy.StartsWith("boss", StringComparison.Ordinal)
            ? arena.ReleaseBoss(enemy)
            : arena.Release(enemy);
        int wounds = 0;
        player.Health = player.maxHp;
        for (int frame = 0; frame < 60 * framesASecond; frame++)
        {
            session.Frame();
            if (player.Health < player.maxHp)
                wounds++;
            player.Health = player.maxHp;
            monster.Stats.curHp = monster.Stats.maxHp;
        }
        monster.RemoveFromMap();

        var post = arena.Release("fat");
        post.Stats.curHp = post.Stats.maxHp = Plenty;
        session.Run(0.1f);
        post.disableAi();
        session.BeforeFrame += () => post.Position = hero.Position + new Vector2(0.8f, 0);
        session.Press(Key.Space, seconds: 60);
        return (Plenty - post.Stats.curHp, wounds);
    }
}
