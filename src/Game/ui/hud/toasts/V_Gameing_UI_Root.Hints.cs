namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float HintRestSeconds = 10;

    /// <summary>When each hint may be shown again, by the hint's text.</summary>
    private readonly Dictionary<string, float> _hintsRestUntil = [];

    /// <summary>Shows a hint if no other toast is shown. The same text isn't shown again for a while.</summary>
    public void ShowHint(string text, float seconds)
    {
        if (!ToastText.Object.Parent!.Active && TakeTurn(text))
            showAlertTxt(text, seconds);
    }

    /// <summary>Shows a hint even in place of another toast.</summary>
    public void ShowUrgentHint(string text, float seconds)
    {
        if (TakeTurn(text))
            showAlertTxt(text, seconds);
    }

    /// <summary>
    /// Shows an error that would otherwise come at every step, for example when there is no room for loot.
    /// </summary>
    public void ShowObstacle(string text, float seconds)
    {
        if (TakeTurn(text))
            showErrTxt(text, seconds);
    }

    /// <summary>True when the text may be shown now. The same text is then refused for a while.</summary>
    private bool TakeTurn(string text)
    {
        if (Clock.RealNow < _hintsRestUntil.GetValueOrDefault(text))
            return false;
        _hintsRestUntil[text] = Clock.RealNow + HintRestSeconds;
        return true;
    }
}
