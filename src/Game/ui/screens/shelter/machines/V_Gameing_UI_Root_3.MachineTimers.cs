/*
 * Runs the timed level-ups of the drill and the lumber machine. A press asks the server for the
 * time, and StartMachineLevelUp then takes the materials and sets the end. checkSysLevelUpOver
 * looks at both machines, whether or not their card is open; when a countdown reaches zero it asks
 * the server again, and only FinishMachineLevelUp, with that answer, raises the level.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject makeSysSpeedUpBtn;
    public Label makeSysCdLabel;
    public Bar makeSysUpPro;
    public Widget makeSysWorkSign,
        makeSysBurst;

    public TimedMachine Drill { get; } = new Drill();
    public TimedMachine LumberMachine { get; } = new LumberMachine();

    public bool is_zuan_jing_levelUp_ing => Drill.IsBeingRaised;

    public bool IsDrillBeingRaised => is_zuan_jing_levelUp_ing;

    public bool is_fa_mu_ji_levelUp_ing => LumberMachine.IsBeingRaised;

    public bool IsLumberMachineBeingRaised => is_fa_mu_ji_levelUp_ing;

    /// <summary>
    /// Until this has run, a level-up held in the save counts as not running, and WatchMachine
    /// passes over it.
    /// </summary>
    public void initMakeSys()
    {
        Drill.Restore();
        LumberMachine.Restore();
    }

    public void checkSysLevelUpOver()
    {
        WatchMachine(Drill);
        WatchMachine(LumberMachine);
    }

    public void makeSysSpeedUpBtnClick(SceneObject? btn)
    {
        if (MachineOnCard is { IsBeingRaised: true } machine)
            Registry.Hud.OpenSpeedUps(machine.WaitKind, makeSysCdLabel.Text);
    }

    private void AskToLevelUp(TimedMachine machine) =>
        machine.StartJob.Start(
            now => StartMachineLevelUp(machine, now),
            () =>
            {
                // The failure may arrive after the player has closed the window, and then it stays
                // silent.
                if (makeSysMain.Active)
                    ErrorLine.Show("无法升级，请确保网络通畅");
            }
        );

    /// <summary>Begins the level-up, unless the card was closed or shows another machine by now.</summary>
    private void StartMachineLevelUp(TimedMachine machine, DateTime serverTime)
    {
        ErrorLine.Clear();
        // The first test keeps a late second answer from taking the materials twice and moving the
        // end.
        if (machine.IsBeingRaised || machine != MachineOnCard)
            return;
        SaveUtil.AllOrNothing(() =>
        {
            // this takes the materials
            if (makeSysNow())
                machine.Begin(serverTime);
        });
        // Still false if the materials were lacking; makeSysNow has then shown the error and
        // closed the card.
        if (!machine.IsBeingRaised)
            return;
        ShowMachineAtWork(isRunning: true);
        // Fills in the countdown and the bar at once instead of leaving them stale until the next
        // check.
        WatchMachine(machine);
        Cheer.Absorb(makeSysMaterialIconArr, makeSysWorkSign, makeSysBurst);
    }

    private void WatchMachine(TimedMachine machine)
    {
        if (!machine.IsBeingRaised)
            return;
        // An end that has passed, for instance while the game was closed, gives a negative number,
        // which becomes 0 and leads to the question below.
        double left = Math.Max(0, machine.SecondsLeft);
        if (left == 0)
            AskWhetherMachineIsDone(machine);
        // From here on only the card is painted, and it belongs to one machine at a time.
        if (machine != MachineOnCard)
            return;
        makeSysCdLabel.Text = left > 0 ? ClacUtil.DurationText(left) : "00:00:00";
        // The share of the full time that is over: with 150 of 600 seconds left, 1 - 0.25 = 0.75.
        // A speed-up that moves the end makes the bar jump forward.
        makeSysUpPro.Value = 1 - (float)left / machine.Seconds;
        Registry.Hud.ShowWaitLeft(makeSysCdLabel.Text);
    }

    private void AskWhetherMachineIsDone(TimedMachine machine) =>
        machine.EndJob.Ask(
            now => FinishMachineLevelUp(machine, now),
            () =>
            {
                if (makeSysMain.Active)
                    ErrorLine.NoConnection();
            }
        );

    private void FinishMachineLevelUp(TimedMachine machine, DateTime serverTime)
    {
        if (!machine.IsBeingRaised)
            return;
        if (serverTime < machine.End)
        {
            // The server says it is too early, so the countdown runs on for a while before the
            // next question. End is set directly, not through MoveEnd, so the saved end stays as
            // it was.
            machine.End += ServerJob.Postponement;
            return;
        }
        ErrorLine.Clear();
        // The card closes, even if it shows another machine, and the window of speed-ups that lies over it must close,
        // too
        if (MachineOnCard is { } shown)
            Registry.Hud.CloseSpeedUps(shown.WaitKind);
        // Must follow the lines above: closing clears curMakeSysBase, after which MachineOnCard is
        // null and the kind of wait is lost.
        closeMakeSys();
        machine.Finish();
    }
}
