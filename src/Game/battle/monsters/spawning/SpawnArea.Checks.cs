namespace EmberWilds;

// How a fight checks, several times a second, whether all its monsters are dead or the next ones are due
public partial class SpawnArea
{
    /// <summary>Seconds between two checks whether all monsters are dead or the next one is due.</summary>
    private const float CheckSeconds = 0.1f;

    private const float NotWaiting = -1;

    /// <summary>Seconds until the next monster of a wave that comes one by one.</summary>
    private float _secondsToNextMonster = NotWaiting;

    public void startCheck()
    {
        stopCheck();
        World.Routines.Run(this, Checks());
    }

    public void stopCheck() => World.Routines.StopAll(this);

    /// <summary>Brings the next monster or wave when it is due; ends the fight when all are dead.</summary>
    public void checkUpdate()
    {
        // While the player is dead the fight only waits, since he may be revived on the spot, behind its gate. The fight also waits while
        // he is in a house, or has left the fight's room
        if (!IsBeingFought || Registry.IsPlayerDead || !IsWherePlayerIs)
            return;
        if (!checkAllDead())
            SpawnWhenDue();
        else if (waveCount > 1 && isWaitDead)
            startNextWave();
        else
            eventEnd();
    }

    private IEnumerator<float> Checks()
    {
        while (true)
        {
            yield return CheckSeconds;
            checkUpdate();
        }
    }

    private void SpawnWhenDue()
    {
        if (hasSpawnCount >= curWaveMaxTrue || (_secondsToNextMonster -= CheckSeconds) > 0.001f)
            return;
        _secondsToNextMonster = delayTime;
        spawnMonster(KindsOfEachPoint, isElite: false, numberInWave: hasSpawnCount);
    }
}
