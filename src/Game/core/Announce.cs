namespace EmberWilds;

/// <summary>
/// Tells a window or an actor what has happened to a model. If that window or actor fails, the model goes on
/// working.
/// </summary>
/// <remarks>
/// Give each lambda only one call: after a fault, the rest of the lambda is skipped. Models call each other and the
/// server directly, without this guard. Calls that are made many times a second, such as
/// <c>Registry.Hud?.updateBar(…)</c>, are direct, too.
/// </remarks>
public static class Announce
{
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

    /// <summary>If one listener fails, the others are still called.</summary>
    public static void ToEach(params ReadOnlySpan<Action> listeners)
    {
        foreach (var listener in listeners)
            To(listener);
    }

    /// <summary>Without a head-up display nothing happens.</summary>
    public static void Toast(string text, float seconds = 2) =>
        To(() => Registry.Hud?.showAlertTxt(LangUtil.getStr(text), seconds));

    /// <summary>The message waits while an important person of the story speaks.</summary>
    public static void News(string text) => To(() => Registry.Hud?.TellNews(LangUtil.getStr(text)));
}
