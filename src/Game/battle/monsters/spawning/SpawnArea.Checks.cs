/*
 * Polls the fight every 0.1 seconds: spawns monsters while the wave lasts, then starts the next
 * wave or ends the event.
 */
namespace EmberWilds;

public partial class SpawnArea
{
    private const float CheckSeconds = 0.1f;

    private const float NotWaiting = -1;

    /// <summary>
    /// Starts below zero, so the first monster is due at the first check.
    /// </summary>
    private float _secondsToNextMonster = NotWaiting;

    public void startCheck()
    {
        // Stopping first keeps two loops from running and doubling the pace.
        stopCheck();
        World.Routines.Run(this, Checks());
    }

    public void stopCheck() => World.Routines.StopAll(this);

    public void checkUpdate()
    {
        // The fight waits while the player is dead, since he may be revived on the spot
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
        // The wait runs down only while the wave has monsters left. The 0.001 absorbs rounding, so
        // a delay of 0.3 takes three checks, not four.
        if (hasSpawnCount >= curWaveMaxTrue || (_secondsToNextMonster -= CheckSeconds) > 0.001f)
            return;
        _secondsToNextMonster = delayTime;
        spawnMonster(KindsOfEachPoint, isElite: false, numberInWave: hasSpawnCount);
    }
}
