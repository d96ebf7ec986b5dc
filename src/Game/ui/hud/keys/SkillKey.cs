namespace EmberWilds;

/// <summary>A round key that cools down: a shade sinks, and its seconds are counted.</summary>
public sealed class SkillKey : Component
{
    public Image icon;

    /// <summary>The coloured rim of a key that is ready.</summary>
    public SceneObject rim;
    public Bar shade;
    public Label seconds;

    /// <summary>Says what the skill does, while the key is held.</summary>
    public SceneObject info;

    private float _full = 1;
    private int _shownSeconds;

    /// <summary>Seconds until it is ready.</summary>
    public float Left { get; private set; }

    public bool IsReady => Left <= 0;

    public void Cool(float seconds)
    {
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
                World.Tweens.Scale(Object, new(1), 1);
            }
        );
    }

    public void Tick(float elapsed)
    {
        Left = Math.Max(0, Left - elapsed);
        shade.Value = Left / _full;
        rim.Active = IsReady;
        int whole = (int)MathF.Ceiling(Left);
        if (whole == _shownSeconds)
            return;
        _shownSeconds = whole;
        seconds.Text = whole == 0 ? "" : $"{whole}";
    }

    private void Flash() => World.Interface.Motions.Gain(Object.Get<Widget>());
}
