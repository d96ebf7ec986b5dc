/*
 * Draws a value as a main bar with a red bar behind it that lags after a loss. SetMaxValue and
 * SetValue both go through the private Show, which sets the targets and timers, and Update moves
 * the two bars towards them frame by frame. A fill from empty takes precedence over this until its
 * time is up.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A bar that shows an <see cref="Energy"/>.</summary>
public class EnergyBar : Component
{
    private const float Low = 0.25f,
        RedSeconds = 1.25f,
        EaseSeconds = 0.25f,
        EaseAFrame = 0.25f,
        FlashSeconds = 0.1f;
    private static readonly Colour Grey = new(0.5f, 0.5f, 0.5f);

    public Bar main;
    public Bar red;
    public string lowHealthSound = "";
    public bool willFlashBarOnLow = true;
    public bool willDestroyWhenSceneChanges = true;

    public int maxValue = 100,
        currentValue;
    public float previousPercent;
    public bool isBarFlashing;

    private float _percent,
        _redStays,
        _easing,
        _filling,
        _fillSeconds;

    /// <param name="willAnimateBarIncrease">Not used.</param>
    public virtual void SetMaxValue(
        int maxValue,
        bool willAnimateTransition = false,
        bool willAnimateBarIncrease = false
    )
    {
        this.maxValue = maxValue;
        Show(willAnimateTransition);
    }

    public virtual void SetValue(int value, bool willAnimateTransition)
    {
        currentValue = value;
        Show(willAnimateTransition);
    }

    public void Show() => Object.LocalScale = Vector2.One;

    /// <summary>
    /// Hides by scale and leaves Object.Active alone, which BossBar and AdventureHud switch
    /// themselves.
    /// </summary>
    public void Hide() => Object.LocalScale = default;

    private void Show(bool animated)
    {
        _percent = currentValue / (float)maxValue;
        red.Value = previousPercent;
        // A loss from 0.8 to 0.5 drops the main bar at once and leaves red at 0.8 for 1.25
        // seconds. A gain moves the main bar up gradually instead.
        if (!animated)
            (main.Value, red.Value) = (_percent, _percent);
        else if (_percent < previousPercent)
        {
            main.Value = _percent;
            _redStays = RedSeconds;
        }
        else
            _easing = EaseSeconds;
        // Only the step across a quarter sounds the alarm: 30 to 20 of 100 does, 20 to 10 does
        // not.
        if (_percent <= Low && previousPercent > Low)
        {
            if (willFlashBarOnLow)
                FlashBar();
            if (lowHealthSound.Length > 0)
                Audio_Util.Play(lowHealthSound);
        }
        else if (_percent > Low)
            StopFlash();
        previousPercent = _percent;
    }

    protected override void Update()
    {
        // Both times start at 0, so nothing is filled until FillBarFromEmpty is called. The clamp
        // makes the last frame land exactly on the target.
        if (_filling < _fillSeconds)
        {
            _filling += Clock.Delta;
            main.Value = red.Value = _percent * Math.Clamp(_filling / _fillSeconds, 0, 1);
            return;
        }
        // Each frame covers a quarter of what is left, as from 0.4 to 0.5 on the way to 0.8; when
        // the time runs out, the bar is set to the exact value.
        if (_easing > 0)
            main.Value =
                (_easing -= Clock.Delta) > 0 ? float.Lerp(main.Value, _percent, EaseAFrame) : _percent;
        // The timer runs only while red is the longer bar. Below 0 red eases for another 0.25
        // seconds, then jumps to the value.
        if (red.Value > main.Value && (_redStays -= Clock.Delta) <= 0)
            red.Value = _redStays > -EaseSeconds ? float.Lerp(red.Value, _percent, EaseAFrame) : _percent;
        if (isBarFlashing && main.Fill is { } fill)
            fill.Tint = Clock.Now % (2 * FlashSeconds) < FlashSeconds ? Grey : Colour.White;
    }

    public void FillBarFromEmpty(float duration) => (_filling, _fillSeconds) = (0, duration);

    public void FlashBar() => isBarFlashing = true;

    public void StopFlash()
    {
        isBarFlashing = false;
        if (main.Fill is { } fill)
            fill.Tint = Colour.White;
    }
}
