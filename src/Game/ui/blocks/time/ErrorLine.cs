namespace EmberWilds;

/// <summary>The red line that tells the player what has gone wrong, for example that the server can't be reached.</summary>
public static class ErrorLine
{
    private const float Seconds = 4;

    public static void Show(string text, float seconds = Seconds) =>
        Registry.Hud?.showErrTxt(LangUtil.getStr(text), seconds);

    public static void Clear() => Show("", seconds: 1);

    public static void NoConnection() => Show("通信失败，请确保网络通畅");

    public static void ClockIsWrong() => Show("时间验证错误，重试中");
}
