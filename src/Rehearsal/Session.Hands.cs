namespace EmberWilds.Rehearsal;

// Names that contain "key" mean buttons on the screen, except in Press
public sealed partial class Session
{
    public static void MakeUnopened(System_Name_All system) => SaveUtil.OpenFacility(system, level: 0);

    /// <summary>How long a player looks at a window before he taps.</summary>
    public const float GlanceSeconds = 0.3f;

    private const int TapFinger = 9;
    private const int MostWheelTurns = 400;

    /// <summary>
    /// Returns the widget with this id, class or field name. If there are several, one that can be touched comes first,
    /// then one that is shown. "row[2]" is the third shown widget of its name,
    /// "row[2]/ok_btn" the widget ok_btn inside it.
    /// </summary>
    public SceneObject Find(string name)
    {
        var named = WidgetNames.Find(World.Interface.Root, name);
        if (named.Count == 0)
            throw Failure($"there is no widget \"{name}\"; keys in front: {KeysInFront()}");
        return named.Find(o => Reach.Obstacle(o) == null)
            ?? named.Find(o => o.ActiveInHierarchy)
            ?? named.Find(o => o.Active)
            ?? named[0];
    }

    public bool IsShown(string name) =>
        WidgetNames.Find(World.Interface.Root, name).Exists(o => o.ActiveInHierarchy);

    /// <summary>True if the button is shown, lies in the folded bar of the HUD, or has opened that bar.</summary>
    public bool IsOffered(string name) =>
        WidgetNames
            .Find(World.Interface.Root, name)
            .Exists(o => o.ActiveInHierarchy || IsInFoldedBar(o) || IsOpenBarsKey(o));

    /// <summary>
    /// Waits for <see cref="GlanceSeconds"/> first, and opens the folded bar of the HUD if the button lies in it. Fails if
    /// the button is hidden, covered or off the screen.
    /// </summary>
    public void Tap(string name)
    {
        Run(GlanceSeconds);
        if (IsOpenBarsKey(Find(name)))
            return;
        LookInBar(Find(name));
        TapAtOnce(Find(name));
    }

    public void Tap(Component key) => Tap(key.Object);

    public void Tap(SceneObject key)
    {
        Run(GlanceSeconds);
        if (IsOpenBarsKey(key))
            return;
        LookInBar(key);
        TapAtOnce(key);
    }

    /// <summary>True for the button that opens the bar of buttons, while the bar is open already.</summary>
    private static bool IsOpenBarsKey(SceneObject key) =>
        Registry.Hud is { KeyBar.Active: true } hud && key == hud.KeyBarOpener;

    public void LookInBar(SceneObject key)
    {
        if (!IsInFoldedBar(key) || Reach.Obstacle(Registry.Hud.KeyBarOpener) != null)
            return;
        TapAtOnce(Registry.Hud.KeyBarOpener);
        Run(GlanceSeconds);
    }

    private static bool IsInFoldedBar(SceneObject key) =>
        Registry.Hud is { KeyBar: { Active: false } bar }
        && Reach.Upwards(key).Contains(bar)
        && Reach.Upwards(key).TakeWhile(o => o != bar).All(o => o.Active);

    /// <summary>Taps without looking first, for double taps and fights.</summary>
    public void TapAtOnce(SceneObject key)
    {
        if (Reach.Obstacle(key) is { } obstacle)
            throw Failure($"\"{key.Path}\" can't be tapped: it {obstacle}");
        TapAt(World.Interface.ToPixel(Reach.Middle(key)));
    }

    public void TapAt(Vector2 pixel)
    {
        World.Input.Touch(TapFinger, pixel);
        Frame();
        World.Input.Lift(TapFinger);
        Frame();
    }

    public void ScrollTo(string name) => ScrollTo(Find(name));

    public void ScrollTo(SceneObject widget)
    {
        var view = widget.FindInParents<ScrollView>() ?? throw Failure($"\"{widget.Path}\" lies in no list");
        World.Input.Point(World.Interface.PixelsOf(view).Middle);
        for (int turns = 0; Reach.IsScrolledAway(widget); turns++)
        {
            if (turns == MostWheelTurns)
                throw Failure($"the wheel doesn't bring \"{widget.Path}\" into sight");
            var way = Reach.Middle(widget) - Reach.Middle(view.Object);
            World.Input.Turn(MathF.Sign(view.Vertical ? way.Y : -way.X));
            Run(GlanceSeconds);
        }
    }

    /// <summary>Taps an input field and types; "\n" is Enter and "\b" deletes.</summary>
    public void Type(string field, string text)
    {
        Tap(field);
        Type(text);
    }

    public void Type(InputField field, string text)
    {
        Tap(field);
        Type(text);
    }

    public void Type(string text)
    {
        if (World.Interface.Focus == null)
            throw Failure($"no field takes \"{text}\"");
        foreach (char letter in text)
            World.Input.Type(letter);
        Frame();
    }

    public void Press(Key key, float seconds = 0)
    {
        World.Input.Press(key);
        Frame();
        Run(seconds);
        World.Input.Release(key);
        Frame();
    }

    public void Back()
    {
        Run(GlanceSeconds);
        Press(Key.Escape);
    }

    /// <summary>The talk point of a facility.</summary>
    public M_Can_Talk TalkPoint(System_Name_All system) =>
        TalkPoints(system).MaxBy(point => point.talkType == m_can_talk_type.system_use)
        ?? throw Failure($"map {Player.getCurMapId()} shows no talk point \"{system}\"");

    public bool HasTalkPoint(System_Name_All system) => TalkPoints(system).Any();

    private IEnumerable<M_Can_Talk> TalkPoints(System_Name_All system) =>
        TalkPoints().Where(point => point.Facility == system);

    public IEnumerable<M_Can_Talk> TalkPoints() =>
        World
            .Scenes.Loaded.SelectMany(scene => scene.Roots)
            .SelectMany(root => root.AllBelow<M_Can_Talk>())
            .Where(point => point.IsSwitchedOn);

    public void Talk(System_Name_All system) => Talk(TalkPoint(system));

    /// <summary>Puts the hero beside the point, without a walk, and taps its button.</summary>
    public void Talk(M_Can_Talk point)
    {
        var hud = Registry.Hud;
        var hero = Registry.Hero;
        Run(GlanceSeconds);
        if (point.isInArea || Registry.TalkInReach == point)
            StepAway();
        StandAt(World.Paths.Nearest(point.box!.Middle));
        if (hud.IsSceneOn)
        {
            new TestPlayer(this).PlayUntil(() => !hud.IsSceneOn);
            StepAway();
            StandAt(World.Paths.Nearest(point.box!.Middle));
        }
        if (Registry.TalkInReach != point)
            throw Failure($"the hero stands at \"{point.Object.Path}\", but it doesn't notice him");
        if (Array.Find([hud.TalkKey, hud.MusicKey, hud.DriveKey], key => key.Active) is { } offered)
            Tap(offered);
        Frame();

        void StepAway() =>
            StandAt(Registry.CurrentMap.StartArea.Get<EnterAreaSetNormal>().relivePoint!.Position);

        void StandAt(Vector2 place)
        {
            hero.setPlayerPos(place, WhoComesAlong.All);
            Run(3 * Clock.StepSeconds); // so that the zones notice the player
            HeroPlaced?.Invoke();
        }
    }

    private string KeysInFront()
    {
        var keys = World.Interface.Root.AllBelow<TouchArea>().Where(key => Reach.Obstacle(key.Object) == null);
        return string.Join(", ", keys.Select(key => key.Object.Name).Distinct());
    }
}
