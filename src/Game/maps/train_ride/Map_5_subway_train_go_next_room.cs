namespace EmberWilds;

/// <summary>The door at the front of a carriage. It opens once the fight is nearly over, and shuts behind the player.</summary>
[Children("box")]
public class Map_5_subway_train_go_next_room : WayOn
{
    private const int TooManyMonsters = 3;

    /// <summary>Bars the way back. It belongs to the next carriage, for this one is switched off when he leaves.</summary>
    public SceneObject back_box;

    /// <summary>Bars the way on until he goes through.</summary>
    private SceneObject ob_box => Object.Child("box")!;
    private Map_5_subway_train_main trainMain => Object.Parent!.Parent!.Get<Map_5_subway_train_main>();

    /// <summary>The door is shut, and he hasn't passed it.</summary>
    public void reset() => SetPassed(false);

    /// <summary>As if he had gone through; nobody is taken anywhere.</summary>
    public void ShutBehindPlayer() => SetPassed(true);

    protected override void TryToPass()
    {
        if (
            Registry.IsPlayerDead
            || !Util.IsAreaCleared(
                saysWhyNot: true,
                removesLastMonsters: true,
                tooManyMonsters: TooManyMonsters
            )
        )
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
