namespace EmberWilds;

// Layers under the jewels, covers over them, and the star that comes when the last layer has gone. None of them
// appears, since GribManager lays out only plain cells
public sealed partial class JewelController
{
    private bool _starIsDue;

    private void BreakCell((int X, int Y) at)
    {
        _starIsDue |= GribManager.Instance.CelltypeProcess(at);
        Board.CoveredBeside(at).ForEach(GribManager.Instance.BreakCover);
    }

    private void BreakCoverOrJewel() => DestroyRandom();

    private void DestroyRandom()
    {
        if (Board.JewelStar == null && Board.Covered() is { Count: > 0 } covered)
            GribManager.Instance.BreakCover(World.Chance.Pick(covered));
        else if (Board.RandomToBreak() is { } jewel)
            Destroy(jewel);
    }

    public void ShowStar()
    {
        if (!_starIsDue)
            return;
        _starIsDue = false;
        if (Board.ShowStar() is { } gone)
            Spawner.Forget(Spawner[gone]);
        Spawner.JewelInstantiate(Board.JewelStar!).Appear();
    }

    private void WinChecker()
    {
        if (!Board.WinChecker())
            return;
        var star = Board.JewelStar!;
        Board.RemoveFromList(star);
        Spawner.Forget(Spawner[star]);
        drop.DropSoon();
    }

    private void LetStarLeave() => WinChecker();
}
