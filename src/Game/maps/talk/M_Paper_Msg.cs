namespace EmberWilds;

/// <summary>A note on a map.</summary>
public class M_Paper_Msg : Component
{
    private const int PlainPaper = 1;

    public string msg = "";
    public string sayMsg = "";

    public float sayMsgTime;

    /// <summary>The key of a row of paper_notes.csv, which fills the three fields above.</summary>
    public string noteKey = "";

    protected override void Start()
    {
        if (noteKey.Length == 0 || TextTable.Of("paper_notes")[noteKey] is not [var note, ..])
            return;
        bool isKnown = Registry.CurrentMap is { HasBeenWonBefore: true } && note["remark_again"].Length > 0;
        (msg, sayMsg) = (note["text"], note[isKnown ? "remark_again" : "remark"]);
        sayMsgTime = sayMsg.Length > 0 ? float.Parse(note["remark_seconds"]) : 0;
    }

    public void openPaperMsg() => Registry.Hud.openPaperMsg(msg, sayMsg, sayMsgTime, PlainPaper);
}
