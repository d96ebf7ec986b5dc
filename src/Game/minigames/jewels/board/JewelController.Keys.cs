namespace EmberWilds;

// The arrow keys move a frame over the board. Space or Enter takes hold of the jewel in the frame, and the next arrow
// swaps the jewel with its neighbour
public sealed partial class JewelController
{
    private const float FrameAlpha = 0.6f;

    private static readonly (Key Key, Key Letter, int X, int Y)[] Ways =
    [
        (Key.Left, Key.A, -1, 0),
        (Key.Right, Key.D, 1, 0),
        (Key.Down, Key.S, 0, -1),
        (Key.Up, Key.W, 0, 1),
    ];

    /// <summary>The cell that the keys have reached; null while the player uses a finger.</summary>
    private (int X, int Y)? _cellOfKeys;

    private static bool IsKeyboard(Finger? finger) => finger is { Id: < 0 };

    /// <summary>Moves over the board and chooses jewels by the keyboard.</summary>
    private void PressKeys()
    {
        if (!IsKeyboard(board_btn.Finger))
            return;
        Supporter.Instance.StopSuggestionAnim();
        Audio_Util.Play("mini_game_click");
        var keys = World.Input;
        if (_cellOfKeys is not { } at)
        {
            _cellOfKeys = _chosen?.jewel.JewelPosition ?? (JewelBoard.Side / 2, JewelBoard.Side / 2);
            ShowSelector();
        }
        else if (keys.Pressed(Key.Space) || keys.Pressed(Key.Enter))
            Choose(_chosen == null && Spawner.ShownIn(at.X, at.Y) is { IsInPlace: true } jewel ? jewel : null);
        else
            foreach (var way in Ways)
                if (keys.Pressed(way.Key) || keys.Pressed(way.Letter))
                    Lead(at.X + way.X, at.Y + way.Y);
    }

    private void Lead(int x, int y)
    {
        if (x is < 0 or >= JewelBoard.Side || y is < 0 or >= JewelBoard.Side)
            return;
        _cellOfKeys = (x, y);
        if (_chosen is { } chosen && Spawner.ShownIn(x, y) is { } neighbour)
            Swap(chosen, neighbour);
        else
            ShowSelector();
    }

    private void ShowSelector()
    {
        var place = _chosen?.jewel.JewelPosition ?? _cellOfKeys;
        Selector.Active = place != null;
        if (place is not { } cell)
            return;
        JewelSpawner.Put(Selector, cell);
        Selector.Get<Widget>().Alpha = _chosen != null ? 1 : FrameAlpha;
    }
}
