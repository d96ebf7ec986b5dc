namespace EmberWilds;

/// <summary>Keeps a label with the amount of gold or coins up to date.</summary>
public sealed class HeldCount : Component
{
    private const float RestSeconds = 0.2f;

    private int _currency,
        _shown;
    private float _nextLook;

    public void Follow(int currency)
    {
        _currency = currency;
        Show();
    }

    protected override void Update()
    {
        if (Clock.RealNow < _nextLook || Registry.Player == null) // the layout of a window can be viewed without a player
            return;
        _nextLook = Clock.RealNow + RestSeconds;
        if (Purse.Held(_currency) != _shown)
            Show();
    }

    private void Show()
    {
        _shown = Purse.Held(_currency);
        Object.Get<Label>().Text = $"{_shown} {Purse.NameOf(_currency)}";
    }
}
