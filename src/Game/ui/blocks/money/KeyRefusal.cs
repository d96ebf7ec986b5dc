namespace EmberWilds;

/// <summary>
/// Keeps a button off while pressing it would only bring a message that something is missing. Many things can change
/// that, so the rule is checked again and again.
/// </summary>
public sealed class KeyRefusal : Component
{
    private const float RestSeconds = 0.2f;

    private Func<bool>? _rule;
    private Action? _redraw;
    private bool _needsPlayer;
    private float _nextAsk;

    /// <param name="needsPlayer">Whether the rule needs a player. Such a rule isn't asked while the layout of a window is
    /// viewed without a player.</param>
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
    /// <summary>Keeps the button off while a rule says so. A later call replaces the rule.</summary>
    /// <param name="redraw">Draws the price anew, which is red while the button is off. Called whenever the button goes off or on.</param>
    public static void RefusesWhile(this SceneObject key, Func<bool> rule, Action? redraw = null) =>
        RefusalOf(key).Follow(rule, redraw, needsPlayer: true);

    /// <inheritdoc cref="RefusesWhile(SceneObject, Func{bool}, Action)"/>
    public static void RefusesWhile(this Component key, Func<bool> rule, Action? redraw = null) =>
        key.Object.RefusesWhile(rule, redraw);

    /// <summary>Keeps the button off while nothing is typed. The field itself says what it waits for.</summary>
    public static void NeedsText(this SceneObject key, InputField input) =>
        RefusalOf(key).Follow(() => string.IsNullOrWhiteSpace(input.Value), redraw: null, needsPlayer: false);

    /// <inheritdoc cref="NeedsText(SceneObject, InputField)"/>
    public static void NeedsText(this Component key, InputField input) => key.Object.NeedsText(input);

    /// <summary>
    /// Keeps the button off while there is a reason for it, and shows the reason in a text beside or below the
    /// button. For a hidden button no reason is shown.
    /// </summary>
    public static void RefusesFor(this SceneObject key, Func<string?> reason, Label note) =>
        key.RefusesWhile(() => Tell(key.Active ? reason() : null, note));

    /// <inheritdoc cref="RefusesFor(SceneObject, Func{string}, Label)"/>
    public static void RefusesFor(this Component key, Func<string?> reason, Label note) =>
        key.Object.RefusesFor(reason, note);

    /// <summary>
    /// Keeps the button off while there is a reason for it, and writes the reason on the button in place of its
    /// caption.
    /// </summary>
    public static void RefusesByCaption(this Button key, Func<string?> reason, string caption) =>
        key.RefusesWhile(() =>
        {
            string? refusal = reason();
            key.Text = LangUtil.getStr(refusal ?? caption);
            return refusal != null;
        });

    /// <param name="shownOtherwise">The text that is shown instead while there is no reason.</param>
    /// <returns>Whether there is a reason.</returns>
    public static bool Tell(string? reason, Label note, Label? shownOtherwise = null)
    {
        note.Text = reason ?? "";
        note.Object.Active = reason != null;
        shownOtherwise?.Object.Active = reason == null;
        return reason != null;
    }

    private static KeyRefusal RefusalOf(SceneObject key) => key.Find<KeyRefusal>() ?? key.Add<KeyRefusal>();
}
