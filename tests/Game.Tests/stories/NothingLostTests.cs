/*
 * Guards against progress that is lost or counted late, by comparing two ways of reaching the same
 * state. Strength right after a change is held against strength after a restart or a full recount,
 * and a sweep left to finish is held against one cut short. The remaining tests check that a
 * season turns over inside a chapter and that dismantled gear leaves both lists of cells. Each
 * test owns its session, and local helpers take the readings that are compared.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Tests against faults that were found by random taps (the command "monkey" of tools/Play).</summary>
public sealed class NothingLostTests
{
    private const float MomentSeconds = 1.5f;

    [Fact]
    public void A_new_follower_core_changes_the_heros_strength_at_once_and_not_only_after_a_restart()
    {
        using var session = new Session(Account.Late);
        session.Run(MomentSeconds);
        int before = session.Player.PowerRating;
        var core = new CollectObj("core1_0_7", 1);
        session.Player.Bag.Gain(core, PlayerItemListObj.NotInServerLog, isTold: false);
        // With both followers cleared, the gain in power has to come from the fitted core without
        // a follower being present.
        Registry.Follower = Registry.SecondFollower = null;
        Assert.True(Registry.Account.FollowerCores.FitIntoFreeSlot(core));
        session.Run(MomentSeconds);
        // Strength returns a tuple, which compares by value, so one equality covers all four
        // numbers. It reads Registry.Player at each call and so sees the player loaded by the
        // restart.
        var now = Strength();
        Assert.True(now.Power > before);
        session.Restart();
        session.Run(MomentSeconds);
        Assert.Equal(now, Strength());

        (int Power, int Attack, int Defence, long Health) Strength() =>
            (
                Registry.Player.PowerRating,
                Registry.Player.LastingAttack,
                Registry.Player.LastingDefence,
                Registry.Player.LastingHealth
            );
    }

    [Fact]
    public void A_change_of_gear_changes_the_heros_strength_at_once()
    {
        using var session = new Session(Account.Late);
        var player = session.Player;
        // The lambdas look up the fitted pieces when they run, not when the list is built. The
        // deeds pile up on one player, so each is checked on top of those before it.
        Action[] deeds =
        [
            () => player.Kits.unUseKit(player.Kits.Fitted[0]!),
            () => player.BodyTools.unUseBodyTool(player.BodyTools.Fitted[1]!),
            () => player.Cores.TakeOut(player.Cores.Fitted[0]!),
            () => player.Pets.PutIntoSlot(new("pet1_0_1", 1), slot: 0),
            () => player.Wings.changeOne(slot: 0, new("wing_1_1", 1)),
            () => player.Mech.changeOneJiJia(new("jijia1_1_1", 1)),
        ];
        foreach (var (number, deed) in deeds.Index())
        {
            deed();
            // Holds the stats as the deed left them. The full recount that follows must find the
            // same values, so a deed that forgot to refresh them shows up here. The number is part
            // of the object so that a failure names the deed: 3 is the pet.
            var counted = new
            {
                number,
                player.LastingAttack,
                player.LastingDefence,
                player.LastingHealth,
            };
            player.ComputeBonusesAndStats();
            Assert.Equal(
                new
                {
                    number,
                    player.LastingAttack,
                    player.LastingDefence,
                    player.LastingHealth,
                },
                counted
            );
        }
    }

    [Fact]
    public void A_new_season_begins_even_while_the_player_is_in_a_chapter()
    {
        const int endOfFirstSeason = 35;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = endOfFirstSeason });
        Registry.Hud.goToMap(MapId.FirstChapter, Player_in_area_id.area1);
        // Waits for the map change to end, so that the restart happens inside the chapter and not
        // on the way to it.
        session.RunUntil(() => MapId.IsChapter(session.Player.getCurMapId()) && !Registry.IsMapChanging);
        session.Restart(away: TimeSpan.FromDays(7));
        session.RunUntil(() => Registry.Account.SeasonNumber == 2);
        Assert.True(MapId.IsChapter(session.Player.getCurMapId()));
    }

    [Theory]
    [InlineData(SweepKind.ShelterRaid)]
    [InlineData(SweepKind.SpecialQuest)]
    public void A_sweep_pays_no_less_when_the_game_ends_in_its_midst(int kind)
    {
        var calm = Gains(session => session.RunUntil(() => Registry.Hud.SweepResultCloseKey.Usable));
        // The comparisons bind before the equality, and that before the "and": experience must be
        // gained in both cases, and screws exactly when the sweep is a special quest. Without
        // this, two empty results would count as equal.
        Assert.True(calm.Experience > 0 && calm.Screws > 0 == (kind == SweepKind.SpecialQuest));
        Assert.Equal(calm, Gains(session => session.Restart()));

        (long Experience, int Screws) Gains(Action<Session> end)
        {
            // Both runs start from a fresh session with the same account, so their gains can be
            // compared directly.
            using var session = new Session(Account.Mid);
            Registry.ShelterRaid = new() { WavesNotYetLooted = 10 };
            Registry.ChosenSpecialQuest = ActiveQuestObj.On(MapId.FirstSpecialQuest);
            var (experience, screws) = (session.Player.TotalExperience, Screws());
            Registry.Hud.RunSweep(kind);
            // One frame lets the sweep begin, and then the given action decides how it ends: by
            // waiting for the result, or by a restart in its midst.
            session.Frame();
            end(session);
            session.Run(MomentSeconds);
            // Restarts in both cases before reading, so that what counts is the saved gain and not
            // merely the one in memory.
            session.Restart();
            return (
                session.Player.TotalExperience - experience,
                kind == SweepKind.SpecialQuest ? Screws() - screws : 0
            );
        }

        static int Screws() => Registry.Player.Bag.getItemCount(ItemKey.Screws);
    }

    /// <summary>A piece of gear has a cell in the bag and another in the list of spare gear.</summary>
    [Fact]
    public void Dismantled_gear_disappears_from_every_list()
    {
        using var session = new Session(Account.Late);
        Ways.Find("gear_list")!.Walk(session);
        var hud = Registry.Hud;
        for (int i = 0; i < 2; i++)
        {
            // Takes the first cell anew in each round. The second round thus also checks that the
            // list is still usable after a piece has left it.
            var item = hud.ShownGearCells[0].Item;
            hud.ShownGearCells[0].resolveThisItem();
            Assert.DoesNotContain(hud.ShownGearCells, cell => cell.Item == item);
            Assert.DoesNotContain(hud.ShownBagCells, cell => cell.Item == item);
        }
    }
}
