/*
 * Follows whether the player stands at a point and which point owns the shared use button. Enter
 * and Leave are called by the point's own zone and by each M_Can_Talk_Children, so zones are
 * counted. Registry.TalkInReach holds the point entered last, _neighbour the one before it, and
 * _showKey lets a point show its button again after another has hidden it.
 */
using static EmberWilds.m_can_talk_type;
using static EmberWilds.System_Name_All;

namespace EmberWilds;

public partial class M_Can_Talk
{
    /// <summary>Shows the button that this point offers; null when it offers none.</summary>
    private Action? _showKey;

    /// <summary>The point whose button was shown before.</summary>
    private M_Can_Talk? _neighbour;

    /// <summary>In how many of the point's zones the player stands.</summary>
    private int _zonesWithHero;

    /// <summary>The hint on the screen that belongs to this point; empty if there is none.</summary>
    private string _hint = "";

    /// <summary>
    /// A facility with a Figure on its object is a person, so its button falls through to Talk.
    /// </summary>
    private TalkKeyUse KeyUse =>
        talkType switch
        {
            msg_paper => TalkKeyUse.Read,
            system_repair => TalkKeyUse.Repair,
            system_use when Object.Find<Figure>() == null => TalkKeyUse.Use,
            _ => TalkKeyUse.Talk,
        };

    /// <summary>
    /// Both are needed, so that a point switched off while the player stood in it is not handed the
    /// button.
    /// </summary>
    private bool HasHero => isInArea && IsSwitchedOn;

    public bool IsRead { get; private set; }

    internal void Enter()
    {
        // Counted even for a dead player, because Leave always counts down and the two must stay
        // in balance.
        _zonesWithHero++;
        if (Registry.IsPlayerDead)
            return;
        // A second zone of the same point must not make the point its own neighbour. After
        // entering A and then B, B remembers A.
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
            // Must stand before the general case: a facility used on contact acts at once and
            // offers no button.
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

    internal void Leave()
    {
        // With two overlapping zones the count goes 1, 2, 1, 0, and only the last step clears up.
        if (--_zonesWithHero > 0)
            return;
        // Drops a pending press, so that it isn't carried over to the next point.
        isInArea = Registry.IsUsePressed = false;
        Registry.Hud.hideBtnTalk();
        Registry.Hud.hideBtnMusic();
        if (!Registry.IsDriving)
            Registry.Hud.hideBtnDriveCar();
        // Gives the reach back to the neighbour only if no later point has taken it. Without a
        // neighbour TalkInReach keeps this point, but HasHero is false by now.
        if (Registry.TalkInReach == this && _neighbour is { HasHero: true })
            Registry.TalkInReach = _neighbour;
        // Hides the toast only while it still shows this point's hint; a newer message stays.
        if (_hint.Length > 0 && Registry.Hud.ToastText.Text == _hint)
            Registry.Hud.HideToast();
        _hint = "";
        // Comes last, since the buttons hidden above may belong to the point that is now in reach.
        LeaveKeyToOther();
    }

    private static void LeaveKeyToOther()
    {
        if (Registry.TalkInReach is { HasHero: true } current)
            current._showKey?.Invoke();
    }

    protected override void PlayerEnters() => Enter();

    protected override void PlayerLeaves() => Leave();

    /// <summary>Shows a hint, if it hasn't been shown often enough.</summary>
    private void Hint(ref int timesLeft, string text)
    {
        // While the guide leads, the hint is skipped without using up one of its times.
        if (timesLeft < 1 || Guide.Leads(Registry.InControl))
            return;
        timesLeft--;
        Announce.Toast(text);
        // Read back from the screen, because Leave compares it with the text shown there.
        _hint = Registry.Hud.ToastText.Text;
    }

    /// <summary>
    /// Keeps the action for later and also runs it at once.
    /// </summary>
    private void Offer(Action showKey) => (_showKey = showKey)();

    private void OfferTalkKey() =>
        Offer(() =>
        {
            Registry.Hud.NameTalkKey(KeyUse);
            Registry.Hud.showBtnTalk();
        });

    private void OfferFacility()
    {
        bool isShut = Registry.IsVisiting
            ? !IsOpenToVisitors
            : (Facility == game_2048 && !Registry.IsCoreUpdateOut)
                || (Facility == game_airPlane && !Registry.IsWingUpdateOut);
        // _showKey stays null for a shut facility, so LeaveKeyToOther shows no button for it later
        // either.
        if (isShut)
            return;
        if (Facility == mp3_player)
            Offer(Registry.Hud.showBtnMusic);
        else
            OfferTalkKey();
    }
}
