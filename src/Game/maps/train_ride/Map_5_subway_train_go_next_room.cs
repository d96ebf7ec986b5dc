namespace EmberWilds;

/// <summary>The door at the front of a carriage. It opens once the fight is nearly over, and shuts behind the player.</summary>
[Children("box")]
public class Map_5_subway_train_go_next_room : WayOn
{
    private const int TooManyMonsters = 3;

    /// <summary>The barrier that shuts the way back.</summary>
    public SceneObject back_box;

    private SceneObject ob_box => Object.Child("box")!;
    private Map_5_subway_train_main trainMain => Object.Parent!.Parent!.Get<Map_5_subway_train_main>();

    public void reset() => SetPassed(false);

    /// <summary>Shuts the door as if the player had gone through, without moving him.</summary>
    public void ShutBehindPlayer() => SetPassed(true);

    protected override void TryToPass()
    {
        if (Registry.IsPlayerDead || !Util.ClearArea(TooManyMonsters))
            return;
        ShutBehindPlayer();
        trainMain.goNextRoom();
    }

    private void SetPassed(bool isPassed)
    {
        SwitchZone(isOn: !isPassed);
        back_box.Active = isPassed;
        ob_box.Active = !isPassed;
    }
}
