/*
 * Takes a fallen monster from the end of its death clip to its removal. Two things must have
 * happened before it fades: the clip's end, kept in isDeadAnimPlayOver, and the end of the corpse
 * time, kept in _wasCorpseTimeUp. Whichever comes second calls FadeCorpse.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private static readonly Colour Pale = Colour.FromBytes(158, 150, 184);

    public bool isDeadAnimPlayOver;
    public bool isDeadToFloor;

    private bool _wasCorpseTimeUp;

    /// <summary>Called at the end of the "dead" clip.</summary>
    public void deadAnimPlayOver()
    {
        // Keeps a repeated call from rolling for a second buff.
        if (!isDead || isDeadAnimPlayOver)
            return;
        isDeadAnimPlayOver = true;
        if (isDeadToFloor)
        {
            Figure.Layer = GameWorld.CorpseLayer;
            if (!isInRoom)
                Sorting.StopBeingSorted();
        }
        After(SettleSeconds, Settle);
        BuffDrops.Roll(this);
        if (_wasCorpseTimeUp)
            FadeCorpse();
    }

    private void Settle() => Figure.Paused = true;

    private void GoPale() => World.Tweens.Tint(Figure, initColor * Pale, GoesPaleSeconds);

    /// <summary>Ends the time for which the corpse lies there.</summary>
    private void EndCorpseTime()
    {
        // Asks again every 0.3 seconds, so the boss stays as long as the words about it are
        // passing.
        if (isBigBoss() && Registry.CurrentMap is { PassingWords.AreOfFallenBoss: true })
        {
            After(SettleSeconds, EndCorpseTime);
            return;
        }
        _wasCorpseTimeUp = true;
        if (isDeadAnimPlayOver)
            FadeCorpse();
    }

    private void FadeCorpse()
    {
        World.Tweens.Fade(Figure, toAlpha: 0, CorpseFadeSeconds);
        After(GoneAfterFadeBeginsSeconds, RemoveCorpse);
    }

    private void RemoveCorpse() => RemoveFromMap();
}
