/*
 * Sends pooled pieces of scenery from holeStartPos to holeEndPos at a steady pace. FixedUpdate
 * counts down and spawns the next piece, and TakeBack returns it to the pool two seconds after its
 * journey ends. reset destroys the pieces on the way and starts the count again.
 */
namespace EmberWilds;

/// <summary>The surroundings that pass a train while the player stands on its roof.</summary>
public class Map_5_subway_train_main_out : Component, IAreaEvent
{
    private const float LingerSeconds = 2;

    public SceneObject holePb,
        holeStartPos,
        holeEndPos;
    public float moveSpeed = 30;

    public ref float TravelSeconds => ref moveSpeed;

    /// <summary>With 1, the pieces that pass the train are further apart.</summary>
    public int type = 1;

    public List<SceneObject> curHoleArr = [];

    private float _secondsToNextPiece;

    /// <summary>
    /// The default 30 seconds of travel give 22 for type 1 and 16 otherwise. At zero or below, a
    /// piece would come at every step.
    /// </summary>
    private float SecondsBetween => TravelSeconds - (type == 1 ? 8 : 14);

    public void reset()
    {
        curHoleArr.ForEach(piece => piece.DestroyNow());
        curHoleArr.Clear();
        _secondsToNextPiece = 0;
        Audio_Util.PlayAmbienceSound("subway_move_loop", volume: 0.9f);
    }

    protected override void FixedUpdate()
    {
        if ((_secondsToNextPiece -= Clock.StepSeconds) > 0)
            return;
        _secondsToNextPiece = SecondsBetween;
        if (UltimatePool.spawn(holePb, Object) is not { } piece)
            return;
        piece.Position = holeStartPos.Position;
        World.Tweens.Move(piece, holeEndPos.Position, TravelSeconds).Ease(Ease.Linear);
        curHoleArr.Add(piece);
        After(TravelSeconds + LingerSeconds, () => TakeBack(piece));
    }

    private void TakeBack(SceneObject piece)
    {
        // After a reset the list no longer holds the piece, so its old timer does nothing.
        if (curHoleArr.Remove(piece))
            UltimatePool.despawn(piece);
    }
}
