namespace EmberWilds;

/// <summary>A round key that cools down: a shade sinks, and its seconds are counted.</summary>
public sealed class SkillKey : Component
{
    /// <summary>A tap so shortly before it is ready still counts.</summary>
    private const float EarlyTapSeconds = 0.5f;

    /// <summary>Keys don't cool while he is dead or a scene plays. What he wanted before that is forgotten.</summary>
    private const float TapLastsSeconds = 1;

    /// <summary>Who hammers on a key hears its refusal only so often.</summary>
    private const float RefusalSeconds = 1;

    /// <summary>Of the picture behind the seconds: both are white, and it would look ready.</summary>
    private const float FaintWhileItCools = 0.35f;

    public Image icon;

    /// <summary>The coloured rim of a key that is ready.</summary>
    public SceneObject readyRim;
    public Bar shade;
    public Label seconds;

    /// <summary>Says what the skill does, while the key is held.</summary>
    public SceneObject info;

    private float _full = 1;
    private int _shownSeconds;
    private string _lack = "";

    /// <summary>Tapped too early, and done as soon as it is ready.</summary>
    private Action? _onceReady;
    private float _mustBeReadyBy,
        _refusesAgainAt;

    /// <summary>Seconds until it is ready.</summary>
    public float Left { get; private set; }

    public bool IsReady => Left <= 0;

    /// <summary>How far it is from being usable at all, such as "5/6" parts. It stays dark and says so; "" = nothing is missing.</summary>
    public string Lack
    {
        get => _lack;
        set
        {
            _lack = value;
            WriteSeconds();
        }
    }

    /// <summary>The form that he has now can't use it. It stays dark, and cools all the same.</summary>
    public bool IsBarred { get; set; }

    protected override void Awake() => Object.Find<Button>()?.IsQuiet = true; // what he does is heard, and what he can't is refused

    /// <summary>False when it is too early for that.</summary>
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

    /// <summary>Ready before its time, with a flash.</summary>
    public void Clear()
    {
        Left = 0;
        Flash();
    }

    /// <summary>Comes up large and deaf, so that a thumb that lies there doesn't spend it, and then settles.</summary>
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
