namespace EmberWilds;

/// <summary>A button that leads to a window.</summary>
public readonly record struct EntryKey(SceneObject Key, int OpenLevel = 0)
{
    public SceneObject? Dot { get; init; }

    /// <summary>The level from which the button is shown.</summary>
    public int ShownLevel { get; init; } = OpenLevel;

    private static int Level => Registry.Player.curLevel;

    public static string OpensAt(int level) => LangUtil.getStr("{0}级开启", $"{level}");

    /// <summary>Whether the player's level is high enough. If not, a message says which level he needs.</summary>
    public static bool Admits(int openLevel)
    {
        if (Level < openLevel)
            Announce.Toast(OpensAt(openLevel));
        return Level >= openLevel;
    }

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

    public void Bind(Action open)
    {
        int openLevel = OpenLevel;
        Key.OnClick(_ =>
        {
            if (Admits(openLevel))
                open();
        });
    }

    public void Show(bool isOffered = true, bool hasNews = false)
    {
        Dot?.Active = hasNews && Level >= OpenLevel;
        bool isShown = isOffered && Level >= ShownLevel;
        if (Key.Active == isShown)
            return;
        Key.Active = isShown;
        Key.Parent?.Find<Grid>()?.Reposition();
    }
}
