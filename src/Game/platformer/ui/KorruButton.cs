namespace EmberWilds.KorruEngine;

/// <summary>A key for one thing, which its layout or its maker names.</summary>
public sealed class KorruButton : Component, ITouched
{
    public string clickSound = "";
    public Action? callFunction;

    /// <summary>Without a function it opens this address.</summary>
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
