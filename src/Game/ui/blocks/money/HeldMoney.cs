namespace EmberWilds;

public sealed class HeldMoney : Component
{
    private const float RestSeconds = 0.2f;

    public Label gold,
        coins;

    private float _nextLook;

    protected override void Update()
    {
        if (Clock.RealNow < _nextLook || Registry.Player == null) // the layout of a window can be viewed without a player
            return;
        _nextLook = Clock.RealNow + RestSeconds;
        Purse.Show(gold, Currency.Gold);
        Purse.Show(coins, Currency.Coins);
    }
}
