namespace EmberWilds;

// What the player is told on arrival
public partial class V_Gameing_UI_Root
{
    private const float NewsSeconds = 6;
    private readonly Queue<string> _newsOfJourney = [];
    private bool _readsNews;

    /// <summary>For what is earned by setting out: the loading screen covers it.</summary>
    public void TellOnArrival(string text)
    {
        if (!_newsOfJourney.Contains(text))
            _newsOfJourney.Enqueue(text);
    }

    /// <summary>What he did: it waits while somebody speaks who matters.</summary>
    public void TellNews(string text)
    {
        TellOnArrival(text);
        TellNewsOfJourney();
    }

    /// <summary>One after the other. Whoever travels on before he has read all of them reads the rest there.</summary>
    public void TellNewsOfJourney()
    {
        if (IsSceneOn || IsSomebodyHeard)
        {
            After(seconds: 1, TellNewsOfJourney, realTime: true); // he is welcomed first
            return;
        }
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
