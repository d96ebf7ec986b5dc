namespace EmberWilds;

/// <summary>Vending-machine lottery activity.</summary>
public partial class AutoSellActivityObj;
