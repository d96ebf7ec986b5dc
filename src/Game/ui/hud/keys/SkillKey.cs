namespace EmberWilds;

/// <summary>
/// The round button of a skill. After each use it has to cool down: a shade sinks over it, and the seconds are
/// counted.
/// </summary>
public sealed class SkillKey : Component
{
    /// <summary>A tap already counts this many seconds before the button is ready.</summary>
    private const float EarlyTapSeconds = 0.5f;

    /// <summary>
    /// For how many seconds an early tap is remembered. Buttons don't cool down while the player is dead or a scene
    /// plays, and without this limit an old tap would use the skill after the death or the scene.
    /// </summary>
    private const float TapLastsSeconds = 1;

    /// <summary>
    /// The least time, in seconds, between two sounds that say that the button isn't ready. Without it, a player who
    /// taps again and again would hear the sound all the time.
    /// </summary>
    private const float RefusalSeconds = 1;

    /// <summary>
    /// How opaque the skill's picture is while the seconds are written over it. Both are white, and with a fully
    /// opaque picture the skill would seem to be ready.
    /// </summary>
    private const float FaintWhileItCools = 0.35f;

    public Image icon;

    /// <summary>The coloured rim of a button that is ready.</summary>
    public SceneObject readyRim;
    public Bar shade;
    public Label seconds;

    /// <summary>The text that says what the skill does, shown while the button is held.</summary>
    public SceneObject info;

    private float _full = 1;
    private int _shownSeconds;
    private string _lack = "";

    /// <summary>What an early tap has asked for. It is done as soon as the button is ready.</summary>
    private Action? _onceReady;
    private float _mustBeReadyBy,
        _refusesAgainAt;

    /// <summary>Seconds until the button is ready.</summary>
    public float Left { get; private set; }

    public bool IsReady => Left <= 0;

    /// <summary>
    /// What the skill still needs before it can be used at all, such as "5/6" parts. The button stays dark and shows
    /// this text; "" = nothing is missing.
    /// </summary>
    public string Lack
    {
        get => _lack;
        set
        {
            _lack = value;
            WriteSeconds();
        }
    }

    /// <summary>
    /// Whether the player's present form, such as the mech, can't use the skill. The button stays dark, but goes on
    /// cooling down.
    /// </summary>
    public bool IsBarred { get; set; }

    protected override void Awake() => Object.Find<Button>()?.IsQuiet = true; // the skill has its own sound, and a refusal has one, too

    /// <summary>
    /// Remembers an early tap, and uses the skill as soon as the button is ready. False when the tap was too early for
    /// that.
    /// </summary>
    public bool UseOnceReady(Action use)
    {
        if (Left > EarlyTapSeconds)
            return false;
        (_onceReady, _mustBeReadyBy) = (use, Clock.RealNow + TapLastsSeconds);
        return true;
    }

    public void Refuse()
    {
        if (Clock.RealNow < _refusesAgainAt)
            return;
        _refusesAgainAt = Clock.RealNow + RefusalSeconds;
        Audio_Util.Play("ui_error");
    }

    public void StartCooldown(float seconds)
    {
        _onceReady = null;
        Left = seconds;
        _full = Math.Max(seconds, 0.01f);
    }

    /// <summary>Makes the button ready before its time, with a flash.</summary>
    public void Clear()
    {
        Left = 0;
        Flash();
    }

    /// <summary>
    /// Shows a new button, large at first. It ignores taps until it has its usual size, so that a thumb that already
    /// lies there doesn't use the skill.
    /// </summary>
    public void Introduce(float scale, float seconds)
    {
        var button = Object.Get<Button>();
        Object.Active = true;
        Object.LocalScale = new(scale);
        button.Touchable = false;
        Flash();
        Timeline.Plan(
            seconds,
            () =>
            {
                button.Touchable = true;
                World.Tweens.Scale(Object, new(1), seconds: 1);
            }
        );
    }

    public void Tick(float elapsed)
    {
        Left = Math.Max(0, Left - elapsed);
        bool isDark = IsBarred || Lack.Length > 0;
        shade.Value = isDark ? 1 : Left / _full;
        readyRim.Active = IsReady && !isDark;
        icon.Alpha = IsReady ? 1 : FaintWhileItCools;
        if (IsReady)
            AnswerEarlyTap();
        int whole = (int)MathF.Ceiling(Left);
        if (whole == _shownSeconds)
            return;
        _shownSeconds = whole;
        WriteSeconds();
    }

    private void WriteSeconds() =>
        seconds.Text =
            Lack.Length > 0 ? Lack
            : _shownSeconds == 0 ? ""
            : $"{_shownSeconds}";

    private void AnswerEarlyTap()
    {
        var use = _onceReady;
        _onceReady = null;
        if (Clock.RealNow < _mustBeReadyBy)
            use?.Invoke();
    }

    private void Flash() => World.Interface.Motions.ShowGain(Object.Get<Widget>());
}
