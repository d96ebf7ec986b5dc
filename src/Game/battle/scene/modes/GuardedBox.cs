namespace EmberWilds;

/// <summary>
/// A supply box that stays shut while its guards live.
/// Whoever fights beside it needn't step away and come again: it opens when the last guard has fallen.
/// From then on it is a <see cref="WonBox"/>, opened or not.
/// </summary>
public abstract class GuardedBox : PlayerZone
{
    private const float SecondsBetweenTries = 0.5f;

    public bool isOpen;

    /// <summary>The fights that it is won with.</summary>
    private List<SpawnArea>? _guards;

    private bool _isPlayerHere,
        _isWon;
    private float _triedAt;

    /// <summary>A kind of <see cref="SupplyBox"/>.</summary>
    protected abstract int Kind { get; }

    /// <summary>It is shut while so many monsters are left, or an elite.</summary>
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
        if (isOpen || Registry.IsPlayerDead || Clock.Now < _triedAt + SecondsBetweenTries)
            return;
        if (_isPlayerHere)
            TryToOpen();
        else if (!_isWon && AreGuardsBeaten() && IsAreaCleared())
            Win();
    }

    /// <summary>Its fight is won, and nobody can take it from the player any more.</summary>
    protected virtual void Win()
    {
        _isWon = true;
        WonBox.Note(Kind);
    }

    private bool TryToOpen()
    {
        if (!IsAreaCleared())
            return false;
        if (!_isWon)
            Win();
        isOpen = true;
        Open();
        WonBox.Forget();
        return true;
    }

    private bool IsAreaCleared()
    {
        _triedAt = Clock.Now;
        return Util.IsAreaCleared(tooManyMonsters: TooManyMonsters);
    }

    /// <summary>A street has two last fights, of which one is there.</summary>
    private bool AreGuardsBeaten()
    {
        _guards ??= [.. Registry.CurrentMap.Object.AllBelow<SpawnArea>().Where(fight => fight.guards == this)];
        return _guards.Exists(fight => fight.IsOver)
            && _guards.TrueForAll(fight => fight.IsOver || !fight.IsSwitchedOn);
    }
}
