/*
 * Plays the work on the shelter's machines and the motorcycle in a rehearsed game: a Session
 * starts from a prepared account, taps keys by name, lets game time pass and restarts. Results are
 * read from the static Registry, SaveUtil and Purse, which reflect the running session, so the
 * session has to be created first. Work on a machine is begun by handing out its cost, opening its
 * card and tapping makeSysUseBtn; the server's time is requested before the work starts. Restarts
 * before the final checks show that a result is kept beyond the running game.
 */
using EmberWilds.Rehearsal;
using static EmberWilds.System_Name_All;

namespace EmberWilds.Tests;

public sealed class MachineTests
{
    /// <summary>
    /// The two shares are added before they are shown: 0.125 + 0.1 gives 22.5 %, printed as 23.
    /// Beyond 1, the first extra sweep is certain and the excess becomes the chance of another,
    /// which stops at 100: 2 + 0.25 leaves 125, but 100 is printed.
    /// </summary>
    [Theory]
    [InlineData(0.15f, 0, "当前15%几率额外获得1次快速探索机会")]
    [InlineData(0.125f, 0.1f, "当前23%几率额外获得1次快速探索机会（外观特性:+10%）")]
    [InlineData(1.1f, 0, "当前100%几率额外获得1次快速探索机会  10%几率额外再获得1次")]
    [InlineData(1, 0.1f, "当前100%几率额外获得1次快速探索机会（外观特性:+10%）  10%几率额外再获得1次")]
    [InlineData(2, 0.25f, "当前100%几率额外获得1次快速探索机会（外观特性:+25%）  100%几率额外再获得1次")]
    public void The_motorcycles_card_shows_its_chances(float chance, float bySkin, string text) =>
        Assert.Equal(text, MachineCard.Chances(chance, bySkin));

    [Fact]
    public void A_repaired_wreck_opens_its_window()
    {
        var way = Ways.Find("machine.repair")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        session.Tap("makeSysUseBtn");
        session.Run(1);
        session.Talk(System_Name_All.science);
        Assert.True(Registry.ShelterWindows.scienceMain.Active);

        // The window above may be open from memory alone; after a restart the repaired facility
        // has to be known from the save.
        session.Restart();
        Assert.True(SaveUtil.IsFacilityOpen(science));
    }

    [Theory]
    [InlineData(4, 5)]
    [InlineData(5, 6)]
    public void The_motorcycle_can_be_one_level_above_the_shelter(int shelter, int level)
    {
        using var session = new Session(Account.Mid);
        const int old = 5;
        SaveUtil.OpenFacility(motor, old);
        Registry.Account.ShelterLevel = shelter;
        // The cost is handed out in both rows, so the shelter's level alone decides: a motorcycle
        // of level 5 stays there in a shelter of level 4 and reaches 6 in one of level 5.
        OpenWithMaterials(motor_level_up, MachineCard.OfMotorcycle(old)!.Record);
        session.Tap("makeSysUseBtn");
        Assert.Equal(level, SaveUtil.LevelOfFacility(motor));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_drill_can_be_raised_only_after_a_certain_floor_of_the_mine(int floorsBeyond, bool starts)
    {
        using var session = new Session(Account.Mid);
        // With the next floor equal to open_level the work is refused, and one floor further it
        // starts. The floor named in the record must therefore lie behind the player.
        Registry.Account.NextMineFloor = Registry.ShelterWindows.Drill.Next!.open_level + floorsBeyond;
        OpenWithMaterials(kuang_zuan_jing_ji, Registry.ShelterWindows.Drill.Next);
        session.Tap("makeSysUseBtn");
        session.Run(1);
        Assert.Equal(starts, Registry.ShelterWindows.Drill.IsBeingRaised);
    }

    [Fact]
    public void Work_on_a_machine_does_not_begin_after_its_card_was_closed()
    {
        using var session = new Session(Account.Mid);
        var (record, level) = (
            Registry.ShelterWindows.LumberMachine.Next!,
            Registry.ShelterWindows.LumberMachine.Level
        );
        OpenWithMaterials(fa_mu_ji, record);
        // Counted after the materials were handed out, so the number serves both as the proof that
        // nothing was spent and as the base of the last subtraction.
        int held = Purse.Held(record.key_1);
        // Holding back the time request opens a gap between the tap and the answer, in which the
        // card can be closed. The late answer must then neither start the work nor take the
        // materials.
        session.Server.HoldBack("game.getServerTime");
        session.Tap("makeSysUseBtn");
        Registry.ShelterWindows.closeMakeSys();
        session.Server.Resume();
        session.Run(3);
        Assert.Equal(
            (false, held),
            (Registry.ShelterWindows.LumberMachine.IsBeingRaised, Purse.Held(record.key_1))
        );

        Registry.ShelterWindows.OpenWorks(fa_mu_ji);
        session.Tap("makeSysUseBtn");
        session.RunUntil(() => Registry.ShelterWindows.LumberMachine.IsBeingRaised);
        // Ten seconds of work are left when the game comes back, so the end falls while the shop
        // is open and well within the 25 seconds allowed below.
        session.Restart(away: TimeSpan.FromSeconds(Registry.ShelterWindows.LumberMachine.Seconds - 10));
        session.Talk(System_Name_All.shop);
        session.RunUntil(() => !Registry.ShelterWindows.LumberMachine.IsBeingRaised, mostSeconds: 25);
        // The HUD still stands aside, which means that the end of the work did not close the
        // shop's window.
        Assert.True(Registry.Hud.IsAsideForWindow);

        session.Restart();
        Assert.Equal(
            (level + 1, false),
            (Registry.ShelterWindows.LumberMachine.Level, Registry.ShelterWindows.LumberMachine.IsBeingRaised)
        );
        Assert.Equal(held - Materials.Of(record).Needs[0].Amount, Purse.Held(record.key_1));
    }

    [Fact]
    public void Items_shorten_the_work_on_the_drill()
    {
        using var session = new Session(Account.Mid);
        const int level = 40;
        // The last check expects exactly level 41, so the account has to start at level 40 or
        // below.
        while (Registry.ShelterWindows.Drill.Level < level)
            Registry.Account.RaiseDrill();
        Registry.Account.NextMineFloor = Registry.ShelterWindows.Drill.Next!.open_level + 1;
        Ways.HoldExactly(10000, ItemKey.ResearchSpeedUp);
        OpenWithMaterials(kuang_zuan_jing_ji, Registry.ShelterWindows.Drill.Next);
        session.Tap("makeSysUseBtn");
        session.RunUntil(() => Registry.ShelterWindows.Drill.IsBeingRaised);
        var (end, held) = (Registry.ShelterWindows.Drill.End, Purse.Held(ItemKey.ResearchSpeedUp));

        session.Tap("makeSysSpeedUpBtn");
        int seconds = (int)SpeedUp().Item!.Record.value2;
        session.Tap(SpeedUp().useOneBtn);
        session.Restart();
        Assert.Equal(
            (end.AddSeconds(-seconds), held - 1),
            (Registry.ShelterWindows.Drill.End, Purse.Held(ItemKey.ResearchSpeedUp))
        );

        // The card has to be opened again after the restart. Using several items at once leaves a
        // rest that one more item finishes, and then both the speed-up window and the card must be
        // gone.
        Registry.ShelterWindows.OpenWorks(kuang_zuan_jing_ji);
        session.Tap("makeSysSpeedUpBtn");
        session.Tap(SpeedUp().useMoreBtn);
        session.Tap(Registry.Hud.useMoreBtn);
        session.Tap(SpeedUp().useOneBtn);
        session.RunUntil(() => !Registry.ShelterWindows.Drill.IsBeingRaised);
        Assert.Equal((false, false), (session.IsShown("uiTimerItemMain"), Registry.Hud.IsAsideForWindow));
        session.Restart();
        Assert.Equal(
            (level + 1, false),
            (Registry.ShelterWindows.Drill.Level, Registry.ShelterWindows.Drill.IsBeingRaised)
        );

        // Finds the row anew at each call, so no row is carried over a restart. Single throws if
        // the item has no row or several.
        static UI_TimerItem SpeedUp() =>
            Registry.Hud.SpeedUpRows.Single(row => row.Item!.Key == ItemKey.ResearchSpeedUp);
    }

    private static void OpenWithMaterials(System_Name_All system, GDEMakeItemRootData record)
    {
        // The materials come before the card, so that it opens with its cost covered and
        // makeSysUseBtn can be tapped at once.
        Ways.GiveMaterials(Registry.Player, Materials.Of(record));
        Registry.ShelterWindows.OpenWorks(system);
    }
}
