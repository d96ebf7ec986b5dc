namespace EmberWilds;

// What lies round the names of visitors and inviters: the gate with those who came, and a line of the guest book for each
public partial class V_Gameing_UI_Root
{
    /// <summary>The gate, and the fight to which the player was taken.</summary>
    [Count(2)]
    public SceneObject[] traceScenes;

    [Count(4)]
    public Puppet[] traceGuests;
    public Image traceBody;

    [Count(5)]
    public Image[] traceClothes;
    public SceneObject traceThanks,
        traceNothing,
        traceLines,
        traceMark;
    public Grid traceGrid;
    public Label traceCoins,
        traceNothingTxt;

    /// <summary>What the player is told of, in the order of the lines.</summary>
    private GuestDeed[] _traces = [];

    private RowList<TraceMark> TraceMarks =>
        field ??= new(traceMark, traceGrid, shown: []) { Empty = traceNothing, Filler = traceLines };

    /// <summary>Shows the gate with the guests, or the fight that the player was asked to join.</summary>
    private void ShowTraceScene(bool isInvitation)
    {
        traceScenes[0].Active = !isInvitation;
        traceScenes[1].Active = isInvitation;
        if (isInvitation)
            new Doll(traceBody, traceClothes).ShowPlayer();
        traceThanks.Active = false;
    }

    /// <summary>Shows the coins that the guests brought; nothing for 0.</summary>
    private void ShowThanks(int coins)
    {
        traceThanks.Active = coins > 0;
        traceCoins.Text = $"+{coins}";
    }

    /// <summary>Shows the guests, and a line for what each of them did.</summary>
    private void ShowGuestBook()
    {
        foreach (var (i, guest) in traceGuests.Index())
            guest.Object.Active = i < _traces.Length;
        TraceMarks.Fill(_traces, (mark, trace) => mark.Show(trace));
        visitListResultLabel.Object.Active = _traces.Length > 0;
        traceNothingTxt.Text = visitListResultLabel.Text;
        visitListScrollView.ScrollToStart();
    }
}
