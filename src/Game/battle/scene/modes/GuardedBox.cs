namespace EmberWilds;

/// <summary>A supply box that stays shut while its guards live.</summary>
public abstract class GuardedBox : PlayerZone
{
    private const float SecondsBetweenTries = 0.5f;

    public bool isOpen;

    private List<SpawnArea>? _guards;

    private bool _isPlayerHere,
        _isWon;
    private float _triedAt;

    protected abstract int Kind { get; }

    /// <summary>The box stays shut while at least this many monsters live, or any elite.</summary>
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
        else if (!_isWon && AreGuardsBeaten() && LookForMonsters())
            Win();
    }

    protected virtual void Win()
    {
        _isWon = true;
        WonBox.Note(Kind);
    }

    private bool TryToOpen()
    {
        if (!LookForMonsters())
            return false;
        if (!_isWon)
            Win();
        isOpen = true;
        Open();
        WonBox.Forget();
        return true;
    }

    /// <summary>Returns true when hardly a monster is near any more. The box then waits a while before it looks again.</summary>
    private bool LookForMonsters()
    {
        _triedAt = Clock.Now;
        return Util.IsAreaCleared(tooManyMonsters: TooManyMonsters);
    }

    /// <summary>Whether the guards are beaten. Fights that are switched off don't count.</summary>
    private bool AreGuardsBeaten()
    {
        _guards ??= [.. Registry.CurrentMap.Object.AllBelow<SpawnArea>().Where(fight => fight.guards == this)];
        return _guards.Exists(fight => fight.IsOver)
            && _guards.TrueForAll(fight => fight.IsOver || !fight.IsSwitchedOn);
    }
}
