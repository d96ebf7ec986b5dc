/*
 * Chooses where the toast stands, both when its text is set and on each tick while it is active.
 * PlaceToast tries its cases in order and the first match wins: window or veil, fallenBg, film or
 * story, fight, and last the open world. The toast's own LocalPosition is the only memory of the
 * previous choice, so a place is recognised by its Y, and the heights compared here must stay
 * distinct.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float ToastInWorld = 118;

    private const float GapBesideBar = 8;

    private const float ToastOverRunner = 178;

    /// <summary>At the usual place, a long toast would cover the player's rank.</summary>
    private static readonly Vector2 LongToast = new(-40, -168);

    private static readonly Vector2 ToastInFight = new(0, -164);

    private static readonly Vector2 ToastOverSpeech = new(0, -102);

    private static readonly Vector2 ToastUnderFallen = new(0, -100);
    private static readonly Vector2 ToastUnderWindow = new(0, -279);
    private static readonly Vector2 WarningUnderWindow = new(0, -254);
    private static readonly Vector2 ToastOverPickUps = new(0, -254);

    /// <summary>The place of a toast while a boss enters, a film plays or a conversation goes on.</summary>
    private static readonly Vector2 ToastOverFilm = new(0, 274);

    private void PlaceToast(bool isNew = false)
    {
        var toast = ToastText.Object.Parent!;
        if (IsAsideForWindow || World.Interface.HasVeil)
        {
            Put(toast, UnderWindow(isNew ? ToastUnderWindow : toast.LocalPosition));
            return;
        }
        if (fallenBg.Object.Active)
        {
            Put(toast, ToastUnderFallen);
            return;
        }
        if (filmBars.Active || isPlayingStory)
        {
            Put(toast, ToastOverFilm);
            return;
        }
        var edge = SpeechText.Object.Parent!.Active ? ToastOverSpeech : ToastInFight;
        // A toast already at the lower edge stays there when the foe is gone, so that it doesn't
        // jump in mid-reading; only a new text gives the place up.
        bool isAtEdge = toast.LocalPosition.Y == ToastInFight.Y || toast.LocalPosition.Y == ToastOverSpeech.Y;
        if ((IsFoeInReach || BossHealthBar.Active || (isAtEdge && !isNew)) && !HidesHero(edge.Y))
        {
            Put(toast, edge with { X = Aside(toast, alertTxtBg2, isNew || !isAtEdge) });
            return;
        }
        float place = toast.LocalPosition.Y,
            half = alertTxtBg2.Width / 2;
        // Outside hubs, a toast at one of the two world heights keeps its X instead of following
        // the hero. Coming from any other place, it is aligned with him again.
        bool isAnew = isNew || place is not (ToastInWorld or ToastOverRunner);
        float x =
            MapId.IsHub(Registry.Player.getCurMapId()) ? Math.Min(0, RightEdgeOfToasts - half)
            : isAnew ? OverHero(half)
            : toast.LocalPosition.X;
        if (isAnew || largeBanners.IsShowing)
            place = ToastInWorld;
        // It changes height only if that uncovers the hero. With his feet at 40, a toast at 118
        // hides him and moves to 178; at 100 both heights would hide him, so it stays.
        float other = place == ToastInWorld ? ToastOverRunner : ToastInWorld;
        if (!largeBanners.IsShowing && HidesHero(place, middle: x) && !HidesHero(other, middle: x))
            place = other;
        bool coversRank = x - half < RightEdgeOfRank;
        if (coversRank && !SpeechText.Object.Parent!.Active && !HidesHero(LongToast.Y))
            Put(toast, LongToast);
        else
            Put(toast, new(x, place));
    }

    /// <summary>
    /// Returns how far to the side a toast has to stand to be above the hero. The toast never moves over the buttons at
    /// the sides.
    /// </summary>
    private float OverHero(float halfWidth)
    {
        const float Middle = 130,
            KeysAtTheSides = 218;
        if (Registry.Hero is not { } hero)
            return 0;
        // The lower limit of 0 keeps Clamp's range valid on narrow screens. With a half screen of
        // 640 and a half toast of 100, the toast goes at most 322 to the side.
        float x = World.Interface.FromPixel(World.Camera.ToScreen(hero.getFootPos())).X,
            most = Math.Max(0, World.Camera.Screen.X / 2 / World.Interface.Scale - KeysAtTheSides - halfWidth);
        return Math.Abs(x) < Middle ? 0 : Math.Clamp(x, -most, most);
    }

    private Vector2 UnderWindow(Vector2 place)
    {
        const float Gap = 6;
        float row = PickUpsRowWidth;
        if (place == ToastOverPickUps && row > 0)
            return place;
        float edge = World.Camera.Screen.X / 2 / World.Interface.Scale,
            half = alertTxtBg2.Width / 2,
            aside = row + Gap - edge + half;
        // With a half screen of 400, a half toast of 150 and a row of 500, the right end would be
        // at 406, so the toast goes above the row.
        if (aside + half > edge)
            return ToastOverPickUps;
        // An X already reached is kept as the minimum, so the toast doesn't slide back when the
        // row shrinks.
        return ToastUnderWindow with { X = Math.Max(aside, place.Y == ToastUnderWindow.Y ? place.X : 0) };
    }

    /// <summary>How far to the right toasts may reach.</summary>
    private float RightEdgeOfToasts =>
        KeyBar.Active
            ? World.Camera.Screen.X / 2 / World.Interface.Scale - KeyBar.Get<Widget>().Width - 2 * GapBesideBar
            : BesideKeys;

    private float RightEdgeOfRank => RankWidth - World.Camera.Screen.X / 2 / World.Interface.Scale;
}
