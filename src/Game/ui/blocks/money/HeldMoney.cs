namespace EmberWilds;

/// <summary>Shows how much gold and how many coins the player holds, beside offers that cost either.</summary>
public sealed class HeldMoney : Component
{
    private const float RestSeconds = 0.2f;

    public Label gold,
        coins;

    private float _nextLook;

    protected override void Update()
    {
        if (Clock.RealNow < _nextLook || Registry.Player == null) // a window can be looked at before anybody plays
            return;
        _nextLook = Clock.RealNow + RestSeconds;
        Purse.Show(gold, Currency.Gold);
        Purse.Show(coins, Currency.Coins);
    }
}
