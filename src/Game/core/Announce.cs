namespace EmberWilds;

/// <summary>Tells a window or an actor what has happened to a model. The model lives on when the view fails.</summary>
/// <remarks>
/// Give each lambda one call: a fault ends the lambda, and would hide a second. Models call each other and the server plainly.
/// What happens many times a second does without this guard: <c>Registry.Hud?.updateBar(…)</c>.
/// </remarks>
public static class Announce
{
    /// <summary>Calls a window or an actor; a fault there is logged.</summary>
    public static void To(Action listener)
    {
        try
        {
            listener();
        }
        catch (Exception error)
        {
            Log.Error("an announcement has failed", error);
        }
    }

    /// <summary>Each is told, in order, whatever has become of the one before.</summary>
    public static void ToEach(params ReadOnlySpan<Action> listeners)
    {
        foreach (var listener in listeners)
            To(listener);
    }

    /// <summary>A short message for the player; nobody reads it where there is no HUD.</summary>
    public static void Toast(string text, float seconds = 2) =>
        To(() => Registry.Hud?.showAlertTxt(LangUtil.getStr(text), seconds));

    /// <summary>What he has done: a message that waits while somebody speaks who matters.</summary>
    public static void News(string text) => To(() => Registry.Hud?.TellNews(LangUtil.getStr(text)));
}
