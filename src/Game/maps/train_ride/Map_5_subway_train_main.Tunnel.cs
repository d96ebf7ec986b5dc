/*
 * Keeps tunnel pieces gliding past the train while isStart is set. startMoveTarin sends the
 * default piece off, and Update then clones a new one each time moveSpeed seconds have gone by; a
 * clone leaves curHoleArr and is destroyed at the end of its way. StartFrom calls ClearTunnel
 * before startMoveTarin, so that a restart finds the default piece in its first place and no old
 * clones.
 */
namespace EmberWilds;

public partial class Map_5_subway_train_main
{
    /// <summary>The piece of tunnel that stands beside the train before the ride.</summary>
    public SceneObject defaultHole;
    public SceneObject holePb,
        holeStartPos,
        holeEndPos;

    /// <summary>Seconds between two pieces of tunnel. Each piece moves for twice as long.</summary>
    public float moveSpeed = 15;

    public ref float SecondsBetweenPieces => ref moveSpeed;

    /// <summary>The flashes of lamps that pass, in purple (zi), blue and red.</summary>
    public SceneObject zi_window_pb,
        zi_door_pb,
        zi_big_pb,
        blue_window_pb,
        blue_door_pb,
        blue_big_pb,
        red_window_pb,
        red_door_pb,
        red_big_pb;

    public List<SceneObject> curHoleArr = [];

    private Vector2 defaultHoleInitPos;
    private float _secondsSincePiece;

    public void startMoveTarin()
    {
        World.Tweens.Move(defaultHole, holeEndPos.Position, SecondsBetweenPieces).Ease(Ease.Linear);
        isStart = true;
        // A full timer makes the next Update send a piece at once instead of 15 seconds later.
        _secondsSincePiece = SecondsBetweenPieces;
        Audio_Util.PlayAmbienceSound("subway_move_loop", volume: 0.9f);
    }

    /// <summary>
    /// Only stops new pieces; those already under way still travel to the end.
    /// </summary>
    public void stopTarin() => isStart = false;

    protected override void Update()
    {
        if (!isStart || (_secondsSincePiece += Clock.Delta) < SecondsBetweenPieces)
            return;
        _secondsSincePiece = 0;
        SendPiece();
    }

    private void SendPiece()
    {
        var piece = holePb.Clone(Object.Parent);
        piece.Position = holeStartPos.Position;
        curHoleArr.Add(piece);
        World
            .Tweens.Move(piece, holeEndPos.Position, 2 * SecondsBetweenPieces)
            .Ease(Ease.Linear)
            .Then(() =>
            {
                curHoleArr.Remove(piece);
                piece.Destroy();
            });
    }

    private void ClearTunnel()
    {
        World.Tweens.Kill(defaultHole);
        defaultHole.LocalPosition = defaultHoleInitPos;
        // ForEach throws if the list changes during the loop, so it is cleared only afterwards.
        curHoleArr.ForEach(piece => piece.DestroyNow());
        curHoleArr.Clear();
    }
}
