/*
 * Queues messages and shows them as toasts one after another, in order of arrival, with _readsNews
 * held until the current one has had its time.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float NewsSeconds = 6;
    private readonly Queue<string> _newsOfJourney = [];
    private bool _readsNews;

    /// <summary>Keeps a message until the player has arrived, because the loading screen would cover it.</summary>
    public void TellOnArrival(string text)
    {
        // Only waiting messages are compared, so a text that is being shown can be queued again.
        if (!_newsOfJourney.Contains(text))
            _newsOfJourney.Enqueue(text);
    }

    public void TellNews(string text)
    {
        TellOnArrival(text);
        TellNewsOfJourney();
    }

    public void TellNewsOfJourney()
    {
        if (IsSceneOn || IsSomebodyHeard)
        {
            After(seconds: 1, TellNewsOfJourney, realTime: true);
            return;
        }
        // During a map change nothing is retried here; the messages stay queued until the next
        // call.
        if (_readsNews || Registry.IsMapChanging || !_newsOfJourney.TryDequeue(out string? text))
            return;
        _readsNews = true;
        showAlertTxt(text, NewsSeconds);
        After(
            NewsSeconds,
            () =>
            {
                _readsNews = false;
                TellNewsOfJourney();
            },
            realTime: true
        );
    }
}
