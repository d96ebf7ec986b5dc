/*
 * Draws the guest book, a list of traces with a picture above it. ShowTraceScene picks the picture
 * and hides the thanks, so ShowThanks has to run after it. ShowGuestBook draws whatever _traces
 * holds at that moment, so the entries must be stored there first.
 */
namespace EmberWilds;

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

    private GuestDeed[] _traces = [];

    private RowList<TraceMark> TraceMarks =>
        field ??= new(traceMark, traceGrid, shown: []) { Empty = traceNothing, Filler = traceLines };

    private void ShowTraceScene(bool isInvitation)
    {
        traceScenes[0].Active = !isInvitation;
        traceScenes[1].Active = isInvitation;
        if (isInvitation)
            new Doll(traceBody, traceClothes).ShowPlayer();
        traceThanks.Active = false;
    }

    private void ShowThanks(int coins)
    {
        traceThanks.Active = coins > 0;
        traceCoins.Text = $"+{coins}";
    }

    private void ShowGuestBook()
    {
        // Puppet i stands at the gate only if there is an entry i: two entries show the first two
        // puppets, six show all four.
        foreach (var (i, guest) in traceGuests.Index())
            guest.Object.Active = i < _traces.Length;
        TraceMarks.Fill(_traces, (mark, trace) => mark.Show(trace));
        visitListResultLabel.Object.Active = _traces.Length > 0;
        // Copies the label's text, so that label must be set before this method runs.
        traceNothingTxt.Text = visitListResultLabel.Text;
        visitListScrollView.ScrollToStart();
    }
}
