namespace EmberWilds;

// Hints that rest for a while once they were read
public partial class V_Gameing_UI_Root
{
    private const float HintRestSeconds = 10;

    /// <summary>By their texts, of which there are few.</summary>
    private readonly Dictionary<string, float> _hintsRestUntil = [];

    /// <summary>For what a fight brings again and again: it takes no other toast's place, and each text rests before it comes anew.</summary>
    public void ShowHint(string text, float seconds)
    {
        if (!ToastText.Object.Parent!.Active && TakeTurn(text))
            showAlertTxt(text, seconds);
    }

    /// <summary>For what he must know at once, since his shots do nothing: it rests like a hint, but waits for no other toast.</summary>
    public void ShowUrgentHint(string text, float seconds)
    {
        if (TakeTurn(text))
            showAlertTxt(text, seconds);
    }

    /// <summary>The red line for what he meets at every step, such as loot for which he has no room: it rests like a hint.</summary>
    public void ShowObstacle(string text, float seconds)
    {
        if (TakeTurn(text))
            showErrTxt(text, seconds);
    }

    /// <summary>False while the text rests; from now on it does.</summary>
    private bool TakeTurn(string text)
    {
        if (Clock.RealNow < _hintsRestUntil.GetValueOrDefault(text))
            return false;
        _hintsRestUntil[text] = Clock.RealNow + HintRestSeconds;
        return true;
    }
}
