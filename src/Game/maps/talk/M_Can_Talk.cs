using static EmberWilds.m_can_talk_type;

namespace EmberWilds;

/// <summary>A person, a note, a car or a facility. A player who stands in its zone is shown the use button, which starts the talk.</summary>
public partial class M_Can_Talk : PlayerZone
{
    private const int MonstersThatBlockCar = 3;

    public m_can_talk_type talkType;
    public System_Name_All systemName;

    public ref System_Name_All Facility => ref systemName;

    /// <summary>The story to play, or the number of the diary.</summary>
    public int story_id;

    /// <summary>A key of talks.csv: other words for the story, or the words of a person without a story.</summary>
    public string talk = "";

    /// <summary>Replaces this point when it is repaired or its story is told.</summary>
    public SceneObject? sysTarObj;

    public ref SceneObject? Successor => ref sysTarObj;

    /// <summary>The zone of the point: the object's own collider, unless the scene names another.</summary>
    public Collider? box;

    public bool isInArea;

    /// <summary>
    /// Whether the point has stopped offering its talk. <see cref="WaitAgain" /> offers the talk again.
    /// </summary>
    public bool isStoryEnd;

    private bool HasWords => story_id > 0 || talk.Length > 0 || Object.Find<SmallTalk>() != null;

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

    protected override void Awake()
    {
        box ??= Object.Find<Collider>();
        // A map can be shown without an account
        if (Registry.Player == null)
        {
            showSkin();
            return;
        }
        SetUp();
        LoadVoice();
    }

    private static void StopHero() => Registry.Hero.Movement.stopMove();

    private static void ClearToast() => Announce.Toast("", seconds: 0.1f);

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
}
