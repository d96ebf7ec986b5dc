namespace EmberWilds;

/// <summary>
/// The red line that tells the player what has gone wrong, for example that the server can't be reached. The guild's
/// windows use the same line to say that a member was sent away, or that a new salary cycle has begun.
/// </summary>
public static class ErrorLine
{
    private const float Seconds = 4;

    public static void Show(string text, float seconds = Seconds) =>
        Registry.Hud?.showErrTxt(LangUtil.getStr(text), seconds);

    public static void Clear() => Show("", seconds: 1);

    public static void NoConnection() => Show("通信失败，请确保网络通畅");

    /// <summary>Tells the player that the server's clock hasn't reached the needed time yet.</summary>
    public static void ClockIsWrong() => Show("时间验证错误，重试中");
}
