namespace EmberWilds;

public sealed partial class JewelController
{
    private const float SwapSeconds = 0.2f;

    public SceneObject Selector;

    private JewelObj? _chosen;

    /// <summary>
    /// The jewel that will be swapped with the chosen one as soon as the board is free; null for none.
    /// </summary>
    private JewelObj? _partner;

    protected override void Update()
    {
        if (_chosen is { } chosen && !(chosen.Exists && chosen.IsInPlace))
            Choose();
        TakeWaitingSwap();
        Drag();
    }

    /// <summary>
    /// Makes the swap that has waited for the board. If one of the two jewels has broken or fallen meanwhile, the swap
    /// is dropped.
    /// </summary>
    private void TakeWaitingSwap()
    {
        if (_partner is not { } partner || _chosen is not { } chosen || !TakesMoves)
            return;
        if (partner.Exists && partner.IsInPlace && AreNeighbours(chosen.jewel, partner.jewel))
            Swap(chosen, partner);
        else
            Choose();
    }

    /// <summary>Swaps two neighbours. While other jewels still move, the swap waits.</summary>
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

    /// <summary>Makes a swap if it breaks anything.</summary>
    private void SwapIfItPays(JewelObj obj1, JewelObj obj2)
    {
        Jewel one = obj1.jewel,
            other = obj2.jewel;
        // the jewels that each of the two would break in the other's place; each list includes the jewel itself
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

    /// <summary>Breaks the line of a swapped jewel.</summary>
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
