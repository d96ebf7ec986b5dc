namespace EmberWilds;

public sealed partial class GuildData
{
    public bool isSignSilver;

    public bool isSignGold;

    /// <summary>
    /// Notes that the player has signed in at the guild today, even when the guild's window has been open since yesterday.
    /// </summary>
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

    /// <summary>
    /// Reads the two signings from one number. Its last digit is 1 after signing with coins, and the digit to the left
    /// of it is 1 after signing with gold.
    /// </summary>
    private void ReadSignings(string saved)
    {
        if (saved == "")
            return;
        int signings = saved.ToWhole();
        isSignSilver = signings % 10 == 1;
        isSignGold = signings is >= 10 and <= 19;
    }
}
