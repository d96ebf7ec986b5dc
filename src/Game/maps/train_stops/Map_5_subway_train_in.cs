/*
 * Brings a train to the platform once per reset: PlayerEnters switches the zone off and starts a
 * 16 second move, at whose end Stand opens the door, if there is one.
 */
namespace EmberWilds;

/// <summary>A train that pulls in when the player steps on the platform.</summary>
public class Map_5_subway_train_in : ChapterEvent
{
    private const float ArrivalSeconds = 16;

    public SceneObject train,
        train_start_pos,
        train_end_pos;
    public SceneObject? openDoor;

    public override void reset()
    {
        // The move must be killed first, or it would carry the train away from its start again.
        World.Tweens.Kill(train);
        train.Position = train_start_pos.Position;
        openDoor?.Active = false;
        SwitchZone(isOn: true);
    }

    public void startMoveTarin()
    {
        Audio_Util.Play("subway_train_in", train);
        World.Tweens.Move(train, train_end_pos.Position, ArrivalSeconds).Ease(Ease.OutSine).Then(Stand);
    }

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead)
            return;
        SwitchZone(isOn: false);
        startMoveTarin();
    }

    private void Stand()
    {
        if (openDoor == null)
            return;
        openDoor.Active = true;
        Audio_Util.Play("subway_door");
    }
}
