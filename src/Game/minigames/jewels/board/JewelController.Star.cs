namespace EmberWilds;

// Covers, layers and the star, on a map that has them
public sealed partial class JewelController
{
    private bool _starIsDue;

    /// <summary>A jewel has broken there: a layer goes, and covers beside it break.</summary>
    private void BreakCell((int X, int Y) at)
    {
        // true when the last layer of the whole board has gone
        _starIsDue |= GribManager.Instance.CelltypeProcess(at);
        Board.CoveredBeside(at).ForEach(GribManager.Instance.BreakCover);
    }

    /// <summary>What a long line brings besides: a random cover breaks, or a random jewel where there is none.</summary>
    private void BreakCoverOrJewel() => DestroyRandom();

    private void DestroyRandom()
    {
        if (Board.JewelStar == null && Board.Covered() is { Count: > 0 } covered)
            GribManager.Instance.BreakCover(World.Chance.Pick(covered));
        else if (Board.RandomToBreak() is { } jewel)
            Destroy(jewel);
    }

    /// <summary>When all layers have gone, the star comes with the next jewels.</summary>
    public void ShowStar()
    {
        if (!_starIsDue)
            return;
        _starIsDue = false;
        if (Board.ShowStar() is { } gone)
            Spawner.Forget(Spawner[gone]);
        Spawner.JewelInstantiate(Board.JewelStar!).Appear();
    }

    /// <summary>The star leaves once it has come all the way down.</summary>
    private void WinChecker()
    {
        if (!Board.WinChecker())
            return;
        var star = Board.JewelStar!;
        Board.RemoveFromList(star);
        Spawner.Forget(Spawner[star]);
        drop.DropSoon();
    }

    /// <inheritdoc cref="WinChecker"/>
    private void LetStarLeave() => WinChecker();
}
