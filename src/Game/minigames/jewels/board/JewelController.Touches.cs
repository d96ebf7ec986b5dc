/*
 * Turns presses, drags and taps on the board button into swaps. A press goes through Touch to
 * Begin, which chooses the jewel under the finger or, if one is chosen already, tries the touched
 * jewel as its partner at once. The release goes to LetGo, which reads the direction of the drag.
 * The choice outlives the touch, so two taps can make a swap as well as one drag.
 */
namespace EmberWilds;

public sealed partial class JewelController
{
    /// <summary>The button that lies over the whole board and notices the finger.</summary>
    public Button board_btn;

    /// <summary>The finger on the board; null when there is none, or when its jewel has been swapped.</summary>
    private Finger? _finger;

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

    /// <summary>Ends a touch.</summary>
    private void LetGo()
    {
        if (_finger is { Ended: true })
            Drag();
        _finger = null;
    }

    private void Drag()
    {
        // A release within the chosen jewel's own cell gives no neighbour, so a plain tap swaps
        // nothing and leaves the choice for the next touch.
        if (
            _finger is { } finger
            && _chosen is { } chosen
            && Spawner.NeighbourTowards(chosen.jewel, World.Interface.FromPixel(finger.At)) is { } neighbour
        )
            Swap(chosen, neighbour);
    }
}
