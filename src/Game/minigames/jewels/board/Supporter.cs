/*
 * Counts down while the player can move, then swings the two jewels of a possible move. The time
 * is renewed with each hint, so hints repeat every five seconds, and a touch on the board stops
 * the swinging through StopSuggestionAnim.
 */
namespace EmberWilds;

/// <summary>Shows a move to a player who has done nothing for a while.</summary>
public sealed class Supporter : Component
{
    private const float HintSeconds = 5;

    public static Supporter sp = null!;
    public static ref Supporter Instance => ref sp;

    private float _secondsToHint = HintSeconds;
    private JewelObj[] _hintedJewels = [];

    protected override void Awake() => Instance = this;

    public void RefreshTime() => _secondsToHint = HintSeconds;

    protected override void Update()
    {
        // Holds the countdown without resetting it.
        if (!JewelController.Instance.TakesMoves || Registry.Account.JewelGame.MovesLeft < 1)
            return;
        _secondsToHint -= Clock.Delta;
        if (_secondsToHint > 0)
            return;
        RefreshTime();
        PlaySuggestionAnim();
    }

    private void PlaySuggestionAnim()
    {
        StopSuggestionAnim();
        if (GribManager.Instance.Board.FindMove() is not var (jewel, with))
            return;
        _hintedJewels = [JewelSpawner.Instance[jewel], JewelSpawner.Instance[with]];
        foreach (var view in _hintedJewels)
            view.JewelSuggesttion();
    }

    public void StopSuggestionAnim()
    {
        foreach (var view in _hintedJewels)
            if (view.Exists && !view.IsDying)
                view.JewelStopSuggesttion();
        _hintedJewels = [];
    }
}
