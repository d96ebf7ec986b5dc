namespace EmberWilds;

// Who plays by thumbs, or by mouse alone, has stick and attack key; who plays by keyboard sees what is behind them
public partial class V_Gameing_UI_Root
{
    /// <summary>The look of the attack key, which answers also while nobody sees it.</summary>
    public Fades fireLook;

    /// <summary>The tutorial's hand at the attack key.</summary>
    public Fades attackPointer;

    /// <summary>Quick things, weapons, and the skills of who plays by keyboard.</summary>
    public Flow keyRow;

    public Flow skillRow;
    public Widget skillsForThumb;

    /// <summary>Between stick and attack key.</summary>
    private static readonly Vector2 RowForThumbs = new(-110, 0);

    /// <summary>From where the keys for whatever he stands at go into the corner, when no attack key is there.</summary>
    private static readonly Vector2 ContextKeysInCorner = new(109, -206);

    /// <summary>Kept on this machine: who plays by mouse alone finds the stick again when he comes back.</summary>
    private const string ShowsThumbKeysKey = "shows_thumb_keys";

    /// <summary>Quick things and weapons, each by itself.</summary>
    private IEnumerable<Widget> QuickKeys =>
        keyRow.Object.Children[0].Children.Select(key => key.Get<Widget>());

    private SkillKeyPlaces SkillKeyPlaces => field ??= new(skillsForThumb, skillRow);
    private bool _showsThumbKeys = true;

    /// <summary>A finger on the place of the stick or of the attack key brings both back; the next key of the keyboard takes them away.</summary>
    private void FollowHands()
    {
        if (IsHeldByFinger(FireKey.Get<Button>()) || StickInUse is { Finger: not null })
            ShowThumbKeys(areShown: true);
        else if (World.Input.HasKeyGoneDown && !StickPointer.Active && !strikeLesson.Active)
            ShowThumbKeys(areShown: false);

        static bool IsHeldByFinger(Button key) => key is { Finger: not null, IsHeldByKey: false };
    }

    private void ShowThumbKeysAsLastTime() =>
        ShowThumbKeys(World.Preferences.GetInt(ShowsThumbKeysKey, OperatingSystem.IsAndroid() ? 1 : 0) == 1);

    public void ShowThumbKeys(bool areShown)
    {
        if (areShown == _showsThumbKeys)
            return;
        _showsThumbKeys = areShown;
        World.Preferences.Set(ShowsThumbKeysKey, areShown ? 1 : 0);
        fireLook.IsShown = attackPointer.IsShown = areShown;
        ShowStickLook();
        FightKeys.Get<Fades>().FadeToNewPlace();
        contextKeys.Get<Fades>().FadeToNewPlace();
        SkillKeyPlaces.Put(isRoundAttackKey: areShown);
        keyRow.Place = keyRow.Place! with { Shift = areShown ? RowForThumbs : default };
        keyRow.Arrange();
        var context = contextKeys.Get<Widget>();
        context.Place = context.Place! with { Shift = areShown ? default : ContextKeysInCorner };
        context.Arrange();
    }

    private void ShowStickLook() => StickInUse?.Base?.Object.Get<Fades>().IsShown = _showsThumbKeys;
}
