/*
 * Breaks lines of jewels and whatever their powers strike. RuleChecker and the swaps lead to
 * ListProcess, which destroys a plain line or gathers it into one jewel with a power. A breaking
 * jewel leaves the Board at once, while its view lives on in a coroutine until _Destroy forgets
 * it; IsDying marks that time and keeps the jewel from breaking twice. When _Destroy sets off a
 * power, the struck jewels go through Destroy in turn, so chains run on by themselves.
 */
namespace EmberWilds;

public sealed partial class JewelController
{
    /// <summary>
    /// Gathering jewels set off at 0.185 s and need 0.2 s, so they arrive at 0.385 s, just before
    /// the new jewel appears at 0.4 s.
    /// </summary>
    private const float BreakSeconds = 0.2f,
        GatherDelay = 0.185f,
        GatherSeconds = 0.2f,
        PowerDelay = 0.4f,
        BoltSeconds = 0.2f;

    /// <summary>Whether a place is kept free for a jewel with a power, so that nothing may fall into it.</summary>
    public bool KeepsPlaceForPower { get; private set; }

    /// <summary>Breaks the line in which a jewel has landed.</summary>
    public void RuleChecker(JewelObj landed)
    {
        if (landed.jewel.IsStar)
            LetStarLeave();
        else
            BreakLine(Board.LongestThrough(landed.jewel), landed.jewel.JewelPosition);
    }

    public void BreakLineThrough(JewelObj landed) => RuleChecker(landed);

    private void ListProcess(List<Jewel> line, (int X, int Y) pos)
    {
        // Shorter lists are no line, so callers may pass whatever they found.
        if (line.Count < JewelBoard.Line)
            return;
        Audio_Util.Play("mini_game_clear");
        var power = JewelBoard.PowerOf(line);
        if (power == Jewel.Power.None)
            line.ForEach(Destroy);
        else
        {
            ReGroup(line, power, pos);
            BreakCoverOrJewel();
        }
        Effects.ComBoInc();
        drop.DropSoon();
    }

    private void BreakLine(List<Jewel> line, (int X, int Y) pos) => ListProcess(line, pos);

    private void ReGroup(List<Jewel> line, Jewel.Power power, (int X, int Y) pos)
    {
        // A magic jewel has a type of its own; other powers keep the type of the line.
        int type = power == Jewel.Power.MAGIC ? Jewel.Magic : line[0].JewelType;
        foreach (var view in line.Select(jewel => Spawner[jewel]).Where(view => !view.IsDying))
        {
            view.IsDying = true;
            Board.RemoveFromList(view.jewel);
            Play(_ReGroup(view, pos));
        }
        // Holds the place through PowerDelay; SpawnJewelPower clears it only once the Board has
        // the new jewel.
        KeepsPlaceForPower = true;
        Play(SpawnJewelPower(new() { JewelType = type, JewelPower = power }, pos));
    }

    private IEnumerator<float> _ReGroup(JewelObj view, (int X, int Y) pos)
    {
        yield return GatherDelay;
        JewelUtil.MoveTo(view.Object, JewelSpawner.PlaceOf(pos), GatherSeconds);
        Play(_Destroy(view, pos));
    }

    private IEnumerator<float> SpawnJewelPower(Jewel jewel, (int X, int Y) pos)
    {
        yield return PowerDelay;
        Board.Put(jewel, pos.X, pos.Y);
        Spawner.JewelInstantiate(jewel).Appear();
        KeepsPlaceForPower = false;
    }

    private void Destroy(Jewel jewel)
    {
        var view = Spawner[jewel];
        if (view.IsDying)
            return;
        view.IsDying = true;
        Board.RemoveFromList(jewel);
        Play(_Destroy(view, jewel.JewelPosition));
    }

    private IEnumerator<float> _Destroy(JewelObj view, (int X, int Y) burstsIn)
    {
        // Takes the jewel's own cell, not burstsIn, since a gathered jewel bursts elsewhere but
        // stood on this layer.
        BreakCell(view.jewel.JewelPosition);
        view.Swell(BreakSeconds);
        yield return BreakSeconds;
        PowerProcess(view.jewel);
        drop.DropSoon();
        Effects.JewelCrash(view.jewel, burstsIn);
        Effects.ScoreInc(JewelSpawner.PlaceOf(burstsIn));
        Effects.ContinueCombo();
        Supporter.Instance.RefreshTime();
        // the window counts the broken jewels, and pays an item for every three of a kind
        Registry.JewelGameWindow!.JewelEliminate(view.jewel.JewelType);
        // Comes last, because the lines above still read the view and its jewel.
        Spawner.Forget(view);
    }

    private void PowerProcess(Jewel jewel)
    {
        if (jewel.JewelPower is Jewel.Power.None or Jewel.Power.MAGIC)
            return;
        if (jewel.JewelPower == Jewel.Power.BOOM)
            Effects.boom(jewel.JewelPosition);
        else
            Effects.FireArrow(jewel.JewelPosition, isColumn: jewel.JewelPower == Jewel.Power.COLLUMN_LIGHTING);
        Audio_Util.Play("mini_game_clear_more");
        // Fixed before the covers break, because a broken cover can itself set off a line and take
        // jewels off the Board.
        var struck = Board.StruckBy(jewel);
        if (jewel.JewelPower != Jewel.Power.BOOM)
            Board.Covered().Intersect(Board.ReachOf(jewel)).ToList().ForEach(GribManager.Instance.BreakCover);
        struck.ForEach(Destroy);
    }

    private void StrikeAllOfType(int type, (int X, int Y) from)
    {
        Audio_Util.Play("mini_game_boom");
        GribManager.Instance.BoardDimmer.Active = true; // the dimmer lies over the board, so that no jewel can be touched meanwhile
        drop.DropSoon();
        foreach (var jewel in Board.OfType(type))
        {
            Effects.MGE(from, jewel.JewelPosition);
            Destroy(jewel);
        }
        Play(EndBolts());
    }

    /// <summary>
    /// The dimmer goes after 0.2 s, the same time that a struck jewel takes to burst.
    /// </summary>
    private IEnumerator<float> EndBolts()
    {
        yield return BoltSeconds;
        GribManager.Instance.BoardDimmer.Active = false;
    }
}
