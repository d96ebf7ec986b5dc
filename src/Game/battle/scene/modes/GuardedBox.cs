namespace EmberWilds;

/// <summary>
/// A supply box that stays shut while its guards live.
/// Whoever fights beside it needn't step away and come again: it opens when the last guard has fallen.
/// </summary>
public abstract class GuardedBox : PlayerZone
{
    private const float SecondsBetweenTries = 0.5f;

    public bool isOpen;

    private bool _isPlayerHere;
    private float _triedAt;

    /// <summary>It stays shut while so many monsters are left, or an elite.</summary>
    protected abstract int TooManyMonsters { get; }
    protected abstract string Refusal { get; }

    protected abstract void Open();

    protected sealed override void PlayerEnters()
    {
        _isPlayerHere = true;
        if (!isOpen && !TryToOpen())
            Announce.Toast(Refusal, seconds: 3);
    }

    protected sealed override void PlayerLeaves() => _isPlayerHere = false;

    protected override void Update()
    {
        if (_isPlayerHere && !isOpen && !Registry.isGameOver && Clock.Now >= _triedAt + SecondsBetweenTries)
            TryToOpen();
    }

    private bool TryToOpen()
    {
        _triedAt = Clock.Now;
        if (!Util.checkClearMonster(isAlert: false, isClear: false, TooManyMonsters))
            return false;
        isOpen = true;
        Open();
        return true;
    }
}
