namespace EmberWilds;

/// <summary>The round button of a skill.</summary>
public sealed class SkillKey : Component
{
    /// <summary>A tap already counts this many seconds before the button is ready.</summary>
    private const float EarlyTapSeconds = 0.5f;

    /// <summary>How long an early tap is remembered.</summary>
    private const float TapLastsSeconds = 1;

    /// <summary>A player who taps again and again hears the refusal at most once in this time.</summary>
    private const float RefusalSeconds = 1;

    /// <summary>How opaque the picture is while the skill cools down.</summary>
    private const float FaintWhileItCools = 0.35f;

    public Image icon;

    public SceneObject readyRim;
    public Bar shade;
    public Label seconds;

    /// <summary>The text that says what the skill does, shown while the button is held.</summary>
    public SceneObject info;

    private float _full = 1;
    private int _shownSeconds;
    private string _lack = "";
    private Action? _onceReady;
    private float _mustBeReadyBy,
        _refusesAgainAt;

    public float Left { get; private set; }

    public bool IsReady => Left <= 0;

    /// <summary>What the skill still needs before it can be used at all, such as "5/6" parts; "" = nothing is missing.</summary>
    public string Lack
    {
        get => _lack;
        set
        {
            _lack = value;
            WriteSeconds();
        }
    }

    /// <summary>True while the player's present form, such as the mech, can't use the skill.</summary>
    public bool IsBarred { get; set; }

    protected override void Awake() => Object.Find<Button>()?.IsQuiet = true; // the skill has its own sound, and a refusal has one, too

    /// <summary>False when the tap was too early.</summary>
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

    public void Clear()
    {
        Left = 0;
        Flash();
    }

    /// <summary>Shows a new button, large at first. For these seconds it ignores taps.</summary>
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
