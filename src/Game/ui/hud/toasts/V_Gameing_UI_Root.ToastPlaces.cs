namespace EmberWilds;

// Where a toast finds room
public partial class V_Gameing_UI_Root
{
    /// <summary>Height on the screen, between the hero's head and the banners.</summary>
    private const float ToastInWorld = 118;

    private const float GapBesideBar = 8;

    /// <summary>Height above one who runs up.</summary>
    private const float ToastOverRunner = 178;

    /// <summary>Of a toast that is so long that it would cover the rank: where people speak, as long as nobody does, between stick and skills.</summary>
    private static readonly Vector2 LongToast = new(-40, -168);

    /// <summary>A toast while enemies are near: over the red line.</summary>
    private static readonly Vector2 ToastInFight = new(0, -164);

    /// <summary>There, while somebody speaks: below the hero's feet rather than over his head.</summary>
    private static readonly Vector2 ToastOverSpeech = new(0, -112);

    /// <summary>Under all that is written over and under a fallen hero.</summary>
    private static readonly Vector2 ToastUnderFallen = new(0, -100);

    /// <summary>While a window or a question is open, on the lower edge of the screen, where it hides nothing.</summary>
    private static readonly Vector2 ToastUnderWindow = new(0, -279);

    /// <summary>What is said again and again would hide a note or the bag for as long: it stands over the toasts there.</summary>
    private static readonly Vector2 WarningUnderWindow = new(0, -254);

    /// <summary>There, while what was picked up takes the whole edge.</summary>
    private static readonly Vector2 ToastOverPickUps = new(0, -254);

    /// <summary>While a boss makes his entrance, a film plays or somebody speaks in the panel: on the frame's upper edge.</summary>
    private static readonly Vector2 ToastOverFilm = new(0, 274);

    /// <summary>Also a toast that is there already makes room for a window, and for the hero.</summary>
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
        // Also when the last enemy has fallen meanwhile
        bool isAtEdge = toast.LocalPosition.Y == ToastInFight.Y || toast.LocalPosition.Y == ToastOverSpeech.Y;
        if ((IsFoeInReach || (isAtEdge && !isNew)) && !HidesHero(edge.Y))
        {
            Put(toast, edge with { X = Aside(toast, alertTxtBg2, isNew || !isAtEdge) });
            return;
        }
        float place = toast.LocalPosition.Y,
            half = alertTxtBg2.Width / 2;
        bool isAnew = isNew || place is not (ToastInWorld or ToastOverRunner);
        float x =
            MapId.IsHub(Registry.Player.getCurMapId()) ? Math.Min(0, RightEdgeOfToasts - half)
            : isAnew ? OverHero(half)
            : toast.LocalPosition.X;
        if (isAnew || largeBanners.IsShowing)
            place = ToastInWorld;
        float other = place == ToastInWorld ? ToastOverRunner : ToastInWorld;
        if (!largeBanners.IsShowing && HidesHero(place, middle: x) && !HidesHero(other, middle: x))
            place = other;
        bool coversRank = x - half < RightEdgeOfRank;
        if (coversRank && !SpeechText.Object.Parent!.Active && !HidesHero(LongToast.Y))
            Put(toast, LongToast);
        else
            Put(toast, new(x, place));
    }

    /// <summary>In the middle, and at the edge of a map above the hero, as far as the keys allow: a hint often names what he stands at.</summary>
    private float OverHero(float halfWidth)
    {
        const float Middle = 130,
            KeysAtTheSides = 218;
        if (Registry.Hero is not { } hero)
            return 0;
        float x = World.Interface.FromPixel(World.Camera.ToScreen(hero.getFootPos())).X,
            most = Math.Max(0, World.Camera.Screen.X / 2 / World.Interface.Scale - KeysAtTheSides - halfWidth);
        return Math.Abs(x) < Middle ? 0 : Math.Clamp(x, -most, most);
    }

    /// <summary>Beside the things that were picked up, or above them for as long as they are there.</summary>
    private Vector2 UnderWindow(Vector2 place)
    {
        const float Gap = 6;
        float row = PickUpsRowWidth;
        if (place == ToastOverPickUps && row > 0)
            return place;
        float edge = World.Camera.Screen.X / 2 / World.Interface.Scale,
            half = alertTxtBg2.Width / 2,
            aside = row + Gap - edge + half;
        if (aside + half > edge)
            return ToastOverPickUps;
        return ToastUnderWindow with { X = Math.Max(aside, place.Y == ToastUnderWindow.Y ? place.X : 0) };
    }

    /// <summary>In a hub, where the keys begin.</summary>
    private float RightEdgeOfToasts =>
        KeyBar.Active
            ? World.Camera.Screen.X / 2 / World.Interface.Scale - KeyBar.Get<Widget>().Width - 2 * GapBesideBar
            : BesideKeys;

    private float RightEdgeOfRank => RankWidth - World.Camera.Screen.X / 2 / World.Interface.Scale;
}
