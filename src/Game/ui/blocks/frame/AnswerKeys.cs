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

    /// <summary>Makes this button the orange one, which Enter presses; null makes none orange.</summary>
    /// <param name="isAdvised">False = Enter presses the button, but it isn't orange.</param>
    public void Suggest(Button? meant, bool isAdvised = true)
    {
        foreach (var key in _keys)
        {
            bool isOrange = key == meant && isAdvised;
            key.Keys = key == meant ? EnterKey : [];
            (key.Object.Get<Image>().Art, key.DownArt) = isOrange ? _mainLook : _plainLook;
            key.Object.FindBelow<Gleam>()!.Object.Active = isOrange;
        }
    }

    private static (string Art, string Down) LookOf(Button key) => (key.Object.Get<Image>().Art, key.DownArt);
}
