namespace EmberWilds;

// The picture round the guest book: the gate with the visitors, or the fight that the player was asked to join, and a sign for each line
public partial class V_Gameing_UI_Root
{
    /// <summary>The two pictures: the gate with the visitors, and the fight that the player was asked to join.</summary>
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

    /// <summary>What each guest did, in the order of the lines.</summary>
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

    /// <summary>Shows the coins that the guests have brought; nothing for 0.</summary>
    private void ShowThanks(int coins)
    {
        traceThanks.Active = coins > 0;
        traceCoins.Text = $"+{coins}";
    }

    /// <summary>Shows the guests, and a sign for what each of them did.</summary>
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
