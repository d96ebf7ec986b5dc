using static EmberWilds.m_can_talk_type;
using static EmberWilds.System_Name_All;

namespace EmberWilds;

// Walking in and out: which key is offered, and what happens without one
public partial class M_Can_Talk
{
    /// <summary>The once-keys of the talks that teach mine and shield.</summary>
    public const string TalkOfMines = "m2_s1",
        TalkOfShield = "m2_s4";

    /// <summary>The once-key of a talk that no map has now.</summary>
    private const string SpareKey = "m2a1_x22";
    private const string FirstDiaryKey = "m997_x1";

    /// <summary>Who hasn't asked him by then wants to go on.</summary>
    private const float SecondsToAsk = 5;

    /// <summary>Shows the key that this point has offered since the hero came in.</summary>
    private Action? _showKey;

    /// <summary>Had the key before, and gets it back if the hero still stands there.</summary>
    private M_Can_Talk? _neighbour;

    /// <summary>Of its several zones the hero is in two at once while he walks from one into the other.</summary>
    private int _zonesWithHero;
    private float _metAt;

    private TalkKeyUse KeyUse =>
        talkType switch
        {
            msg_paper => TalkKeyUse.Read,
            system_repair => TalkKeyUse.Repair,
            system_use when Object.Find<Figure>() == null => TalkKeyUse.Use,
            _ => TalkKeyUse.Talk,
        };

    private bool HasHero => isInArea && IsSwitchedOn;

    /// <summary>The hero has come up to him just now, and hasn't heard his story.</summary>
    public bool IsAboutToSpeak =>
        HasHero && talkType == story_talk && !isStoryEnd && HasWords && Clock.Now < _metAt + SecondsToAsk;

    /// <summary>The note was opened on this visit.</summary>
    public bool IsRead { get; private set; }

    /// <summary>The talk begins by itself when the player comes.</summary>
    private bool SpeaksFirst =>
        lifeCanShowOnceKey is FirstDiaryKey or SpareKey or TalkOfShield
        || story_id is StoryId.Escort or StoryId.LandMineLesson or StoryId.FarmerJoins;

    /// <summary>The player has stepped into one of its zones.</summary>
    internal void Enter()
    {
        _zonesWithHero++;
        if (Registry.IsPlayerDead)
            return;
        if (Registry.TalkInReach != this)
            _neighbour = Registry.TalkInReach is { HasHero: true } other ? other : null;
        (isInArea, Registry.TalkInReach, _showKey) = (true, this, null);
        _metAt = Clock.Now;
        switch (talkType)
        {
            case drive_car:
                if (Registry.DrivingHintsLeft > 0)
                    Announce.Toast("按[02D014][key=e][-]开始驾驶");
                Offer(Registry.Hud.showBtnDriveCar);
                break;
            case msg_paper:
                Hint(ref Registry.NoteHintsLeft, "按[02D014][key=e][-]查看");
                OfferTalkKey();
                break;
            case story_talk:
                MeetSpeaker();
                break;
            case system_use when UseOnContact() is { } use:
                Announce.To(use);
                break;
            case system_use or system_repair:
                OfferFacility();
                break;
            case get_diary_book:
                PickUpDiary();
                break;
        }
    }

    /// <summary>The player has left one of its zones.</summary>
    internal void Leave()
    {
        if (--_zonesWithHero > 0)
            return;
        isInArea = Registry.IsUsePressed = false;
        Registry.Hud.hideBtnTalk();
        Registry.Hud.hideBtnMusic();
        if (!Registry.IsDriving)
            Registry.Hud.hideBtnDriveCar();
        if (Registry.TalkInReach == this && _neighbour is { HasHero: true })
            Registry.TalkInReach = _neighbour;
        LeaveKeyToOther();
    }

    /// <summary>The key may be a neighbour's by now, or that of the facility which has just replaced its wreck.</summary>
    private static void LeaveKeyToOther()
    {
        if (Registry.TalkInReach is { HasHero: true } current)
            current._showKey?.Invoke();
    }

    protected override void PlayerEnters() => Enter();

    protected override void PlayerLeaves() => Leave();

    /// <summary>Before he has all keys, a hint would name one that isn't there, and be spent.</summary>
    private static void Hint(ref int timesLeft, string text)
    {
        if (timesLeft < 1 || Guide.Leads(Registry.InControl))
            return;
        timesLeft--;
        Announce.Toast(text);
    }

    private static Action AfterStopping(Action open) =>
        () =>
        {
            StopHero();
            Announce.To(open);
        };

    /// <summary>Nobody is asked whether he wants to leave in the middle of a sentence.</summary>
    private Action AfterListening(Action open) =>
        () => World.Routines.Run(this, ListenFirst(AfterStopping(open)));

    private IEnumerator<float> ListenFirst(Action then)
    {
        foreach (float wait in PassingWords.HearOut())
        {
            if (!isInArea)
                yield break;
            yield return wait;
        }
        if (isInArea)
            then();
    }

    private void Offer(Action showKey) => (_showKey = showKey)();

    private void OfferTalkKey() =>
        Offer(() =>
        {
            Registry.Hud.NameTalkKey(KeyUse);
            Registry.Hud.showBtnTalk();
        });

    private void MeetSpeaker()
    {
        bool isHostsOwn = story_id is >= StoryId.FirstForOwner and <= StoryId.LastForOwner;
        if (!HasWords || (Registry.IsVisiting && isHostsOwn))
            return;
        if (lifeCanShowOnceKey == FirstDiaryKey)
            SaveUtil.OpenFacility(diary);
        if (SpeaksFirst)
            Registry.IsUsePressed = true;
        else
        {
            Hint(ref Registry.StoryTalkHintsLeft, "按[02D014][key=e][-]对话");
            OfferTalkKey();
        }
    }

    /// <summary>Null for the facilities that wait for the key.</summary>
    private Action? UseOnContact() =>
        Facility switch
        {
            camp_exit when !Registry.Player.OwnsShelter => AfterListening(() =>
                Registry.Hud.openChoose(ChooseKind.GoToThirdChapter)
            ),
            chapter_select or camp_exit => AfterStopping(() =>
                Registry.ShelterWindows?.openChapter(ChapterWindow.Select)
            ),
            deep_hole_1000 => HidingTodaysSign(
                AfterStopping(() => Registry.RewardWindows?.OpenOrCloseAbyss())
            ),
            active_quest => AfterStopping(() => Registry.RewardWindows?.openActiveQuest()), // special quests
            end_car_exit => AfterListening(Asking(ConfirmKind.ToSecondChapter)),
            go_forst => AfterStopping(() => Registry.Hud.WorldMap?.openForst()),
            game_clear_three when Registry.IsMechUpdateOut => () => OfferTalkKey(), // the jewel game
            game_clear_three => Saying("设备维修中…", seconds: 3),
            basecity_go_to_camp => () => Registry.Hud.goToCamp(),
            camp_go_to_basecity => () => Registry.Hud.goToBaseCity(),
            _ => null,
        };

    private void OfferFacility()
    {
        bool isShut = Registry.IsVisiting
            ? !IsOpenToVisitors
            : (Facility == game_2048 && !Registry.IsCoreUpdateOut)
                || (Facility == game_airPlane && !Registry.IsWingUpdateOut);
        if (isShut)
            return;
        if (Facility == mp3_player)
            Offer(Registry.Hud.showBtnMusic);
        else
            OfferTalkKey();
    }

    private void PickUpDiary()
    {
        Object.Active = false;
        Util.MarkAsHappened(lifeCanShowOnceKey);
        SaveUtil.saveNewDiary($"{story_id}");
        Registry.Player.Achievements.CountPageOrRecord($"{story_id}");
        Announce.Toast("获得一本日记，可在日记中查看", seconds: 6);
        Audio_Util.Play("player_pickUp_item");
        HeroWords.RemarkOn(HeroMoment.FoundDiary);
    }
}
