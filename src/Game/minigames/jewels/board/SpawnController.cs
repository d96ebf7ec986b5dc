/*
 * Runs what follows a break: dropjewel starts a countdown, Update waits for its end, and
 * DropAndSpawn moves the jewels on the board first and then sends their views after them. Falls
 * and redraws go through Controller.Play, so IsAtRest stays false until they end. checkNomoremove
 * is run directly instead, because it waits for that rest and would otherwise wait for itself.
 */
namespace EmberWilds;

/// <summary>Lets jewels fall, and new ones follow, once no jewel is breaking any more.</summary>
public sealed class SpawnController : Component
{
    private const float DROP_DELAY = 0.5f,
        DROP_SPEED = 688,
        EntryHeight = (JewelBoard.Side + 2) * JewelSpawner.BaseDistance, // new jewels start out of sight, above the board
        LandedSeconds = 0.2f,
        SettleSeconds = 0.5f,
        CalmSeconds = 0.1f,
        VanishSeconds = 0.7f,
        AppearSeconds = 0.75f;

    private float DELAY;
    private int _settles;

    private static JewelController Controller => JewelController.Instance;
    private static JewelSpawner Spawner => JewelSpawner.Instance;
    private static JewelBoard Board => GribManager.Instance.Board;

    public bool IsWaiting { get; private set; }

    /// <summary>
    /// Each call starts the half second anew, so breaks that follow each other quickly share one
    /// drop.
    /// </summary>
    public void dropjewel() => (IsWaiting, DELAY) = (true, DROP_DELAY);

    public void DropSoon() => dropjewel();

    protected override void Update()
    {
        if (!IsWaiting)
            return;
        DELAY -= Clock.Delta;
        // The countdown goes on while a place is kept for a power, so the drop can come as soon as
        // that place is released.
        if (DELAY > 0 || Controller.KeepsPlaceForPower)
            return;
        IsWaiting = false;
        DropAndSpawn();
    }

    private void DropAndSpawn()
    {
        foreach (var jewel in Board.Drop())
            Fall(Spawner[jewel]);
        // During PAUSE the jewels still fall, but nothing fills the gaps and no check for a save
        // or redraw begins.
        if (Controller.gameState != JewelController.GameState.PLAYING)
            return;
        FillFromAbove();
        Controller.ShowStar();
        World.Routines.Run(Controller, checkNomoremove());
    }

    private void FillFromAbove()
    {
        foreach (var column in Board.Spawn().GroupBy(jewel => jewel.JewelPosition.X))
        foreach (var (order, jewel) in column.Index())
        {
            var view = Spawner.JewelInstantiate(jewel);
            // Replaces the height set by JewelInstantiate and keeps the column. The lowest new
            // jewel of a column starts at EntryHeight and each next one 86 higher, so they fall in
            // a row without overlapping.
            view.Object.LocalPosition += new Vector2(
                0,
                EntryHeight + order * JewelSpawner.BaseDistance - view.Object.LocalPosition.Y
            );
            Fall(view);
        }
    }

    /// <summary>Begins a jewel's fall.</summary>
    private static void Fall(JewelObj view)
    {
        if (!view.isMove)
            Controller.Play(IEDrop(view));
    }

    private static IEnumerator<float> IEDrop(JewelObj view)
    {
        // Worked out anew each time, because a later drop can lower the jewel's cell while its
        // view is still falling.
        Vector2 Target() => JewelSpawner.PlaceOf(view.jewel.JewelPosition);
        view.isMove = true;
        while (view.Exists && view.Object.LocalPosition != Target())
        {
            float y = view.Object.LocalPosition.Y - view.Clock.Delta * DROP_SPEED;
            // The maximum stops the view exactly on its target, which the loop's comparison needs.
            // At 688 a second, one cell takes 0.125 s.
            view.Object.LocalPosition = Target() with { Y = Math.Max(y, Target().Y) };
            if (!view.IsDying && view.Object.LocalPosition == Target())
            {
                view.Bounce();
                Controller.BreakLineThrough(view);
                // The loop looks at the target again after this wait, so a jewel whose cell was
                // lowered meanwhile falls on in the same routine.
                yield return LandedSeconds;
            }
            yield return Routines.NextFrame;
        }
        view.isMove = false;
    }

    /// <summary>
    /// Waits until all jewels lie still. Then it saves the board, or draws a new one if no move is left.
    /// </summary>
    private IEnumerator<float> checkNomoremove()
    {
        // Only the newest check may finish: when _settles goes from 3 to 4, the routine that holds
        // 3 gives up.
        int own = ++_settles;
        yield return SettleSeconds;
        while (!Controller.IsAtRest && own == _settles)
            yield return Routines.NextFrame;
        yield return CalmSeconds;
        if (own != _settles)
            yield break;
        if (Board.FindMove() != null)
        {
            Registry.JewelGameWindow!.SaveAllJewelData();
            yield break;
        }
        Announce.Toast("没有能消的了，换一盘", seconds: 1.5f);
        ReSpawnGrib();
    }

    public void ReSpawnGrib()
    {
        // Makes a waiting check outdated and, with the next line, calls off a pending drop, so
        // neither acts on the board during the redraw.
        _settles++;
        IsWaiting = false;
        Controller.Play(Redraw());
    }

    private static IEnumerator<float> Redraw()
    {
        Audio_Util.Play("mini_game_clear_all");
        Spawner.JewelMapDisable();
        // The old views need this time to vanish, since JewelMapCreate destroys them.
        yield return VanishSeconds;
        Board.Respawn();
        Spawner.JewelMapCreate();
        yield return AppearSeconds;
        Registry.JewelGameWindow!.SaveAllJewelData();
    }
}
