namespace EmberWilds;

/// <summary>
/// The keys below a question or a result. The key that most players choose is orange, and Enter also presses it.
/// </summary>
public sealed class AnswerKeys
{
    private static readonly Key[] EnterKey = [Key.Enter];

    private readonly Button[] _keys;
    private readonly (string Art, string Down) _mainLook,
        _plainLook;

    /// <param name="main">The key that is orange in the layout. The others are plain, and each has its own gleam and sign of Enter.</param>
    public AnswerKeys(Button main, params Button[] others)
    {
        _keys = [main, .. others];
        (_mainLook, _plainLook) = (LookOf(main), LookOf(others[0]));
        Suggest(main);
    }

    /// <summary>Makes a key the orange one, which Enter also presses; null makes no key orange.</summary>
    public void Suggest(Button? meant)
    {
        foreach (var key in _keys)
        {
            bool isMeant = key == meant;
            key.Keys = isMeant ? EnterKey : [];
            (key.Object.Get<Image>().Art, key.DownArt) = isMeant ? _mainLook : _plainLook;
            key.Object.FindBelow<Gleam>()!.Object.Active = isMeant;
        }
    }

    private static (string Art, string Down) LookOf(Button key) => (key.Object.Get<Image>().Art, key.DownArt);
}
