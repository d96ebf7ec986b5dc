using static EmberWilds.m_can_talk_type;

namespace EmberWilds;

/// <summary>A person, a note, a car or a facility: whoever stands in its zone is offered a key, and the key starts the talk.</summary>
public partial class M_Can_Talk : PlayerZone
{
    private const float FirstRefreshSeconds = 2,
        RefreshSeconds = 1.5f;
    private const int MonstersThatBlockCar = 3;

    /// <summary>As many as the achievement has levels. The first four are in the shelter afterwards.</summary>
    private static readonly string[] RareSurvivors =
    [
        "people_nv_wang",
        "people_marlo",
        "people_bodo",
        "people_heng_heng",
        "ke",
        "trucker",
        "amo",
        "vera",
        "bell_ringer",
        "candle_man",
        "train_master",
        "lifter",
    ];

    /// <summary>What it is, and so what the key does.</summary>
    public m_can_talk_type talkType;

    /// <summary>The facility that is used or repaired here.</summary>
    public System_Name_All systemName;

    /// <inheritdoc cref="systemName"/>
    public ref System_Name_All Facility => ref systemName;

    /// <summary>The story to play, or the number of the diary.</summary>
    public int story_id;

    /// <summary>A key of talks.csv: other words for the story, or the words of somebody who has none.</summary>
    public string talk = "";

    /// <summary>Under this name the save remembers that the point has been used up.</summary>
    public string lifeCanShowOnceKey = Noted.Null;

    /// <summary>What takes over when this point is repaired or its story told; for the harvest, the parent of all plots.</summary>
    public SceneObject? sysTarObj;

    /// <summary>What takes over when this point is repaired or its story told.</summary>
    public ref SceneObject? Successor => ref sysTarObj;

    /// <summary>The zone; the object's own collider unless the scene names another.</summary>
    public Collider? box;

    /// <summary>The player stands in one of its zones.</summary>
    public bool isInArea;

    /// <summary>Its story has begun or is over, or it has fallen silent: it offers no talk until <see cref="WaitAgain"/>.</summary>
    public bool isStoryEnd;

    /// <summary>No talk begins before this game time.</summary>
    public float canUse;

    /// <inheritdoc cref="canUse"/>
    public ref float TalksAgainAt => ref canUse;
    public float checkTipIconTime = FirstRefreshSeconds;

    /// <summary>Sees to it that he isn't missed when something has kept him from speaking first.</summary>
    private UnmissableTalk? _later;

    /// <summary>There is something to say.</summary>
    private bool HasWords => story_id > 0 || talk.Length > 0 || Object.Find<SmallTalk>() != null;

    /// <summary>Who asks for help in the midst of a fight can't wait for its end.</summary>
    private bool WaitsForFight =>
        talkType == story_talk
        && story_id is not (>= StoryId.FirstStranded and <= StoryId.LastStranded)
        && Registry.CurrentMap is { Fight.IsOn: true };

    /// <summary>It can be used only once in a save.</summary>
    private bool HasOnceKey => lifeCanShowOnceKey is not (Noted.Null or "");

    /// <summary>It offers nothing for a second.</summary>
    public void reset() => TalksAgainAt = Clock.Now + 1;

    /// <summary>The key was pressed: he talks, reads, drives or uses the facility.</summary>
    public void startTalk()
    {
        Registry.IsUsePressed = false;
        switch (talkType)
        {
            case drive_car:
                EnterCar();
                break;
            case msg_paper:
                ReadNote();
                break;
            case story_talk:
                TellStory();
                break;
            case system_repair:
                Audio_Util.stopAllMoveSound();
                StopHero();
                Announce.To(() => Registry.ShelterWindows?.OpenWorks(Facility, Successor, Object));
                break;
            case system_use:
                Audio_Util.stopAllMoveSound();
                Announce.To(UseOfFacility());
                break;
        }
    }

    /// <summary>A point with a once-key is gone on all later visits.</summary>
    public void UseUp()
    {
        if (!HasOnceKey)
            return;
        Util.MarkAsHappened(lifeCanShowOnceKey);
        FallSilent();
    }

    /// <summary>His talk counts as told, and isn't offered again until the map is entered anew.</summary>
    public void FallSilent()
    {
        isStoryEnd = true;
        box?.Enabled = false;
    }

    /// <summary>His story was broken off before its end.</summary>
    public void WaitAgain()
    {
        isStoryEnd = false;
        Object.Active = true;
        box?.Enabled = true;
    }

    /// <summary>The television of a visited shelter pays once.</summary>
    /// <param name="type">Changes nothing.</param>
    public void talkOverCallBack(int type)
    {
        if (!Exists)
            return;
        showTalkIcon(false);
        box?.Enabled = false;
    }

    protected override void Awake()
    {
        box ??= Object.Find<Collider>();
        // A map can be looked at without an account
        if (Registry.Player == null)
        {
            showSkin();
            return;
        }
        SetUp();
        LoadVoice();
    }

    /// <summary>Else who speaks first would begin behind an open window, or in the dark of the arrival.</summary>
    private static bool IsHeard =>
        !Registry.IsPlayerDead && !Registry.Hud.IsAsideForWindow && Registry.Hero.SecondsLeftInDark == 0;

    protected override void Update()
    {
        bool isCurrent = Registry.TalkInReach == null || Registry.TalkInReach == this;
        bool isAsked = Registry.IsUsePressed && isInArea && isCurrent && Clock.Now > TalksAgainAt;
        if (isAsked && IsHeard)
        {
            if (WaitsForFight || (SpeaksFirst && V_Gameing_UI_Root.IsPlaceBeingNamed))
                PutOff();
            else
                startTalk();
        }
        if (Registry.IsVisiting || Registry.Player == null || (checkTipIconTime -= Clock.RealDelta) > 0)
            return;
        checkTipIconTime = RefreshSeconds;
        checkShowTipIcon();
    }

    private void PutOff()
    {
        Registry.IsUsePressed = false;
        if (!SpeaksFirst)
            Announce.Toast("打完再聊");
        else if (_later is not { Enabled: true })
            _later = UnmissableTalk.Later(this);
    }

    private static void StopHero() => Registry.Hero.Movement.stopMove();

    private static void ClearToast() => Announce.Toast("", seconds: 0.1f);

    private void LoadVoice()
    {
        string? bank = story_id switch
        {
            StoryId.CandleKeeper => "map_6_sur",
            StoryId.Quests => "map_999_shenfu",
            StoryId.Dispatch => "map_999_shouwei",
            StoryId.Apprentice => "map_11_sur",
            StoryId.Escort => "map_3_sur",
            _ => null,
        };
        if (bank != null)
            EventSounds.LoadBank(bank);
    }

    private void EnterCar()
    {
        if (!Util.IsAreaCleared(tooManyMonsters: MonstersThatBlockCar))
        {
            Announce.Toast("先消灭掉这些阻碍我上车的感染者！");
            return;
        }
        isInArea = false;
        Object.FindInParents<playerDriveCar>()!.driveNow();
    }

    private void ReadNote()
    {
        if (Registry.Hud.NoteWindow.Active)
            return;
        ClearToast();
        StopHero();
        IsRead = true;
        Object.FindInParents<M_Paper_Msg>()!.openPaperMsg();
    }

    private void TellStory()
    {
        (isStoryEnd, isInArea) = (true, false);
        Object.Find<LaterWords>()?.Remember();
        ClearToast();
        if (HasWords)
        {
            if (Object.Find<SmallTalk>()?.Next() is { } word)
                Registry.Hud.PlayTalk([word], Object);
            else if (story_id == 0)
                Registry.Hud.PlayTalk(StoryLines.OfTalk(talk), Object);
            else
                Registry.Hud.playStory(
                    story_id,
                    Object,
                    lines: talk.Length > 0 ? StoryLines.OfTalk(talk) : null
                );
            showTalkIcon(false);
            Registry.Hud.hideBtnTalk();
            LeaveKeyToOther(); // who begins by himself may stand at a shop
            Registry.Account.SeasonQuests.CountDeed(PassQuestKind.Talk);
            if (!Registry.IsVisiting && RareSurvivors.Contains(Object.Name))
                Registry.Player.Achievements.CountSpecialSurvivor(Object.Name);
        }
        // Who quits or dies before the last line would lose for good what is said and given there
        if (story_id == 0 || StoryEnding.GivesAtOnce(story_id))
            UseUp();
    }
}
