namespace EmberWilds;

public static partial class SaveUtil
{
    private static string NameField => WithoutSeparators(Registry.Player.playerName, "|");

    /// <summary>
    /// Saves the player's name. The second field of the record tells whether the server has accepted it.
    /// </summary>
    public static void saveName()
    {
        string saved = Load(NameKey);
        if (saved.Length == 0)
            Registry.Player.playerName = PlayerName.None;
        string isAccepted = saved.Length == 0 ? Noted.No : new SavedRecord("the player's name", saved).Text(1);
        Save(NameKey, $"{NameField}|{isAccepted}{SixSpareFields}");
    }

    public static void reportNameSuccSave() => Save(NameKey, $"{NameField}|{Noted.Yes}{SixSpareFields}");

    public static void NoteServerKnowsName() => reportNameSuccSave();

    /// <summary>Removes the player's name, because another player has got it.</summary>
    public static void LoseName() =>
        AllOrNothing(() =>
        {
            Save(NameKey, $"{PlayerName.None}|{Noted.No}{SixSpareFields}");
            saveChangeNameCount(hasChosenName: Noted.No);
        });

    public static string getPlayerName() => Load(NameKey).Split('|')[0];
}
