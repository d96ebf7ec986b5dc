namespace EmberWilds.Rehearsal;

// What a player does with finger and keyboard. All of it goes through the game's real input.
public sealed partial class Session
{
    /// <summary>Makes a system of the game one that the player hasn't opened yet.</summary>
    public static void MakeUnopened(System_Name_All system) => SaveUtil.OpenFacility(system, level: 0);

    /// <summary>A window that has just come up moves, and takes no click: a player needs longer than that to see it.</summary>
    public const float GlanceSeconds = 0.3f;

    /// <summary>Not the stick's or the fire key's, which a test player may hold meanwhile.</summary>
    private const int TapFinger = 9;
    private const int MostWheelTurns = 400;

    /// <summary>The shown widget of this id or field name. "row[2]" is the third shown one of its name, "row[2]/ok_btn" one within it. The open tab's own key is hidden, and doesn't count.</summary>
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

    /// <summary>Whether a widget of this name is shown, even if something covers it.</summary>
    public bool IsShown(string name) =>
        WidgetNames.Find(World.Interface.Root, name).Exists(o => o.ActiveInHierarchy);

    /// <summary>Whether a key of this name could be tapped from the map: it is shown, waits in the folded bar of the head-up display, or has unfolded that bar already.</summary>
    public bool IsOffered(string name) =>
        WidgetNames
            .Find(World.Interface.Root, name)
            .Exists(o => o.ActiveInHierarchy || IsInFoldedBar(o) || IsOpenBarsKey(o));

    /// <summary>
    /// A glance, then a finger on the middle of a key, which is named as in <see cref="Find"/>. Fails when the key is hidden, covered or off the screen. One that lies
    /// in the bar of the head-up display is looked for there.
    /// </summary>
    public void Tap(string name)
    {
        Run(GlanceSeconds);
        if (IsOpenBarsKey(Find(name)))
            return;
        LookInBar(Find(name));
        TapAtOnce(Find(name));
    }

    /// <inheritdoc cref="Tap(string)"/>
    public void Tap(Component key) => Tap(key.Object);

    /// <inheritdoc cref="Tap(string)"/>
    public void Tap(SceneObject key)
    {
        Run(GlanceSeconds);
        if (IsOpenBarsKey(key))
            return;
        LookInBar(key);
        TapAtOnce(key);
    }

    /// <summary>The folding bar has come back by itself after a window: nobody has to open it.</summary>
    private static bool IsOpenBarsKey(SceneObject key) =>
        Registry.Hud is { KeyBar.Active: true } hud && key == hud.KeyBarOpener;

    /// <summary>Unfolds the bar with its own key, when the one that is wanted lies in there.</summary>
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

    /// <summary>Without the glance, in two frames: for double taps and in a fight.</summary>
    public void TapAtOnce(SceneObject key)
    {
        if (Reach.Obstacle(key) is { } obstacle)
            throw Failure($"\"{key.Path}\" can't be tapped: it {obstacle}");
        TapAt(World.Interface.ToPixel(Reach.Middle(key)));
    }

    /// <summary>A finger on a pixel, whatever lies there.</summary>
    public void TapAt(Vector2 pixel)
    {
        World.Input.Touch(TapFinger, pixel);
        Frame();
        World.Input.Lift(TapFinger);
        Frame();
    }

    /// <summary>Turns the wheel over the list that a widget lies in, until its middle is in sight.</summary>
    public void ScrollTo(string name) => ScrollTo(Find(name));

    /// <inheritdoc cref="ScrollTo(string)"/>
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

    /// <inheritdoc cref="Type(string, string)"/>
    public void Type(InputField field, string text)
    {
        Tap(field);
        Type(text);
    }

    /// <summary>Into the field that was tapped last.</summary>
    public void Type(string text)
    {
        if (World.Interface.Focus == null)
            throw Failure($"no field takes \"{text}\"");
        foreach (char letter in text)
            World.Input.Type(letter);
        Frame();
    }

    /// <summary>Holds a key of the keyboard: for one frame, or longer.</summary>
    public void Press(Key key, float seconds = 0)
    {
        World.Input.Press(key);
        Frame();
        Run(seconds);
        World.Input.Release(key);
        Frame();
    }

    /// <summary>A glance, then Escape or a phone's back key.</summary>
    public void Back()
    {
        Run(GlanceSeconds);
        Press(Key.Escape);
    }

    /// <summary>The talk point of a facility on this map: at work, or else its wreck or its story.</summary>
    public M_Can_Talk TalkPoint(System_Name_All system) =>
        TalkPoints(system).MaxBy(point => point.talkType == m_can_talk_type.system_use)
        ?? throw Failure($"map {Player.getCurMapId()} shows no talk point \"{system}\"");

    /// <summary>Whether this map has a place to talk to the facility.</summary>
    public bool HasTalkPoint(System_Name_All system) => TalkPoints(system).Any();

    private IEnumerable<M_Can_Talk> TalkPoints(System_Name_All system) =>
        TalkPoints().Where(point => point.Facility == system);

    /// <summary>All places where the hero can talk to somebody or use something now.</summary>
    public IEnumerable<M_Can_Talk> TalkPoints() =>
        World
            .Scenes.Loaded.SelectMany(scene => scene.Roots)
            .SelectMany(root => root.AllBelow<M_Can_Talk>())
            .Where(point => point.IsSwitchedOn);

    /// <inheritdoc cref="Talk(M_Can_Talk)"/>
    public void Talk(System_Name_All system) => Talk(TalkPoint(system));

    /// <summary>Spares the hero the walk: he is put into the point's zone, and taps the key if one is offered there.</summary>
    public void Talk(M_Can_Talk point)
    {
        var hud = Registry.Hud;
        var hero = Registry.Hero;
        Run(GlanceSeconds);
        if (point.isInArea || Registry.TalkInReach == point)
            StepAway();
        StandAt(World.Paths.Nearest(point.box!.Middle));
        if (hud.IsSceneOn) // he had something to say first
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
            Run(3 * Clock.StepSeconds); // the zones notice him
            HeroPlaced?.Invoke();
        }
    }

    private string KeysInFront()
    {
        var keys = World.Interface.Root.AllBelow<TouchArea>().Where(key => Reach.Obstacle(key.Object) == null);
        return string.Join(", ", keys.Select(key => key.Object.Name).Distinct());
    }
}
