/*
 * Drives a conversation from its first line to its results. playStory and PlayTalk enter through
 * Tell, which takes control from the player and shows the first line; each call of
 * playStoryNextMsg shows another, until the lines run out or an answer ends it. playStoryEnd
 * closes the window and lets StoryEnding apply the results, while BreakOffStory stops early. These
 * steps share the cur fields and playStoryIdx; a talk differs from a story by having no
 * curStoryRoot, so nothing follows from it.
 */
namespace EmberWilds;

// A conversation, line by line. No window opens during a conversation
public partial class V_Gameing_UI_Root
{
    private const int PartnerLeaves = 1;

    public int curStoryId;

    public GDEStoryRootData? curStoryRoot;

    public GDEStoryMsgRootData[] storyMsgRootArr = [];

    /// <summary>
    /// Index of the line to show next, so the line on the screen is at playStoryIdx - 1.
    /// </summary>
    public int playStoryIdx;
    public bool isPlayingStory;

    public SceneObject? curStoryNpcObj;

    public SceneObject storyUiObj;
    public Label storyUiTxt,
        storyUiOkBtnTxt,
        storyUiCancelBtnTxt;
    public Button storyUiOkBtn;

    public Button storyUiCancelBtn;

    public Button storyUiGoOnBtn;

    public Image storyHeroFace;

    public Image storyOtherFace;

    public bool IsSceneOn =>
        isPlayingStory || IsInFilm || (Registry.InControl == Guide.Scene && !Registry.IsMapChanging);

    public void playStory(
        int storyId,
        SceneObject? partner = null,
        bool hidesHud = true,
        GDEStoryMsgRootData[]? lines = null
    )
    {
        // The record is read first: if the story doesn't exist, this fails before the player loses control
        var story = GdeRootUtil.Needed<GDEStoryRootData>($"story{storyId}");
        Tell(storyId, story, lines ?? StoryLines.Of(storyId, story.msg_count), partner, hidesHud);
    }

    public void PlayTalk(GDEStoryMsgRootData[] lines, SceneObject? partner) =>
        Tell(storyId: 0, story: null, lines, partner, hidesHud: true);

    private void Tell(
        int storyId,
        GDEStoryRootData? story,
        GDEStoryMsgRootData[] lines,
        SceneObject? partner,
        bool hidesHud
    )
    {
        if (Registry.IsPlayerDead)
            return;
        HideErrTxt();
        storyMsgRootArr = lines;
        Registry.InControl = Guide.Scene;
        Embers.EndLastingAttacks();
        if (hidesHud)
        {
            RefreshControls();
            HideTopKeys();
        }
        Audio_Util.stopAllMoveSound();
        storyUiObj.Active = true;
        (curStoryId, curStoryRoot, curStoryNpcObj) = (storyId, story, partner);
        playStoryIdx = 0;
        PoseForStory(story, partner, isAmongFriends: StoryLines.IsAmongFriends(lines));
        isPlayingStory = true;
        playStoryNextMsg();
    }

    public void playStoryNextMsg(SceneObject? btn = null)
    {
        // Reached after the last line, or at once when there are no lines.
        if (playStoryIdx == storyMsgRootArr.Length)
        {
            playStoryEnd(isCancel: false);
            return;
        }
        var line = storyMsgRootArr[playStoryIdx];
        EventSounds.playStoryAudio(line.desc);
        storyUiTxt.Text = StoryLines.TextOf(line) ?? storyUiTxt.Text;
        ShowSpeaker(line.name);
        ShowStoryKeys(StoryLines.IsQuestion(line));
        if (StoryLines.IsQuestion(line))
            OfferStoryAnswers();
        else
        {
            // Runs the cue only if the line isn't a question; likewise, what the story opens is
            // stored here only if its first line isn't one.
            StoryCues.Play(curStoryId, line.tip, curStoryNpcObj);
            if (playStoryIdx == 0)
                StoryCues.SaveWhatItOpens(curStoryId);
        }
        playStoryIdx++;
    }

    public void clickStoryOk(SceneObject? btn)
    {
        // playStoryNextMsg has already moved on, hence the - 1. If the record has an answer text,
        // it replaces the question and the story can go on; otherwise the story ends here.
        string answer = storyMsgRootArr[playStoryIdx - 1].ok_msg;
        if (answer == Noted.None)
        {
            playStoryEnd(isCancel: false);
            return;
        }
        storyUiTxt.Text = answer;
        ShowStoryKeys(isQuestion: false);
    }

    public void clickStoryCancel(SceneObject? btn) => playStoryEnd(isCancel: true);

    /// <param name="isCancel">Whether the player has answered a question with the second button, which usually means no.</param>
    public void playStoryEnd(bool isCancel)
    {
        // Must come before the fields are cleared, as closeStoryUi reads curStoryRoot to decide
        // whether the partner leaves.
        closeStoryUi();
        if (curStoryRoot is not { } story)
            return;
        // Keeps id and partner in its own object, so the fields can be cleared before Play.
        // Clearing them afterwards would wipe out a story that the ending itself starts.
        var ending = new StoryEnding(curStoryId, curStoryNpcObj, isCancel);
        (curStoryRoot, curStoryId) = (null, 0);
        ending.Play(story);
    }

    /// <summary>Breaks the story off. In <see cref="StoryId.FarmerJoins"/>, the farmer still joins the player.</summary>
    public void BreakOffStory()
    {
        if (!isPlayingStory || curStoryRoot == null)
        {
            closeStoryUi();
            return;
        }
        if (curStoryId == StoryId.FarmerJoins)
        {
            playStoryEnd(isCancel: false);
            return;
        }
        bool waits = !StoryEnding.GivesAtOnce(curStoryId);
        // Runs while the story's id is still set, and before closeStoryUi can hide the partner.
        if (!waits)
            PlayCuesToCome();
        closeStoryUi();
        (curStoryRoot, curStoryId) = (null, 0);
        if (waits)
            curStoryNpcObj?.Find<M_Can_Talk>()?.WaitAgain();
    }

    /// <summary>Plays the cues of the lines that the player hasn't read.</summary>
    private void PlayCuesToCome()
    {
        foreach (var line in storyMsgRootArr.Skip(playStoryIdx))
            StoryCues.Play(curStoryId, line.tip, curStoryNpcObj);
    }

    public void closeStoryUi()
    {
        Registry.InControl = Guide.Player;
        RefreshControls();
        storyUiObj.Active = false;
        isPlayingStory = false;
        Registry.Hero.IsWeaponAway = false;
        if (curStoryRoot is { over_type: PartnerLeaves })
            curStoryNpcObj?.Active = false;
    }
}
