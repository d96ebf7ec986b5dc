namespace EmberWilds;

// Dying, and waking up again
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
    public SceneObject playerReLiveShine;

    /// <summary>The look of the kit skill that defends. It ends with his life.</summary>
    public SceneObject kitSkill_Def;

    /// <summary>The look of the kit skill that strikes near monsters with lightning. It ends with his life.</summary>
    public SceneObject kitSkill_Light;

    /// <summary>Enemies have struck him down where he stood and shot: a few steps would have saved him.</summary>
    private bool _fellWithoutDodging;

    private bool _isFadingOut;
    private float _seesFrom;

    /// <summary>Nobody relives him on the spot any more: he is about to wake up somewhere else.</summary>
    public bool WakesElsewhere => _isFadingOut;

    /// <summary>For who has woken up or arrived, and lies in the dark: until he sees again.</summary>
    public float SecondsLeftInDark => Math.Max(0, _seesFrom - Clock.Now);

    /// <summary>So long he lies in the dark; see <see cref="SecondsLeftInDark"/>.</summary>
    public void SeeAfter(float seconds) => _seesFrom = Clock.Now + seconds;

    /// <summary>The last second strikes him down, too, but he has earned his reward, and is to read of that.</summary>
    private static bool HasOutlastedWorldBoss =>
        Registry.IsInWorldBossFight && Registry.Hud is { ModeSecondsLeft: <= 0 };

    /// <param name="hasGroundUnderHim">False: no ground is left under him, so nobody may sell him a new life on the spot.</param>
    public void playDead(bool hasGroundUnderHim = true)
    {
        if (isDead)
            return;
        isDead = true;
        _fellWithoutDodging =
            hasGroundUnderHim
            && !Registry.IsDriving
            && v_playerInput.SecondsWithoutStick > StandingSeconds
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
            if (!HasOutlastedWorldBoss)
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
        if (!HasOutlastedWorldBoss)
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

    private void WakeUp()
    {
        // First, so that the screen clears whatever goes wrong below
        After(SecondsUntilLight, blackMain.Lighten);
        SeeAfter(SecondsUntilLight);
        After(SecondsUntilStick, () => Registry.Hud?.ShowStick());
        CameraRig.EndCloseLook(seconds: 0);
        _isFadingOut = Registry.IsPlayerDead = false;

        var record = Registry.Player;
        record.GetBackOnFeet(); // puts him back on his feet
        deadOrChangeMapReset2(); // the map in order
        SendMonstersAwayAndResetHero(); // the monsters away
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

    private static Awakening AwakeningOf(PlayerObj record)
    {
        int stamina = Registry.Stamina;
        var awakening = DeathRules.AwakeningAfter(
            record.getCurMapId(),
            record.curLevel,
            stamina,
            record.HasHome
        );
        return awakening.Map == MapId.Shelter ? awakening with { Map = record.Reached.Home } : awakening;
    }

    public void ShineRevived() => ShowFor(playerReLiveShine, RevivalShineSeconds);

    private void WakeUpHere(bool asksForStamina)
    {
        Registry.CurrentMap?.BeginAtSavePoint(isEntering: false);
        // Crates that were in reach all along must come back into the emptied list of targets
        check_near_target_box.Active = false;
        check_near_target_box.Active = true;
        // Enemies may stand right beside the save point, and he can't move yet
        Registry.Player.addBuff(new BuffObj(BuffKey.Invincible, SecondsUntilStick));
        HeroWords.RemarkOn(_fellWithoutDodging ? HeroMoment.FellWithoutDodging : HeroMoment.Revived);
        if (!asksForStamina)
            return;
        // The question stops time, and the light would wait for an answer
        blackMain.Lighten();
        Registry.Hud?.openChoose(ChooseKind.GoOnAfterDeath);
    }

    private void WakeUpOn(int map, int landing)
    {
        if (Registry.Hud is not { } hud)
            return;
        if (landing != Landing.None)
            Registry.NextLanding = landing;
        LeaveMode(hud);
        bool wasBeaten = !HasOutlastedWorldBoss;
        hud.goToMap(map, Player_in_area_id.area0);
        if (wasBeaten)
            After(SecondsUntilLight, () => Announce.To(() => Registry.RewardWindows?.SuggestPackOrGuide()));
    }

    private static void LeaveMode(V_Gameing_UI_Root hud)
    {
        if (Registry.IsVisiting)
            hud.hideOtherBaseCityName();
        Registry.IsVisiting = false;
        if (Registry.IsInLimitChallenge || Registry.IsInRescue)
            hud.HideStatusLine();
        if (Registry.IsInLimitChallenge)
            hud.TellOnArrival(LangUtil.getStr("极限挑战止步于街区{0}/12", $"{Registry.LimitChallengeStreet}"));
    }
}
