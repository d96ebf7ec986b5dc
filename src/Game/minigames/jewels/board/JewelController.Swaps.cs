namespace EmberWilds;

// The jewel that the player has chosen, and its swap with a neighbour
public sealed partial class JewelController
{
    private const float SwapSeconds = 0.2f;

    /// <summary>The frame round the chosen jewel.</summary>
    public SceneObject Selector;

    /// <summary>The jewel that the player has chosen.</summary>
    private JewelObj? _chosen;

    /// <summary>A quick player's next swap: the chosen jewel waits with this neighbour until the board is free.</summary>
    private JewelObj? _partner;

    protected override void Update()
    {
        if (_chosen is { } chosen && !(chosen.Exists && chosen.IsInPlace))
            Choose();
        TakeWaitingSwap();
        Drag();
    }

    /// <summary>What has broken or fallen since the player meant it is forgotten: he would pay a step for another swap.</summary>
    private void TakeWaitingSwap()
    {
        if (_partner is not { } partner || _chosen is not { } chosen || !TakesMoves)
            return;
        if (partner.Exists && partner.IsInPlace && AreNeighbours(chosen.jewel, partner.jewel))
            Swap(chosen, partner);
        else
            Choose();
    }

    /// <summary>The player swaps these two; while others still move, the swap waits.</summary>
    private void Swap(JewelObj chosen, JewelObj neighbour)
    {
        _finger = null;
        if (!TakesMoves)
        {
            _partner = neighbour;
            return;
        }
        Choose();
        SwapIfItPays(chosen, neighbour);
    }

    /// <summary>Takes hold of a jewel, or of none.</summary>
    private void Choose(JewelObj? jewel = null)
    {
        _chosen = jewel;
        _partner = null;
        ShowSelector();
    }

    private static bool AreNeighbours(Jewel one, Jewel other) =>
        Math.Abs(one.JewelPosition.X - other.JewelPosition.X)
            + Math.Abs(one.JewelPosition.Y - other.JewelPosition.Y)
        == 1;

    /// <summary>Swaps two neighbours if that earns anything, for one of the day's steps; else they bounce back.</summary>
    private void SwapIfItPays(JewelObj obj1, JewelObj obj2)
    {
        Jewel one = obj1.jewel,
            other = obj2.jewel;
        // what each would break in the other's place, itself among it
        var line1 = Board.getList(one, other.JewelPosition);
        var line2 = Board.getList(other, one.JewelPosition);
        bool hasMagic = one.IsMagic || other.IsMagic,
            hasStar = one.IsStar || other.IsStar;
        bool isRefused = hasMagic ? hasStar : Math.Max(line1.Count, line2.Count) < JewelBoard.Line;
        if (isRefused)
        {
            obj1.SetBackAnimation(obj2);
            obj2.SetBackAnimation(obj1);
        }
        if (isRefused && hasMagic)
            return;
        if (isRefused || Registry.Account.JewelGame.MovesLeft < 1)
        {
            Audio_Util.Play("mini_game_error");
            if (!isRefused)
                Announce.Toast("步数不足", seconds: 1);
            return;
        }
        Registry.JewelGameWindow!.UseStep();
        JewelUtil.MoveTo(obj1.Object, obj2.Object.LocalPosition, SwapSeconds);
        JewelUtil.MoveTo(obj2.Object, obj1.Object.LocalPosition, SwapSeconds);
        Board.SwapJewelPosition(one, other);
        LetStarLeave();
        BreakAfterSwap(one, line1, other);
        BreakAfterSwap(other, line2, one);
    }

    /// <summary>Breaks the line that a swapped jewel completes; a magic one strikes all of its partner's type.</summary>
    private void BreakAfterSwap(Jewel moved, List<Jewel> line, Jewel partner)
    {
        if (line.Count >= JewelBoard.Line)
            BreakLine(line, moved.JewelPosition);
        else if (moved.IsMagic)
        {
            Destroy(partner);
            StrikeAllOfType(partner.JewelType, partner.JewelPosition);
            Destroy(moved);
        }
    }
}
