namespace EmberWilds;

/// <summary>
/// Makes a button look disabled as long as a press would only bring a message that something is missing.
/// </summary>
public sealed class KeyRefusal : Component
{
    private const float RestSeconds = 0.2f;

    private Func<bool>? _rule;
    private Action? _redraw;
    private bool _needsPlayer;
    private float _nextAsk;

    /// <param name="needsPlayer">
    /// A rule that needs a player isn't asked while the layout of a window is viewed without one.
    /// </param>
    public void Follow(Func<bool> rule, Action? redraw, bool needsPlayer)
    {
        // no redraw here: the code that sets the rule draws the button itself
        (_rule, _redraw, _needsPlayer) = (rule, null, needsPlayer);
        Ask();
        _redraw = redraw;
    }

    protected override void Update()
    {
        if (Clock.RealNow >= _nextAsk)
            Ask();
    }

    private void Ask()
    {
        _nextAsk = Clock.RealNow + RestSeconds;
        if (_rule == null || (_needsPlayer && Registry.Player == null))
            return;
        var key = Object.Get<Button>();
        bool refuses = _rule();
        if (key.Refuses == refuses)
            return;
        key.Refuses = refuses;
        _redraw?.Invoke();
    }
}

public static class KeyRefusals
{
    /// <summary>
    /// Makes the button look disabled for as long as the rule returns true. A tap still arrives, so that it can tell the
    /// player why. A later call replaces the rule.
    /// </summary>
    /// <param name="redraw">Draws the price anew: in red while the rule returns true.</param>
    public static void RefusesWhile(this SceneObject key, Func<bool> rule, Action? redraw = null) =>
        RefusalOf(key).Follow(rule, redraw, needsPlayer: true);

    public static void RefusesWhile(this Component key, Func<bool> rule, Action? redraw = null) =>
        key.Object.RefusesWhile(rule, redraw);

    public static void NeedsText(this SceneObject key, InputField input) =>
        RefusalOf(key).Follow(() => string.IsNullOrWhiteSpace(input.Value), redraw: null, needsPlayer: false);

    public static void NeedsText(this Component key, InputField input) => key.Object.NeedsText(input);

    /// <summary>Makes the button look disabled while there is a reason, which stands beside or below it.</summary>
    public static void RefusesFor(this SceneObject key, Func<string?> reason, Label note) =>
        key.RefusesWhile(() => Tell(key.Active ? reason() : null, note));

    public static void RefusesFor(this Component key, Func<string?> reason, Label note) =>
        key.Object.RefusesFor(reason, note);

    public static void RefusesByCaption(this Button key, Func<string?> reason, string caption) =>
        key.RefusesWhile(() =>
        {
            string? refusal = reason();
            key.Text = LangUtil.getStr(refusal ?? caption);
            return refusal != null;
        });

    /// <param name="shownOtherwise">The text that is shown instead while there is no reason.</param>
    public static bool Tell(string? reason, Label note, Label? shownOtherwise = null)
    {
        note.Text = reason ?? "";
        note.Object.Active = reason != null;
        shownOtherwise?.Object.Active = reason == null;
        return reason != null;
    }

    private static KeyRefusal RefusalOf(SceneObject key) => key.Find<KeyRefusal>() ?? key.Add<KeyRefusal>();
}
