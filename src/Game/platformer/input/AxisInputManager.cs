/*
 * Answers questions about a player's buttons and axes by turning the player's number and an
 * InputAction into a name and asking NamedInputs about that name. Awake builds one table of names
 * for each player, and the query methods look names up there and join the keyboard's answer with
 * that of the touch manager. ReadInput opens a time step in NamedInputs and Update closes a frame;
 * presses are found only if both go on being called.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Reads the keyboard by the names of buttons and axes, and reads the buttons on the screen.</summary>
public sealed class AxisInputManager : InputManager
{
    public bool usePrefix;
    public string playerAxisPrefix = "";
    public int maxNumberOfPlayers = 2;
    public string jumpAxis = "Jump",
        attackAxis = "Fire1",
        subAttackAxis = "Fire2",
        subAttack_2Axis = "Fire3",
        subAttack_3Axis = "Fire4",
        dashAxis = "Dash",
        runAxis = "Run",
        horizontalAxis = "Horizontal",
        verticalAxis = "Vertical",
        pauseAxis = "Submit",
        misc_1Axis = "Misc1",
        misc_2Axis = "Misc2";
    public bool allowQueryOfGameManager = true;

    public Dictionary<InputAction, string>[] actions = [];

    private NamedInputs _inputs = null!;

    protected override void Awake()
    {
        base.Awake();
        // Makes this manager the one that InputManager.Instance gives out, in place of any set
        // before.
        SetInstance(this);
        _inputs = new(World.Input, Clock);
        // GameManager clamps this number to 1 or 2 in its own Awake, which has to run first for
        // the clamped value to be read here.
        int players = allowQueryOfGameManager ? GameManager.Instance.settings.numberOfPlayers : 1;
        if (players > 1 || usePrefix)
            playerAxisPrefix = "Player";
        maxNumberOfPlayers = players;
        actions = new Dictionary<InputAction, string>[players];
        // With the prefix "Player", the jump of player 1 is named "Player1Jump"; with an empty
        // prefix it stays "Jump".
        for (int player = 0; player < players; player++)
            actions[player] = NamesOf(playerAxisPrefix.Length == 0 ? "" : $"{playerAxisPrefix}{player}");
    }

    private Dictionary<InputAction, string> NamesOf(string prefix)
    {
        Dictionary<InputAction, string> map = [];
        foreach (
            var (action, name) in (ReadOnlySpan<(InputAction, string)>)
                [
                    (InputAction.Jump, jumpAxis),
                    (InputAction.Attack, attackAxis),
                    (InputAction.SubAttack, subAttackAxis),
                    (InputAction.SubAttack_2, subAttack_2Axis),
                    (InputAction.SubAttack_3, subAttack_3Axis),
                    (InputAction.Dash, dashAxis),
                    (InputAction.Run, runAxis),
                    (InputAction.MoveHorizontal, horizontalAxis),
                    (InputAction.MoveVertical, verticalAxis),
                    (InputAction.Pause, pauseAxis),
                    (InputAction.Misc_1, misc_1Axis),
                    (InputAction.Misc_2, misc_2Axis),
                ]
        )
            AddAction(action, name.Length == 0 ? "" : prefix + name, map);
        return map;
    }

    public static void AddAction(InputAction action, string actionName, Dictionary<InputAction, string> map)
    {
        // An action without a name is left out of the map, so NameOf later gives an empty name and
        // the keyboard reports it as not pressed. Adding the same action twice throws.
        if (actionName.Length > 0)
            map.Add(action, actionName);
    }

    protected internal override void ReadInput() => _inputs.BeginStep();

    /// <summary>
    /// If no time step ran in this frame, EndFrame keeps the new presses for the next BeginStep,
    /// which would otherwise miss them.
    /// </summary>
    protected override void Update() => _inputs.EndFrame();

    /// <summary>
    /// A player beyond the tables gets an empty name instead of an exception. The id must not be
    /// negative.
    /// </summary>
    private string NameOf(int playerId, InputAction action) =>
        playerId < actions.Length ? actions[playerId].GetValueOrDefault(action, "") : "";

    public override bool GetButton(int playerId, InputAction action) =>
        _inputs.IsDown(NameOf(playerId, action))
        || (UseTouchInput && touchInputManager!.GetButton(playerId, action));

    public override bool GetButtonDown(int playerId, InputAction action) =>
        _inputs.Pressed(NameOf(playerId, action))
        || (UseTouchInput && touchInputManager!.GetButtonDown(playerId, action));

    public override bool GetButtonUp(int playerId, InputAction action) =>
        _inputs.Released(NameOf(playerId, action))
        || (UseTouchInput && touchInputManager!.GetButtonUp(playerId, action));

    public override float GetAxis(int playerId, InputAction action)
    {
        float keys = _inputs.GetAxis(NameOf(playerId, action));
        if (!UseTouchInput)
            return keys;
        float touch = touchInputManager!.GetAxis(playerId, action);
        // The stronger of the two wins, and a tie goes to the keys: keys -1 with touch 1 gives -1.
        return MathF.Abs(touch) > MathF.Abs(keys) ? touch : keys;
    }
}
