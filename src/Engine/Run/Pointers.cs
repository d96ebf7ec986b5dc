using Microsoft.Xna.Framework.Input;
using Microsoft.Xna.Framework.Input.Touch;

namespace Engine;

/// <summary>Passes the state of the mouse and of the fingers on the screen to the game's input in each frame.</summary>
/// <param name="keyMoved">Called for the right button, which counts as a key.</param>
internal sealed class Pointers(Input input, Action<Key, bool> keyMoved) : IDisposable
{
    private const int MouseFinger = 0;
    private const float WheelNotch = 120;

    private readonly MousePresses _presses = new();
    private MouseState _mouse;
    private Vector2 _mouseAt;
    private bool _mouseIsDown,
        _rightIsDown;

    public void Frame()
    {
        FollowMouse(Mouse.GetState());
        foreach (var touch in TouchPanel.GetState())
            Finger(
                touch.Id + 1, // 0 is the mouse
                new(touch.Position.X, touch.Position.Y),
                isDown: touch.State is TouchLocationState.Pressed or TouchLocationState.Moved,
                wasDown: touch.State != TouchLocationState.Pressed
            );
    }

    private void FollowMouse(MouseState mouse)
    {
        var at = (mouse.LeftButton == ButtonState.Pressed ? _presses.At : null) ?? new(mouse.X, mouse.Y);
        if (at != _mouseAt)
            input.Point(_mouseAt = at);
        if (mouse.ScrollWheelValue != _mouse.ScrollWheelValue)
            input.Turn((mouse.ScrollWheelValue - _mouse.ScrollWheelValue) / WheelNotch);
        // A click that was over before this frame counts as down in this frame and up in the next. A click on the
        // window's border isn't reported, so it doesn't count.
        var press = _presses.Take();
        bool isDown = press != null || (_mouseIsDown && mouse.LeftButton == ButtonState.Pressed);
        Finger(MouseFinger, press ?? (isDown ? at : _presses.LetGoAt ?? at), isDown, _mouseIsDown);
        (_mouse, _mouseIsDown) = (mouse, isDown);
        bool rightIsDown = _presses.TakeRight() || (_rightIsDown && mouse.RightButton == ButtonState.Pressed);
        if (rightIsDown != _rightIsDown)
            keyMoved(Key.MouseRight, _rightIsDown = rightIsDown);
    }

    private void Finger(int id, Vector2 at, bool isDown, bool wasDown)
    {
        if (isDown && !wasDown)
            input.Touch(id, at);
        else if (isDown || wasDown)
            input.Drag(id, at); // the finger is also moved to where it is lifted
        if (wasDown && !isDown)
            input.Lift(id);
    }

    public void Dispose() => _presses.Dispose();
}
