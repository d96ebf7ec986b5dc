namespace EmberWilds;

// Signing in, once a day with coins and once with gold
public sealed partial class GuildData
{
    /// <summary>He has signed in for coins today.</summary>
    public bool isSignSilver;

    /// <summary>He has signed in for gold today.</summary>
    public bool isSignGold;

    /// <summary>Belongs to the day on which it is made, even when the house has been open since the day before.</summary>
    public void NoteSigning(bool withGold)
    {
        if (IsNewDay)
        {
            BeginDay();
            DrawLists();
        }
        isSignSilver |= !withGold;
        isSignGold |= withGold;
        SaveUtil.saveGuildSignInData(isSignSilver, isSignGold);
    }

    /// <summary>One number: its last digit is 1 after signing with coins, the one before after signing with gold.</summary>
    private void ReadSignings(string saved)
    {
        if (saved == "")
            return;
        int signings = saved.ToWhole();
        isSignSilver = signings % 10 == 1;
        isSignGold = signings is >= 10 and <= 19;
    }
}
