namespace EmberWilds;

// From the finger on the board to a pair of jewels
public sealed partial class JewelController
{
    /// <summary>Lies over the board and feels the finger.</summary>
    public Button board_btn;

    /// <summary>Drags the chosen jewel; null once it has swapped.</summary>
    private Finger? _finger;

    /// <summary>The player has pressed the board, or let it go.</summary>
    private void Touch(bool isDown)
    {
        if (isDown)
            Begin(board_btn.Finger, World.Interface.Touches.LastTouchedAt);
        else
            LetGo();
    }

    private void Begin(Finger? finger, Vector2 at)
    {
        if (IsKeyboard(finger))
            return;
        _finger = finger;
        _cellOfKeys = null;
        _partner = null;
        Supporter.Instance.StopSuggestionAnim();
        if (_chosen == null && Spawner.JewelTouchChecker(at) is { IsInPlace: true } touched)
            Choose(touched);
        if (_chosen != null)
            Audio_Util.Play("mini_game_click");
        JewelSelecter(at);
    }

    /// <summary>The finger is on a neighbour of the chosen jewel: they swap. On another one: that is chosen.</summary>
    private void JewelSelecter(Vector2 at)
    {
        if (
            _chosen is not { } chosen
            || Spawner.JewelTouchChecker(at) is not { } selected
            || selected == chosen
        )
            return;
        if (AreNeighbours(chosen.jewel, selected.jewel))
            Swap(chosen, selected);
        else if (selected.IsInPlace)
            Choose(selected);
    }

    /// <summary>A flick can be over before the next frame, so its end counts too.</summary>
    private void LetGo()
    {
        if (_finger is { Ended: true })
            Drag();
        _finger = null;
    }

    /// <summary>The neighbour on the finger's way is meant, however far a quick finger has got.</summary>
    private void Drag()
    {
        if (
            _finger is { } finger
            && _chosen is { } chosen
            && Spawner.NeighbourTowards(chosen.jewel, World.Interface.FromPixel(finger.At)) is { } neighbour
        )
            Swap(chosen, neighbour);
    }
}
