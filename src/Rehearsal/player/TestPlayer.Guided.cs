using Engine;

namespace EmberWilds.Rehearsal;

// Where the game leads a newcomer by the hand
public sealed partial class TestPlayer
{
    /// <summary>The hands show a moment after the window that they point into.</summary>
    private const float HandSeconds = 0.7f;

    /// <summary>In a quiet moment he does what the hands show, until the lent sword is his weapon.</summary>
    private bool FollowHands()
    {
        if (Record.isOpenCamp || Living.Any())
            return false;
        if (Hud.guide_for_cur_wp_1.ActiveInHierarchy)
            _thumbs.Hit(Key.D1);
        if (!Hud.guide_for_bag.ActiveInHierarchy)
            return false;
        Goal = "following the hand into the bag";
        _thumbs.Rest();
        TapAndLook(Hud.btnB);
        var cell = Hud.uiBagItemList.Find(cell => cell.guide_for_shine.ActiveInHierarchy);
        TapAndLook(cell?.Object ?? throw Failure("nothing shines in the bag"));
        TapAndLook(
            Hud.guide_for_use.ActiveInHierarchy ? Hud.guide_for_use.Parent! : throw Failure("no hand shows what to do")
        );
        return true;
    }

    private void TapAndLook(SceneObject key)
    {
        _session.Tap(key);
        _session.Run(HandSeconds);
    }
}
