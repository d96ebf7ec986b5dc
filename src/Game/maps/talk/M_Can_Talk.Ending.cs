namespace EmberWilds;

public partial class M_Can_Talk
{
    /// <summary>The key under which the save notes that this talk has been used up.</summary>
    public string lifeCanShowOnceKey = Noted.Null;

    private bool HasOnceKey => lifeCanShowOnceKey is not (Noted.Null or "");

    public void UseUp()
    {
        if (!HasOnceKey)
            return;
        Util.MarkAsHappened(lifeCanShowOnceKey);
        FallSilent();
    }

    /// <summary>Stops offering the talk.</summary>
    public void FallSilent()
    {
        isStoryEnd = true;
        box?.Enabled = false;
    }

    public void WaitAgain()
    {
        isStoryEnd = false;
        Object.Active = true;
        box?.Enabled = true;
    }

    /// <summary>Switches the talk point off. Called when a visited shelter's television has given its gift.</summary>
    /// <param name="type">Not used.</param>
    public void talkOverCallBack(int type)
    {
        if (!Exists)
            return;
        showTalkIcon(false);
        box?.Enabled = false;
    }
}
