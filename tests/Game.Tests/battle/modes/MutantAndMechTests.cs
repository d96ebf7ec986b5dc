/*
 * Takes the mutant fight and the mech battle from their windows to five different endings and
 * compares tries, coins, flags and labels with what the ending should leave. A run walks the way
 * to the window, taps the keys that start the fight and waits for the fight's map. End then brings
 * the ending about, with Win clearing the monsters where the fight is to be won, and the
 * comparison waits until the hero is back in a hub. The session is created inside the test, since
 * its setup depends on the row. A separate test covers a victory whose box was still closed at a
 * restart.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class MutantAndMechTests
{
    public enum Ending
    {
        Won,
        WonAfterMidnight,
        Death,
        PauseMenu,
        GameKilled,
    }

    /// <summary>
    /// Set before the fight and looked for again after midnight, to show that a new day does not
    /// take the factor away from a mutant fight in progress.
    /// </summary>
    private const int PaidRewardFactor = 5;

    private static SysObj PlayerAccount => Registry.Account;

    /// <summary>
    /// The fight against the mutant costs a try when it begins, and the mech battle when its box is opened. At midnight
    /// the player gets all tries back.
    /// </summary>
    [Theory]
    [InlineData("core_battle", Ending.Won, -1)]
    [InlineData("core_battle", Ending.WonAfterMidnight, 0)]
    [InlineData("core_battle", Ending.Death, -1)]
    [InlineData("core_battle", Ending.PauseMenu, -1)]
    [InlineData("core_battle", Ending.GameKilled, -1)]
    [InlineData("mech_battle.open", Ending.Won, -1)]
    [InlineData("mech_battle.open", Ending.WonAfterMidnight, -1)]
    [InlineData("mech_battle.open", Ending.Death, 0)]
    [InlineData("mech_battle.open", Ending.PauseMenu, 0)]
    [InlineData("mech_battle.open", Ending.GameKilled, 0)]
    public void A_run_costs_at_most_one_try_however_it_ends(string window, Ending ending, int triesGained)
    {
        bool isMech = window != "core_battle";
        // A function and not a stored number, so that it reads the counter after the fight.
        int Tries() => isMech ? PlayerAccount.MechBattlesLeft : PlayerAccount.CoreBattlesLeft;
        var way = Ways.Find(window)!;
        using var session = new Session(way.Setup);
        PlayerAccount.CoreBattlesLeft = PlayerAccount.MechBattlesLeft = 3;
        PlayerAccount.MutantRewardFactor = PaidRewardFactor;
        // From a start at noon this leaves one minute to midnight. Walking the way and starting
        // the fight use up part of it, so the date changes within the sixty seconds that End
        // waits.
        if (ending == Ending.WonAfterMidnight)
            session.Skip(TimeSpan.FromHours(12) - TimeSpan.FromMinutes(1));
        way.Walk(session);
        // Counted after the way is walked, so that only the fight and its box can make a
        // difference.
        long coins = Purse.Held(Currency.Coins);
        string[] keys = isMech
            ? ["enter_battle_btn", "UI_OtherPlayerItem[0]/chooseBtn"]
            : ["core_battle_go_btn"];
        Array.ForEach(keys, session.Tap);
        session.RunUntil(() => !MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived);
        session.Run(4);
        if (isMech)
            Registry.Hero.EnterMech();

        End(session, ending);
        session.RunUntil(
            () => MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived,
            mostSeconds: 60
        );
        session.Run(3);

        // Both counters began at 3. A mutant fight won after midnight goes 3, 2, and back to 3
        // with the new day, so the gain is 0. A mech battle is still unpaid at midnight, so the
        // refill changes nothing and opening the box leaves 2, a gain of -1.
        Assert.Equal(3 + triesGained, Tries());
        // Compares two truths, so it also fails if a lost or abandoned run pays coins.
        Assert.Equal(ending is Ending.Won or Ending.WonAfterMidnight, Purse.Held(Currency.Coins) > coins);
        Assert.Equal((false, false), (Registry.IsInMutantFight, Registry.IsInMechBattle));
        Assert.Equal((false, null), (Registry.Hero.IsMech, Registry.OtherPlayerActor));
        Assert.DoesNotContain(Registry.Hud.HandicapLines, label => label.Object.Active);
        Assert.Empty(TestPlayer.Living);
    }

    private static void End(Session session, Ending ending)
    {
        switch (ending)
        {
            case Ending.WonAfterMidnight:
                var day = session.Server.Now.Date;
                session.RunUntil(() => Registry.ServerNow.Date > day, mostSeconds: 60);
                // Lets the game take in the new day before the factor is checked and the fight is
                // won.
                session.Run(4);
                if (Registry.IsInMutantFight)
                    Assert.Equal(PaidRewardFactor, PlayerAccount.MutantRewardFactor);
                Win(session);
                break;
            case Ending.Won:
                Win(session);
                break;
            case Ending.Death:
                Blow.FellsHero();
                new TestPlayer(session).PlayUntil(() =>
                    !Registry.IsPlayerDead && MapId.IsHub(session.Player.getCurMapId())
                );
                break;
            case Ending.PauseMenu:
                session.Tap("btnPause");
                session.Tap("uiPauseGoToBaseCityBtn");
                session.Tap("twiceOkBtn");
                break;
            case Ending.GameKilled:
                session.Restart();
                break;
        }
    }

    private static void Win(Session session)
    {
        // Hooked in before the frames, not called once, so monsters that appear later in the fight
        // fall too. It has to be unhooked afterwards, or it would go on removing monsters for the
        // rest of the session.
        session.BeforeFrame += Fell;
        new TestPlayer(session).PlayUntil(() => MapId.IsHub(session.Player.getCurMapId()));
        session.BeforeFrame -= Fell;

        static void Fell()
        {
            foreach (var monster in TestPlayer.Living.ToList())
                monster.RemoveFromMap();
        }
    }

    [Fact]
    public void Winning_a_hard_mech_battle_counts_even_if_its_box_is_opened_only_after_a_restart()
    {
        using var session = new Session(Account.Late);
        Registry.MechBattleDifficulty = Difficulty.Hard;
        // The victory is noted without a fight, while the difficulty is hard. No box is tapped
        // here: after the restart the quest must already show a progress of 1.
        WonBox.Note(SupplyBox.MechBattle);
        session.Restart();
        var quest = session.Player.GrowthQuests.allGoldQuestList.First(quest =>
            quest.Record.type == GoldQuestKind.OpenHardMechBox
        );
        Assert.Equal(1, quest.curProgress);
    }
}
