/*
 * Leads the player from the deadly hit to the dark screen. playDead marks the hero as dead, closes
 * the windows and then either opens the choice of a revival or goes straight on to deadResetNow.
 * That method darkens the screen and plans WakeUp for DarkSeconds later, which clears _isFadingOut
 * and picks the place of awakening. isDead keeps the first step from running twice, _isFadingOut
 * the second.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float DarkSeconds = 2.3f,
        SecondsUntilLight = 1,
        SecondsUntilStick = 2.5f,
        RevivalShineSeconds = 4,
        FallenHalfHeight = 1.7f,
        StandingSeconds = 1;

    public bool isDead;
    public ScreenCover blackMain;
    public SceneObject kitSkill_Def;
    public ref SceneObject DefenceKitEffect => ref kitSkill_Def;

    public SceneObject kitSkill_Light;
    public ref SceneObject LightningKitEffect => ref kitSkill_Light;

    /// <summary>Whether the player fell in a fight in which he had stopped moving.</summary>
    private bool _fellWithoutDodging;

    /// <summary>Whether the player has survived until the mode's time was up.</summary>
    private static bool HasHeldOut =>
        (Registry.IsInWorldBossFight || Registry.IsInForest) && Registry.Hud is { ModeSecondsLeft: <= 0 };

    /// <param name="hasGroundUnderHim">Whether ground is left under the player.</param>
    public void playDead(bool hasGroundUnderHim = true)
    {
        // Further deadly hits on a fallen hero end here, or they would report the death and open
        // the choice again.
        if (isDead)
            return;
        isDead = true;
        // Noted now, while the fight still counts as on; WakeUpHere reads it later to choose the
        // hero's remark. More than 1 second without the stick counts as standing still.
        _fellWithoutDodging =
            hasGroundUnderHim
            && !Registry.IsDriving
            && Movement.SecondsWithoutStick > StandingSeconds
            && Registry.CurrentMap is { Fight.IsOn: true };
        var record = Registry.Player;
        int map = record.getCurMapId();
        DefenceKitEffect.Active = LightningKitEffect.Active = false;
        MyHttpUtil.ReportStep($"map#chapter_dead#{record.getCurDifficult()}_{map}");
        Audio_Util.stopAllMoveSound();
        Audio_Util.Play("player_dead");
        Registry.IsPlayerDead = true;
        Movement.playDeadAnim();
        CloseWindows();

        int stamina = Registry.Stamina;
        int relivesUsed = Registry.RevivesUsed;
        // Without ground under him no revival is offered, whatever DeathRules would say.
        if (
            hasGroundUnderHim
            && DeathRules.OffersRevival(map, record.getCurAreaId(), record.curLevel, stamina, relivesUsed)
        )
            Registry.Hud?.openChoose(ChooseKind.Revive);
        else
        {
            // A player who held out until the time was up sees no text of defeat, but wakes up
            // elsewhere all the same.
            if (!HasHeldOut)
                Registry.Hud?.ShowFallen(
                    DarkSeconds,
                    hasGroundUnderHim ? AwakeningOf(record).Comfort : LangUtil.getStr(FloorFailure.Advice)
                );
            WakeUpElsewhere();
        }
    }

    /// <summary>Closes all windows.</summary>
    private static void CloseWindows()
    {
        if (Registry.Hud is not { } hud)
            return;
        Announce.To(OpenWindows.CloseAllWindows);
        Announce.To(hud.BreakOffStory);
        hud.FoldButtonBar();
        hud.ShowKeysOfFoundSkills();
        hud.HideErrTxt();
        if (!HasHeldOut)
            hud.HideToast();
        Announce.To(() => hud.closeBag());
        hud.comboKillOver(byDeath: true);
        Announce.To(() => hud.WorldMap?.ClosePartners());
        hud.closeItemInfo();
    }

    /// <summary>Called when the player gives up, or when he can't be revived.</summary>
    public void deadResetNow()
    {
        if (_isFadingOut)
            return;
        // Stays true until WakeUp clears it, so a second call in the dark can't plan a second
        // WakeUp.
        _isFadingOut = true;
        blackMain.Darken();
        if (!Registry.IsDriving)
            CameraRig.Zoom(FallenHalfHeight, DarkSeconds);
        Movement.stopMove();
        Registry.Hud?.HideStick();
        TakePlaceButtonsAway();
        // WakeUp works out the awakening anew, from the map, level and stamina of that moment.
        After(DarkSeconds, WakeUp);
    }

    public void WakeUpElsewhere() => deadResetNow();
}
