namespace EmberWilds;

public partial class V_Player
{
    public SceneObject playerReLiveShine;

    private bool _isFadingOut;
    private float _seesFrom;

    /// <summary>
    /// True when the player is about to wake up elsewhere, so that nobody can revive him on the spot.
    /// </summary>
    public bool WakesElsewhere => _isFadingOut;

    /// <summary>Seconds until the player can see again after he has woken up or arrived.</summary>
    public float SecondsLeftInDark => Math.Max(0, _seesFrom - Clock.Now);

    public void SeeAfter(float seconds) => _seesFrom = Clock.Now + seconds;

    private void WakeUp()
    {
        // This comes first, so that the screen clears even if something goes wrong below
        After(SecondsUntilLight, blackMain.Lighten);
        SeeAfter(SecondsUntilLight);
        After(SecondsUntilStick, () => Registry.Hud?.ShowStick());
        CameraRig.EndCloseLook(seconds: 0);
        _isFadingOut = Registry.IsPlayerDead = false;

        var record = Registry.Player;
        record.GetBackOnFeet();
        deadOrChangeMapReset2();
        SendMonstersAwayAndResetHero();
        record.ComputeStats();
        EndSkillShield();
        Registry.Hud?.updateBar();
        ShineRevived();

        var awakening = AwakeningOf(record);
        if (awakening.Map is { } map)
            WakeUpOn(map, awakening.Landing);
        else
            WakeUpHere(awakening.AsksForStamina);
    }

    public void ShineRevived() => ShowFor(playerReLiveShine, RevivalShineSeconds);
}
