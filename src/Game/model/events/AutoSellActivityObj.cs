/*
 * Keeps the activity's open flag and an entry point for score.
 */
namespace EmberWilds;

/// <summary>Vending-machine lottery activity.</summary>
public partial class AutoSellActivityObj
{
    public bool curAutoSellActivityOpenState;

    public void AddScore(int score) => NotBuilt.Yet();
}
