/*
 * Carries the player from startPos to endPos with the machine as his parent. PlayerEnters leads to
 * startEvent, which plans Ride, and Ride plans Arrive, both through Later. A reset may come at any
 * moment: it cancels the planned steps, lets the player off and returns the machine to its start.
 * The field _carriesHim records whether this very lift holds the player, and guards all that is
 * undone afterwards.
 */
namespace EmberWilds;

/// <summary>A goods lift, which carries the player to the other end of its shaft.</summary>
public class go_to_boss : FoundryEvent, IAreaEvent
{
    private const int FirstLift = 1;
    private const float MomentSeconds = 0.1f;

    /// <summary>The floor that flies in when the lift arrives; null if there is one already.</summary>
    public SceneObject? floor;

    public SceneObject machine;

    public SceneObject machineBox;

    public SceneObject fire1,
        fire2,
        fire3,
        fire4;
    public SceneObject smoke1,
        smoke2;
    public SceneObject lightNow;

    /// <summary>The barrier that shuts the shaft until the lift starts.</summary>
    public SceneObject? closeOb;

    /// <summary>The barrier that shuts the shaft after the lift has arrived.</summary>
    public SceneObject? openOb;
    public SceneObject startPos;

    public SceneObject endPos;

    /// <summary>The number of the lift: the foundry has three, counted from 1.</summary>
    public int flyIdx;

    /// <summary>Whether the lift starts only once the area is cleared.</summary>
    public bool waitsForFight;

    private bool _carriesHim;

    public void reset()
    {
        // Makes a Ride or Arrive that is still pending do nothing when its time comes.
        CallOffSteps();
        // He must be off before the machine jumps back, or he would jump with it as its child.
        LetHimOff();
        // A tween left running would pull the machine towards endPos again.
        World.Tweens.Kill(machine);
        machine.Position = startPos.Position;
        Object.Parent!.Active = true;
        Run(runs: false);
        smoke1.Active = smoke2.Active = true;
        lightNow.Active = false;
        closeOb?.Active = true;
        SwitchZone(isOn: true);
    }

    public void startEvent()
    {
        Registry.IsOnLift = _carriesHim = true;
        SwitchZone(isOn: false);
        Run(runs: true);
        closeOb?.Active = false;
        openOb?.Active = false;
        lightNow.Active = true;
        SoundAlarm();
        Later(MomentSeconds, Ride);
        // Only lifts 1 to 3 report a step; any other number gives null and skips the report.
        if (
            flyIdx switch
            {
                1 => TutorialStep.FirstLift,
                2 => TutorialStep.SecondLift,
                3 => TutorialStep.ThirdLift,
                _ => null,
            } is
            { } point
        )
            MyHttpUtil.ReportStep(point);
    }

    protected override void PlayerEnters()
    {
        // Arrive leaves the machine at endPos with the zone switched on, so entering again first
        // puts the lift back to its start.
        if (machine.Position != startPos.Position)
            reset();
        bool isFree = !waitsForFight || Util.ClearArea(V_Go_Next_Map.TooManyMonsters);
        // If HoldBack returns true, the start is left to the action passed to it, so the lift
        // isn't started here as well.
        if (isFree && !UnmissableTalk.HoldBack(then: startEvent, leavesMap: false))
            startEvent();
    }

    /// <summary>
    /// Clears the shared flag only if this lift carries him: with _carriesHim false, the flag keeps
    /// its value and another lift's ride goes on.
    /// </summary>
    protected override void OnDestroy() => Registry.IsOnLift &= !_carriesHim;

    private void Run(bool runs) => Show([machineBox, fire1, fire2, fire3, fire4], runs);

    private void Ride()
    {
        // Arrive comes a moment after the move has ended: 12.1 seconds for the first lift, 8.1 for
        // the others.
        float seconds = flyIdx == FirstLift ? 12 : 8;
        Rumble();
        Registry.Hero.Object.SetParent(machine);
        Registry.Hero.hidePet();
        Registry.Hero.HideFollowers();
        Registry.Hero.PlaceFollower();
        Registry.Hero.PlaceSecondFollower();
        World.Tweens.Move(machine, endPos.Position, seconds).Ease(Ease.InOutQuad);
        Later(seconds + MomentSeconds, Arrive);
    }

    private void Rumble()
    {
        Util.shakeCamera(ShakeKind.Machine, jolts: 60);
        if (flyIdx != FirstLift)
        {
            Audio_Util.Play("bigPit_machine_stop", Registry.Hero.Object, Volume);
            return;
        }
        Audio_Util.PlayMusic("game_loop_1");
        Audio_Util.Play("factroy_end_machine_start", Registry.Hero.Object, Volume);
        Later(seconds: 4, () => Audio_Util.Play("factroy_end_machine_end", Registry.Hero.Object, Volume));
    }

    private void Arrive()
    {
        floor?.Get<M_bigPit_floor_fly_1>().startFly();
        openOb?.Active = true;
        LetHimOff();
        Run(runs: false);
        smoke1.Active = smoke2.Active = false;
        SwitchZone(isOn: true);
    }

    private void LetHimOff()
    {
        // A reset also reaches lifts that stand empty, and they must not touch the flag, the
        // hero's parent or his company.
        if (!_carriesHim)
            return;
        Registry.IsOnLift = _carriesHim = false;
        Registry.Hero.Object.SetParent(Registry.HeroParent);
        Registry.Hero.showPet();
        Registry.Hero.ShowFollowers();
        Registry.Hero.GatherCompany();
        Registry.Hero.FetchOtherPlayer();
    }
}
