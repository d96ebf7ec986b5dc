namespace EmberWilds;

// Whether a talk point can be used again after a talk
public partial class M_Can_Talk
{
    /// <summary>The key under which the save notes that the point has been used up.</summary>
    public string lifeCanShowOnceKey = Noted.Null;

    /// <summary>Whether the point can be used only once in a save.</summary>
    private bool HasOnceKey => lifeCanShowOnceKey is not (Noted.Null or "");

    /// <summary>Notes in the save that a point that can be used only once has been used. It is gone on all later visits.</summary>
    public void UseUp()
    {
        if (!HasOnceKey)
            return;
        Util.MarkAsHappened(lifeCanShowOnceKey);
        FallSilent();
    }

    /// <summary>Ends the talk. It isn't offered again until the map is entered anew.</summary>
    public void FallSilent()
    {
        isStoryEnd = true;
        box?.Enabled = false;
    }

    /// <summary>Offers the talk again after it was broken off before its end.</summary>
    public void WaitAgain()
    {
        isStoryEnd = false;
        Object.Active = true;
        box?.Enabled = true;
    }

    /// <summary>
    /// Switches off the television of a visited shelter after the player has taken its gift. There is one gift on
    /// each visit.
    /// </summary>
    /// <param name="type">Not used.</param>
    public void talkOverCallBack(int type)
    {
        if (!Exists)
            return;
        showTalkIcon(false);
        box?.Enabled = false;
    }
}
