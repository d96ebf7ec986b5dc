namespace EmberWilds;

// Its corpse lies there for a while
public partial class V_Monster
{
    /// <summary>What is left of its colours.</summary>
    private static readonly Colour Pale = Colour.FromBytes(158, 150, 184);

    /// <summary>Its corpse lies still.</summary>
    public bool isDeadAnimPlayOver;

    /// <summary>Its corpse lies below everything that stands. The template sets it for all kinds.</summary>
    public bool isDeadToFloor;

    /// <summary>The corpse should have gone while it was still needed: it goes as soon as it may.</summary>
    private bool _wasCorpseTimeUp;

    /// <summary>Called by the end of "dead".</summary>
    public void deadAnimPlayOver()
    {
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

    /// <summary>After the flash of the last hit.</summary>
    private void GoPale() => World.Tweens.Tint(Figure, initColor * Pale, GoesPaleSeconds);

    /// <summary>A long death is seen to its end first, and a boss lies there until he has had his last words.</summary>
    private void EndCorpseTime()
    {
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
