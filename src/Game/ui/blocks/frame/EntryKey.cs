namespace EmberWilds;

/// <summary>For buttons that lead to a window for which the player needs a certain level.</summary>
public static class EntryKey
{
    private static int Level => Registry.Player.curLevel;

    public static string OpensAt(int level) => LangUtil.getStr("{0}级开启", $"{level}");

    /// <summary>Whether the player's level is high enough. If not, a message says which level he needs.</summary>
    public static bool Admits(int openLevel)
    {
        if (Level < openLevel)
            Announce.Toast(OpensAt(openLevel));
        return Level >= openLevel;
    }

    /// <summary>Makes a <c>HubKey</c> pale and shows the level on it, as long as the player's is too low.</summary>
    public static void TellLevel(SceneObject hubKey, int openLevel)
    {
        const float Shut = 0.5f;
        var face = hubKey.Child("face")!.Get<Widget>();
        var note = hubKey.Child("opening")!.Get<Label>();
        string opening = OpensAt(openLevel);
        hubKey.RefusesWhile(() =>
        {
            bool isShut = Level < openLevel;
            face.Alpha = isShut ? Shut : 1;
            return KeyRefusals.Tell(isShut ? opening : null, note);
        });
    }
}
