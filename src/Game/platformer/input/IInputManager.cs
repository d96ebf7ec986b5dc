namespace EmberWilds.KorruEngine;

/// <summary>Answers what a player is doing with his controls.</summary>
public interface IInputAnswers
{
    bool Enabled { get; set; }

    bool GetButton(int playerId, InputAction action);

    /// <summary>True only at the time step at which the button goes down.</summary>
    bool GetButtonDown(int playerId, InputAction action);

    /// <summary>True only at the time step at which the button goes up.</summary>
    bool GetButtonUp(int playerId, InputAction action);

    /// <summary>The value of an axis, from -1 (left or down) to 1 (right or up).</summary>
    float GetAxis(int playerId, InputAction action);
}

public interface IInputManager : IInputAnswers
{
    ITouchInputManager? TouchInputManager { get; }
}

public interface ITouchInputManager : IInputAnswers
{
    void ToggleTouchInterface(bool willShow);
}
