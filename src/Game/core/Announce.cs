namespace EmberWilds;

/// <summary>Tells a window or an actor what has happened to a model. If that window or actor fails, the model goes on working.</summary>
/// <remarks>Give each lambda only one call: after a fault, the rest of the lambda is skipped.</remarks>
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

    public static void ToEach(params ReadOnlySpan<Action> listeners)
    {
        foreach (var listener in listeners)
            To(listener);
    }

    public static void Toast(string text, float seconds = 2) =>
        To(() => Registry.Hud?.showAlertTxt(LangUtil.getStr(text), seconds));

    public static void News(string text) => To(() => Registry.Hud?.TellNews(LangUtil.getStr(text)));
}
