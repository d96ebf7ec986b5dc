namespace EmberWilds;

// Players who use their thumbs, or only the mouse, have a stick and an attack button
public partial class V_Gameing_UI_Root
{
    /// <summary>The attack button works even while this look is invisible.</summary>
    public Fades fireLook;

    public Fades attackPointer;

    public Flow keyRow;

    public Flow skillRow;
    public Widget skillsForThumb;

    private static readonly Vector2 RowForThumbs = new(-110, 0);
    private static readonly Vector2 ContextKeysInCorner = new(109, -206);

    /// <summary>This machine remembers whether the stick and the attack button are shown.</summary>
    private const string ShowsThumbKeysKey = "shows_thumb_keys";

    private IEnumerable<Widget> QuickKeys =>
        keyRow.Object.Children[0].Children.Select(key => key.Get<Widget>());

    private SkillKeyPlaces SkillKeyPlaces => field ??= new(skillsForThumb, skillRow);
    private bool _showsThumbKeys = true;

    /// <summary>
    /// A finger on the place of the stick or the attack button shows both, and a key on the keyboard hides both.
    /// </summary>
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
