namespace EmberWilds.KorruEngine;

/// <summary>A button with one function, which its layout or code names.</summary>
public sealed class KorruButton : Component, ITouched
{
    public string clickSound = "";
    public Action? callFunction;

    /// <summary>The address that the button opens when it has no function.</summary>
    public string url = "";

    public void OnClick()
    {
        DoAction();
        PlayClickSound();
    }

    public void DoAction()
    {
        if (callFunction != null)
            callFunction();
        else if (url.Length > 0)
            WebPage.Open(url);
    }

    public void PlayClickSound()
    {
        if (clickSound.Length > 0)
            Audio_Util.Play(clickSound);
    }
}
