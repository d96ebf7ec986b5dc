/*
 * Handles the use button for a talk point and refreshes its icon on a timer. Each frame Update
 * checks the button, the hero's presence and the TalksAgainAt clock, then either starts the talk
 * or hands it to PutOff.
 */
using static EmberWilds.m_can_talk_type;

namespace EmberWilds;

public partial class M_Can_Talk
{
    private const float FirstRefreshSeconds = 2,
        RefreshSeconds = 1.5f;

    public float canUse;

    /// <summary>
    /// Another name for canUse, returned by reference, so assigning to it changes the field.
    /// </summary>
    public ref float TalksAgainAt => ref canUse;
    public float checkTipIconTime = FirstRefreshSeconds;

    private UnmissableTalk? _later;

    private bool WaitsForFight =>
        talkType == story_talk
        && story_id is not (>= StoryId.FirstStranded and <= StoryId.LastStranded)
        && Registry.CurrentMap is { Fight.IsOn: true };

    public void reset() => TalksAgainAt = Clock.Now + 1;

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
        // The countdown comes last in the condition, so it stands still on a visit or while there
        // is no player.
        if (Registry.IsVisiting || Registry.Player == null || (checkTipIconTime -= Clock.RealDelta) > 0)
            return;
        checkTipIconTime = RefreshSeconds;
        checkShowTipIcon();
    }

    private void PutOff()
    {
        // Clears the press, or the next frame would put the same talk off again.
        Registry.IsUsePressed = false;
        if (!SpeaksFirst)
            Announce.Toast("打完再聊");
        else if (_later is not { Enabled: true })
            _later = UnmissableTalk.Later(this);
    }
}
