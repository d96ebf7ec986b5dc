using System.Reflection;

namespace EmberWilds;

/// <summary>Tells windows, actors and the server what has happened to a model. Whether they answer, fail or aren't there yet, the model lives on.</summary>
/// <remarks>For single events such as a level-up. What happens many times a second asks the registry: <c>MyGameGolbal.vGameingUIRoot?.updateBar(…)</c>.</remarks>
public static class Announce
{
    private static readonly HashSet<MethodInfo> Missing = [];

    public static void To(Action listener)
    {
        if (Missing.Contains(listener.Method))
            return;
        try
        {
            listener();
        }
        catch (NotBuiltException missing)
        {
            Missing.Add(listener.Method);
            Log.Note($"nobody hears {missing.Method} yet");
        }
        catch (Exception error)
        {
            Log.Error("an announcement has failed", error);
        }
    }

    /// <summary>A short message for the player; nobody reads it where there is no HUD.</summary>
    public static void Toast(string text, float seconds) =>
        To(() => MyGameGolbal.vGameingUIRoot?.showAlertTxt(LangUtil.getStr(text), seconds, false));
}
