/*
 * Leads up to the boss's talk. OpenWhenAllHaveSpoken is a routine that yields either seconds to
 * wait or the next frame, and it ends in PlayOpening, or in FreePlayer if the fight was called off
 * meanwhile. TakePlaces sets the poses and the player's facing to suit the boss.
 */
namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    /// <summary>Seconds until the camera shows most of the hall.</summary>
    private const float SecondsToHall = 1.5f;

    private bool _hasSpoken;

    /// <summary>Whether the boss leaves out his story.</summary>
    private bool HasHeardHim =>
        _hasSpoken
        || Registry.Player.getCurDifficult() > Util.FirstDifficultyWith(Registry.Player.getCurMapId());

    /// <summary>Waits until everybody else has spoken.</summary>
    private IEnumerator<float> OpenWhenAllHaveSpoken()
    {
        if (isHallShownFirst)
        {
            Cinematics?.GoAhead();
            yield return SecondsToHall;
        }
        // IsFightOn is checked again each frame, so a fight that is called off also ends this
        // wait.
        while (IsFightOn && (Registry.IsPlayerDead || PassingWords.HoldUp()))
            yield return Routines.NextFrame;
        if (!IsFightOn || isSkipMovie)
            Cinematics?.TurnBack();
        // Only the short talk waits for the camera scene to end; the full talk may start while it
        // still plays.
        while (isSkipMovie && Cinematics is { IsPlaying: true })
            yield return Routines.NextFrame;
        if (!IsFightOn)
            FreePlayer();
        else
            PlayOpening();
    }

    private void TakePlaces()
    {
        if (bossId == ChapterBoss.Doormen)
        {
            Registry.Hero.Movement.playIdleAnim();
            Anim("eat_a");
            After(seconds: 0.2f, () => boss_2?.anim.Play("eat_b", from: 0));
        }
        else if (bossId == ChapterBoss.Spider)
            TurnPlayer(Facing.UpLeft);
        else if (bossId != ChapterBoss.TwoStages)
            TurnPlayer(bossId == ChapterBoss.Pit ? Facing.Up : TowardsBoss);
    }

    /// <summary>
    /// Looks from the player to the lair, or to the boss's start point if there is no lair.
    /// </summary>
    private int TowardsBoss =>
        Facing.TowardsTarget(Facing.DegreesOf((Lair ?? bossStartPoint).Position - Registry.Hero.Position));
}
