namespace EmberWilds;

// Hints that aren't shown again for a while after they were read
public partial class V_Gameing_UI_Root
{
    private const float HintRestSeconds = 10;

    /// <summary>When each hint may be shown again, by the hint's text.</summary>
    private readonly Dictionary<string, float> _hintsRestUntil = [];

    /// <summary>
    /// Shows a hint that would otherwise appear again and again in a fight. It doesn't replace another toast,
    /// and the same text isn't shown again for a while.
    /// </summary>
    public void ShowHint(string text, float seconds)
    {
        if (!ToastText.Object.Parent!.Active && TakeTurn(text))
            showAlertTxt(text, seconds);
    }

    /// <summary>
    /// Shows a hint that the player must read at once, because his shots do nothing. It replaces another toast. Like
    /// other hints, it isn't shown again for a while.
    /// </summary>
    public void ShowUrgentHint(string text, float seconds)
    {
        if (TakeTurn(text))
            showAlertTxt(text, seconds);
    }

    /// <summary>
    /// Shows a red line about something that the player meets at every step, such as loot for which he has no
    /// room. As with hints, the same text isn't shown again for a while.
    /// </summary>
    public void ShowObstacle(string text, float seconds)
    {
        if (TakeTurn(text))
            showErrTxt(text, seconds);
    }

    /// <summary>Whether a hint may be shown now. If so, the same text isn't shown again for a while.</summary>
    private bool TakeTurn(string text)
    {
        if (Clock.RealNow < _hintsRestUntil.GetValueOrDefault(text))
            return false;
        _hintsRestUntil[text] = Clock.RealNow + HintRestSeconds;
        return true;
    }
}
