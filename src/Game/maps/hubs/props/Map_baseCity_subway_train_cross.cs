/*
 * Start sets off an endless chain in which Wait schedules Pass and Pass calls Wait again.
 */
namespace EmberWilds;

/// <summary>The train that runs through the shelter every two minutes or so.</summary>
public class Map_baseCity_subway_train_cross : Component
{
    private const float ShortestWaitSeconds = 90,
        LongestWaitSeconds = 150,
        PassSeconds = 13;

    public SceneObject train,
        train_start_pos,
        train_end_pos;

    protected override void Start() => Wait();

    private void Wait() => After(Util.rndFloat(ShortestWaitSeconds, LongestWaitSeconds), Pass);

    private void Pass()
    {
        // Ends a movement still under way, which would otherwise pull against the jump to the
        // start.
        World.Tweens.Kill(train);
        train.Position = train_start_pos.Position;
        Audio_Util.Play("baseCity_train_corss", train);
        World.Tweens.Move(train, train_end_pos.Position, PassSeconds).Ease(Ease.Linear);
        // The wait counts from departure, not arrival: of 90 seconds, the ride takes 13.
        Wait();
    }
}
