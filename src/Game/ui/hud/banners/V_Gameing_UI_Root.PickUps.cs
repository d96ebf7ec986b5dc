namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float PickUpSeconds = 3.3f,
        PickUpSecondsInHaste = 1.5f,
        PrizeSeconds = 7,
        PrizeScale = 1.6f;

    /// <summary>In units of the display, for the icon and a small margin at both ends.</summary>
    private const float PickUpMargin = 34;
    private const float Corner = 12;
    private const int PickUpsInFight = 4;

    /// <summary>
    /// Where picked-up items are listed while a window or a talk is open: side by side along the lower edge of the screen.
    /// </summary>
    private static readonly Placement BelowWindow = new() { Left = 16, Bottom = 2 };

    /// <param name="IsPrize">Whether the line is large.</param>
    private readonly record struct PickUp(string Text, string Icon, bool IsPrize);

    public Flow getItemLines;

    [Count(7)]
    public Banner[] getItemBgArr;

    public ref Banner[] PickUpBanners => ref getItemBgArr;

    public Image[] getItemBandArr,
        getItemIconArr;

    public Label[] getItemTxtArr;

    private readonly Queue<PickUp> _pickUpsToTell = [];

    private Placement? _besideQuickKeys,
        _besideCabinet;

    public void showGetItemTxt(CollectObj item)
    {
        Audio_Util.Play(EventSounds.PickUpSound(item.Record.rarity));
        string text =
            $"{LangUtil.getStr("获得:")} {Util.getColorByRarity(item.Record.rarity)}{NameOfPicked(item)} x{item.count}[-]";
        var pickUp = new PickUp(text, ItemPictures.Icon(item), IsPrize(item));
        if (IsSomebodyHeard || _pickUpsToTell.Count > 0 || FreePickUpLine < 0)
            _pickUpsToTell.Enqueue(pickUp);
        else
            ShowPickUp(FreePickUpLine, pickUp);
    }

    /// <summary>Whether the item is one of the good things that a chapter's boss has left.</summary>
    private static bool IsPrize(CollectObj item) =>
        Registry.IsInChapter && Registry.IsChapterWonOrBossEntering && item.Record.rarity >= Rarity.Purple;

    /// <summary>The first free line; -1 when there is none.</summary>
    private int FreePickUpLine =>
        Array.FindIndex(
            PickUpBanners,
            startIndex: 0,
            count: IsInFight ? PickUpsInFight : PickUpBanners.Length,
            static line => !line.IsShownOrWaits
        );

    private void ShowPickUp(int place, PickUp pickUp)
    {
        getItemTxtArr[place].Text = pickUp.Text;
        getItemIconArr[place].Art = pickUp.Icon;
        PickUpBanners[place].Object.LocalScale = new(pickUp.IsPrize ? PrizeScale : 1);
        var band = getItemBandArr[place];
        band.Place = band.Place! with { Width = getItemTxtArr[place].TextSize.X + PickUpMargin };
        // some windows in which items are claimed stop the clock
        PickUpBanners[place].Show(pickUp.IsPrize ? PrizeSeconds : PickUpSeconds, onRealTime: true);
        ArrangePickUps();
    }

    private void TellPickUps()
    {
        if (IsSomebodyHeard)
            return;
        while (_pickUpsToTell.Count > 0 && FreePickUpLine is >= 0 and var free)
            ShowPickUp(free, _pickUpsToTell.Dequeue());
        foreach (var line in PickUpBanners.Take(_pickUpsToTell.Count))
            line.GoOnceSeenFor(PickUpSecondsInHaste);
    }

    /// <summary>When many lines stand side by side, they become smaller.</summary>
    private void ArrangePickUps()
    {
        var lines = getItemLines.Object;
        lines.LocalScale = new(1);
        getItemLines.Arrange();
        float room = World.Camera.Screen.X / World.Interface.Scale - 2 * BelowWindow.Left!.Value;
        if (getItemLines.Vertical || getItemLines.Width <= room)
            return;
        lines.LocalScale = new(room / getItemLines.Width);
        getItemLines.Arrange();
    }

    public void MakeRoomForCabinet(bool isOpen)
    {
        resetLeftBarPos(isRaised: false);
        _besideCabinet = isOpen ? InCorner : null;
    }

    private Placement InCorner => field ??= _besideQuickKeys! with { Left = Corner, Bottom = Corner / 2 };

    /// <summary>The place of the lines in a fight while the on-screen stick is hidden.</summary>
    private Placement AtEdge => field ??= _besideQuickKeys! with { Left = Corner };

    /// <summary>How far the lines above the quick buttons reach to the right; 0 while there are none.</summary>
    private float PickUpsWidth
    {
        get
        {
            float widest = 0;
            for (int i = 0; i < PickUpBanners.Length; i++)
                if (PickUpBanners[i].IsShownOrWaits)
                    widest = Math.Max(widest, WidthOfLine(i));
            var place = getItemLines.Place!;
            bool isAboveKeys = widest > 0 && place.Bottom == _besideQuickKeys?.Bottom;
            return isAboveKeys ? place.Left!.Value + widest : 0;
        }
    }

    /// <summary>How far the row of lines below a window reaches to the right; 0 while there is none.</summary>
    private float PickUpsRowWidth
    {
        get
        {
            if (getItemLines.Place != BelowWindow)
                return 0;
            float end = 0;
            for (int i = 0; i < PickUpBanners.Length; i++)
                if (PickUpBanners[i].IsShownOrWaits)
                    end += WidthOfLine(i);
            return end > 0 ? BelowWindow.Left!.Value + end : 0;
        }
    }

    private float WidthOfLine(int place) =>
        getItemBandArr[place].Width * PickUpBanners[place].Object.LocalScale.X;

    private void PlacePickUps()
    {
        _besideQuickKeys ??= getItemLines.Place;
        bool isCovered = IsAsideForWindow || isPlayingStory;
        bool isAsked = World.Interface.HasVeil; // a veil lies behind each question, such as the one after a death
        var place =
            _besideCabinet
            ?? (
                isCovered ? BelowWindow
                : isAsked ? InCorner
                : IsFoeInSight && !_showsThumbKeys ? AtEdge
                : _besideQuickKeys
            );
        if (getItemLines.Place == place)
            return;
        getItemLines.Object.Get<Fades>().FadeToNewPlace();
        getItemLines.Place = place;
        getItemLines.Vertical = place != BelowWindow;
        ArrangePickUps();
    }

    private static string NameOfPicked(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.SeasonToken => LangUtil.getStr(item.Record.name, $"{item.SeasonOfToken}"),
            ItemKind.LevelledBooster => LangUtil.getStr(item.Record.name, $"{item.LevelOfBooster}"),
            _ => LangUtil.getStr(item.Record.name),
        };
}
