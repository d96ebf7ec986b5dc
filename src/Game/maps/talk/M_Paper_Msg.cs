namespace EmberWilds;

/// <summary>A note that lies on a map; its talk point opens it.</summary>
public class M_Paper_Msg : Component
{
    private const int PlainPaper = 1;

    /// <summary>What is written there, and what the hero says once he has read it.</summary>
    public string msg = "",
        sayMsg = "";
    public float sayMsgTime;

    public void openPaperMsg() => MyGameGolbal.vGameingUIRoot!.openPaperMsg(msg, sayMsg, sayMsgTime, PlainPaper);
}
