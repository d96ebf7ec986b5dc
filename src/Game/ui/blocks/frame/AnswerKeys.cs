namespace EmberWilds;

/// <summary>The buttons below a question or a result. Enter presses the orange one.</summary>
public sealed class AnswerKeys
{
    private static readonly Key[] EnterKey = [Key.Enter];

    private readonly Button[] _keys;
    private readonly (string Art, string Down) _mainLook,
        _plainLook;

    /// <param name="main">
    /// Orange in the layout. Each button needs a gleam below it, which is shown only on the orange one.
    /// </param>
    public AnswerKeys(Button main, params Button[] others)
    {
        _keys = [main, .. others];
        (_mainLook, _plainLook) = (LookOf(main), LookOf(others[0]));
        Suggest(main);
    }

    /// <summary>Makes this button the orange one; null makes none orange.</summary>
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
