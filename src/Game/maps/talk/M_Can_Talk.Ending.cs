namespace EmberWilds;

// Whether it can be used again
public partial class M_Can_Talk
{
    /// <summary>Under this name the save remembers that the point has been used up.</summary>
    public string lifeCanShowOnceKey = Noted.Null;

    /// <summary>It can be used only once in a save.</summary>
    private bool HasOnceKey => lifeCanShowOnceKey is not (Noted.Null or "");

    /// <summary>A point with a once-key is gone on all later visits.</summary>
    public void UseUp()
    {
        if (!HasOnceKey)
            return;
        Util.MarkAsHappened(lifeCanShowOnceKey);
        FallSilent();
    }

    /// <summary>His talk counts as told, and isn't offered again until the map is entered anew.</summary>
    public void FallSilent()
    {
        isStoryEnd = true;
        box?.Enabled = false;
    }

    /// <summary>His story was broken off before its end.</summary>
    public void WaitAgain()
    {
        isStoryEnd = false;
        Object.Active = true;
        box?.Enabled = true;
    }

    /// <summary>The television of a visited shelter pays once.</summary>
    /// <param name="type">Changes nothing.</param>
    public void talkOverCallBack(int type)
    {
        if (!Exists)
            return;
        showTalkIcon(false);
        box?.Enabled = false;
    }
}
