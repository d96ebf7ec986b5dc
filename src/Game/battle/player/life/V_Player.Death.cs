namespace EmberWilds;

// His death, until the world has darkened
public partial class V_Player
{
    private const float DarkSeconds = 2.3f,
        SecondsUntilLight = 1,
        SecondsUntilStick = 2.5f,
        RevivalShineSeconds = 4,
        FallenHalfHeight = 1.7f,
        StandingSeconds = 1;

    /// <summary>From his fall until he wakes up or is revived.</summary>
    public bool isDead;

    /// <summary>The darkness between his death and his awakening.</summary>
    public ScreenCover blackMain;

    /// <summary>The look of the kit skill that defends. It ends with his life.</summary>
    public SceneObject kitSkill_Def;

    /// <inheritdoc cref="kitSkill_Def"/>
    public ref SceneObject DefenceKitEffect => ref kitSkill_Def;

    /// <summary>The look of the kit skill that strikes near monsters with lightning. It ends with his life.</summary>
    public SceneObject kitSkill_Light;

    /// <inheritdoc cref="kitSkill_Light"/>
    public ref SceneObject LightningKitEffect => ref kitSkill_Light;

    /// <summary>Enemies have struck him down where he stood and shot: a few steps would have saved him.</summary>
    private bool _fellWithoutDodging;

    /// <summary>The last second strikes him down, too, but he has held out: he is to read what that has brought him.</summary>
    private static bool HasHeldOut =>
        (Registry.IsInWorldBossFight || Registry.IsInForest) && Registry.Hud is { ModeSecondsLeft: <= 0 };

    /// <param name="hasGroundUnderHim">False: no ground is left under him, so nobody may sell him a new life on the spot.</param>
    public void playDead(bool hasGroundUnderHim = true)
    {
        if (isDead)
            return;
        isDead = true;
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
        if (
            hasGroundUnderHim
            && DeathRules.OffersRevival(map, record.getCurAreaId(), record.curLevel, stamina, relivesUsed)
        )
            Registry.Hud?.openChoose(ChooseKind.Revive);
        else
        {
            if (!HasHeldOut)
                Registry.Hud?.ShowFallen(
                    DarkSeconds,
                    hasGroundUnderHim ? AwakeningOf(record).Comfort : LangUtil.getStr(FloorFailure.Advice)
                );
            WakeUpElsewhere();
        }
    }

    /// <summary>The fight goes on behind most windows. The question to the fallen takes the back key from them, so none may stay.</summary>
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
            hud.HideToast(); // what the fight had to say is of no use any more
        Announce.To(() => hud.closeBag());
        hud.comboKillOver(byDeath: true);
        Announce.To(() => hud.WorldMap?.ClosePartners());
        hud.closeItemInfo();
    }

    /// <summary>He gives up, or has no choice: the world darkens, and he wakes up somewhere else.</summary>
    public void deadResetNow()
    {
        if (_isFadingOut)
            return;
        _isFadingOut = true;
        blackMain.Darken();
        if (!Registry.IsDriving)
            CameraRig.Zoom(FallenHalfHeight, DarkSeconds);
        Movement.stopMove();
        Registry.Hud?.HideStick();
        TakePlaceButtonsAway(); // of this place
        After(DarkSeconds, WakeUp);
    }

    /// <inheritdoc cref="deadResetNow"/>
    public void WakeUpElsewhere() => deadResetNow();
}
